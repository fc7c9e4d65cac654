using System.Globalization;

namespace Merovane.App.Topics.HashTable;

/// <summary>A chemical element: its symbol is a key, the mass of its atom the value. Its name is the English one in every language.</summary>
public sealed record ChemicalElement(string Symbol, string Name, float AtomicMass)
{
    /// <summary>Four for each slot of the table.</summary>
    public static readonly IReadOnlyList<ChemicalElement> All =
    [
        new("Zn", "Zinc", 65.38f),
        new("Xe", "Xenon", 131.293f),
        new("Ti", "Titanium", 47.867f),
        new("Se", "Selenium", 78.971f),
        new("Rb", "Rubidium", 85.468f),
        new("O", "Oxygen", 15.999f),
        new("Ni", "Nickel", 58.693f),
        new("Mg", "Magnesium", 24.305f),
        new("Li", "Lithium", 6.94f),
        new("Kr", "Krypton", 83.798f),
        new("Ir", "Iridium", 192.22f),
        new("He", "Helium", 4.0026f),
        new("Fe", "Iron", 55.845f),
        new("Co", "Cobalt", 58.933f),
        new("Ca", "Calcium", 40.078f),
        new("Ba", "Barium", 137.33f),
        new("Au", "Gold", 196.97f),
        new("Ar", "Argon", 39.88f),
        new("Al", "Aluminium", 26.982f),
        new("Ag", "Silver", 107.87f),
    ];

    public static ChemicalElement Find(string symbol) => All.First(element => element.Symbol == symbol);

    /// <summary>The mass with as many decimals as it has.</summary>
    public string Value => AtomicMass.ToString(CultureInfo.InvariantCulture);
}
