/*
 * Builds the pictures and clips of one fighter's side and sets the places they move between. Build
 * makes a view for each kind of effect, with an Animator that starts a Sequence by its trigger
 * name, and hangs the flash and the marks on the figure. The sequences pose shared images through
 * Show and Fade, with a progress from 0 to 1. They take their times from Impact and Release of
 * FigureMotions, so the strike, the block and the flash of views started together meet at the same
 * moment. At key moments they call FightAnimationEvents, which adds the particles.
 */
using VantorGames.Core.Helper;
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where things fly, from the feet of the fighter: the opponent stands at <see cref="Distance"/>.</summary>
public sealed partial class FightSide
{
    /// <summary>
    /// X runs towards the opponent and y upwards. Projectiles leave from Hand.
    /// </summary>
    public static readonly Vector2 Chest = new(0, 330), Hand = new(170, 400);

    private const float Impact = FigureMotions.Impact, Release = FigureMotions.Release, Round = FigureMotions.Round;

    private readonly FightAnimationEvents _shieldEvents = new(), _weaponEvents = new(), _hitEvents = new();

    /// <summary>
    /// Asked for at each use, so clips follow a turn of the screen: Opponent lies at x = 690 in
    /// portrait and 830 otherwise.
    /// </summary>
    public static float Distance => ScreenManager.IsPortrait ? 730 : 870;
    public static Vector2 Opponent => new(Distance - 40, 340);

    public Image ShieldImage { get; } = Effect(260);
    /// <summary>What a monster fights with. Heroes hold their weapons themselves.</summary>
    public Image WeaponImage { get; } = Effect(300);
    public Image ProjectileImage { get; } = Effect(190);
    public Image HitImage { get; } = Effect(320);
    public Image MushroomCatapultImage { get; } = Effect(220);
    public Image MagicShieldImage { get; } = Effect(460);
    public Image MagicGloveImage { get; } = Effect(240);
    public Image FireballImage { get; } = Effect(300);
    public Image RageImage { get; } = Effect(300);
    public SpriteFrameAnimation[] HitAnimations { get; } = [Film(), Film(), Film(), Film(), Film()];
    public Group RevivalGlow { get; } = new() { Alpha = 0, TakesHits = false };

    /// <summary>
    /// The views are null until Build has run.
    /// </summary>
    public AnimationView Shield { get; private set; } = null!;
    public AnimationView Weapon { get; private set; } = null!;
    public AnimationView Hit { get; private set; } = null!;
    public AnimationView Fireball { get; private set; } = null!;
    public AnimationView MagicShield { get; private set; } = null!;
    public AnimationView Rage { get; private set; } = null!;
    /// <summary>Takes time and shows nothing.</summary>
    public AnimationView Dummy { get; private set; } = null!;
    public AnimationView MushroomCatapult { get; private set; } = null!;

    private void Build()
    {
        this.Sized(0, 0);
        Shield = View(_shieldEvents, ("Play", Raise()));
        Weapon = View(_weaponEvents, ("PlayWarrior", Strike()), ("PlayScout", Shoot()), ("PlayMage", Cast()));
        Hit = View(_hitEvents, ("Play", BeHit()));
        (Fireball, MagicShield) = (View(null), View(null));
        Rage = View(null, ("Play", Rave()));
        Dummy = View(null, ("Play", new Sequence().Wait(Round)));
        MushroomCatapult = View(null, ("Play", Launch()));
        var glow = new Image(Artwork.Particle("glow"))
        {
            Color = new SKColorF(1, 0.45f, 0.6f, 0.8f), Material = new Material("revival", Effects.Glow)
        };
        RevivalGlow.Shown = false;
        this.With(
            RevivalGlow.With(glow.Sized(900, 900)), ShieldImage, MagicShieldImage, WeaponImage, ProjectileImage,
            MagicGloveImage, FireballImage, RageImage, MushroomCatapultImage, BardNotes);
        // The flash of a blow lies on the one who is hit, behind the weapon that strikes him.
        var flash = new Group().Sized(0, 0).With(HitImage);
        // Claws and flames leave their marks on him, and go where he is thrown.
        var marks = new Group().Sized(0, 0).With([.. HitAnimations]);
        // On the right side x is turned round, so the flash that BeHit puts 50 to one side of the
        // chest lies 50 to the other side in the figure's own space.
        flash.Rect.Scale = marks.Rect.Scale = new(IsLeft ? 1 : -1, 1);
        Figure.With(flash);
        Figure.Body.AddChild(marks);
        Put(RevivalGlow, Chest);
        Put(MagicShieldImage, new(150, 330));
        foreach (var film in HitAnimations) Put(film, Chest);
        // The images stay in place but transparent until a clip gives them an alpha.
        HideEffects();
        foreach (var view in Views) Node.AddChild(view.Node);
        (_shieldEvents.MainObject, _weaponEvents.MainObject, _weaponEvents.SubObject, _hitEvents.MainObject) =
            (ShieldImage, WeaponImage, ProjectileImage, HitImage);
    }

