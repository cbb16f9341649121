/*
 * Places the three door torches by dungeon, level and look, kindles them, and shows or hides them
 * as one.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The three fires beside and between the doors.</summary>
internal sealed class TorchesComponent : Component
{
    private readonly TorchFlame[] _torches = [new(), new(), new()];

    public TorchesComponent() => this.Fill().With(_torches[0], _torches[1], _torches[2]);

    /// <summary>
    /// Can be called again on each opening, as the same three flames are moved and kindled anew. It
    /// leaves their visibility alone.
    /// </summary>
    public void SetPositions(DotInfo info, IADungeonType dungeonType, int currentLevel, int look)
    {
        info.SetDoorRoomTorches(_torches[0].Rect, _torches[1].Rect, _torches[2].Rect, dungeonType, currentLevel, look);
        foreach (var torch in _torches) torch.Kindle(info, currentLevel);
    }

    public void SetAllOn() => Shown = true;
    public void SetAllOff() => Shown = false;
    public void DisableTorches() => SetAllOff();
}
