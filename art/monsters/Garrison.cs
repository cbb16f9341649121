using VantorGames.Art.Heroes;
using VantorGames.Art.Items;

namespace VantorGames.Art.Monsters;

/// <summary>Who stands on the walls of a fortress: soldiers from 710, mages from 720, archers from 730, and the walls themselves from 740.</summary>
internal static class Garrison
{
    private const int Soldier = 710, Mage = 720, Archer = 730, Wall = 740, End = 760;

    public static readonly (int First, int Last)[] Numbers = [(Soldier, Soldier + 5), (Mage, Mage + 5), (Archer, Archer + 5), (Wall, End - 1)];

    public static bool Has(int number) => number is >= Soldier and < End;

    public static SKImage Render(int number, int size, Mood mood = Mood.Calm) => number switch
    {
        >= Wall => Studio.Figure(size, number, ink =>
        {
            using (ink.Posed(256, 450, 0, 0.86f))
                FortressBuildings.Paint(ink, FortressWorks.Walls, number - Wall + 1);
        }, 512, 6),
        >= Archer => Stand(HeroClass.Scout, WeaponKind.Bow, 22, number, size, mood),
        >= Mage => Stand(HeroClass.Mage, WeaponKind.Staff, 45, number, size, mood),
        _ => Stand(HeroClass.Warrior, WeaponKind.Sword, 24, number, size, mood)
    };

    /// <summary>Better weapons for those who have learnt more.</summary>
    private static SKImage Stand(HeroClass calling, WeaponKind weapon, int shape, int number, int size, Mood mood)
    {
        var look = new HeroLook(calling, HeroRace.Human, number % 2 == 1, HeroFeatures.Roll(new Dice(number + 90)));
        using var figure = HeroFigure.Render(look, HeroPose.Of(mood switch { Mood.Hurt => "weary", Mood.Angry => "ready", _ => "stand" }), size,
            weapon: ink => WeaponIcon.InHand(ink, weapon, shape + number % 10, 0.9f));
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(figure, (size - figure.Width) / 2f, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }
}
