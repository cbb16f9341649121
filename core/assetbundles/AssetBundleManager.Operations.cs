namespace VantorGames.Core.AssetBundles;

public static partial class AssetBundleManager
{
    private static readonly List<AAssetBundleLoadOperation> Operations = [];

    public static IReadOnlyList<AAssetBundleLoadOperation> InProgressOperations => Operations;

    /// <summary>Looks at the operations in every frame, so that one which hangs all alone can report itself.</summary>
    private sealed class Runner : Component, IFrameStep
    {
        public void Frame()
        {
            if (Operations.Count > 0) Advance();
        }
    }

    private static T Add<T>(T operation) where T : AAssetBundleLoadOperation
    {
        Operations.Add(operation);
        GameLoop.Current.Post(Advance);
        return operation;
    }

    /// <summary>Something has come or has failed: whoever waited for it goes on.</summary>
    internal static void Advance()
    {
        // Nobody waits any more for what an earlier game has asked for.
        Operations.RemoveAll(operation => operation.Game != GameLoop.Current);
        bool hasFinished;
        do
        {
            hasFinished = false;
            // Callbacks may add and drop operations.
            foreach (var operation in Operations.ToArray())
                if (Operations.Contains(operation) && !GoesOn(operation)) hasFinished |= Operations.Remove(operation);
        }
        while (hasFinished);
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
