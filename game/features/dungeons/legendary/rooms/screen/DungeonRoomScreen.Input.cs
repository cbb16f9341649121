/*
 * Turns keys, clicks and swipes into one call on the current room. AllowInteraction opens the
 * input and DisallowInteraction closes it, with _swiper.IsActive as the shared flag that keys,
 * clicks and cursor check. Choices pass through Choose, which closes the input before it acts. An
 * open dialog gets the keys first, even while the swiper is inactive. AimCamera sets the camera's
 * targets and ties its movement to the swiper.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player's choice, made by button, by a click into the room, by arrow key or by swipe.</summary>
public sealed partial class DungeonRoomScreen
{
    private Glance _glance = new(Glance.AtScene);

    private RoomDialog? OpenDialog => _merchantDialog.Shown ? _merchantDialog : _rpsDialog.Shown ? _rpsDialog : null;

    /// <summary>
    /// The hall is recognised by its background picture, so the room must have set that before: a
    /// RightDoorRoom picture, for instance, gives _clickAreaThree.
    /// </summary>
    private ClickArea WayOut => BackgroundImage.Sprite == RoomSprites?.InteractionRoom ? _clickAreaTwo
        : BackgroundImage.Sprite == RoomSprites?.RightDoorRoom ? _clickAreaThree
        : _clickAreaOne;

    public void AllowInteraction()
    {
        if (CurrentRoom is null) return;
        Hud.SetDungeonMapButtonInteractable(true);
        _swiper.IsActive = true;
        var choices = RoomChoices.Of(Dungeons);
        Hud.SetOptions(
            choices.Cursor == DotIconType.Coin ? DotIconType.Coin : DotIconHelper.ToIconType(DotInteractions.GetLeftInteraction(GameModel)),
            DotIconHelper.ToIconType(DotInteractions.GetRightInteraction(GameModel)));
        _clickAreaUp.Shown = choices.IsOneWay;
        _clickAreaLeft.Shown = _clickAreaRight.Shown = !choices.IsOneWay;
        // Shows one exit and hides no other; the rest stay hidden from ResetClickAreas.
        WayOut.Shown = choices.LeadsOut;
        ShowButtons(choices);
    }

    public void DisallowInteraction()
    {
        // The camera is unhooked before the swiper is reset, so the reset does not move it.
        // AllowInteraction does not hook it up again; AimCamera does.
        Hud.SetDungeonMapButtonInteractable(false);
        (_swiper.ValueChangedAction, _swiper.IsActive) = (null, false);
        _swiper.Reset(smooth: false);
        OnExit();
        Hud.SetOptions(DotIconType.None, DotIconType.None);
        ResetClickAreas();
    }

    protected override void HandleKeyInput()
    {
        if (OpenDialog is { } dialog) dialog.HandleKeys(Keys, IsConfirmed);
        else if (!_swiper.IsActive) return;
        else if (Keys.WentUp(Key.Left)) Choose(room => room.OnLeftArrow());
        else if (Keys.WentUp(Key.Right)) Choose(room => room.OnRightArrow());
        else if (Keys.WentUp(Key.Up) && CurrentRoom is { HasUpArrowInteraction: true }) Choose(room => room.OnUpArrow());
        else if (IsConfirmed) OnInteractionClicked();
    }

    private void ResetClickAreas()
    {
        _clickAreaOne.Shown = _clickAreaTwo.Shown = _clickAreaThree.Shown = false;
        _clickAreaLeft.Shown = _clickAreaRight.Shown = _clickAreaUp.Shown = _primary.Shown = _secondary.Shown = false;
    }

    private void OnEnterUp() => ShowCursor(RoomChoices.Of(Dungeons).Cursor);
    private void OnEnterLeft() => ShowCursor(RoomChoices.Of(Dungeons).Cursor);
    private void OnEnterRight() => ShowCursor(RoomChoices.Of(Dungeons).OtherCursor);
    private void OnEnterSkip() => ShowCursor(DotIconType.ArrowForward);
    private static void OnExit() => Hud.DungeonCursor.SetIcon(DotIconType.None);
    private void ShowCursor(DotIconType icon) => Hud.DungeonCursor.SetIcon(_swiper.IsActive && Dungeons.IsStep ? icon : DotIconType.None);

    /// <summary>
    /// These two rooms open their dialog instead of sending something, and HandleKeyInput then
    /// passes the keys to that dialog.
    /// </summary>
    private void OnInteractionClicked() => Choose(room =>
    {
        if (room is RPSRoom) _rpsDialog.StartRockPaperScissors();
        else if (room is ShopRoom) _merchantDialog.OnStartMerchant();
        else room.OnLeftClicked();
    });

    private void OnNoInteractionClicked() => Choose(room => room.OnRightClicked());

    /// <summary>A room that was left earlier, or whose answer was lost, may be further on than its own choice.</summary>
    private void Choose(Action<ADungeonRoom> choose)
    {
        if (!_swiper.IsActive || CurrentRoom is not { } room) return;
        // Whoever clicks on from the doors has not seen yet what waits here.
        if (!_glance.IsOver && Dungeons.IsStep && !RoomChoices.Of(Dungeons).IsOneWay)
        {
            // The input stays open here, so the same choice can be made again once the glance is
            // over.
            _swiper.Reset(smooth: true);
            return;
        }
        // Closed before anything is sent, so a second click stops at the check above.
        DisallowInteraction();
        // With no step left, or with a reward waiting, left and right lead to the same call and
        // the choice itself is dropped.
        if (!Dungeons.IsStep) SendProceed();
        else if (Dungeons.IsRewardWaiting) room.OnRewardChosen();
        else choose(room);
    }

    private void AimCamera()
    {
        (Camera.AlphaCenter, Camera.AlphaEdge) = (DotCamera.AlphaCenterDefault, DotCamera.AlphaEdgeDefault);
        ZoomPoints.SetZoom(GameModel, Camera, _fight.CurrentZoomPoint);
        // Comes after SetZoom because it replaces the targets for common monsters: left the
        // monster, right the way to flee.
        if (Dungeons.Step.IsCommonMonster()) (Camera.TargetLeft, Camera.TargetRight) = (_fight.CurrentZoomPoint, ZoomPoints.FleeZoomPoint);
        _swiper.ValueChangedAction = Camera.DoUpdate;
    }
}
