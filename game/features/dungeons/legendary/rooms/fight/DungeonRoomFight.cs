/*
 * Keeps the monster's pictures and offers the short movements that the rooms await in turn: lunge,
 * claw, roar and fall. Init comes first in a room and clears the last fight; SetMonster or
 * PrepareMonster then picks a monster with its faces through ShowMonster. The movements speak
 * through MonsterImage.OverrideSprite: angry for a roar or lunge, hurt when the hero hits, and
 * null again once the claw has struck. The hero's half uses the same monster image, target marks
 * and Linger.
 */
using System.Numerics;
using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The pictures of a fight in a room, and the short movements from which the rooms put a replay together. This half is the monster's.
/// </summary>
public sealed partial class DungeonRoomFight : Component
{
    private const float BlowSeconds = 0.1f, BossSeconds = 0.7f, PulseSeconds = 0.2f, MarkSeconds = 0.3f;
    private const int ClawFrames = 4;

    private static readonly SKColorF DeathColor = new(1, 0.92156863f, 0.015686275f);

    private readonly Marker _zoomPoint = new(0, 0);
    private readonly ReadyPictures _ready = new();
    /// <summary>
    /// Null until ShowMonster has found the faces of the current monster.
    /// </summary>
    private Sprite? _hurt, _angry;

    /// <summary>It stands in the room, and the camera moves it; the rest of the fight is close before the hero's eyes.</summary>
    public DotMonsterComponent Monsters { get; } = new();
    /// <summary>Shakes the room.</summary>
    public Action? Quake { get; set; }

    public int CurrentMonsterID => Monsters.CurrentMonsterID;
    public DungeonEnemyType CurrentEnemyType => Monsters.CurrentEnemyType;

    public LayoutRect CurrentZoomPoint
    {
        get
        {
            // One marker is moved on every read, so the place fits the monster that is there at
            // that moment.
            _zoomPoint.Rect.Position = Monsters.GetCurrentZoomPoint();
            return _zoomPoint;
        }
    }

    private Image MonsterImage => Monsters.MonsterImage;

    public void Init(GameModel model)
    {
        Monsters.SetDefaultSprite();
        Monsters.DeactivateImage();
        // The faces are dropped too, so that the last monster's cannot appear on the next one.
        MonsterImage.OverrideSprite = _hurt = _angry = null;
        _monsterWeaponImage.Shown = _sweep.Shown = _hitImage.Shown = _hitAnimation.IsPlaying = false;
        _ready.Hold();
        CleanUp();
        LoadWeapons(model);
    }

    public void SetMonster(Dungeons dungeons)
    {
        // Steps and values are paired by index up to the first None. A negative value on a fight
        // step names the monster: -1102 shows 1102. If several steps fit, the last one stays.
        foreach (var (step, value) in dungeons.StepType.TakeWhile(step => step != DungeonStep.None).Zip(dungeons.StepValue))
            if (step == DungeonStep.Special_TV || step.IsFightStep() && value < 0) ShowMonster((int)Math.Abs(value), step == DungeonStep.Special_TV);
    }

    /// <summary>
    /// Takes the current step instead of searching them all, for a monster that appears in the
    /// middle of a room. The sign is dropped here too.
    /// </summary>
    public void PrepareMonster(Dungeons dungeons) => ShowMonster((int)Math.Abs(dungeons.Value), isTV: false);
    public void SetMonsterColors(SKColorF colour) => MonsterImage.Color = colour;

    /// <param name="mirror">With the other paw.</param>
    public IEnumerator<Wait> MonsterAttack(bool mirror, DungeonStep roomType, bool skipHitSound)
    {
        (_monsterWeaponImage.Shown, _monsterWeaponImage.Color) = (true, SKColors.White);
        _monsterWeaponImage.IsMirrored = _burst.IsMirrored = mirror;
        // If the frames have not arrived, the claw strikes without them.
        if (_hitAnimation.HasAnimationSprites) _hitAnimation.PlayFromStart();
        // A third of the scratch is there from the start: the fill goes from 0.3 to 1 and is 0.65
        // at half time.
        yield return this.Await(DotAnimations.Stepped(BlowSeconds, phase => _monsterWeaponImage.FillAmount = 0.3f + 0.7f * phase));
        Linger(_monsterWeaponImage);
        Quake?.Invoke();
        MonsterImage.OverrideSprite = null;
        if (skipHitSound) yield break;
        if (roomType == DungeonStep.Special_Lantern_Monster) DotSounds.Play(DotSounds.LanternOn);
        else DotSounds.Play(DotSounds.ClawAttack, Scatter.Between(0.5f, 0.7f), Scatter.Between(0.75f, 1.25f));
    }

