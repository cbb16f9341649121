/*
 * Carries a chosen door from the click to the next room, or back to the choice. StartEnterDoor
 * closes the choice and sends the command; AfterDecision sorts the reply into a walk, a short form
 * without animation, or a return to the doors. Enter plays the walk as a coroutine, with Unlock,
 * ShowToll and SpringTrap showing what the reply did to the player. These paths end in
 * FinishTryEnter or InitSwiper, one of which must be reached, since otherwise the choice would
 * stay closed. By then the model holds the outcome, while each Doorway still knows the step that
 * was drawn.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way through a door: lock, bite, curse, trap and the walk itself.</summary>
public sealed partial class DungeonDoorsScreen
{
    private const float WalkSeconds = 0.5f, UnlockSeconds = 1 / 6f, LockSoundSeconds = 0.45f, BiteSeconds = 1, CurseSeconds = 1.5f,
        DisarmSeconds = 0.25f, Threshold = 0.6f;

    private bool IsDead => Dungeons.Status == DungeonStatus.Dead;

    /// <summary>
    /// Clicks, buttons, arrow keys and swipes all come through here. It does nothing while the
    /// choice is closed or the run is not awaiting a decision, so a second click cannot send a
    /// second command.
    /// </summary>
    private void StartEnterDoor(DungeonDoor side)
    {
        if (!_swiper.IsActive || Dungeons.Status != DungeonStatus.Decision) return;
        var door = side == DungeonDoor.Left ? _left : _right;
        // Whoever clicks on from the last room has not seen yet what stands here.
        if (door.TakesToll && !_glance.IsOver)
        {
            // The door only shakes and the choice stays open, so the player can click again once
            // the glance is over.
            door.Rattle();
            _swiper.Reset(smooth: true);
            return;
        }
        // Must be read before the Reset at the end, which takes the swiper back.
        bool wasSwiped = _swiper.Value != 0;
        DisallowInteraction();
        Hud.HideTutorial();
        // Unhooks the camera from the swiper first, so that resetting the swiper does not pull the
        // view back before the walk starts from it.
        _swiper.ValueChangedAction = null;
        new EnterDungeonRoomCommand(side, result => AfterDecision(result, door, wasSwiped)).Execute();
        _swiper.Reset(smooth: false);
    }

    private void AfterDecision(DoorResult result, Doorway door, bool wasSwiped)
    {
        // A reply may come when the screen is gone or the choice is open again; it must not start
        // a walk then.
        if (!IsShown || _allowInteraction) return;
        bool isShort = GameModel.Settings.DotLessAnimations;
        if (result.WentThrough)
        {
            DotPreloader.PreloadRoom(Dungeons);
            // A lock can be opened without a change in the number of keys, and then there is
            // nothing to show. The difference is negative when keys were spent.
            if (result.WasLocked && Dungeons.Keys != Dungeons.KeysLast)
            {
                DotTools.ShowKeys(_center, Dungeons, DungeonInfo, Dungeons.Keys - Dungeons.KeysLast);
                Hud.SetKeyValue(Dungeons.Keys, fx: true);
            }
            LogSelection(door);
            Run(isShort ? EnterAtOnce(result) : Enter(result, door, wasSwiped));
        }
        // The server has refused, or has not answered.
        else if (!result.WasLocked) InitSwiper(smooth: true);
        else if (!isShort) Run(Enter(result, door, wasSwiped));
        else
        {
            // With animations reduced, the choice is opened again at once and the door shakes
            // without a walk.
            FinishTryEnter(result);
            ShowShutDoor(door);
        }
    }

    /// <summary>
    /// Also plays for a shut door: the view goes up to it, the door shakes at the threshold, and
    /// FinishTryEnter brings the camera back.
    /// </summary>
    private IEnumerator<Wait> Enter(DoorResult result, Doorway door, bool wasSwiped)
    {
        float side = door == _left ? -1 : 1;
        AimWalk(door == _left ? _leftZoomPoint : _rightZoomPoint, wasSwiped);
        bool unlocks = result is { WasLocked: true, WentThrough: true };
        if (unlocks)
        {
            // The first half of the way to the lock: at the left the zoom goes from 0 to -0.5, and
            // waits there while Unlock runs.
            yield return this.Await(DotAnimations.Stepped(UnlockSeconds, phase => Zoom.DoUpdate(side * 0.5f * Ease.Smooth(phase))));
            yield return this.Await(Unlock(door));
            // A player killed by the bite does not walk on; Unlock has left the door closed in
            // this case too.
            if (IsDead && door.Step == DungeonStep.DoorHP)
            {
                FinishTryEnter(result);
                yield break;
            }
        }
        // Read from the model at place 0 for either side, since the reply has replaced the pair of
        // doors there.
        bool isTrapped = result.WentThrough && Dungeons.DoorTrap.ElementAtOrDefault(0) > 0;
        if (isTrapped && DotTools.WasBuffUsed(Dungeons, DungeonBuffType.TrapDefuser))
        {
            DotSounds.Play(DotSounds.TrapDisarm);
            yield return this.Await(DotAnimations.FadeOut(door.TrapImage, DisarmSeconds));
        }
        DotSounds.PlayWalk();
        bool isAtThreshold = false;
        foreach (float phase in DotAnimations.Phases(unlocks ? UnlockSeconds : WalkSeconds))
        {
            // Goes on from where the unlocking stopped: for an unlocked left door from -0.5 to -1,
            // for any other left door from 0 to -1.
            Zoom.DoUpdate(side * float.Lerp(unlocks ? 0.5f : 0, 1, Ease.Smooth(phase)));
            // The phase stays above the threshold for the rest of the walk, so the flag keeps the
            // trap or the shut door from going off at each further step.
            if (phase > Threshold && !isAtThreshold)
            {
                isAtThreshold = true;
                if (!result.WentThrough) ShowShutDoor(door);
                else if (isTrapped) SpringTrap(door);
            }
            yield return DotAnimations.Step;
        }
        (Zoom.StartPosition, Zoom.StartScale) = (null, 1);
        // Last, because it may open the next room or start the camera's way back, which the walk
        // must no longer disturb.
        FinishTryEnter(result);
    }

    /// <summary>After a swipe the walk goes on from where the finger has brought the view.</summary>
    private void AimWalk(Marker door, bool wasSwiped)
    {
        (Zoom.AlphaEdge, Zoom.TargetScale) = (DotCamera.AlphaEdgeDefault, ScreenManager.IsPortrait ? 5 : 3);
        (Zoom.StartPosition, Zoom.StartScale, Zoom.AlphaCenter) =
            wasSwiped ? (door.Rect, SwipeScale, DotCamera.AlphaEdgeDefault) : (null, 1, DotCamera.AlphaCenterDefault);
    }

    private IEnumerator<Wait> Unlock(Doorway door)
    {
        bool usedCrowbar = DotTools.WasBuffUsed(Dungeons, DungeonBuffType.Crowbar);
        door.Rattle();
        // Waits only if a sound was really played.
        if (DotSounds.PlayUnlockDoor(door.Step, usedCrowbar)) yield return Wait.Seconds(LockSoundSeconds);
        // The call both shows the toll and tells its length; a door without one costs no waiting.
        if (ShowToll(door.Step) is > 0 and var seconds) yield return Wait.Seconds(seconds);
        if (IsDead && door.Step == DungeonStep.DoorHP) yield break;
        if (!usedCrowbar) DotSounds.PlayOpenDoor(door.Step);
        yield return this.Await(DotAnimations.FadeOut(door.DoorImage, UnlockSeconds));
    }

    /// <summary>
    /// A door without a toll passes through here without a pause.
    /// </summary>
    private IEnumerator<Wait> EnterAtOnce(DoorResult result)
    {
        if (ShowToll(result.Step) is > 0 and var seconds)
        {
            DotSounds.PlayUnlockDoor(result.Step, crowbarBuffUsed: false);
            yield return Wait.Seconds(seconds);
        }
        // The loss from a biting door has been shown by ShowToll already; this is for losses from
        // other causes, such as a trap.
        if (result.Step != DungeonStep.DoorHP && Dungeons.HealthDiff < 0) Hud.ShowHealthChange(Dungeons, showBorder: true, immediate: true);
        FinishTryEnter(result);
    }

    /// <summary>Shows the bite or the curse of a door.</summary>
    /// <returns>How many seconds that takes; 0 for a door that has done neither.</returns>
    private float ShowToll(DungeonStep step)
    {
        if (step == DungeonStep.DoorHP && Dungeons.HealthDiff < 0)
        {
            Hud.ShowHealthChange(Dungeons, showBorder: true, immediate: false);
            return BiteSeconds;
        }
        if (step != DungeonStep.DoorCurse || Dungeons.LatestBuffType == DungeonBuffType.None) return 0;
        Run(Hud.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons));
        Hud.SetBorder(1, DotTools.CurseColor, fadeSpeed: 1.5f);
        return CurseSeconds;
    }

    /// <summary>
    /// Does nothing if the player was neither cursed nor hurt, so a trap without effect stays
    /// still. With a curse the loss of health is not shown here. The caller has checked that
    /// DoorTrap has a first entry.
    /// </summary>
    private void SpringTrap(Doorway door)
    {
        bool curses = Dungeons.LatestBuffType != DungeonBuffType.None;
        if (!curses && Dungeons.HealthDiff >= 0) return;
        if (!curses) Hud.ShowHealthChange(Dungeons, showBorder: true, immediate: false);
        DotSounds.Play(DotSounds.GetTrapSound(Dungeons.DoorTrap[0]), restart: true);
        door.SpringTrap();
    }

    /// <summary>
    /// Death is asked first, because a player may have gone through the door and died of it; the
    /// room must not open then.
    /// </summary>
    private void FinishTryEnter(DoorResult result)
    {
        if (IsDead)
        {
            Hud.SetPlayerDeath(Dungeons);
            DotTools.OpenDeathDialog();
        }
        else if (result.WentThrough) result.OpenRoom?.Invoke();
        else InitSwiper(smooth: true);
    }

    private void ShowShutDoor(Doorway door)
    {
        door.Rattle();
        if (door.Step == DungeonStep.Blocked) ShowBlockedDoorText();
        else ShowLockedDoorText();
    }

    private void ShowBlockedDoorText()
    {
        DotTools.ShowText(_center, LocaProvider.Localize("dot_enter_blocked").MakeRed());
        Hud.SetTextAfterDoorTry(isBlocked: true);
        DotSounds.Play(DotSounds.DoorBlocked, restart: true);
    }

    private void ShowLockedDoorText()
    {
        DotTools.ShowText(_center, LocaProvider.Localize("dot_enter_locked").MakeRed());
        Hud.PlayKeyFX(SKColors.Red);
        Hud.SetTextAfterDoorTry(isBlocked: false);
        DotSounds.Play(DotSounds.DoorLocked, restart: true);
    }

    /// <summary>The two doors are named in one order whichever side they were on, so that like choices are counted together.</summary>
    private void LogSelection(Doorway chosen)
    {
        // Other pairs are put in the order of the enum's values, so Monster and Boss give the same
        // label from either side.
        bool keepsOrder = DotTools.Any(_left.Step, _right.Step, DungeonStep.Special) || _right.Step >= _left.Step;
        var (first, second) = keepsOrder ? (_left, _right) : (_right, _left);
        // A trapped monster at the left and a plain one at the right, with the right one chosen,
        // give "dot:doors:trappedmonster_monster:monster".
        HZAnalytics.NewDesignEvent($"dot:doors:{LabelOf(first)}_{LabelOf(second)}:{LabelOf(chosen)}");

        static string LabelOf(Doorway door) => (door.HasTrap ? "trapped" : "") + door.Step.ToString().ToLowerInvariant();
    }
}
