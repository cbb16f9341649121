using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The hero in his full size, in the light of his class. He breathes, blinks, and shows what he can do when he is chosen or clicked.
/// </summary>
internal sealed partial class ClassFigure : Component, IFrameStep, IHitArea, IPointerClick
{
    private const double Breath = 1.9, ActSeconds = 0.6, BlinkSeconds = 0.13, BlinkEvery = 4.3;
    private const float GlowSteps = 12, FadeSeconds = 0.3f;
    private const string Shield = "itm2_9_3_1";

    /// <summary>What each class would carry if it could afford it, and what it likes to do with that.</summary>
    private static readonly Dictionary<Class, (int Weapon, string Act)> Habits = new()
    {
        [Class.Warrior] = (19, "strike"), [Class.Mage] = (9, "spell"), [Class.Scout] = (5, "shoot"), [Class.Assassin] = (22, "strike"),
        [Class.Warlock] = (29, "spell"), [Class.Berserker] = (23, "strike"), [Class.DemonHunter] = (8, "shoot"), [Class.Druid] = (3, "spell"),
        [Class.Bard] = (6, "cheer")
    };

    private double _actsUntil, _actsFrom;
    private float _fadedIn;
    private Class _class;

    public void Show(ICharacter hero)
    {
        if (hero.Class != _class && _fadedIn > 0) (_stands, _former, _fadedIn) = (_former, _stands, 0);
        _class = hero.Class;
        var (weapon, act) = Habits[hero.Class];
        string held = $"itm1_{weapon}_2_{(int)ClassValues.Get(hero.Class).WeaponClass}";
        string otherHand = hero.Class switch { Class.Warrior => $"+off_{Shield}", Class.Assassin => $"+off_{held}", _ => "" };
        string key = $"figure/{HeroPicture.KeyOf(hero)}+{held}{otherHand}";
        (_stands.Subject, _breathes.Subject, _blinks.Subject, _acts.Subject) = (key, key + "+breathe", key + "+shut", $"{key}+{act}");
        _glow.FadeTint(ColorProvider.GetClassColor(hero.Class), FadeSeconds);
        Act(FadeSeconds);
    }

    public void Frame()
    {
        double now = Clock.RealTime;
        // In steps that nobody sees, since each one draws a large part of the window anew.
        _glow.Rect.Scale = new(1 + 0.15f * MathF.Round(MathF.Sin((float)now) * GlowSteps) / GlowSteps, 1);
        var wanted = now < _actsUntil && now >= _actsFrom ? _acts
            : now % BlinkEvery < BlinkSeconds ? _blinks
            : now % Breath < Breath / 2 ? _stands : _breathes;
        // Whoever was there before stays until the new one is painted.
        if (!_stands.IsUpToDate) return;
        _fadedIn = Math.Min(1, _fadedIn + Clock.UnscaledDelta / FadeSeconds);
        Show(wanted.IsUpToDate && _fadedIn == 1 ? wanted : _stands, _fadedIn);
    }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => _body.Rect.Contains(worldPoint);

    public void OnPointerClick(PointerEvent pointer) => Act(0.12);

    private void Act(double delaySeconds)
    {
        (_actsFrom, _actsUntil) = (Clock.RealTime + delaySeconds, Clock.RealTime + delaySeconds + ActSeconds);
        var weaponClass = ClassValues.Get(_class).WeaponClass;
        WeaponSounds.LoadAndPlay(WeaponSounds.GetName(ItemType.Weapon, weaponClass, Habits[_class].Weapon, WeaponMode.Attack, _class), 0.4f);
    }
}
