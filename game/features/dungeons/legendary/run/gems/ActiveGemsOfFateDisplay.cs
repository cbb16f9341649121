/*
 * Shows the room counter and, beside it, the bar of gems that the run holds. SetSprite supplies
 * the artwork, and UpdateGemsOfFate paints the gems at once. HighlightSelectedGemOfFate is run
 * over several frames instead, to let a new gem appear.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How far the run has come, and the gems of fate that it holds.</summary>
internal sealed class ActiveGemsOfFateDisplay : Component
{
    /// <summary>
    /// The counter, one gap and the bar. The constructor places the bar at CounterWidth + Gap.Row,
    /// so both have to change together.
    /// </summary>
    public const float Width = CounterWidth + Gap.Row + GemOfFateBar.Width;

    private const float CounterWidth = 340;

    private readonly Caption _room = new Caption("", 36).ToRight();
    private readonly GemOfFateBar _gemsOfFate;

    public ActiveGemsOfFateDisplay(Action showOverview)
    {
        _gemsOfFate = new GemOfFateBar(showOverview);
        var counter = Artwork.Frame("plate")
            .With(new Icon(Sign.Leave, 56).At(16, 16), new Note("dot_stats_room").At(76, 0, 100, 84), _room.Fill(170, 0, 24, 4));
        this.Sized(Width, RunHead.Height).With(counter.At(0, 0, CounterWidth, RunHead.Height), _gemsOfFate.At(CounterWidth + Gap.Row, 0));
    }

    /// <summary>The plate under the sockets.</summary>
    public void SetSprite(Sprite sprite)
    {
        _gemsOfFate.Plate = sprite;
        _gemsOfFate.SetAssets(ContentManager.GetContent<DotUISprites>()!.GemOfFateSocket);
    }

    public void SetRoomCounter(int currentRoom, int totalRooms) => DotTools.SetRoomCounter(_room, currentRoom, totalRooms);

    public void UpdateGemsOfFate(GemOfFateData[] gems) => _gemsOfFate.SetStones(gems);

    /// <summary>Lets the newest gem appear.</summary>
    public IEnumerator<Wait> HighlightSelectedGemOfFate(GemOfFateData[] gems)
    {
        // Counts the gems before the first empty place: two gems and a None give index 1. With no
        // gem at all, Max keeps the index at 0 instead of -1.
        int newest = Math.Max(0, gems.TakeWhile(gem => gem.Type != DungeonGemOfFate.None).Count() - 1);
        yield return this.Await(_gemsOfFate.PresentStone(newest, gems, GemOfFateBar.PresentSeconds));
        // Presenting touches only the one stone. This repaints all of them and brings the bar's
        // button and tooltip up to date.
        UpdateGemsOfFate(gems);
    }

    public void OnGemOfFateInfoExit() => _gemsOfFate.Glow.Shown = false;
}
