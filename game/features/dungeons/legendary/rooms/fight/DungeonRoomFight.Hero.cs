/*
 * Shows the hero's blow against the monster in a tenth of a second. LoadWeapons, reached through
 * Init, picks the pictures for class and weapon. PlayerAttack then chooses a style for the round,
 * PrepareAttack sets up the arms, and one of four movement methods places them by a phase from 0
 * to 1 while ShowHit marks the monster. The pictures are reused from blow to blow, so what one
 * attack or Linger changes must be set again before the next.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero's half: an arm with what it holds, and what flies from there.</summary>
public sealed partial class DungeonRoomFight
{
    private const string Hands = "dot/hands";
    /// <summary>
    /// HitFrom and RedUntil are phases of a blow: with 0.1 s the hit comes at 0.07 s and the red
    /// ends at 0.095 s. Arrow and bolt also land at 0.7 (0.3 + 0.4 and 0.4 + 0.3), so a new HitFrom
    /// needs new flight times.
    /// </summary>
    private const float HitFrom = 0.7f, RedUntil = 0.95f, UprightScale = 0.62f, UprightDrop = 110;

    // Places of the elbow, from the middle of the view.
    private static readonly Vector2 PlayerWeaponStart = new(-760, -560), PlayerWeaponEnd = new(-600, -540);
    /// <summary>
    /// Mirrored is multiplied into a place to move it to the other side: (-760, -560) becomes (760,
    /// -560).
    /// </summary>
    private static readonly Vector2 PlayerBowStart = new(-800, -560), PlayerStaffStart = new(-660, -680), Mirrored = new(-1, 1);
    // Where an arrow or a bolt sets out.
    private static readonly Vector2 BowGrip = new(-390, -210), StaffHead = new(-280, 200);

    private readonly Image _playerWeaponImage = new(), _playerSecondWeaponImage = new() { IsMirrored = true };
    private readonly Image _projectileImage = new() { PreserveAspect = true }, _mageProjectileImage = new() { PreserveAspect = true };
    private readonly Image _hitImage = new() { PreserveAspect = true }, _burst = new(), _sweep = new(Artwork.Get(Hands, "sweep"));
    /// <summary>
    /// Filled from the top, so that MonsterAttack can uncover the scratch downwards through
    /// FillAmount.
    /// </summary>
    private readonly Image _monsterWeaponImage = new(Artwork.Get(Hands, "claw")) { Kind = ImageKind.Filled, FillDirection = FillDirection.FromTop };
    private readonly SpriteFrameAnimation _hitAnimation = new() { AutoPlay = false, Loop = false, HideWhileNotPlaying = true };

    public DungeonRoomFight()
    {
        // The frames sit inside the burst, which gives them their place and size.
        _burst.Node.Add(_hitAnimation);
        this.With(
            _sweep.Sized(900, 900), _hitImage.Sized(440, 440), _projectileImage.Sized(420, 420), _mageProjectileImage.Sized(380, 380),
            _playerWeaponImage, _playerSecondWeaponImage, _burst.Sized(1200, 1200), _monsterWeaponImage.Sized(1200, 1200), _ready);
        (_hitImage.Rect.Position, Rect.Scale) = (Target, new(ScreenManager.IsPortrait ? UprightScale : 1));
        _sweep.Rect.Position = _monsterWeaponImage.Rect.Position = _burst.Rect.Position = Target;
        Rect.Position = new(0, ScreenManager.IsPortrait ? -UprightDrop : 0);
    }

    private enum Style { Swing, SecondSwing, Shot, Spell }

    /// <summary>
    /// Where blows land, higher up on a portrait screen. Marks get it once in the constructor,
    /// shots read it while they fly.
    /// </summary>
    private static Vector2 Target => new(20, ScreenManager.IsPortrait ? 260 : 20);

    public IEnumerator<Wait> PlayerAttack(GameModel model, DotFightRound round, int monsterID, DungeonEnemyType enemyType, DungeonStep roomType)
    {
        var hero = model.Players.Own;
        var weapon = WeaponOf(model, Inventory.WeaponIndex);
        var style = StyleOf(hero.Character.Class, weapon, round);
        // The style is settled with the first weapon; only then is the second one taken, so that
        // the sound fits the hand that strikes.
        if (style == Style.SecondSwing) weapon = WeaponOf(model, Inventory.SecondWeaponIndex);
        PrepareAttack(style);
        WeaponSounds.LoadAndPlay(WeaponSounds.GetName(weapon, WeaponMode.Attack, hero.Character.Class), 1);
        Action<float> move = style switch
        {
            Style.Shot => ScoutAttack,
            Style.Spell => MageAttack,
            Style.SecondSwing => AssasinAttack,
            _ => WarriorAttack,
        };
        bool isHit = false;
        yield return this.Await(DotAnimations.Stepped(BlowSeconds, phase =>
        {
            move(phase);
            if (!isHit) DotSounds.PlayMonsterHit(monsterID, enemyType, model.Dungeons.DungeonType);
            isHit = ShowHit(phase, model.Dungeons, roomType);
        }));
        // Arms and shots vanish at once, while the marks fade on their own after this routine has
        // ended.
        CleanUp();
        Linger(_hitImage);
        // Linger shows whatever it is given, so a sweep that was not part of a shot or spell must
        // not be passed to it.
        if (_sweep.Shown) Linger(_sweep);
    }

    private static Item WeaponOf(GameModel model, int slot) => model.Players.Own.OwnInventory.ItemsEquipped[slot];

    /// <summary>
    /// A special weapon turns casters and shooters into swingers. An assassin strikes with the
    /// second weapon in the rounds Second and Final and with the first one otherwise.
    /// </summary>
    private static Style StyleOf(Class calling, Item weapon, DotFightRound round) => calling switch
    {
        Class.Mage or Class.Bard when !weapon.Type.IsSpecialWeapon() => Style.Spell,
        Class.Scout or Class.DemonHunter when !weapon.Type.IsSpecialWeapon() => Style.Shot,
        Class.Assassin when round is DotFightRound.Second or DotFightRound.Final => Style.SecondSwing,
        _ => Style.Swing,
    };

    private static void Hold(Image arm, Item weapon)
    {
        arm.Sprite = Artwork.Get(Hands, weapon.Type.IsSpecialWeapon() ? "fist" : $"fist/{weapon.Identifier}");
        arm.AdjustSizeAndPivotToMatchSprite();
        // Must follow the line that sets the pivot from the sprite. A pivot at 0.2 moves to 0.8,
        // so the mirrored arm still turns about its elbow.
        if (arm.IsMirrored) arm.Rect.Pivot = arm.Rect.Pivot with { X = 1 - arm.Rect.Pivot.X };
    }

    /// <summary>
    /// The sign of side.X flips the turn as well as the place: 24 to -38 degrees becomes -24 to 38.
    /// </summary>
    private static void Swing(Image arm, Vector2 side, float phase) =>
        (arm.Rect.Position, arm.Rect.Turn) = (Vector2.Lerp(PlayerWeaponStart, PlayerWeaponEnd, phase) * side, float.Lerp(24, -38, phase) * side.X);

    private void LoadWeapons(GameModel model)
    {
        var (calling, weapon) = (model.Players.Own.Character.Class, WeaponOf(model, Inventory.WeaponIndex));
        // The frames arrive through a callback, which is why MonsterAttack asks whether they are
        // there.
        FightSprites.LoadFightSpriteMapping(mapping => _hitAnimation.AnimationSprites = [.. mapping.HitAnimation1Frames.Take(ClawFrames)]);
        Hold(_playerWeaponImage, weapon);
        if (calling == Class.Assassin) Hold(_playerSecondWeaponImage, WeaponOf(model, Inventory.SecondWeaponIndex));
        // Asked for the first round, so an assassin gets the default case, whose hit picture
        // serves both hands.
        switch (StyleOf(calling, weapon, DotFightRound.First))
        {
            case Style.Spell:
                FightSprites.LoadMageHit(_mageProjectileImage, weapon.Index);
                FightSprites.LoadMageHit(_hitImage, weapon.Index);
                break;
            case Style.Shot:
                // Demon hunters come here too and use the scout's shot pictures.
                ShotSprites.LoadShot(_projectileImage, Class.Scout, weapon.Index, weapon.Identifier.Color);
                FightSprites.LoadArrowHit(_hitImage);
                break;
            default:
                FightSprites.LoadWeaponHit(_hitImage);
                break;
        }
    }

    /// <summary>
    /// Undoes what the last blow left: the bow's tilt, the side of the sweep, and the alpha that
    /// Linger has run down to 0. The mage's bolt is not set here, as MageAttack shows and hides it
    /// by phase.
    /// </summary>
    private void PrepareAttack(Style style)
    {
        _projectileImage.Shown = style == Style.Shot;
        (_playerWeaponImage.Shown, _playerSecondWeaponImage.Shown) = (style != Style.SecondSwing, style == Style.SecondSwing);
        _playerWeaponImage.Rect.Turn = style == Style.Shot ? -20 : 0;
        (_sweep.IsMirrored, _sweep.Color) = (style == Style.SecondSwing, SKColors.White);
    }

    private void WarriorAttack(float phase)
    {
        Swing(_playerWeaponImage, Vector2.One, phase);
        _sweep.Shown = phase > 0.5f;
    }

    private void AssasinAttack(float phase)
    {
        Swing(_playerSecondWeaponImage, Mirrored, phase);
        _sweep.Shown = phase > 0.5f;
    }

    /// <summary>Draw, let go, lower the bow.</summary>
    private void ScoutAttack(float phase)
    {
        var aim = Vector2.Normalize(Target - BowGrip);
        // Drawing fills the phases 0 to 0.3, the flight 0.3 to 0.7. At 0.5 the bow is fully drawn
        // and the arrow is halfway.
        float drawn = Math.Min(1, phase / 0.3f), flown = Math.Clamp((phase - 0.3f) / 0.4f, 0, 1);
        // The bow is pushed up to 50 units towards the target and sinks back as the arrow flies.
        _playerWeaponImage.Rect.Position = PlayerBowStart + aim * 50 * drawn * (1 - flown);
        // While drawn, the arrow is pulled back up to 100 units: 50 at phase 0.15. On release it
        // starts from the grip.
        _projectileImage.Rect.Position = phase < 0.3f ? BowGrip - aim * 100 * drawn : Vector2.Lerp(BowGrip, Target, flown);
        (_projectileImage.Rect.Turn, _projectileImage.Shown) = (MathF.Atan2(aim.Y, aim.X) * 180 / MathF.PI, phase < HitFrom);
    }

    /// <summary>Raise the staff, swing it, and the bolt flies.</summary>
    private void MageAttack(float phase)
    {
        _playerWeaponImage.Rect.Position = PlayerStaffStart;
        // The staff tilts to 15 degrees by phase 0.3 and whips to -20 by 0.4, the moment the bolt
        // appears.
        _playerWeaponImage.Rect.Turn = phase < 0.3f ? 15 * phase / 0.3f : float.Lerp(15, -20, Math.Min(1, (phase - 0.3f) / 0.1f));
        _mageProjectileImage.Rect.Position = Vector2.Lerp(StaffHead, Target, Math.Clamp((phase - 0.4f) / 0.3f, 0, 1));
        _mageProjectileImage.Shown = phase is >= 0.4f and < HitFrom;
    }

    private bool ShowHit(float phase, Dungeons dungeons, DungeonStep roomType)
    {
        if (phase < HitFrom) return false;
        // After the flash the monster gets back the colour of its level, and the Balrog plain
        // white. DotData.Current must be loaded by then.
        MonsterImage.Color = phase < RedUntil ? SKColors.Red : roomType == DungeonStep.Special_Balrog ? SKColors.White
            : DotData.Current!.Info.GetDungeonLevelColor(dungeons.Level, dungeons.Look);
        (MonsterImage.OverrideSprite, _hitImage.Color, _hitImage.Shown) = (_hurt, SKColors.White, true);
        return true;
    }

    private void CleanUp() => _playerWeaponImage.Shown = _playerSecondWeaponImage.Shown = _projectileImage.Shown = _mageProjectileImage.Shown = false;
}
