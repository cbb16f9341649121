namespace VantorGames.Art.Letters;

/// <summary>The pigeon: news that bring no picture of their own show her, and so does a letter that is on its way.</summary>
internal sealed class LetterFamily : IFamily
{
    private const string Bundle = "mail", News = "news_default", Leaving = "pigeon_leaving";
    private const int Width = 800, Height = 600;

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, [News, Leaving])];

    public Picture? Find(string bundle, AssetName asset) => (bundle, asset.Name) switch
    {
        (Bundle, News) => Pigeon(PostPigeon.Paint),
        (Bundle, Leaving) => Pigeon(PostPigeon.PaintLeaving),
        _ => null
    };

    private static Picture Pigeon(Action<Ink> paint) => new(Width, Height, () => Studio.Figure(Width, Height, 11, paint, Width, 6));
}
