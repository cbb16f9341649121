using System.IO.Compression;
using System.Runtime.InteropServices;
using VantorGames.Art.Market;
using VantorGames.Core.Loca;
using VantorGames.Engine.Content;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.App.LocalServices;

/// <summary>The commercials of the town's shops. Each is painted when it is first wanted, and then lies on the local content host.</summary>
internal sealed class Films(GameLoop game, IAssetSource sounds)
{
    private const string Folder = "/films/";
    private const int Lines = 3;

    private readonly Dictionary<Advertiser, Task<(byte[] Video, byte[] Still)>> _made = [];

    public static string AddressOf(Advertiser shop) => $"{WebConstants.Https}{Installation.LocalContentHost}{Folder}{shop}.zip";

    public static string TextID(Advertiser shop, string part) => $"commercial_{shop.ToString().ToLowerInvariant()}_{part}";

    /// <param name="then">Runs when the film can be fetched.</param>
    public void Prepare(Advertiser shop, Action then)
    {
        if (!_made.TryGetValue(shop, out var film))
        {
            string[] words =
            [
                .. Enumerable.Range(1, Lines).Select(line => $"{line}").Prepend("name").Select(part => LocaProvider.Localize(TextID(shop, part)))
            ];
            _made[shop] = film = Task.Run(() => Shoot(shop, words[0], words[1..]));
        }
        game.Await(film, _ => then());
    }

    /// <summary>Nothing for an address that is not that of a finished film or of its first picture.</summary>
    public WebReply? Answer(WebRequest request)
    {
        string path = request.Address.AbsolutePath;
        if (!path.StartsWith(Folder, StringComparison.Ordinal) || !Enum.TryParse(Path.GetFileNameWithoutExtension(path), out Advertiser shop))
            return null;
        if (_made.GetValueOrDefault(shop) is not { IsCompletedSuccessfully: true, Result: var film }) return null;
        return WebReply.Answer(Path.GetExtension(path) == ".jpg" ? film.Still : film.Video);
    }

    private (byte[] Video, byte[] Still) Shoot(Advertiser shop, string name, string[] lines)
    {
        var (pictures, poster) = Commercials.Paint(shop, name, lines);
        using var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var (milliseconds, jpeg) in pictures)
            {
                using var entry = archive.CreateEntry(FormattableString.Invariant($"{milliseconds}.jpg"), CompressionLevel.NoCompression).Open();
                entry.Write(jpeg);
            }
            if (sounds.Make("sounds/jingles", "jingle_event", typeof(SoundClip)) is SoundClip { Seconds: > 0 } jingle)
                WriteWave(archive.CreateEntry("sound.wav", CompressionLevel.NoCompression).Open(), jingle);
        }
        return (file.ToArray(), poster);
    }

    private static void WriteWave(Stream stream, SoundClip sound)
    {
        const short channels = 2, bits = 16, plain = 1, frameBytes = channels * bits / 8;
        const int formatBytes = 16, headerBytes = 36;
        short[] samples = [.. sound.Samples.ToArray().Select(sample => (short)(sample * Math.Min(1, sound.Gain)))];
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
