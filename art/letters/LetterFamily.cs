namespace VantorGames.Art.Letters;

/// <summary>What news show that bring no picture of their own.</summary>
internal sealed class LetterFamily : IFamily
{
    private const string Bundle = "mail", News = "news_default";
    private const int Width = 800, Height = 600;

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, [News])];

    public Picture? Find(string bundle, AssetName asset) =>
        (bundle, asset.Name) == (Bundle, News) ? new(Width, Height, () => Studio.Figure(Width, Height, 11, PostPigeon.Paint, Width, 6)) : null;
}
