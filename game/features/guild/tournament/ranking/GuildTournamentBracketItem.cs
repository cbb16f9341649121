namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The band over the guilds of one bracket. It sticks to the top of the list while they pass, until the next one covers it.</summary>
public sealed class GuildTournamentBracketItem : Component, ILateStep
{
    public const float Height = 78;

    // The wood of the panel, which hides the rows that pass below.
    private static readonly SKColor Wood = new(0xFF452F25);

    private readonly Image _background = new(), _icon = new();
    private readonly Caption _rankTitleText = new Caption("", 34).ToLeft();
    private float _top;

    public GuildTournamentBracketItem()
    {
        this.With(new Image { Color = Wood }.Fill(), _background.Fill(0, 0, 0, 6), _icon.At(12, 0, 74, 74), _rankTitleText.Fill(104, 0, 44, 10));
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), new(0, Height));
    }

    /// <summary>"Places" or "Place", and which.</summary>
    public static (string Word, string Ranks) Describe(GuildTournamentBracket bracket) => bracket.Size > 1
        ? (LocaProvider.Localize("gt_bracket"), $"{bracket.RankStart.ToNumberString()}–{bracket.RankEnd.ToNumberString()}")
        : (LocaProvider.Localize("gt_bracket_single"), bracket.RankStart.ToNumberString());

    /// <param name="y">From the top of the list.</param>
    public void Setup(GuildTournamentBracket bracket, float y, GTRankingSprites sprites)
    {
        var (word, ranks) = Describe(bracket);
        (_background.Sprite, _icon.Sprite) = (sprites.GetBracketBg(bracket.Number), sprites.GetBracketIcon(bracket.Number));
        (_rankTitleText.Text, _top) = ($"{word} {ranks}", y);
    }

    /// <summary>Over the guilds that get nothing.</summary>
    public void SetupEnd(float y, GTRankingSprites sprites)
    {
        (_background.Sprite, _icon.Sprite) = (sprites.GetBracketBg(int.MaxValue), sprites.GetBracketIcon(0));
        (_rankTitleText.Text, _top) = (LocaProvider.Localize("gt_no_bracket"), y);
    }

    public void LateFrame() => Rect.Position = new(0, -Math.Max(_top, Node.Parent!.Rect.Position.Y));
}
