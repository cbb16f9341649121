/*
 * Brings up things for a tour through events, the blacksmith helper, or a pointer move queued in
 * the game loop's input.
 */
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tour;

internal static class TourThings
{
    public static void ShowCompanion() => EventBus.Instance?.OnCompanionChanged(CompanionType.Reza);
    public static void OpenChest() => EventBus.Instance?.OnChestClicked();

    /// <summary>With the first thing in the backpack.</summary>
    public static void OpenSmithy(DragDropArea work) =>
        ItemActionHelper.OpenBlacksmith(GameModelManager.CurrentGameModel.Players.Own.OwnInventory.BaseBackpack[0], DragDropArea.Backpack, 1, work);

    /// <summary>Rests the pointer on the first thing in the backpack.</summary>
    public static void LookAtFirst()
    {
        var slots = PanelManager.Instance!.BackpackPanel.Node.GetAllBelow<Slot>();
        // With no filled slot, the pointer stays put.
        if (slots.Find(slot => slot.Item != null) is not { } slot) return;
        var loop = GameLoop.Current;
        var (point, half) = (slot.Rect.LocalToWorld(slot.Rect.Center), loop.Scene.Root.Rect.Size / 2);
        // World points count from the middle with y upwards, pixels from the top left with y
        // downwards: under an 800 by 600 root, (100, 200) becomes (500, 100) before scaling.
        loop.Input.Add(new RawInput.Moved(new Vector2(point.X + half.X, half.Y - point.Y) * loop.PixelsPerUnit));
    }
}
