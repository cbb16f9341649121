namespace VantorGames.App;

/// <summary>An empty folder that is deleted with all that was put into it.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("harnock").FullName;

    public void Dispose()
    {
        try
        {
            Directory.Delete(Path, recursive: true);
        }
        catch (IOException error)
        {
            // A picture may still be on its way into the cache.
            Log.Info($"{Path} stays: {error.Message}");
        }
    }
}
