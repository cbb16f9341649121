/*
 * Checks that a VideoPlayer loads a film, shows its pictures in time and reports its end or the
 * reason for a failure. A LocalWeb inside the process serves a small film made by Film, so no
 * network is needed. The constructor writes the player's events into one list, in the order they
 * come. Tests move time with the stage and settle it before reading the colour shown.
 */
using System.IO.Compression;
using SkiaSharp;
using VantorGames.Engine.Video;
using VantorGames.Engine.Web;

namespace VantorGames.Engine.Tests.Video;

public sealed class VideoPlayerTests : IDisposable
{
    private static readonly SKColor[] Colors = [SKColors.Red, SKColors.Green, SKColors.Blue];

    private readonly TestStage _stage = new();
    private readonly VideoPlayer _player;
    private readonly List<string> _heard = [];

    public VideoPlayerTests()
    {
        // The web is replaced before the player exists. One path gives the film, any other on that
        // host gives bytes that are no film, and a host without an entry cannot be reached.
        _stage.Loop.Web = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            ["films.example"] = request => WebReply.Answer(request.Address.AbsolutePath == "/good" ? Film() : "no film"u8.ToArray())
        });
        _player = _stage.Show(new VideoPlayer());
        _player.Prepared += () => _heard.Add("prepared");
        // The event hands over its reason, which goes into the list as it is.
        _player.Failed += _heard.Add;
        _player.Ended += () => _heard.Add("ended");
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_video_shows_its_pictures_in_time_and_tells_its_end()
    {
        _player.Prepare("https://films.example/good");
        _stage.Settle();
        Assert.True(_player.IsPrepared);
        // Red is seen before Play: a prepared player already shows its first picture.
        List<SKColor> seen = [ShownColor()];
        _player.Play();
        // Two steps of half a second lead to green at 0.5 and blue at 1.0.
        for (int i = 0; i < 2; i++) seen.Add(ShownAfter(0.5));
        _player.Pause();
        // A second passes while paused, more than the film has left, yet blue stays and no end is
        // reported.
        seen.Add(ShownAfter(1));
        _player.Play();
        // From 1.0 the film goes on to 1.6, past its end at 1.5.
        ShownAfter(0.6);
        Assert.Equal([SKColors.Red, SKColors.Green, SKColors.Blue, SKColors.Blue], seen);
        Assert.False(_player.IsPlaying);
        Assert.Equal(["prepared", "ended"], _heard);
    }

    [Theory]
    [InlineData("https://films.example/bad", "This kind of video cannot be played.")]
    [InlineData("https://nowhere.example/", "nowhere.example cannot be reached.")]
    [InlineData("nonsense", "This is no address.")]
    public void What_cannot_be_played_says_why(string address, string reason)
    {
        _player.Prepare(address);
        // Even an address that is plainly wrong is reported only once the stage has settled, not
        // within Prepare.
        Assert.Empty(_heard);
        _stage.Settle();
        // Play after a failure must neither start anything nor report a second time.
        _player.Play();
        Assert.Equal((false, false), (_player.IsPrepared, _player.IsPlaying));
        Assert.Equal([reason], _heard);
    }

    private SKColor ShownAfter(double seconds)
    {
        _stage.Advance(seconds);
        _stage.Settle();
        return ShownColor();
    }

    private SKColor ShownColor()
    {
        using var bitmap = SKBitmap.FromImage(_player.Texture.Image);
        // One pixel is enough, as each picture has a single colour.
        return bitmap.GetPixel(0, 0);
    }

    /// <summary>Three pictures of half a second each.</summary>
    private static byte[] Film()
    {
        var file = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block has to end before
        // the bytes are taken. ToArray still works on the closed stream.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
            for (int i = 0; i < Colors.Length; i++)
            {
                using var bitmap = new SKBitmap(8, 8);
                bitmap.Erase(Colors[i]);
                // The names give the starting times in milliseconds: 0, 500 and 1000. Each entry
                // is closed at the end of its round, since an archive being created allows only
                // one open entry.
                using var picture = archive.CreateEntry($"{i * 500}.png").Open();
                bitmap.Encode(SKEncodedImageFormat.Png, 100).SaveTo(picture);
            }
        return file.ToArray();
    }
}
