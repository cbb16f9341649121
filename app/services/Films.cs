using System.IO.Compression;
using System.Runtime.InteropServices;
using VantorGames.Art.Cinema;
using VantorGames.Core.Loca;
using VantorGames.Engine.Content;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App.LocalServices;

/// <summary>
/// The commercials of the town's shops, and the film about the legendary dungeon. Each is painted when it is first wanted, and then lies on
/// the local content host.
/// </summary>
internal sealed class Films(GameLoop game, IAssetSource sounds)
{
    private const string Folder = "/films/";
    private const int Channels = 2;
    // Each takes five megabytes: the one that is watched, and the next.
    private const int MostKept = 2;

    /// <summary>A sound that begins at this second of a film.</summary>
    private sealed record Cue(float Second, string Bundle, string Name);

    private static readonly Cue[] CommercialCues = [new(0, "sounds/jingles", "jingle_event")];

    private static readonly Cue[] TrailerCues =
    [
        new(0, "sounds/misc", "dungeon_gate"), new(3.2f, "sounds/dot/door", "door_locked"), new(4.4f, "sounds/dot/buff", "receive_curse"),
        new(6.2f, "sounds/dot/boss/all", "boss_laugh"), new(9, "sounds/dot/death", "death"), new(12, "sounds/dot/win", "loot_rumble"),
        new(13, "sounds/dot/map", "legendary_open"),
    ];

    private readonly OrderedDictionary<string, Task<(byte[] Video, byte[] Still)>> _made = [];
    private int _waitingForTrailer;

    public static string AddressOf(Advertiser shop) => $"{WebConstants.Https}{Installation.LocalContentHost}{Folder}{shop}.zip";

    public static string TextID(Advertiser shop, string part) => $"commercial_{shop.ToString().ToLowerInvariant()}_{part}";

    /// <param name="then">Runs when the film can be fetched.</param>
    public void Prepare(Advertiser shop, Action then)
    {
        string name = LocaProvider.Localize(TextID(shop, "name"));
        string[] lines = Lines(TextID(shop, ""), Commercials.Shots);
        Prepare($"{shop}", () => Commercials.Paint(shop, name, lines), CommercialCues, then);
    }

    /// <summary>The game fetches the dungeon's film as it would from any host, so that request waits for the painter.</summary>
    public void Prepare(WebRequest request, Action then)
    {
        if (request.Address is not { Authority: Installation.LocalContentHost, AbsolutePath: LocalWorld.DungeonFilm })
        {
            then();
            return;
        }
        _waitingForTrailer++;
        string name = LocaProvider.Localize("dot_title");
        string[] lines = Lines("dot_film_", DungeonTrailer.Shots);
        Prepare(Path.GetFileNameWithoutExtension(LocalWorld.DungeonFilm), () => DungeonTrailer.Paint(name, lines), TrailerCues, then);
    }

    /// <summary>Nothing for an address that is not that of a finished film or of its poster.</summary>
    public WebReply? Answer(WebRequest request)
    {
        string path = request.Address.AbsolutePath;
        if (!path.StartsWith(Folder, StringComparison.Ordinal)) return null;
        if (_made.GetValueOrDefault(Path.GetFileNameWithoutExtension(path)) is not { IsCompletedSuccessfully: true, Result: var film }) return null;
        // It is five times as large as a commercial, and few watch it twice. Its poster is fetched after it, and stays.
        if (path == LocalWorld.DungeonFilm && --_waitingForTrailer == 0)
            _made[Path.GetFileNameWithoutExtension(path)] = Task.FromResult<(byte[], byte[])>(([], film.Still));
        return WebReply.Answer(Path.GetExtension(path) == ".jpg" ? film.Still : film.Video);
    }

    private static string[] Lines(string baseID, int count) => [.. Enumerable.Range(1, count).Select(line => LocaProvider.Localize(baseID + line))];

    private void Prepare(string name, Func<Film> paint, Cue[] cues, Action then)
    {
        if (!_made.Remove(name, out var film) || film is { IsCompletedSuccessfully: true, Result.Video: [] })
            film = Task.Run(() => Pack(paint(), cues));
        _made.Add(name, film);
        if (_made.Count > MostKept) _made.RemoveAt(0);
        game.Await(film, _ => then());
    }

    private (byte[] Video, byte[] Still) Pack(Film film, Cue[] cues)
    {
        using var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var (milliseconds, jpeg) in film.Pictures)
            {
                using var entry = archive.CreateEntry(FormattableString.Invariant($"{milliseconds}.jpg"), CompressionLevel.NoCompression).Open();
                entry.Write(jpeg);
            }
            if (Mix(cues) is { Length: > 0 } track) WriteWave(archive.CreateEntry("sound.wav", CompressionLevel.NoCompression).Open(), track);
        }
        return (file.ToArray(), film.Poster);
    }

    private short[] Mix(Cue[] cues)
    {
        short[] track = [];
        foreach (var cue in cues)
        {
            if (sounds.Make(cue.Bundle, cue.Name, typeof(SoundClip)) is not SoundClip { Seconds: > 0 } sound) continue;
            int start = (int)(cue.Second * SoundClip.Rate) * Channels;
            short[] samples = sound.GetSamples();
            Array.Resize(ref track, Math.Max(track.Length, start + samples.Length));
            for (int i = 0; i < samples.Length; i++)
                track[start + i] = short.CreateSaturating(track[start + i] + samples[i] * Math.Min(1, sound.Gain));
        }
        return track;
    }

    private static void WriteWave(Stream stream, short[] samples)
    {
        const short channels = Channels, bits = 16, plain = 1, frameBytes = channels * bits / 8;
        const int formatBytes = 16, headerBytes = 36;
        var data = MemoryMarshal.AsBytes(samples.AsSpan());
        using var file = new BinaryWriter(stream);
        file.Write("RIFF"u8);
        file.Write(headerBytes + data.Length);
        file.Write("WAVEfmt "u8);
        file.Write(formatBytes);
        file.Write(plain);
        file.Write(channels);
        file.Write(SoundClip.Rate);
        file.Write(SoundClip.Rate * frameBytes);
        file.Write(frameBytes);
        file.Write(bits);
        file.Write("data"u8);
        file.Write(data.Length);
        file.Write(data);
    }
}
