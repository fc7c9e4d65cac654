namespace Merovane.App;

/// <summary>Leads to the page on which the program can be reviewed, if there is one and the learner agrees.</summary>
public static class InAppReview
{
    private static string Page => World.Current.Service<AppSettings>().ReviewPage;

    public static void RequestInAppReview()
    {
        if (!WebLink.IsUsable(Page))
            return;
        var question = new Dialog { Name = "Review", StringId = "review_question" };
        question.SetOkAction(() =>
        {
            question.Close();
            WebLink.Open(Page);
        });
        World.Current.Scenes.AddLasting(question);
        question.Show();
    }
}
