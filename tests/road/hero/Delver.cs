using System.Numerics;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.Road.Tests;

public enum Hand { Clicks, Keys, Swipes }

/// <summary>Plays the legendary dungeon by what he sees: he takes what is offered, and walks past every fourth thing.</summary>
internal sealed class Delver(Road road, Hand hand)
{
    private const double Glance = 0.25;

    private int _choices, _haggled;

    private static Dungeons Dungeons => Road.Model.Dungeons;
    private static AScreen Top => ScreenManager.Instance!.CurrentDialog ?? ScreenManager.Instance.CurrentScreen!;

    /// <summary>Looks once, and acts if there is something to do.</summary>
    public void Step()
    {
        road.Stage.Frame(Glance);
        if (road.Stage.Loop.IsBusy) road.Stage.Settle();
        // After a lost answer he waits for the next one, which may tell that he is somewhere else.
        if (ScreenManager.Instance!.IsLoading || road.IsCutOff) return;
        switch (Road.Top)
        {
            case ScreenType.Town:
                road.Run(new StartDungeonCommand());
                break;
            case ScreenType.DungeonDoors when Reachable<WoodButton>() is [var left, var right]:
                _haggled = 0;
                var door = Dungeons.StepType[0];
                bool isShut = door == DungeonStep.Blocked || DotTools.IsLockedDoor(door) && !DotTools.CanOpenDoor(Dungeons, door);
                Choose(isShut ? right : left, isLeft: !isShut);
                break;
            case ScreenType.DungeonRoom:
                PlayRoom();
                break;
            case ScreenType.DungeonDoors:
                break;
            default:
                if (Reachable<MainButton>() is [var main, ..]) road.Stage.Click(main);
                else if (Road.Top == ScreenType.DotMultiReward && Reachable<SmallButton>() is [var take, ..]) road.Stage.Click(take);
                else if (Road.Top == ScreenType.Info) road.Stage.Press(Key.Escape);
                break;
        }
    }

    private void PlayRoom()
    {
        var main = Reachable<MainButton>().FirstOrDefault();
        if (Top.Node.GetBelow<RoomDialog>() != null) Haggle(main);
        else if (main == null) return;
        else if ((++_choices % 4 == 0 || _haggled > 2) && Reachable<WoodButton>() is [var other]) Choose(other, isLeft: false);
        else Choose(main, isLeft: true);
    }

    /// <summary>He asks for new offers once, takes the first, and leaves when he cannot pay for it.</summary>
    private void Haggle(MainButton? confirm)
    {
        var offer = Reachable<VantorButton>().FirstOrDefault(button => button is DungeonShopOffer or Hotspot);
        if (confirm != null) road.Stage.Click(confirm);
        else if (offer == null) return;
        else if (_haggled++ == 0 && Reachable<WoodButton>() is [var reroll]) road.Stage.Click(reroll);
        else if (_haggled > 2 && offer is DungeonShopOffer) road.Stage.Press(Key.Escape);
        else if (hand == Hand.Keys) road.Stage.Press(Key.Down);
        else road.Stage.Click(offer);
    }

    private void Choose(Component button, bool isLeft)
    {
        if (hand == Hand.Clicks) road.Stage.Click(button);
        else if (hand == Hand.Keys) road.Stage.Press(isLeft ? Key.Left : Key.Right);
        else
        {
            // The finger pulls the side that it wants into the middle, above whatever hint lies there.
            var from = Top.Node.GetBelow<DotView>()!.Rect.WorldCenter;
            while (road.Stage.Loop.Pointer.TopAt(from)?.GetAbove<Parchment>() != null) from.Y += 50;
            road.Stage.Drag(from, from + new Vector2(isLeft ? 1 : -1, 0) * Vector2.Distance(from, button.Rect.WorldCenter) / 2);
        }
    }

    private T[] Reachable<T>() where T : Selectable =>
    [
        .. Top.Node.GetAllBelow<T>().Where(button =>
            button.IsInteractable && road.Stage.Loop.Pointer.TopAt(button.Rect.WorldCenter)?.GetAbove<T>() == button)
    ];
}
