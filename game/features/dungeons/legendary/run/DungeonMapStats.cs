/*
 * Shows six counts of the current run, either at once or counted up from earlier values. Init
 * comes before each showing, as it clears what the last one left in the sound and pulse state.
 * SetStatsInstant and SetStatsAnimated both end in Write, which puts the texts in place and
 * remembers them in _shown. The animation compares with _shown to tell whether a number has
 * changed, and only then writes and ticks. CountEndFx closes the count with a pulse, provided that
 * a tick was heard.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What this run has come to so far. The numbers can be counted up, to a tick that falls in pitch.</summary>
internal sealed class DungeonMapStats : Component
{
    public const float UprightHeight = 336;

    private const double TickPause = 0.07;
    private const float TickVolume = 0.6f, FirstPitch = 1.9f, PulseSeconds = 0.2f;

    private readonly Statistic _room = new(Sign.Leave, "dot_stats_room"), _items = new(Sign.Backpack, "dot_stats_items"),
        _gold = new(Sign.Gold, "dot_stats_gold"), _deaths = new(Sign.Raid, "dot_stats_attempts"), _epics = new(Sign.Chest, "dot_stats_epics"),
        _keys = new(Sign.Key, "dot_stats_keys");
    private readonly ToolTip _roomToolTip = new() { ToolTipTextID = "dot_stats_room_tooltip" };
    private Counts _shown;
    private bool _didCount;
    private double _lastCountSound;

    private readonly record struct Counts(long Room, long Items, long Epics, long Keys, long Gold, long Deaths)
    {
        public Counts Towards(Counts end, double share)
        {
            return new(Mix(Room, end.Room), Mix(Items, end.Items), Mix(Epics, end.Epics), Mix(Keys, end.Keys), Mix(Gold, end.Gold),
                Mix(Deaths, end.Deaths));

            // The cast cuts off the fraction, so a number arrives at its end only with a share of
            // 1: from 0 to 3, a share of 0.5 gives 1 and 0.99 still gives 2.
            long Mix(long from, long to) => from + (long)((to - from) * share);
        }
    }

    public DungeonMapStats()
    {
        _room.Node.Add(_roomToolTip);
        var counts = ScreenManager.IsPortrait
            ? new Columns(_room, _deaths, _items, _epics, _gold, _keys) { Spacing = Gap.Sign }
            : new Columns(_room, _items, _gold, _deaths, _epics, _keys);
        counts.Narrowest = 360;
        this.With(new Board().Holding(Flow.Spring(), counts, Flow.Spring()).Fill());
        Node.GetBelow<Column>()!.Spacing = 0;
    }

    public void Init(int currentRoom)
    {
        (_didCount, _lastCountSound) = (false, Clock.RealTime);
        _roomToolTip.GetValues = () => [$"{currentRoom}"];
        // CountEndFx stretches these captions. Hidden ones are set back too, so that a pulse
        // broken off does not show the next time.
        foreach (var count in Node.GetAllBelow<Statistic>(hidden: true)) count.Value.Rect.Scale = new(1);
    }

    public void SetStatsInstant(Dungeons dungeons, int currentRoom) => Write(Now(dungeons, currentRoom), dungeons.RoomsTotal);

    /// <param name="startFromZero">Otherwise it goes on from what the map has shown last.</param>
    public IEnumerator<Wait> SetStatsAnimated(Dungeons dungeons, float duration, float startDelay, int startRoom, int endRoom, bool startFromZero)
    {
        // Even when the rest starts from zero, the room starts at startRoom. Gold is divided by
        // 100 as in Now, so that both ends of the count have the same unit; the remainder is
        // dropped.
        var start = startFromZero
            ? default(Counts) with { Room = startRoom }
            : new(startRoom, dungeons.RunItemsFoundPrev, dungeons.RunEpicsFoundPrev, dungeons.RunKeysFoundPrev, dungeons.RunGoldFoundPrev / 100,
                dungeons.RunAttemptsPrev);
        var end = Now(dungeons, endRoom);
        // Written before the delay, so that the old numbers stand there while it runs and _shown
        // holds the start for the first comparison.
        Write(start, dungeons.RoomsTotal);
        yield return Wait.Seconds(startDelay);
        // The added 1 makes the last step land exactly on the end values, which the rounding down
        // in Towards would otherwise miss.
        foreach (float phase in DotAnimations.Phases(duration).Append(1))
        {
            // Records compare by value, so a step in which no whole number has moved neither
            // writes nor ticks.
            if (start.Towards(end, phase) is var counts && counts != _shown)
            {
                Write(counts, dungeons.RoomsTotal);
                Tick(phase);
            }
            yield return DotAnimations.Step;
        }
    }

    /// <summary>The numbers jump once, if any has been counted by then.</summary>
    public IEnumerator<Wait> CountEndFx(float duration)
    {
        yield return Wait.Seconds(duration);
        if (!_didCount) yield break;
        // Each pulse is started without waiting for it, so all visible numbers jump together.
        foreach (var count in Node.GetAllBelow<Statistic>()) Run(DotAnimations.Scale(count.Value.Rect, new(1), new(1, 1.4f), new(1), PulseSeconds));
    }

    private static Counts Now(Dungeons dungeons, int room) =>
        new(room, dungeons.RunItemsFound, dungeons.RunEpicsFound, dungeons.RunKeysFound, dungeons.RunGoldFound / 100, dungeons.Attempts);

    private void Write(Counts counts, int rooms)
    {
        _shown = counts;
        // A room number beyond the last is shown as the last, while _shown keeps the uncapped one.
        DotTools.SetRoomCounter(_room.Value, (int)Math.Min(counts.Room, rooms), rooms);
        _items.Value.Text = counts.Items.ToNumberString();
        _epics.Value.Text = counts.Epics.ToNumberString();
        _keys.Value.Text = counts.Keys.ToNumberString();
        _gold.Value.Text = counts.Gold.ToNumberString();
        _deaths.Value.Text = counts.Deaths.ToNumberString();
    }

    private void Tick(float progress)
    {
        // However fast the numbers change, ticks stay more than 0.07 seconds apart. Init sets the
        // time as well, so the first one also waits that long.
        if (Clock.RealTime - _lastCountSound <= TickPause) return;
        (_didCount, _lastCountSound) = (true, Clock.RealTime);
        // The pitch falls from 1.9 at the start through 1.4 halfway to 0.9 at the end.
        SoundPlayer.LoadAndPlay(SoundPaths.WheelStep, SoundType.Effect, TickVolume, singleInstance: true, pitch: FirstPitch - progress);
    }
}
