using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The dealer in his booth, beside what he sells.</summary>
public sealed class MushroomDealerScreen : AHZScreen<NullScreenProperties>
{
    private const float PaintingWidth = 1000, PaintingHeight = 1300, Rim = 12;

    private readonly Image _background = new();
    private readonly DealerEyes _eyes = new();

    public override ScreenType Type => ScreenType.MushroomDealer;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Booth, Eyes];

    private static ContentIdentifier Eyes => ContentIdentifierHelper.GetPaymentAssetsIdentifier(typeof(DealerSprites));

    private ContentIdentifier Booth => ContentIdentifierHelper.GetDealerBackground(
        GameModel.Server.GetDaytime(eventOverride: false), GameModel.Tavern.SpecialEvent, GameModel.Tavern.IsMushroomSale);

    /// <summary>During the great sales he stares straight ahead.</summary>
    private bool IsStaring => GameModel.Tavern.SpecialEvent is SpecialEvent.Blackfriday or SpecialEvent.WinterSale or SpecialEvent.SummerSale
        || Booth.AssetBundle.Contains("crazy", StringComparison.Ordinal);

    /// <summary>As a pane at the right, its third column is the ninth of the stage.</summary>
    protected override Node BuildLayout()
    {
        _background.Sized(PaintingWidth, PaintingHeight).With(_eyes);
        (_background.Rect.Scale, _background.Rect.Position) = (new((StageGrid.Bottom - StageGrid.Top - 2 * Rim) / PaintingHeight), new(18, 0));
        return new Stage(new Stage(Artwork.Frame("shadow").Fill(-40), new Mask().Fill(Rim).With(_background), Artwork.Frame("rim").Fill())
            .OnColumns(2, 4));
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _background.Sprite = ContentManager.GetContent<Sprite>(Booth);
        _eyes.Show(IsStaring ? [] : ContentManager.GetContent<DealerSprites>(Eyes)?.DealerEyes ?? []);
        _eyes.AsPainted();
    }

    /// <summary>The sound of the place is that of the shop.</summary>
    public override void OnAfterOpenedScreen() { }
}