    /// <summary>It lunges at the hero.</summary>
    public IEnumerator<Wait> MonsterScale()
    {
        // This is no iterator, so the angry face is set at the call, before the returned movement
        // is run.
        MonsterImage.OverrideSprite = _angry;
        return DotAnimations.Scale(MonsterImage.Rect, Vector2.One, new(1.4f), PulseSeconds);
    }

    /// <summary>It shows its worst face, and the room shakes.</summary>
    public void Roar()
    {
        MonsterImage.OverrideSprite = _angry;
        Quake?.Invoke();
    }

    /// <param name="monsterDead">Otherwise the hero has fled.</param>
    public IEnumerator<Wait> FadeOutMonster(
        Dungeons dungeons, DungeonStep stepType, bool isBoss, bool monsterDead, int monsterID, SKColorF startColor)
    {
        // Without a visible monster there is no sound, no dust and no wait.
        if (!MonsterImage.Shown) yield break;
        if (monsterDead)
        {
            if (stepType == DungeonStep.Special_Lantern_Monster) DotSounds.Play(DotSounds.LanternOff);
            else DotSounds.PlayMonsterDead(monsterID, CurrentEnemyType, dungeons.DungeonType);
            // Awaited, so the cloud and stars burst only when the shaking is over. A hero who
            // flees skips all of this, and the monster just fades.
            yield return this.Await(ShakeMonster(isBoss));
            RoomEffects.Puff(MonsterImage.Rect.WorldCenter, isBoss ? 2.2f : 1.4f);
            RoomEffects.Stars(MonsterImage.Rect.WorldCenter, isBoss ? 16 : 7);
            if (isBoss) Quake?.Invoke();
        }
        // Taken before the fade, because each step overwrites both colours.
        var (colour, shadow) = (MonsterImage.Color, Monsters.ShadowImage.Color.Alpha);
        yield return this.Await(DotAnimations.Stepped(isBoss ? BossSeconds : BlowSeconds, phase =>
        {
            float left = 1 - Ease.Smooth(phase);
            // A dead monster turns from startColor to DeathColor while it fades; one that was fled
            // from keeps its colour.
            MonsterImage.Color = (monsterDead ? startColor.Mix(DeathColor, phase) : colour).WithAlpha(left);
            // Scaled by its own first alpha: a shadow of 0.6 is at 0.3 when half is left, so it
            // never gets darker than it was.
            Monsters.ShadowImage.SetAlpha(left * shadow);
        }, Monsters.DeactivateImage));
    }

    private IEnumerator<Wait> ShakeMonster(bool isBoss)
    {
        // The rest position is taken once, and each step is measured from it, so the shaking does
        // not drift. The closing action puts the picture back exactly.
        var (rect, rest) = (MonsterImage.Rect, MonsterImage.Rect.Position);
        return DotAnimations.Stepped(isBoss ? BossSeconds : BlowSeconds,
            phase => rect.Position = rest + rect.Size * new Vector2(0.01f * MathF.Sin(30 * phase), 0.005f * MathF.Cos(29 * phase)),
            () => rect.Position = rest);
    }

    private void ShowMonster(int id, bool isTV)
    {
        // The same monster still on show is left alone, with its colour and faces.
        if (MonsterImage.Shown && CurrentMonsterID == id) return;
        Monsters.SetCurrentMonster(id);
        Monsters.TvEnemyAnimator.Enabled = isTV;
        // A TV monster is drawn by its animator, so no sprite is loaded for it, but it gets its
        // faces like the others.
        if (!isTV) MonsterSprites.Load(MonsterImage, id, dot: true);
        (_hurt, _angry) = (FaceOf("hurt"), FaceOf("angry"));
        _ready.Hold(MonsterImage.Sprite, _hurt, _angry, _monsterWeaponImage.Sprite, _sweep.Sprite, _playerSecondWeaponImage.Sprite);

        Sprite FaceOf(string mood) =>
            Artwork.Get(MonsterSprites.GetBundleName(id, sd: false, dot: true), $"{MonsterSprites.GetAssetName(id)}+{mood}");
    }

    /// <summary>A blow is over in a tenth of a second, and its mark stays a little longer.</summary>
    private void Linger(Image mark) => this.Move(MarkSeconds, Ease.Linear, passed =>
    {
        // Fades slowly at first: 0.75 is left at half time. The alpha ends at 0, so whoever shows
        // the mark again has to reset its colour.
        mark.SetAlpha(1 - passed * passed);
        mark.Shown = passed < 1;
    });
}
