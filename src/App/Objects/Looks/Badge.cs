namespace Merovane.App;

/// <summary>A small sign on the rim of a node.</summary>
public enum Badge
{
    None,
    Settled,
    NotAllowed,
    Delete,
    Attention,
}
