namespace Merovane.App;

/// <summary>Leads to the page on which the program can be reviewed, if there is one and the learner agrees.</summary>
public static class InAppReview
{
    private static string Page => World.Current.Service<AppSettings>().ReviewPage;

    public static void RequestInAppReview()
    {
        if (WebLink.IsUsable(Page))
            GameManager.Instance.ReviewDialog.Show();
    }

    public static Dialog CreateQuestion()
    {
        var dialog = new Dialog { Name = "Review", StringId = "review_question" };
        dialog.SetOkAction(() =>
        {
            dialog.Close();
            WebLink.Open(Page);
        });
        return dialog;
    }
}
