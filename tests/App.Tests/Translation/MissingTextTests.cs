namespace Merovane.App.Tests;

/// <summary>A text that is missing costs a learner nothing but itself.</summary>
public sealed class MissingTextTests : IDisposable
{
    private static readonly string Resources = Path.Combine(AppContext.BaseDirectory, "Resources");

    private readonly TemporaryFolder folder = new();
    private readonly TextWriter standardError = Console.Error;
    private readonly StringWriter errors = new();
    private readonly List<Exception> failures = [];

    public MissingTextTests()
    {
        folder.Write("Strings/de_DE/common.xml", "<resources><string name='hs_queue'>Warteschlange</string></resources>");
        foreach (var part in new[] { "Fonts", "Pictures", "Strings/en", "Strings/no_translation" })
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Resources, part), "*", SearchOption.AllDirectories))
                File.Copy(file, folder.Write(Path.GetRelativePath(Resources, file), ""), overwrite: true);
        Console.SetError(errors);
    }

    public void Dispose()
    {
        Console.SetError(standardError);
        folder.Dispose();
    }

    [Fact]
    public void A_language_with_a_single_text_can_be_chosen_used_and_started_in()
    {
        using (var driver = Start())
        {
            LocalizationManager.Instance.SetLanguage(TranslationLanguage.German);
            Assert.Equal(["Warteschlange"], Titles(driver));
        }
        using (var driver = Start())
        {
            Assert.Equal(["Warteschlange"], Titles(driver));
            TextsFitTests.SeeEverything(driver, static _ => { });
        }
        // Nobody has to hear of it: the disk may be full to which standard error is written.
        errors.Dispose();
        using (var driver = Start())
            Assert.Equal(["Warteschlange"], Titles(driver));
        Assert.Empty(failures);
        Assert.Contains("String resource not found: hs_linked_list", errors.ToString());
    }

    private static IEnumerable<string> Titles(AppDriver driver) => driver.Find("Cards").FindAll<Label>().Select(static label => label.Text).Where(static text => text != "");

    private AppDriver Start() => new(folder.Path, options => options with { ResourceFolder = folder.Path, Failed = failures.Add });
}
