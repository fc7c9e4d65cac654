namespace Merovane.App;

/// <summary>What the names of a language's own fonts have in common.</summary>
public enum FontFallbackMarker
{
    [StringValue("NotoSansKR")]
    Korean,

    [StringValue("NotoSansJP")]
    Japanese,

    [StringValue("NotoSansSC")]
    SimplifiedChinese,
}
