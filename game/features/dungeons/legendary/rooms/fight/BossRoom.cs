/*
 * Replays a boss fight whose outcome is already known, then hands out the loot and lets the hero
 * go. OnInteract sends the fight request, StartBossFight resets the camera, and the routines
 * DoBossFightIntro and DoBossFight show the blows before BossFightEnd either ends the room or lets
 * the foe fall while the loot begins. LeaveRoom then passes through waiting items and the choice
 * of a gem to EndBossRoom, which walks the hero out. The routine kept in _fall links the two
 * halves: the walk waits until it has ended.
 */
using System.Globalization;
using VantorGames.Core.Helper;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The master of a floor: he is presented, fought in up to three exchanges, and leaves a gem of fate. Nobody flees from him.</summary>
public sealed class BossRoom(DungeonRoomScreen screen, DungeonRoomFight fight) : MonsterRoom(screen, fight)
{
    /// <summary>
    /// SilentBoss gets no win or lost sound in the intro. Beyond LastRoomWithGem the chosen gem is
    /// not highlighted on the way out.
    /// </summary>
    private const int SilentBoss = 1102, LastRoomWithGem = DungeonRuns.Rooms - 1;
    private const double LifeShare = 0.75;
    /// <summary>
    /// Matches the fall in DungeonRoomFight: 0.7 s of shaking and 0.7 s of fading for a boss. The
    /// room brightens over the same time, so change them together.
    /// </summary>
    private const float FallSeconds = 1.4f;

    /// <summary>
    /// Null until a boss has been beaten in this room, which counts as not falling.
    /// </summary>
    private Routine? _fall;

    public override bool HasUpArrowInteraction => true;
    public override float Gloom => 1;

    protected override bool IsFoeFalling => _fall is { IsRunning: true };

    /// <summary>What each exchange takes. A death first takes the life that is shown, and its last blow what goes beyond that.</summary>
    public static long[] SplitIntoExchanges(long before, long after)
    {
        // A loss of more than 2 is spread over three exchanges, so each has at least one point to
        // take while the hero lives. A smaller loss, none, or a gain is one exchange.
        int rounds = after - before < -2 ? 3 : 1;
        // From 100 to -20, belowZero is -20 and loss is -100: the shown life down to zero, without
        // the excess.
        long belowZero = Math.Min(0, after), loss = after - belowZero - before;
        long[] exchanges = [.. Enumerable.Repeat(loss / rounds, rounds)];
        // Division cuts towards zero and the remainder keeps its sign, so the last exchange makes
        // the sum exactly after - before. From 100 to -20 that gives -33, -33 and -33 - 1 - 20 =
        // -54, together -120.
        exchanges[^1] += loss % rounds + belowZero;
        return exchanges;
    }

    public override void SetBackground(DotRoomSprites roomSprites) => BackgroundImage.Sprite = roomSprites.EventRoom;
    public override void OnRightClicked() => OnInteract();
    public override void OnUpArrow() => OnInteract();
    public override void OnIgnore() { }

    public override void OnInteract()
    {
        (IsFighting, MonsterID) = (true, (int)Math.Abs(Dungeons.FirstValue));
        // What is held back here is let go by Screen.Release, in StartBossFight when there is no
        // fight to show, otherwise in BossFightEnd. A new way out of the replay has to reach it
        // too.
        SendInteraction(DungeonInteractionType.MonsterFight, StartBossFight, holdBack: true);
    }

    public override void OnRewardChosen()
    {
        // With a gem waiting the fight is long over, so only the way out is left. Otherwise the
        // replay is skipped and the room goes straight to its end and loot.
        if (Dungeons.Step == DungeonStep.LootGemOfFate) LeaveRoom();
        else BossFightEnd((int)Math.Abs(Dungeons.FirstValue));
    }

    public override void LeaveRoom()
    {
        // The reward screen gets this same method as its callback, so it is asked again after the
        // items, and the gem dialog opens once none are pending.
        if (Dungeons.Step != DungeonStep.LootGemOfFate) EndBossRoom();
        else if (Dungeons.PendingItemsLeft) new OpenDotMultiRewardScreenCommand(LeaveRoom, animate: false, legendary: false).Execute();
        else ShowGemOfFateSelectionDialog();
    }

    public void ShowGemOfFateSelection() => LeaveRoom();

    private void StartBossFight()
    {
        if (!IsFightDecided)
        {
            Screen.Release();
            OnError();
            return;
        }
        // Set before the reset begins, so that it is in place whenever the reset ends.
        Camera.AfterResetAction = () => Screen.Run(DoBossFightIntro());
        Camera.Reset(smooth: true);
    }