    private void HideEffects()
    {
        foreach (var image in (Image[])[ShieldImage, WeaponImage, ProjectileImage, HitImage, MushroomCatapultImage, MagicShieldImage, MagicGloveImage,
            FireballImage, RageImage]) image.SetAlpha(0);
        // Films hide themselves while they are not playing, so stopping them is enough.
        foreach (var film in HitAnimations) film.Stop();
    }

    private Sequence Strike() => new Sequence()
        .Call(0, () =>
        {
            // The striker comes to the front before he moves, so that his blow is drawn over what
            // shares his parent.
            Figure.Node.ToFront();
            Figure.Play(UsesOtherHand ? Figure.Motions.Jab : Figure.Motions.Strike);
        })
        .Call(Impact, () => Figure.RaiseDust(3))
        .Change(Impact - 0.04f, Impact + 0.16f, Ease.Linear, passed => Figure.ShowSwing(passed))
        .Change(Release - 0.05f, Impact + 0.08f, Ease.OutQuad, passed => Swing(WeaponImage, passed))
        .Call(Release, _weaponEvents.WarriorLaunch).Call(Impact - 0.04f, _weaponEvents.WarriorFly).Call(Impact, _weaponEvents.WarriorImpact)
        .Change(Impact + 0.12f, Impact + 0.26f, Ease.OutQuad, passed => Fade(WeaponImage, 1 - passed)).Wait(Round);

    /// <summary>
    /// The projectile is in the air from Release to Impact, so it arrives just when BeHit starts
    /// the flash. The fly effect comes halfway. Cast keeps the same times with a higher arc, 90
    /// instead of 40.
    /// </summary>
    private Sequence Shoot() => HoldWeapon()
        .Call(0, () => Figure.Play(Figure.Motions.Shoot))
        .Change(Release, Impact, Ease.Linear, passed => Fly(ProjectileImage, passed, rise: 40))
        .Call(Release, _weaponEvents.ScoutLaunch).Call((Release + Impact) / 2, _weaponEvents.ScoutFly)
        .Call(Impact, _weaponEvents.ScoutImpact).Wait(Round);

    private Sequence Cast() => HoldWeapon()
        .Call(0, () => Figure.Play(Figure.Motions.Cast))
        .Change(Release, Impact, Ease.Linear, passed => Fly(ProjectileImage, passed, rise: 90))
        .Call(Release, _weaponEvents.MageLaunch).Call((Release + Impact) / 2, _weaponEvents.MageFly)
        .Call(Impact, _weaponEvents.MageImpact).Wait(Round);

    /// <summary>A monster's bow or staff is seen while it is used.</summary>
    private Sequence HoldWeapon() => new Sequence()
        .Call(0, () => WeaponImage.Rect.Turn = 0)
        .Change(0, Release / 2, Ease.OutQuad, passed => Show(WeaponImage, Hand + new Vector2(120 * passed, 0), 1, passed))
        .Change(Impact + 0.12f, Impact + 0.3f, Ease.OutQuad, passed => Fade(WeaponImage, 1 - passed));

    /// <summary>The flash of a blow.</summary>
    private Sequence BeHit() => new Sequence()
        .Change(Impact, Impact + 0.09f, Ease.OutQuad, passed => Show(HitImage, Chest + new Vector2(50, 10), 0.5f + 0.65f * passed, 1))
        .Change(Impact + 0.09f, Impact + 0.3f, Ease.Linear,
            passed => Show(HitImage, Chest + new Vector2(50, 10), 1.15f + 0.15f * passed, 1 - passed)).Wait(Round);

    /// <summary>
    /// Each step begins with the values the one before it ended with, or the shield would jump. It
    /// grows to scale 1.2 at x = 170 by Impact, is knocked back to 1.1 at x = 100 within 0.1
    /// seconds, rests there, and fades from 0.7 on.
    /// </summary>
    private Sequence Raise() => new Sequence()
        .Call(0, () => Figure.Play(Figure.Motions.Block))
        .Change(0.16f, Impact, Ease.OutCubic, passed => ShowShield(new(110 + 60 * passed, 330), 0.7f + 0.5f * passed, passed))
        .Call(Impact, _shieldEvents.ShieldImpact)
        .Change(Impact, Impact + 0.1f, Ease.OutQuad, passed => ShowShield(new(170 - 70 * passed, 330), 1.2f - 0.1f * passed, 1))
        .Change(Impact, Impact + 0.22f, Ease.OutQuad, RingShield)
        .Change(0.7f, 0.88f, Ease.Linear, passed => ShowShield(new(100, 330), 1.1f, 1 - passed)).Wait(Round);

