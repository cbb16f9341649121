/*
 * Lets the player pick a second item whose rune trades places with that of the item already
 * chosen. OnOpenScreen lets the base class prepare the dialog first, then offers one choice for
 * each item that the blacksmith finds.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Swaps the runes of two items.</summary>
public sealed class BlacksmithRuneDialog() : ASmithChoiceDialog(SmithWork.Runes, Sign.Swap)
{
    public override ScreenType Type => ScreenType.BlacksmithRuneDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        ShowRuneItems();
    }

    public override void Frame()
    {
        // While the sine runs from -1 to 1, the arrow swings from -90 to 0.
        Arrow.Rect.Turn = 45 * Wave.Sine(2) - 45;
        base.Frame();
    }

    /// <summary>What the item's rune does.</summary>
    protected override string GetCaption(Item? item, bool isOriginal) =>
        item == null ? "" : ItemLocaHelper.GetRuneLines(item).RemoveTags().Replace('\u00A0', ' ').Trim();

    private void ShowRuneItems()
    {
        var (item, area, slot, _) = Properties;
        // The request is built only when its choice is taken. It names both items by area and
        // slot, not by the item itself.
        Offer(Blacksmith.FindRuneItems(GameModel, item).Select(other =>
            new Choice(other.Value, () => new PlayerSmithSwapRunesRequest(area, slot, other.Key.Area, other.Key.Index))), "smith_no_runes");
    }
}
