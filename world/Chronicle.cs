using System.Text.Json;
using VantorGames.Engine.Storage;

namespace VantorGames.World;

/// <summary>What outlives the program.</summary>
internal sealed record StoredWorld(List<StoredHero> Heroes, List<StoredGuild> Guilds);

/// <summary>The file of the world. It is written beside the game, one state after the other.</summary>
internal sealed class Chronicle(string? file)
{
    private Task _writing = Task.CompletedTask;
    private byte[] _written = [];

    public StoredWorld Read() => file == null ? new([], []) : JsonFile.Read(file, () => new StoredWorld([], []));

    public void Write(Realm realm)
    {
        if (file == null) return;
        var world = realm.Store();
        _writing = _writing.ContinueWith(_ => Save(file, world), TaskScheduler.Default);
    }

    public void Close() => _writing.Wait();

    private void Save(string file, StoredWorld world)
    {
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(world);
        if (!content.AsSpan().SequenceEqual(_written) && WholeFile.Write(file, content)) _written = content;
    }
}
