namespace Merovane.App;

/// <summary>Keeps the learner's values from one start of a topic to the next.</summary>
public sealed class DataFactory : Singleton<DataFactory>
{
    private readonly ArrayDataProvider arrayDataProvider = new();
    private readonly DsTreeDataProvider dsTreeDataProvider = new();

    public ArrayDataProvider GetArrayDataProvider() => arrayDataProvider;

    public DsTreeDataProvider GetDsTreeDataProvider() => dsTreeDataProvider;

    public void ClearAllCache()
    {
        arrayDataProvider.Clear();
        dsTreeDataProvider.Clear();
    }
}
