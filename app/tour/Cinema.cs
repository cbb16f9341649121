/*
 * Answers web requests for one made-up host from memory, painting and encoding the pictures anew
 * for each request. Open must run before anything asks for Address.
 */
using System.IO.Compression;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.App.Tour;

/// <summary>A host with one video, since the local world has none: the title picture in summer, and then in winter.</summary>
internal static class Cinema
{
    public const string Address = $"https://{Host}/seasons.zip";

    private const string Host = "cinema.localhost";
    private const int MillisecondsOfPicture = 3000, Quality = 85;

    /// <summary>
    /// The transport in use so far is read before it is replaced, and handed on to the new one.
    /// </summary>
    public static void Open(GameLoop loop) =>
        loop.Web = ARequest.Transport = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>> { [Host] = Answer }, loop.Web);

    private static WebReply Answer(WebRequest request) =>
        WebReply.Answer(Path.GetExtension(request.Address.AbsolutePath) == ".jpg" ? Picture(isWinter: false) : Video());

    private static byte[] Video()
    {
        using var file = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block must end before the
        // bytes are taken.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
            foreach (bool isWinter in (bool[])[false, true])
            {
                // The entries are 0.jpg for summer and 3000.jpg for winter. Each must be closed
                // before the next is created.
                using var picture = archive.CreateEntry($"{(isWinter ? MillisecondsOfPicture : 0)}.jpg").Open();
                picture.Write(Picture(isWinter));
            }
        return file.ToArray();
    }

    private static byte[] Picture(bool isWinter) => Artwork.Title(isWinter).Texture.Read(image =>
    {
        using var data = image.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return data.ToArray();
    });
}
