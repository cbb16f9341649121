/*
 * Builds the screen's nodes and places them in the view, then wires up input and adjusts the
 * layout to each room. The constructor creates what the room factories later hand out, and
 * BuildLayout binds clicks and swipes to the two choice handlers. ShowButtons and FrameRoom are
 * called again as choices and rooms change. Shake and RestlessContainer add movement to the
 * finished picture.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonRoomScreen
{
    /// <summary>
    /// ContainerSoles is the part of the picture's height that lies above the floor line: 860 *
    /// 0.925 = 795.5, so the container starts at 1080 - 795.5 = 284.5 and its soles stand at 1080.
    /// </summary>
    private const float ContainerX = 1230, ContainerFoot = 1080, ContainerSize = 860, ContainerSoles = 0.925f, DustSize = 800;
    /// <summary>
    /// Divide separates the left choice from the right one: the left area covers 0 to 1560, the
    /// right area the rest of the view.
    /// </summary>
    private const float AreaTop = 150, AreaHeight = 960, Divide = 1560, ShakeSeconds = 0.3f, ShakeReach = 26;

    private readonly RoomOverlay _specialOverlayImage = new(), _specialOverlay2Image = new(), _specialOverlay3Image = new();
    private readonly RoomOverlay _effect = new(), _wheel = new(), _special = new(), _empty = new();
    private readonly Image _containerImage = new(), _openContainerImage = new();
    private readonly Image _containerShadow = new(Artwork.Particle("glow")) { Color = new SKColor(0xD0000000) };
    private readonly RestlessContainer _restless = new();
    private readonly SpriteFrameAnimation _dustAnimation = new() { AutoPlay = false, Loop = false, HideWhileNotPlaying = true, TimePerSprite = 0.1f };
    private readonly WheelSpinner _wheelSpinner = new();
    private readonly ReadyPictures _ready = new();
    private readonly DungeonRoomFire _fire = new();
    private readonly DungeonRoomFight _fight = new();
    private readonly SwipeComponent _swiper = new();
    private readonly ClickArea _clickAreaUp = new(), _clickAreaLeft = new(), _clickAreaRight = new();
    // The ways out of the three halls: the gate in the middle, the end of the gallery, and the passage at the right.
    private readonly ClickArea _clickAreaOne = new(), _clickAreaTwo = new(), _clickAreaThree = new();
    private readonly MainButton _primary = new() { WorksWhenTooDear = true };
    private readonly WoodButton _secondary = new();
    private readonly DungeonMerchantDialog _merchantDialog;
    private readonly DungeonRPSDialog _rpsDialog;
    private readonly DotView _view;
    /// <summary>
    /// Width of the primary button as first laid out, kept because ShowButtons may stretch the
    /// button.
    /// </summary>
    private float _buttonWidth;

    public DungeonRoomScreen()
    {
        (_merchantDialog, _rpsDialog) = (new(this), new(this));
        var container = new Group().At(
            ContainerX - ContainerSize / 2, ContainerFoot - ContainerSize * ContainerSoles, ContainerSize, ContainerSize * ContainerSoles);
        // The pictures are full squares, 64.5 taller than the group, so what lies below the soles
        // hangs over its lower edge.
        container.With(_containerImage.At(0, 0, ContainerSize, ContainerSize), _openContainerImage.At(0, 0, ContainerSize, ContainerSize));
        container.Rect.MovePivot(new(0.5f, 0));
        // _restless sits on the group and not on a picture, so the closed and the open container
        // move as one.
        Pace.Add(container.Node, RoomOverlay.StepsPerSecond, _restless);
        // The dust ends 200 above the container's foot, from 80 to 880.
        var dust = new Image().At(ContainerX - DustSize / 2, ContainerFoot - 200 - DustSize, DustSize, DustSize);
        dust.Node.Add(_dustAnimation);
        _wheel.Node.Add(_wheelSpinner);
        // The exits overlap the broad areas: the first lies inside the left one (1040 to 1520),
        // the other two begin at Divide. They come after those areas in this list, and that order
        // should be kept.
        _view = new DotView(
            _fire, _empty, _special, new Group().Fill().With(_specialOverlayImage, _wheel, _specialOverlay2Image, _specialOverlay3Image), _effect,
            _fight.Monsters, _containerShadow.At(ContainerX - 480, ContainerFoot - 130, 1000, 240), container, dust, ZoomPoints, _ready,
            _clickAreaUp.At(0, AreaTop, DotView.Width, AreaHeight), _clickAreaLeft.At(0, AreaTop, Divide, AreaHeight),
            _clickAreaRight.At(Divide, AreaTop, DotView.Width - Divide, AreaHeight),
            _clickAreaOne.At(1040, 330, 480, 620), _clickAreaTwo.At(Divide, 430, 380, 400), _clickAreaThree.At(Divide, 330, 460, 620));
    }

    public DotCamera Camera => _view.Camera;
    public DungeonRoomZoomPoints ZoomPoints { get; } = new();
    public Image BackgroundImage => _view.Picture;

    protected override Node BuildLayout()
    {
        Bind(_clickAreaUp, OnEnterUp, OnInteractionClicked);
        Bind(_clickAreaLeft, OnEnterLeft, OnInteractionClicked);
        Bind(_clickAreaRight, OnEnterRight, OnNoInteractionClicked);
        // The exits count as the second choice wherever they lie, even the one in the left part of
        // the picture.
        foreach (var wayOut in new[] { _clickAreaOne, _clickAreaTwo, _clickAreaThree }) Bind(wayOut, OnEnterSkip, OnNoInteractionClicked);
        (_swiper.LeftAction, _swiper.RightAction, _fight.Quake) = (OnInteractionClicked, OnNoInteractionClicked, Shake);
        // The hands come between the room and its border, and the camera does not move them.
        _view.Node.AddChild(_fight).SiblingIndex = _view.Picture.Node.Parent!.SiblingIndex + 1;
        _view.Node.Add(_swiper);
        var choices = DungeonUIPanel.PlaceChoices(_primary.OnClick(OnInteractionClicked), _secondary.OnClick(OnNoInteractionClicked));
        // Must be read before ShowButtons first changes the button's right edge.
        _buttonWidth = _primary.Rect.Width;
        return new Stage(_view, choices, _merchantDialog.Hidden(), _rpsDialog.Hidden(), new ExitButton());
    }

    protected override void LayOutUpright(Node stage) => stage.GetBelow<ExitButton>(hidden: true)!.Hidden();

    private static void Bind(ClickArea area, Action enter, Action click)
    {
        area.PointerEntered.Bind(enter);
        area.PointerExited.Bind(OnExit);
        area.Clicked.Bind(click);
    }

    private void ShowButtons(RoomChoices choices)
    {
        (_primary.TextID, _primary.Sign, _primary.Shown) = (choices.Deed, choices.Sign, true);
        // A locked room costs one key to open; otherwise the price is 0.
        _primary.Price = Price.Of(Good.Keys, LootRoom.IsLocked(Dungeons) ? 1 : 0);
        (_secondary.TextID, _secondary.Sign, _secondary.Shown) = (choices.Other ?? "", choices.OtherSign, !choices.IsOneWay);
        if (!ScreenManager.IsPortrait) return;
        // Set on each call in portrait, because a one-way room stretches the button to the full
        // pane and the next room with two choices needs the old width back.
        float right = _primary.Rect.OffsetMin.X + (choices.IsOneWay ? Upright.Pane : _buttonWidth);
        _primary.Rect.OffsetMax = new(right, _primary.Rect.OffsetMax.Y);
    }

    /// <summary>The gallery bends away to the right; every other hall is left through its middle.</summary>
    private void FrameRoom(bool isGallery)
    {
        ZoomPoints.PassageZoomPoint.Rect.Position = isGallery ? ZoomPoints.FleeZoomPoint.Rect.Position : Marker.FromMiddle(1280, 680);
        // A gallery gives 1380, except with a special monster or an empty room; those two get 1540
        // like the other halls. A boss room outside the gallery gets 1340.
        _view.LeastWidth = isGallery && CurrentRoom is not (SpecialMonsterRoom or EmptyRoom) ? 1380 : CurrentRoom is BossRoom ? 1340 : 1540;
        Jolt(0);
    }

    /// <summary>
    /// The swing fades as passed goes from 0 to 1: halfway it is 26 * 0.5 * sin(11), about -13, and
    /// at the end the factor is 0, so the picture comes to rest in its place.
    /// </summary>
    private void Shake() => this.Move(ShakeSeconds, Ease.Linear, passed => Jolt(ShakeReach * (1 - passed) * MathF.Sin(passed * 22)));

    private void Jolt(float aside)
    {
        // Moves the picture's parent sideways and keeps its height, so the picture's own position
        // is not touched.
        var holder = _view.Picture.Node.Parent!.Rect;
        holder.Position = new Vector2(aside, holder.Position.Y);
    }

    /// <summary>What lives in a container cannot keep quite still.</summary>
    private sealed class RestlessContainer : Component, IFrameStep
    {
        public ContainerType Type { get; set; }

        public void Frame()
        {
            // At a breath of 1 the container is 0.992 wide and 1.02 high. Other types get 0, which
            // gives scale 1, so a change of Type brings the container back to rest by itself.
            float breath = Type is ContainerType.ChestHP or ContainerType.ChestCurse or ContainerType.BuffBarrel ? Wave.Sine(3) : 0;
            // The pattern is tested before the &&, so the slow wave applies to all three types:
            // they tremble in short bursts while it is above 0.93.
            float twitch = Type is ContainerType.Mimic or ContainerType.Box2 or ContainerType.Barrel3 && Wave.Sine(1.7f) > 0.93f ? Wave.Sine(31) : 0;
            (Rect.Scale, Rect.Turn) = (new(1 - 0.008f * breath, 1 + 0.02f * breath), 1.4f * twitch);
        }
    }
}
