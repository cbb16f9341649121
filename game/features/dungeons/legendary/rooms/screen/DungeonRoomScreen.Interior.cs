/*
 * Dresses the hall for the current dungeon state: background, container, decorations and tint.
 * LoadContainer fetches the container pictures, SetBackground clears the shared overlays and lets
 * the current room fill them, and SetInterior decides what is visible as the steps advance.
 * SetObjectColors then applies the level's colour. ReadyWhatFollows loads pictures that are needed
 * later. The overlays belong to the screen and pass from room to room, so they have to be cleared
 * before a room uses them.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What all rooms share: the hall, containers, decorations, and the colour of the floor on all of them.</summary>
public sealed partial class DungeonRoomScreen
{
    private static readonly SKColorF Night = new(0.36f, 0.32f, 0.5f);

    private static ContentIdentifier Decorations => new(typeof(DotSpecialRoomSprites), "dot/decorations", "decorations");
    private SKColorF LevelColor => DungeonInfo.GetDungeonLevelColor(Dungeons.Level, Dungeons.Look);
    private RoomOverlay[] Overlays => [_specialOverlayImage, _specialOverlay2Image, _specialOverlay3Image];

    /// <summary>Lets the hall sink into the dark behind what stands in it.</summary>
    /// <param name="gloom">From 0 to 1.</param>
    public void Darken(float gloom) => BackgroundImage.Color = ((SKColorF)SKColors.White).Mix(Night, gloom);

    private void LoadContainer()
    {
        _containerImage.Shown = _openContainerImage.Shown = _dustAnimation.Image!.Enabled = _dustAnimation.IsPlaying = false;
        if (Dungeons.FirstStep != Container) return;
        // For a container, the first value of the room is the number of its ContainerType.
        var type = (ContainerType)(int)Dungeons.FirstValue;
        DotContainerSprites.Load(_containerImage, type, open: false);
        // A mimic gets no open picture.
        if (type != ContainerType.Mimic) DotContainerSprites.Load(_openContainerImage, type, open: true);
        _restless.Type = type;
        if (!_dustAnimation.HasAnimationSprites) DotEffectSprites.Load(dust => _dustAnimation.AnimationSprites = dust.Sprites);
    }

    private void SetBackground()
    {
        // Must run before the room's own SetBackground, or it would wipe what the room has just
        // shown.
        ResetOverlayAnchor();
        var decorations = ContentManager.GetContent<DotSpecialRoomSprites>(Decorations);
        _empty.Show(decorations, 0);
        _special.Show(decorations, 1);
        _empty.Shown = _special.Shown = _wheel.Shown = false;
        if (RoomSprites is not { } sprites) return;
        CurrentRoom?.SetBackground(sprites);
        Darken(CurrentRoom?.Gloom ?? 0);
        _view.SetAir(sprites, Dungeons);
        // Reads the picture that the room chose in its SetBackground, so it has to follow that
        // call.
        FrameRoom(isGallery: BackgroundImage.Sprite == sprites.InteractionRoom);
    }

    /// <summary>What the room turns into, and the doors that follow it.</summary>
    private void ReadyWhatFollows()
    {
        var special = DotSpecialRoomSprites.Of(Dungeons) is { } id ? ContentManager.GetContent<DotSpecialRoomSprites>(id) : null;
        _ready.Hold([RoomSprites?.DoorRoom, special?.Overlay2, .. special?.AdditionalOverlays ?? [], .. special?.Moving ?? []]);
        ContentManager.LoadContent(DotDoorSprites.GetContentIdentifier(Dungeons.DungeonType));
    }

    private void ResetOverlayAnchor()
    {
        foreach (var overlay in Overlays) overlay.Clear();
        // WaterRoom brings this overlay to the front; here it goes back behind its siblings for
        // the next room.
        _specialOverlayImage.Node.ToBack();
    }

    private void SetInterior(Dungeons dungeons)
    {
        _special.Shown = false;
        if (!dungeons.IsStep) return;
        if (CurrentRoom is { WasOpened: false } room)
        {
            bool isContainer = dungeons.FirstStep == Container;
            // For the steps Container, Monster this is false at step 0 and true at step 1, when
            // the container gives way to the monster.
            bool monsterOut = dungeons.CurrentStep >= 1 && dungeons.StepType.Skip(1).Any(step => step.IsCommonMonster());
            // The open picture is switched on together with the closed one but starts with alpha
            // 0, so it can be faded in later.
            _containerImage.Shown = _openContainerImage.Shown = _containerShadow.Shown = isContainer && !monsterOut;
            (_containerImage.Color, _openContainerImage.Color) = (LevelColor, LevelColor.WithAlpha(0));
            if (isContainer && monsterOut && dungeons.CurrentStep == 1)
            {
                // Marks the container as done, so later calls skip this block and do not set the
                // monster again here.
                room.WasOpened = true;
                _fight.SetMonster(dungeons);
            }
        }
        if (dungeons.CurrentStep == 0 && dungeons.Step.IsFightStep()) _fight.SetMonster(dungeons);
        // Drops what follows the first None: Container, Empty, None, None becomes two steps, the
        // last of them Empty.
        DungeonStep[] steps = [.. dungeons.StepType.TakeWhile(step => step != None)];
        (_empty.Shown, _special.Shown) =
            (steps.LastOrDefault() == Empty && BackgroundImage.Sprite == RoomSprites?.InteractionRoom, steps.Contains(Special));
        if (dungeons is { CurrentStep: 0 } or { CurrentStep: 1, Step: DungeonStep.Monster }) SetObjectColors();
    }

    /// <summary>What shines by itself keeps its colours.</summary>
    private void SetObjectColors()
    {
        var (colour, type) = (LevelColor, CurrentRoom?.Type);
        Tint(colour, _containerImage, _openContainerImage, _empty, _wheel);
        if (type != Special_Balrog) _fight.SetMonsterColors(colour);
        // The overlays are tinted if there is no room, no kind for its step, or a kind that does
        // not shine. Special_Lava shines, so its overlays are left alone.
        if (type is not { } step || KindOf(step) is not { Shines: true }) Tint(colour, Overlays);

        static void Tint(SKColorF colour, params ReadOnlySpan<Image> images)
        {
            // Keeps each image's own alpha, so the open container stays invisible when it is
            // tinted.
            foreach (var image in images) image.Color = colour.WithAlpha(image.Color.Alpha);
        }
    }
}
