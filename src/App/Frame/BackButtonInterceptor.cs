namespace Merovane.App;

/// <summary>Lets a scene or a dialog decide what Back does, while it would otherwise close the topic.</summary>
public sealed class BackButtonInterceptor : Singleton<BackButtonInterceptor>
{
    public bool IsIntercept { get; set; }
}