    private IEnumerator<Wait> DoBossFightIntro()
    {
        SoundPlayer.StopVoice();
        MakeRoomForEnemyBar();
        // Three quarters of the hero's full life, with the fraction cut off: 1001 gives 750.
        Hud.MaxEnemyHealth = (long)(Dungeons.PlayerHealthMax * LifeShare);
        if (!LessAnimations)
        {
            DotSounds.PlayBossIntro(Dungeons.DungeonType, MonsterID);
            (Camera.TargetLeft, Camera.StartScale, Camera.TargetScale) = (Fight.CurrentZoomPoint, 1, 2.5f);
            (Camera.AlphaCenter, Camera.AlphaEdge) = (DotCamera.AlphaCenterDefault, DotCamera.AlphaEdgeDefault);
            // The phase is negated: the camera runs from 0 to -1 here, and the next movement
            // brings it back from -1 to -0.1, where the fight is shown.
            yield return Await(DotAnimations.Stepped(1.5f, phase => Camera.DoUpdate(-Ease.Smooth(phase))));
            Fight.Roar();
            if (MonsterID != SilentBoss) DotSounds.Play(IsAlive ? DotSounds.BossFightWin : DotSounds.BossFightLost, restart: true);
            yield return Await(DotAnimations.Stepped(0.5f, phase => Camera.DoUpdate(-1 + 0.9f * Ease.Smooth(phase))));
            (Camera.StartPosition, Camera.StartScale) = (Fight.CurrentZoomPoint, Near);
        }
        ShowEnemyBar();
        Hud.ShowBossName(MonsterID);
        // With fewer animations no blow is shown, and BossFightEnd shows the whole damage at once
        // instead.
        if (!LessAnimations) yield return Await(DoBossFight());
        BossFightEnd(MonsterID);
    }

    private IEnumerator<Wait> DoBossFight()
    {
        long totalDiff = 0;
        // One or three exchanges, and the index is added to DotFightRound.First, so the rounds
        // after First must keep consecutive values.
        foreach (var (i, roundDiff) in SplitIntoExchanges(Dungeons.PlayerHealthLast, Dungeons.SavePlayerHealth).Index())
        {
            yield return Strike(DotFightRound.First + i);
            Hud.UpdateEnemyHealth(Dungeons, DotFightRound.First + i, isBossFight: true, oneHitKill: false);
            yield return Wait.Seconds(BlowPause);
            Screen.Run(Fight.MonsterScale());
            yield return Wait.Seconds(WindUp);
            // The life bar gets both this exchange's loss and the sum so far. After the last
            // exchange the sum is the whole change.
            totalDiff += roundDiff;
            yield return Await(Fight.MonsterAttack(mirror: i % 2 == 0, Type, skipHitSound: false));
            yield return Await(Hud.ShowHealthChange(Dungeons, roundDiff, totalDiff));
        }
        // The final blow belongs to a hero who survives; a dead one leaves the boss standing.
        if (!IsAlive) yield break;
        yield return Strike(DotFightRound.Final);
        Hud.UpdateEnemyHealth(Dungeons, DotFightRound.Final, isBossFight: true, oneHitKill: false);
        yield return Wait.Seconds(BlowPause);
    }

    private void BossFightEnd(int monsterID)
    {
        IsFighting = DoingPassThrough = false;
        Hud.ResetEnemyHealth(Dungeons);
        if (LessAnimations) ShowDamage();
        // What is released may end the room, and then the life bar must not run down once more.
        if (IsDead)
        {
            DotSounds.Play(DotSounds.BossLaugh);
            Hud.UpdateLife(Dungeons, immediate: false);
        }
        Screen.Release();
        Hud.HideRoomDescription();
        // When EndRoom has taken over, there is neither a fall nor loot.
        if (EndRoom(Dungeons.Status)) return;
        // Kept and not awaited, so the loot starts while the boss is still falling.
        _fall = Screen.Run(Fight.FadeOutMonster(Dungeons, Type, isBoss: true, monsterDead: true, monsterID, FloorColor));
        Screen.Move(FallSeconds, Ease.InQuad, passed => Screen.Darken(Gloom * (1 - passed)));
        // A mini boss's room would move on as soon as his reward is collected, before that has been shown.
        DoingPassThrough = Type == DungeonStep.MiniBoss;
        // The run is reported from its last room only, and only while a step is still open.
        if (Dungeons.IsStep && Dungeons.Room == Dungeons.RoomsTotal) ReportRun();
        Loot();
    }

    private void ReportRun()
    {
        var (first, second, third) = (GemAt(0), GemAt(1), GemAt(2));
        // Put in order before the name is built, so that the order of picking does not split one
        // set of gems into several events.
        DotTools.OrderGemOfFateTypes(ref first, ref second, ref third);
        HZAnalytics.NewDesignEvent(string.Create(CultureInfo.InvariantCulture, $"{GAConstants.run_completed}{first}_{second}_{third}"),
            Dungeons.Attempts);

        int GemAt(int index) => (int)Dungeons.GemsOfFate.ElementAtOrDefault(index).Type;
    }

    private void ShowGemOfFateSelectionDialog()
    {
        // The tutorial is for a hero with no legendary in the album, no completed run and no gem
        // so far.
        bool isFirst = !Screen.GameModel.Album.HasAnyLegendary && Dungeons is { CompleteRuns: 0, GemOfFateCount: 0 };
        DotTools.OpenGemOfFateSelectionDialog(EndBossRoom, showTutorial: isFirst);
    }

    private void EndBossRoom()
    {
        // The choice of a gem has led to the next doors already; the map waits until the hero has walked out.
        DoingPassThrough = true;
        Screen.Run(ShowSelectedGemOfFate());
    }

    private IEnumerator<Wait> ShowSelectedGemOfFate()
    {
        // A quick choice can get here during the fall, and the camera must not walk through a boss
        // who is still fading.
        if (IsFoeFalling) yield return Wait.Until(() => !IsFoeFalling);
        if (Type == DungeonStep.Boss && Dungeons.Room <= LastRoomWithGem)
        {
            yield return Await(Hud.HighlightSelectedGemOfFate());
            yield return Wait.Seconds(1);
        }
        StartEndRoomZoom(ZoomPoints.PassageZoomPoint, Fight.CurrentZoomPoint, targetScale: 7, Near, duration: 0.45f);
    }
}
