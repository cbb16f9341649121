/*
 * Draws one doorway and keeps what the screen must remember about it. Show copies the step and the
 * trap from the model, then chooses the pictures, their mirroring and their movement; the screen
 * calls it again for each new pair of doors. From then on Frame fades the glow towards IsLit and
 * keeps the moving part as transparent as the door. Rattle and SpringTrap only excite the two
 * Stirring pictures, which calm down by themselves.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of the two openings with what stands in it: a door, what moves on that door, and a trap.</summary>
internal sealed class Doorway : Component, IFrameStep
{
    private const float Size = 700, Foot = 960, OnSteps = 46, LightSeconds = 0.15f;
    private static readonly Stir Dangling = new(2.2f, Turn: 4), Lurking = new(0.9f, Aside: 26, Blinks: true);

    /// <summary>
    /// Also the place of this doorway in the model's StepType and DoorTrap lists.
    /// </summary>
    private readonly int _index;
    private readonly Stirring _part = new(), _trap = new();
    private readonly Image _special = new(), _light = new();

    /// <param name="index">0 at the left, 1 at the right.</param>
    public Doorway(int index, float middle)
    {
        _index = index;
        // The trap gets a parent because Stirring.Frame overwrites the scale of the trap itself; a
        // mirroring set there would be lost at the next step.
        var steps = new Image().At(0, OnSteps, Size, Size).With(_trap);
        // Traps at the right are mirrored like the doors.
        steps.Rect.Scale = new(index == 0 ? 1 : -1, 1);
        // A middle of 810 puts the left edge at 460, and the foot at 960 puts the top at 260. The
        // click area is 90 narrower at each side, and reaches 20 above the picture and 60 below
        // it.
        this.At(middle - Size / 2, Foot - Size, Size, Size)
            .With(_special.Fill(), DoorImage.Fill(), _light.Fill(), _part, steps, Area.At(90, -20, Size - 180, Size + 80));
    }

    public Image DoorImage { get; } = new();
    public Image TrapImage => _trap;
    public ClickArea Area { get; } = new();
    /// <summary>As it was drawn; the model soon holds the room behind it.</summary>
    public DungeonStep Step { get; private set; }
    public bool HasTrap { get; private set; }
    /// <summary>The door itself takes keys, or bites or curses whoever goes through.</summary>
    public bool TakesToll { get; private set; }
    public bool IsLit { get; set; }

    public void Show(Dungeons dungeons, SKColorF light)
    {
        // A list too short for this side yields the default value instead of throwing.
        var (step, trap) = (dungeons.StepType.ElementAtOrDefault(_index), dungeons.DoorTrap.ElementAtOrDefault(_index));
        (Step, HasTrap, IsLit) = (step, trap > 0, false);
        // && binds before ||: doors that bite or curse count at once, locked ones only if they can
        // be opened now. A lock the player cannot open is therefore not held back by the glance in
        // StartEnterDoor.
        TakesToll = step is DungeonStep.DoorHP or DungeonStep.DoorCurse || DotTools.IsLockedDoor(step) && DotTools.CanOpenDoor(dungeons, step);
        DoorImage.Color = _part.Color = _trap.Color = light;
        _special.Sprite = step == DungeonStep.Special ? ContentManager.GetContent<DotDoorSpritesSpecial>()?.DoorSpecial : null;
        if (ContentManager.GetContent<DotDoorSprites>() is { } doors)
        {
            doors.GetDoorSprite(step, DoorImage, _index);
            // These have a picture of their own for the right side, or a lock that hangs at one side.
            DoorImage.IsMirrored = _index == 1 && step is not (DungeonStep.DoorCurse or DungeonStep.Dark or DungeonStep.DoorLockedHalf);
            (_part.Sprite, var stir) = PartOf(step, doors.Parts);
            // Comes after the sprite is set, since Start takes the pivot from it.
            _part.Start(stir);
            (_light.Sprite, _light.Color) = (doors.Parts.Light, SKColors.White.WithAlpha(0));
        }
        // Hidden first, so that a trap from an earlier pair does not linger when this door has
        // none.
        _trap.Shown = false;
        if (HasTrap) ContentManager.GetContent<DotDoorTraps>()?.GetTrapSprite(trap, _trap, _index);
        // The steps are already flipped at the right, so this second flip turns the beartrap back
        // to the way it was drawn.
        _trap.IsMirrored = _index == 1 && trap == DungeonTrap.Beartrap;
        _trap.Start(StirOf(trap));
    }

    /// <summary>
    /// An excitement of 1 falls by 1.6 a second, so the shaking is over after about 0.6 seconds.
    /// </summary>
    public void Rattle() => _part.Excitement = 1;
    public void SpringTrap() => _trap.Excitement = 1;

    public void Frame()
    {
        // Unlocking fades out only DoorImage; without this the padlock or beast would stay hanging
        // in the open doorway.
        _part.SetAlpha(DoorImage.Color.Alpha);
        // Moves by elapsed time, so a full fade takes 0.15 seconds at any frame rate: a frame of
        // 0.03 seconds changes the alpha by 0.2. The clamp lets the direction turn midway without
        // a jump.
        _light.SetAlpha(Math.Clamp(_light.Color.Alpha + (IsLit ? 1 : -1) * Clock.Delta / LightSeconds, 0, 1));
        _light.Shown = _light.Color.Alpha > 0;
    }

    /// <summary>
    /// A step without a case has no part to show, and its movement does not matter then.
    /// </summary>
    private static (Sprite?, Stir) PartOf(DungeonStep step, DotDoorParts parts) => step switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => (parts.Beast, new(2.6f, Wider: -0.006f, Higher: 0.022f)),
        DungeonStep.MiniBoss or DungeonStep.Boss => (parts.Knocker, new(3.4f, Wider: 0.018f, Higher: 0.018f)),
        DungeonStep.Container or DungeonStep.Dark => (parts.Eyes, Lurking),
        DungeonStep.Blocked => (parts.Notice, Dangling),
        DungeonStep.DoorLocked => (parts.Padlock, Dangling),
        DungeonStep.DoorLockedDouble => (parts.TwoPadlocks, new(2.6f, Turn: 1.5f, Up: 3)),
        DungeonStep.DoorLockedEpic => (parts.GoldenPadlock, Dangling),
        DungeonStep.DoorLockedHalf => (parts.OpenPadlock, new(2.4f, Turn: 11)),
        DungeonStep.DoorHP => (parts.Jaws, new(4.2f, Wider: -0.02f, Higher: 0.13f)),
        DungeonStep.DoorCurse => (parts.Spook, new(1.7f, Turn: 3, Up: 16)),
        DungeonStep.DoorMerchant => (parts.Bell, new(4.4f, Turn: 14)),
        DungeonStep.Special => (parts.QuestionMark, new(1.9f, Turn: 6, Up: 14)),
        _ => (null, Dangling),
    };

    private static Stir StirOf(DungeonTrap trap) => trap switch
    {
        DungeonTrap.Pendulum => new(2.4f, Turn: 20),
        DungeonTrap.Bucket => new(2.8f, Turn: 7),
        DungeonTrap.Cleaver or DungeonTrap.Hammer => new(1.9f, Turn: 9),
        DungeonTrap.Spear or DungeonTrap.Woodspear => new(3.6f, Higher: 0.12f),
        DungeonTrap.Shark => new(2.2f, Wider: -0.01f, Higher: 0.08f),
        _ => new(6, Higher: 0.035f),
    };
}
