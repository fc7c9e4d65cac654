namespace Merovane.App;

/// <summary>Keeps the learner's values from one start of a topic to the next.</summary>
public sealed class DataFactory : Singleton<DataFactory>
{
    private readonly ArrayDataProvider arrayDataProvider = new();
    private readonly DsTreeDataProvider dsTreeDataProvider = new();

    private ExampleDataProvider[] Providers => [arrayDataProvider, dsTreeDataProvider];

    public ArrayDataProvider GetArrayDataProvider() => arrayDataProvider;

    public DsTreeDataProvider GetDsTreeDataProvider() => dsTreeDataProvider;

    public bool IsAllCacheEmpty() => Providers.All(static provider => provider.IsEmpty);

    public void ClearAllCache()
    {
        foreach (var provider in Providers)
            provider.Clear();
    }
}
