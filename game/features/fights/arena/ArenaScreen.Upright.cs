/*
 * Rearranges the arena for an upright window, with one card in the middle and the others beside
 * it. A swipe, a tap on a shaded card or a key press ends in SlideTo, which sets the target and
 * lets PlaceCards run towards it. _middleCard is that target, a whole number; _shownCard is where
 * the row stands at this moment, also between two cards.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One card in the middle; its neighbours peep in from the shade, and come at a swipe or a tap.</summary>
public sealed partial class ArenaScreen
{
    private const float CardPitch = 606, NeighbourScale = 0.88f, SlideSeconds = 0.25f;

    private int _middleCard = 1;
    private float _shownCard = 1;
    private Sequence? _slide;

    protected override void LayOutUpright(Node stage)
    {
        _fightsText.Node.Parent!.Rect.PlaceAt(Upright.Left + Upright.Pane - CounterWidth, 34, CounterWidth, CounterHeight);
        foreach (var (i, card) in _opponents.Index()) card.Shade.With(new Hotspot().Fill().OnClick(() => SlideTo(i)));
        stage.Add(new Swipe(step => SlideTo(_middleCard + step)));
        stage.AddChild(new SwipeIndicator("arena"));
        PlaceCards(_middleCard);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (Restrictions.HasIdleGame(GameModel))
            framePanel.AddBottomSwitch(IconProvider.ArenaIcon, IconProvider.IdleGameIcon, DualButton.Side.Left, null, OnCoinClicked);
        _premiumText.Size = 44;
        framePanel.AddBottomObject(_wait.Sized(510, 110));
        _wait.Node.GetBelow<Icon>()!.At(18, 32);
        // Set here directly, because UpdateSkipText touches it only when the seconds have changed.
        _wait.Shown = !GameModel.Arena.HasFreeTry;
    }

    private void SlideTo(int card)
    {
        _middleCard = Math.Clamp(card, 0, _opponents.Length - 1);
        // Starting from where the row stands now lets a new swipe break off a running slide
        // without a jump.
        float from = _shownCard;
        _slide?.Stop();
        _slide = this.Move(SlideSeconds, Ease.OutCubic, passed => PlaceCards(float.Lerp(from, _middleCard, passed)));
    }

    private void PlaceCards(float middle)
    {
        _shownCard = middle;
        for (int i = 0; i < _opponents.Length; i++)
        {
            // With middle at 0.5, cards 0 and 1 stand 303 to the left and to the right of column
            // 4, both at scale 0.94.
            var card = _opponents[i].At(StageGrid.X(4) + (i - middle) * CardPitch, 168);
            card.Rect.Scale = new(float.Lerp(1, NeighbourScale, Math.Min(1, Math.Abs(i - middle))));
            // This goes by the target and not by the moving position, so the shade changes at the
            // first step of a slide.
            card.Shade.Shown = i != _middleCard;
        }
    }
}
