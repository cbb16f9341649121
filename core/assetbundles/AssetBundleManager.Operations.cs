namespace VantorGames.Core.AssetBundles;

public static partial class AssetBundleManager
{
    private static readonly List<AAssetBundleLoadOperation> Operations = [];
    private static GameLoop? _game;

    public static IReadOnlyList<AAssetBundleLoadOperation> InProgressOperations => Operations;

    private static void Add(AAssetBundleLoadOperation operation)
    {
        if (_game != GameLoop.Current)
        {
            // Nobody waits any more for what another game has asked for.
            Operations.Clear();
            _game = GameLoop.Current;
            _game.Post(Update);
        }
        Operations.Add(operation);
    }

    /// <summary>Runs once a frame while something is on its way.</summary>
    private static void Update()
    {
        // Callbacks may add and drop operations.
        foreach (var operation in Operations.ToArray())
            if (Operations.Contains(operation) && !GoesOn(operation)) Operations.Remove(operation);
        if (Operations.Count > 0) GameLoop.Current.Post(Update);
        else _game = null;
    }

    private static bool GoesOn(AAssetBundleLoadOperation operation)
    {
        try
        {
            return operation.Update();
        }
        catch (Exception error)
        {
            Faults.Report(error);
            return false;
        }
    }
}
