namespace Merovane.App.Tests;

public sealed class AppSettingsTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("\uFEFF" + """{ "Fonts": "a", "ReviewPage": "b", "WebSite": "c", "SupportMail": "d", "RemoteConfiguration": "e", "CodeRepository": "f" }""", "abcdef")]
    [InlineData("""{ "WebSite": "c", "Unknown": 1 }""", "c")]
    [InlineData("""{ "WebSite": "c" """, "")]
    [InlineData("[]", "")]
    public void Each_address_is_read_by_its_name_and_a_broken_file_has_none(string content, string addresses)
    {
        var read = AppSettings.Load(folder.Write("settings.json", content));
        Assert.Equal(addresses, read.Fonts + read.ReviewPage + read.WebSite + read.SupportMail + read.RemoteConfiguration + read.CodeRepository);
    }
}
