/*
 * Gives the views behind the lift doors a fixed size of 760 by 930 and one slot at the foot for
 * the active snack. A derived view places the slot once with BuildActiveSnack, as each call adds
 * the tooltip to it again, and calls ShowActiveSnack to fill it; both work on the same slot, badge
 * and tooltip.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the doors of the lift open on. It has the same size in every window, and at its foot the snack that is being eaten.</summary>
public abstract class ALiftView : AHZScreen<GuildTournamentScreenProperties>
{
    public const float Width = 760, Height = 930;

    protected const float FootTop = 778, FootHeight = 120, Inset = 44, BesideSnack = 196;

    private readonly SlotFrame _activeSnack = new(FootHeight, Sign.Fruit);
    private readonly Badge _activeSnackText = new(Dye.Denim);
    private readonly ToolTip _activeSnackToolTip = new();

    protected ALiftView() => AutoStartAmbientSound = false;

    public sealed override bool ScaleUpInPortraitMode => true;
    public sealed override Vector2 ScaleUpInPortraitModeTo => new(Width, Height);
    public sealed override Vector2 ScaleUpPortraitFactor => Vector2.One;

    protected GuildTournament Tournament => GameModel.GuildTournament;
    protected static GTSnackSprites SnackSprites => Core.Content.ContentManager.GetContent<GTSnackSprites>()!;

    protected sealed override void LayOutUpright(Node stage) { }

    protected SlotFrame BuildActiveSnack()
    {
        _activeSnack.Node.Add(_activeSnackToolTip);
        return _activeSnack.With(_activeSnackText.At(82, 76)).At(Inset, FootTop - 4);
    }

    protected void ShowActiveSnack()
    {
        var snack = Tournament.ActiveSnack;
        // The helper fills the picture, the badge and the tooltip; the frame's own state follows
        // here. An inactive snack leaves an empty, plain frame even if it is epic.
        GuildTournamentTools.SetupActiveSnack(snack, SnackSprites, _activeSnack.Picture, _activeSnackText, _activeSnackToolTip);
        (_activeSnack.IsFilled, _activeSnack.Rarity) = (snack.IsActive, snack is { IsActive: true, IsEpic: true } ? Rarity.Epic : Rarity.Plain);
    }
}
