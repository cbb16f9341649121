namespace VantorGames.Art.Start;

/// <summary>What is seen while the game gets ready: the bundle "start".</summary>
internal sealed class StartFamily : IFamily
{
    private const string Bundle = "start";

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, ["title", "title_winter"])];

    public Picture? Find(string bundle, AssetName asset) => bundle != Bundle ? null : asset.Name switch
    {
        "title" => Title(isWinter: false),
        "title_winter" => Title(isWinter: true),
        _ => null
    };

    private static Picture Title(bool isWinter) => new(TitleScene.Width, TitleScene.Height, () => TitleScene.Render(isWinter)) { IsOpaque = true };
}