    /// <summary>In the hand of a hero, who blocks with it. He needs no other.</summary>
    private Vector2 HeldShield => new(130 + (IsLeft ? 1 : -1) * Figure.Body.Rect.Position.X, Figure.Top * 0.51f);

    private void ShowShield(Vector2 place, float scale, float alpha)
    {
        // For a hero the picture stays transparent but is still moved to the shield in his hand,
        // because ShieldImpact takes its place from this image.
        if (Figure.IsHero) Show(ShieldImage, HeldShield, 1, 0);
        else Show(ShieldImage, place, scale, alpha);
    }

    /// <summary>What a hero holds rings when it is struck.</summary>
    private void RingShield(float passed)
    {
        // The ring starts at scale 1 and alpha 0.6 and ends at 1.8 and 0. For a monster nothing is
        // done here, as ShowShield moves his shield.
        if (Figure.IsHero) Show(ShieldImage, HeldShield, 1 + 0.8f * passed, 0.6f * (1 - passed));
    }

    /// <summary>
    /// Between 0.2 and 0.6 no step touches the picture, so it stands at scale 1.2 and y = 680,
    /// where the second step picks it up.
    /// </summary>
    private Sequence Rave() => new Sequence()
        .Change(0, 0.2f, Ease.OutCubic, passed => Show(RageImage, new(-260, 680), 0.4f + 0.8f * passed, passed))
        .Change(0.6f, 0.9f, Ease.Linear, passed => Show(RageImage, new(-260, 680 + 60 * passed), 1.2f, 1 - passed));

    private Sequence Launch() => new Sequence()
        .Change(0, 0.9f, Ease.Linear, passed =>
        {
            // The path climbs from 240 to 360 with an arc on top, and x ends at the opponent. The
            // flight lasts 0.9 seconds, like CatapultHitSoundDelay in the controller; change the
            // two together or the sound leaves the hit.
            Show(MushroomCatapultImage, new(-520 + (Opponent.X + 520) * passed, 240 + 120 * passed + 620 * Ease.Arc(passed)), 1, 1);
            MushroomCatapultImage.Rect.Turn = -900 * passed;
        })
        .Change(0.9f, 1, Ease.Linear, passed => Fade(MushroomCatapultImage, 1 - passed)).Wait(1.2f);

    private static void Swing(Image image, float passed)
    {
        // The weapon comes down from 640 to 370 and stops 150 short of the opponent: at x = 580 in
        // portrait, 720 otherwise.
        Show(image, new(float.Lerp(360, Distance - 150, passed), 640 - 270 * passed), 1, 1);
        image.Rect.Turn = 60 - 110 * passed;
    }

    /// <summary>
    /// The alpha drops to 0 at the very end, so the projectile vanishes on arrival without a fade.
    /// </summary>
    private static void Fly(Image image, float passed, float rise) =>
        Show(image, Vector2.Lerp(Hand, Opponent, passed) + new Vector2(0, rise * Ease.Arc(passed)), 1, passed < 1 ? 1 : 0);

    /// <summary>
    /// The turn is left alone. Swing ends with the weapon at -50, which is why HoldWeapon sets it
    /// back to 0 before it shows the same image.
    /// </summary>
    private static void Show(Image image, Vector2 place, float scale, float alpha)
    {
        (image.Rect.Position, image.Rect.Scale) = (place, new(scale));
        image.SetAlpha(alpha);
    }

    private static void Fade(Image image, float alpha) => image.SetAlpha(alpha);

    private static void Put(Component part, Vector2 place) => part.Rect.Position = place;

    private static Image Effect(float size) => new Image(SpriteProvider.DefaultSprite) { PreserveAspect = true }.Sized(size, size);

    private static SpriteFrameAnimation Film()
    {
        var picture = Effect(460);
        // The film shares its node with the picture, so moving the film by its Rect moves the
        // picture too.
        return picture.Node.Add(new SpriteFrameAnimation { AutoPlay = false, Loop = false, HideWhileNotPlaying = true, TimePerSprite = 0.045f });
    }

    /// <summary>
    /// Without clips the animator knows no trigger, as with Fireball and MagicShield. Events go on
    /// the same node as the animator, and take their particle container from that node's parent.
    /// </summary>
    private static AnimationView View(FightAnimationEvents? events, params (string Trigger, Sequence Clip)[] clips)
    {
        var animator = new Animator();
        foreach (var (trigger, clip) in clips) animator.With(trigger, clip);
        var view = new AnimationView { Animator = animator };
        view.Node.Add(animator);
        if (events != null) view.Node.Add(events);
        return view;
    }
}
