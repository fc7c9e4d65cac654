namespace Merovane.App.Tests;

public sealed class TextTweensTests : StageTest
{
    private readonly Label first = new() { Text = "7" };
    private readonly Label second = new() { Text = "old", IsActive = false };

    public TextTweensTests() => World.Root.AddAll([first, second]);

    [Fact]
    public void Two_texts_swap_with_the_new_words()
    {
        Tweens.CrossFadeText(first, second, "8", Note("eight"));
        Ticks(10);
        Assert.False(first.IsActive);
        Ticks(10);
        Assert.Equal(("8", 1, true), (second.Text, second.TextAlpha, second.IsActive));
        Assert.Equal(["eight"], Log);
    }

    [Fact]
    public void A_swap_in_the_middle_of_another_shows_the_newest_words()
    {
        Tweens.CrossFadeText(first, second, "8", Note("eight"));
        Ticks(5);
        Tweens.CrossFadeText(first, second, "9", Note("nine"));
        Ticks(20);
        Assert.Equal(("9", 1, true, false), (second.Text, second.TextAlpha, second.IsActive, first.IsActive));
        Assert.Equal(["eight", "nine"], Log);
    }

    [Fact]
    public void A_hidden_text_that_comes_back_in_time_stays_on()
    {
        Tweens.FadeOutSceneRichText(first, 0.25f, Note("out"));
        Ticks(5);
        Tweens.FadeInSceneRichText(first, 0.25f, Note("in"));
        Ticks(15);
        Assert.Equal(["out", "in"], Log);
        Assert.True(first.IsActive);

        Tweens.FadeOutSceneRichText(first, 0.25f, Note("gone"));
        Ticks(15);
        Assert.False(first.IsActive);
    }

    [Fact]
    public void Texts_refuse_what_is_no_transparency()
    {
        Assert.Equal("Wrong alpha: 1.5", Assert.Throws<ArgumentException>(() => Tweens.SetTextMeshAlpha(first, 1.5f)).Message);
        Assert.Throws<ArgumentException>(() => Tweens.FadeTextMeshAtSpeed(first, -0.1f, 1, 1));
        Assert.Equal(1, first.TextAlpha);
    }

    [Fact]
    public void A_button_is_dimmed_alone_or_hidden_with_all_on_it()
    {
        var caption = new Label();
        var background = new Shape { Children = [caption] };
        World.Root.Add(background);
        Tweens.SetButtonAlpha(background, 0.3f, withTexts: false);
        Assert.Equal((0.3f, 1), (background.Alpha, caption.Alpha));

        Tweens.FadeButtonOverDurationAfterDelay(background, 0, 1, 0.25f, 0.1f, Note("shown"));
        Assert.Equal((0, 0), (background.Alpha, caption.Alpha));
        Ticks(21);
        Assert.Equal((1, 1), (background.Alpha, caption.Alpha));
        Assert.Equal(["shown"], Log);
    }
}
