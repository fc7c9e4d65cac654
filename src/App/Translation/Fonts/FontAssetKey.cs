namespace Merovane.App;

/// <summary>The fonts that are fetched on demand, and the names under which they are known.</summary>
public enum FontAssetKey
{
    [StringValue("NotoSansKR-Regular SDF")]
    Korean,

    [StringValue("NotoSansJP-Regular SDF")]
    Japanese,

    [StringValue("NotoSansSC-Regular SDF")]
    ChineseSimplified,
}
