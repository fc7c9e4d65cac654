namespace Merovane.App;

/// <summary>Helps the learner to tell others of the program.</summary>
public static class AppSharer
{
    /// <summary>Copies the program's address, ready to be pasted into a message, and says so.</summary>
    public static void ShareApp()
    {
        if (World.Current.Service<IPlatform>().CopyText(RemoteConfigsManager.Instance.GetWebSite()))
            AppMessage.Instance.ShowSuccess(TextLookup.Get("share_link_copied"));
        else
            AppMessage.Instance.ShowError(TextLookup.Get("text_not_copied"));
    }
}
