using Merovane.App.Topics.HashTable;

namespace Merovane.App.Tests.Topics.HashTable;

public sealed class KeyHashTests
{
    [Theory]
    [InlineData("Zn", -1231968234, 4)]
    [InlineData("Xe", -1279022403, 0)]
    [InlineData("Ti", 334115693, 3)]
    [InlineData("Se", -1279022410, 3)]
    [InlineData("Rb", 1093630586, 1)]
    [InlineData("O", 372029411, 1)]
    [InlineData("Ni", 334115687, 2)]
    [InlineData("Mg", 1853145458, 3)]
    [InlineData("Li", 334115685, 0)]
    [InlineData("Kr", 381169857, 2)]
    [InlineData("Ir", 381169855, 0)]
    [InlineData("He", -1279022419, 4)]
    [InlineData("Fe", -1279022429, 4)]
    [InlineData("Co", 1496915096, 1)]
    [InlineData("Ca", 690346042, 2)]
    [InlineData("Ba", 690346043, 3)]
    [InlineData("Au", -1991483148, 0)]
    [InlineData("Ar", 381169847, 2)]
    [InlineData("Al", -69168847, 1)]
    [InlineData("Ag", 1853145454, 4)]
    [InlineData("abc", 1099313834, 4)]
    [InlineData("", 371857150, 0)]
    public void A_key_leads_to_its_slot(string key, int hash, int slot) => Assert.Equal((hash, slot), (KeyHash.Compute(key), HTable.GetIndex(key)));
}
