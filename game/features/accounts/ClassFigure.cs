using VantorGames.HarnockAndZindle.Common.Helper;

namespace VantorGames.HarnockAndZindle.Features;

/// <summary>The hero in his full size, in the light of his class.</summary>
internal sealed class ClassFigure : Component, IFrameStep
{
    // What each class would carry if it could afford it: the numbers of weapons.
    private static readonly Dictionary<Class, int> Weapons = new()
    {
        [Class.Warrior] = 4, [Class.Mage] = 3, [Class.Scout] = 4, [Class.Assassin] = 11, [Class.Warlock] = 7, [Class.Berserker] = 24,
        [Class.DemonHunter] = 8, [Class.Druid] = 6, [Class.Bard] = 9
    };

    private readonly Image _glow = new(Artwork.Particle("glow"));
    private readonly HeroPicture _picture = new();

    public ClassFigure() => this.With(_glow.Fill(420, 260, 420, 130), _picture.Fill());

    public void Show(ICharacter hero)
    {
        _picture.Subject = $"figure/{HeroPicture.KeyOf(hero)}+itm1_{Weapons[hero.Class]}_2_{(int)ClassValues.Get(hero.Class).WeaponClass}";
        _glow.FadeTint(ColorProvider.GetClassColor(hero.Class), 0.3f);
    }

    public void Frame() => _glow.Rect.Scale = new(1 + 0.15f * MathF.Sin((float)Clock.RealTime), 1);
}
