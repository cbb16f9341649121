/*
 * Paints four kinds of part for a coat of arms on a ground of 640 units, whose middle line is x =
 * 320. Each method gets the ink and a number, and the number chooses what is painted. The methods
 * share only read-only tables, so they may be called in any order. ArmsFamily sets how many
 * numbers a part has. Motto and Order look up short arrays and throw from 12 and 16 on.
 */
namespace VantorGames.Art.Arms;

/// <summary>Who holds a shield, what hangs below it, and what is on it.</summary>
internal static class Bearings
{
    private static readonly Finish Large = new(5, 13, 4, 0);
    private static readonly SKColor[] Cloths = [Palette.Linen, Palette.Wine, Palette.Royal, Palette.Fir];
    /// <summary>
    /// GetValues sorts by value, and the place in this list decides the emblem's number. A new Sign
    /// that is not excluded, or a change to the exclusions, therefore shifts the emblems after it.
    /// </summary>
    private static readonly Sign[] Charges = [.. Enum.GetValues<Sign>()
        .Where(sign => sign is not (Sign.Close or Sign.Previous or Sign.Next or Sign.Back or Sign.Leave or Sign.Reply or Sign.Swap or Sign.Plus
            or Sign.Minus or Sign.Skip or Sign.Renew
        or Sign.Ignore or Sign.Warning or Sign.Video or Sign.Statistics or Sign.List or Sign.Calendar or Sign.Bin or Sign.Female or Sign.Male
            or Sign.Info or Sign.Help or Sign.Save or Sign.Sell or Sign.Evasion or Sign.OpenLetter or Sign.Members))];

    /// <summary>What could be mistaken for the sign of a faith or a party, or cannot be told at all, gives its place and number to these.</summary>
    private static readonly Dictionary<Sign, Action<Ink>> Replaced = new()
    {
        [Sign.Silver] = Drolleries.Moon, [Sign.Strength] = Drolleries.Duck, [Sign.Intelligence] = Drolleries.Sock,
        [Sign.Mirror] = Drolleries.Mirror
    };

    /// <summary>Two of a kind, face to face.</summary>
    public static void Supporters(Ink ink, int number)
    {
        const int Size = 318, Left = 632 - Size, Top = 222;
        using var beast = Bestiary.Render(number + 1, Size);
        ink.Canvas.DrawImage(beast, Left, Top, ink.Sampling);
        ink.Canvas.Save();
        // Mirrors about x = 320, so x becomes 640 - x: the beast at 314 to 632 gets a twin at 8 to
        // 326, and the two pictures overlap by 12 units.
        ink.Canvas.Scale(-1, 1, 320, 0);
        ink.Canvas.DrawImage(beast, Left, Top, ink.Sampling);
        ink.Canvas.Restore();
    }

    public static void Motto(Ink ink, int number)
    {
        Tone cloth = Cloths[number % Cloths.Length];
        // The remainder picks the cloth, the quotient the curve: 22 lets the middle sag, -22
        // arches it, 0 keeps it straight. Number 5 is Wine and arched, with its ends at 562 and
        // its middle at 518.
        float rise = new[] { 22f, -22f, 0 }[number / Cloths.Length];
        using var _ = ink.Posed(0, -8);
        // The tails come first, so that the band covers their inner ends. They move by -rise, as
        // the ends of the band do.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(320 + s * 150, 530 - rise, 320 + s * 150, 530 - rise, 320 + s * 290, 510 - rise, 320 + s * 290, 510 - rise,
                320 + s * 256, 550 - rise, 320 + s * 284, 588 - rise, 320 + s * 284, 588 - rise, 320 + s * 150, 594 - rise,
                320 + s * 150, 594 - rise), cloth.Darker(0.4f), Large);
        ink.Paint(Form.Blob(120, 540 - rise, 120, 540 - rise, 320, 540 + rise, 520, 540 - rise, 520, 540 - rise, 520, 606 - rise, 520, 606 - rise,
            320, 606 + rise, 120, 606 - rise, 120, 606 - rise), cloth, Large);
        ink.Stroke(Form.Line(132, 552 - rise, 320, 552 + rise, 508, 552 - rise), 4, Palette.Fade(Palette.Gold, 0.9f), 1, 1);
    }

    public static void Order(Ink ink, int number)
    {
        // Four ribbons by four pendants. Number 6 has a Fir ribbon and a silver star made with 8.
        Tone ribbon = new[] { Palette.Brick, Palette.Denim, Palette.Fir, Palette.Plum }[number % 4],
            metal = number / 4 % 2 == 0 ? Palette.Gold : Palette.Silver;
        ink.Cord(Form.Line(196, 420, 250, 500, 320, 530, 390, 500, 444, 420), 26, 17, ribbon.Base);
        using var _ = ink.Posed(320, 566);
        // The fourth group bears a sign instead of a star. This test also keeps the lookup below
        // within its three entries.
        if (number / 4 == 3)
            GameIcon.On(ink, Sign.Raid, 0, 0, 90);
        else
            Token.Star(ink, 0, 0, 46, metal, Large, new[] { 5, 8, 4 }[number / 4], 0.55f);
        if (number / 4 != 3)
            ink.Gem(0, 0, 13, ribbon.Base);
    }

    /// <summary>A sign in shades of the guild's colour. A pale edge, the second tint, lifts it off a field of any colour.</summary>
    public static void Emblem(Ink ink, int number)
    {
        const int Size = 166, Edges = 12;
        const float Edge = 6;
        var charge = Charges[number % Charges.Length];
        using var sign = Replaced.TryGetValue(charge, out var drollery) ? Studio.Sign(Size, number, drollery) : GameIcon.Render(charge, Size);
        // Rows are red, green, blue and alpha. Whatever its colour, a pixel becomes green 0.94 and
        // keeps its alpha, so a flat silhouette is left.
        using var pale = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0.94f, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
        using var edge = new SKPaint { ColorFilter = pale };
        // Twelve silhouettes, 30 degrees apart and 6 units out, merge into an edge. They must
        // precede the sign, which would otherwise be hidden.
        for (int i = 0; i < Edges; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / Edges);
            ink.Canvas.DrawImage(sign, 320 - Size / 2 + c * Edge, 336 - Size / 2 + s * Edge, ink.Sampling, edge);
        }
        // Brightness goes into red alone, the first tint. Black becomes 0.06 and keeps a trace of
        // colour; the weights add up to 1.42, so light tones reach full red.
        using var grey = SKColorFilter.CreateColorMatrix([0.42f, 0.7f, 0.3f, 0, 0.06f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = grey };
        ink.Canvas.DrawImage(sign, 320 - Size / 2, 336 - Size / 2, ink.Sampling, paint);
    }
}
