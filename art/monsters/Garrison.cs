using VantorGames.Art.Heroes;

namespace VantorGames.Art.Monsters;

/// <summary>Who stands on the walls of a fortress: soldiers from 710, mages from 720, archers from 730, and the walls themselves from 740.</summary>
internal static class Garrison
{
    /// <summary>The first walls of stone, and the first whose towers have roofs, which make them high enough.</summary>
    private const int StoneFrom = 6, GrandFrom = 13;
    private const int Soldier = 710, Mage = 720, Archer = 730, Wall = 740, End = 760;

    public static readonly (int First, int Last)[] Numbers = [(Soldier, Soldier + 5), (Mage, Mage + 5), (Archer, Archer + 5), (Wall, End - 1)];

    public static bool Has(int number) => number is >= Soldier and < End;

    public static SKImage Render(MonsterName name, int size) => name.Number switch
    {
        >= Wall => Studio.Figure(size, name.Number, ink => Rampart(ink, name), 512, 5),
        >= Archer => Stand(Recruit.Of(HeroClass.Scout, name.Number - Archer), name, size),
        >= Mage => Stand(Recruit.Of(HeroClass.Mage, name.Number - Mage), name, size),
        _ => Stand(Recruit.Of(HeroClass.Warrior, name.Number - Soldier), name, size)
    };

    /// <summary>A wall from hill to hill, with somebody behind its gate. A beaten one has sunk into its own rubble.</summary>
    private static void Rampart(Ink ink, MonsterName name)
    {
        int level = name.Number - Wall + 1;
        using (ink.Within(Form.Box(0, 0, 512, name.IsBeaten ? 460 : 512)))
        using (name.IsBeaten ? ink.Posed(226, 470, 13, 0.76f) : ink.Posed(256, 468, 0, 1.1f, level < GrandFrom ? 1.4f : 1.08f))
        {
            FortressBuildings.Paint(ink, FortressWorks.Walls, level);
            Watchman(ink, name, isBehindDoor: level < StoneFrom);
        }
        if (!name.IsBeaten)
        {
            Hills(ink);
            return;
        }
        for (int i = 0; i < 7; i++)
            Features.Puff(ink, 76 + i * 60, 436 - i % 2 * 14, 44, Palette.Linen);
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Box(-26, -16, 26, 16, 5).Turn(i * 47 % 60 - 30, 0, 0).Move(60 + i * 49, 462 - i % 3 * 9), Palette.Stone, Features.Detail);
    }

    /// <summary>All that is seen of him are his eyes.</summary>
    private static void Watchman(Ink ink, MonsterName name, bool isBehindDoor)
    {
        float y = isBehindDoor ? -84 : -62;
        if (isBehindDoor)
            ink.Paint(Form.Box(-27, y - 12, 27, y + 12, 4), Palette.InkNight, Features.Detail);
        var (lid, lean) = name.Mood switch { Mood.Hurt => (0.5f, 0), Mood.Angry => (0.3f, 16), _ => (0.2f, 0) };
        foreach (int side in Sides)
            ink.Eye(side * 11, y, 9, Palette.Ochre, Palette.InkNight, lid, side * lean);
    }

    /// <summary>The wall ends in them, so that nobody walks round it, and its foot is in their grass.</summary>
    private static void Hills(Ink ink)
    {
        Tone grass = Palette.Hex(0x8E9C54);
        foreach (int side in Sides)
            using (ink.Posed(256, 474, 0, side, 1))
                ink.Paint(Form.Blob(244, 0, 244, 0, 240, -44, 218, -72, 190, -56, 168, -22, 120, 0, 120, 0).Wobble(side + 3, 4, 26),
                    grass, new(4, 16, 4, 0));
        ink.Paint(Form.Blob(12, 476, 12, 476, 70, 462, 150, 466, 256, 464, 370, 466, 450, 461, 500, 476, 500, 476).Wobble(3, 2, 20),
            grass, Finish.Bare);
        for (int i = 0; i < 58; i++)
        {
            float x = 20 + i * 8.2f, tall = ink.Dice.Range(5, 15);
            ink.AddStroke(Form.Line(x, 473, x + ink.Dice.Around(0, 5), 468 - tall), 5, 0.9f, 0.1f);
        }
        ink.FlushStrokes(Palette.Mix(grass.Base, grass.Dark, 0.4f));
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
