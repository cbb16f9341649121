/*
 * Draws a guild's arms as one finished picture in its real colours, on a ground of 512 units. It
 * works from the outside in: metal rim, field, pattern clipped to the field, contour, charge.
 */
namespace VantorGames.Art.Arms;

/// <summary>The arms of a guild: shield, pattern and charge by number, three colours.</summary>
internal sealed record ArmsLook(int Shield, int Pattern, Sign Charge, SKColor Field, SKColor Second, SKColor Trim);

internal static class CoatOfArms
{
    public static SKImage Render(ArmsLook look, int size) => Studio.Figure(size, 77, ink =>
    {
        // The remainder lets higher numbers start again: shield 4 has the outline of shield 1.
        Form outer = (look.Shield % 3) switch
        {
            0 => Form.Blob(70, 60, 70, 60, 256, 34, 442, 60, 442, 60, 434, 280, 256, 484, 256, 484, 78, 280),
            1 => Form.Blob(60, 90, 60, 90, 130, 96, 170, 40, 170, 40, 256, 66, 342, 40, 342, 40, 382, 96, 452, 90, 452, 90, 446, 300, 256, 488, 256, 488, 66,
                300),
            _ => Form.Oval(256, 260, 204, 218, 0.2f)
        };
        ink.Metal(outer, look.Trim, new(7, 26, 6, 0.5f));
        // The smaller copy leaves the rim in sight. For the oval, a half width of 204 shrinks to
        // about 175.
        var field = outer.Scale(0.86f, 0.86f, 256, 252);
        ink.Paint(field, look.Field, new(6, 22, 5, 0.5f));
        // The patterns run past the field on purpose, and this clip trims them.
        using (ink.Within(field))
            switch (look.Pattern % 4)
            {
                case 0: ink.Paint(Form.Box(256, 0, 520, 520), look.Second, new(5, 0, 4, 0)); break;
                case 1: ink.Paint(Form.Poly(-20, 120, 120, -20, 540, 400, 400, 540), look.Second, new(5, 10, 4, 0)); break;
                case 2: ink.Paint(Form.Poly(0, 420, 256, 190, 512, 420, 512, 520, 256, 300, 0, 520), look.Second, new(5, 10, 4, 0)); break;
                default: for (int i = 0; i < 4; i++) ink.Paint(Form.Box(60 + i * 120, 0, 120 + i * 120, 520), look.Second, new(4, 0, 3, 0)); break;
            }
        // Drawn after the clip has ended, so it covers the cut ends of the pattern.
        ink.Contour(field, 6);
        GameIcon.On(ink, look.Charge, 256, 236, 250);
    }, 512, 7);
}
