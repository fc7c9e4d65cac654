namespace Merovane.App;

/// <summary>A button on a document that opens an address, as long as there is one.</summary>
public sealed class DocumentLink(string name, string icon, float x, Func<string> address)
{
    public SmallActionButton Button { get; } = FrameButton.Create(name, icon, x, () => WebLink.Open(address()));

    /// <summary>Addresses may have come or gone since the document was read last.</summary>
    public void Refresh() => Button.IsActive = WebLink.IsUsable(address());
}
