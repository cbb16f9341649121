using VantorGames.Engine.Storage;

namespace VantorGames.World;

/// <summary>What outlives the program.</summary>
internal sealed record StoredWorld(List<StoredHero> Heroes, List<StoredGuild> Guilds);

/// <summary>The file of the world. It is written beside the game, one state after the other.</summary>
internal sealed class Chronicle(string? file)
{
    private Task _writing = Task.CompletedTask;

    public StoredWorld Read() => file == null ? new([], []) : JsonFile.Read(file, () => new StoredWorld([], []));

    public void Write(StoredWorld world)
    {
        if (file == null) return;
        _writing = _writing.ContinueWith(_ => Save(file, world), TaskScheduler.Default);
    }

    public void Close() => _writing.Wait();

    private static void Save(string file, StoredWorld world)
    {
        try
        {
            JsonFile.Write(file, world);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The world is not saved: {error.Message}");
        }
    }
}
