namespace Merovane.App.Tests;

public sealed class DialogTests : DialogTest
{
    private readonly Dialog question = new();
    private readonly Dialog notice = new() { NegativeStringId = "" };

    public DialogTests() => World.Root.AddAll([question, notice]);

    [Fact]
    public void Only_one_is_open_at_a_time()
    {
        question.Show();
        notice.Show();
        Assert.True(question.IsActive);
        Assert.False(notice.IsActive);
        question.Hide();
        notice.Show();
        Assert.True(notice.IsActive);
    }

    [Fact]
    public void Ok_does_all_its_actions_and_closes_only_if_one_of_them_does()
    {
        question.SetOkAction(Note("one"));
        question.SetOkAction(Note("two"));
        question.Show();
        ClickLabel("OK");
        Assert.True(question.IsActive);
        question.SetOkAction(question.Hide);
        ClickLabel("OK");
        Assert.False(question.IsActive);
        Assert.Equal(["one", "two", "one", "two"], Log);
    }

    [Fact]
    public void Escape_is_the_same_as_cancel_and_closes_the_topmost_only()
    {
        question.SetCancelAction(Note("cancelled"));
        question.Show();
        ClickLabel("Cancel");
        question.Show();
        World.BackKey.Release();
        Assert.Equal(["cancelled", "cancelled"], Log);
        Ticks(30);
        // With nothing open it is nobody's, and the next one counts at once.
        World.BackKey.Release();
        notice.Show();
        World.BackKey.Release();
        Assert.False(notice.IsActive);
    }

    [Fact]
    public void Nothing_behind_it_is_pressed()
    {
        var behind = new NextButton { Size = (Stage.Width, Stage.Height) };
        behind.Clicked += Note("behind");
        Place(behind);
        question.Show();
        Click(behind);
        ClickAt((5, 5));
        Assert.Empty(Log);
        Assert.True(question.IsActive);
    }
}
