using VantorGames.Art.Heroes;

namespace VantorGames.Art.Monsters;

/// <summary>Who stands on the walls of a fortress: soldiers from 710, mages from 720, archers from 730, and the walls themselves from 740.</summary>
internal static class Garrison
{
    /// <summary>From here on towers with roofs make it high enough.</summary>
    private const int GrandFrom = 13;
    private const int Soldier = 710, Mage = 720, Archer = 730, Wall = 740, End = 760;

    public static readonly (int First, int Last)[] Numbers = [(Soldier, Soldier + 5), (Mage, Mage + 5), (Archer, Archer + 5), (Wall, End - 1)];

    public static bool Has(int number) => number is >= Soldier and < End;

    public static SKImage Render(MonsterName name, int size) => name.Number switch
    {
        >= Wall => Studio.Figure(size, name.Number, ink => Rampart(ink, name), 512, 6),
        >= Archer => Stand(Recruit.Of(HeroClass.Scout, name.Number - Archer), name, size),
        >= Mage => Stand(Recruit.Of(HeroClass.Mage, name.Number - Mage), name, size),
        _ => Stand(Recruit.Of(HeroClass.Warrior, name.Number - Soldier), name, size)
    };

    /// <summary>A beaten wall has sunk into its own rubble.</summary>
    private static void Rampart(Ink ink, MonsterName name)
    {
        int level = name.Number - Wall + 1;
        using (ink.Within(Form.Box(0, 0, 512, name.IsBeaten ? 460 : 512)))
        using (name.IsBeaten ? ink.Posed(226, 470, 13, 0.76f) : ink.Posed(256, 484, 0, 1.1f, level < GrandFrom ? 1.66f : 1.26f))
            FortressBuildings.Paint(ink, FortressWorks.Walls, level);
        if (!name.IsBeaten)
        {
            // Its foot is in the ground.
            ink.Paint(Form.Blob(4, 506, 4, 506, 60, 474, 150, 484, 256, 478, 370, 486, 460, 474, 508, 506, 508, 506).Wobble(3, 4, 30), Palette.Moss,
                Features.Detail);
            return;
        }
        for (int i = 0; i < 7; i++)
            Features.Puff(ink, 76 + i * 60, 436 - i % 2 * 14, 44, Palette.Linen);
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Box(-26, -16, 26, 16, 5).Turn(i * 47 % 60 - 30, 0, 0).Move(60 + i * 49, 462 - i % 3 * 9), Palette.Stone, Features.Detail);
    }

    /// <summary>One of the ranks, on the way to a wall at the right.</summary>
    public static SKImage March(int rank, int comrade, int size) => Stand(Recruit.Of(HeroClass.Warrior, rank, comrade), "walk", size, size, true);

    private static SKImage Stand(Recruit recruit, MonsterName name, int size)
    {
        string pose = name.IsBeaten ? "fall"
            : name.IsProud ? "cheer"
            : name.Mood switch { Mood.Hurt => "weary", Mood.Angry => "ready", _ => "stand" };
        // Who lies needs the whole width of his picture, which is wider than high.
        return Stand(recruit, pose, name.IsBeaten ? size * 3 / 4 : size, size, false);
    }

    private static SKImage Stand(Recruit recruit, string pose, int height, int size, bool facesRight)
    {
        using var figure = recruit.Render(pose, height, facesRight);
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(figure, (size - figure.Width) / 2f, size - height, SKSamplingOptions.Default);
        return surface.Snapshot();
    }
}
