using VantorGames.Art.Scenery;
using VantorGames.Art.Tokens;

namespace VantorGames.Art.Frames;

/// <summary>What a cheering hero stands on: a barrel of the tavern, with a star nailed to it.</summary>
internal static class Podium
{
    public const int Width = 460, Height = 400;

    public static SKImage Render() => Studio.Figure(Width, Height, 7, ink =>
    {
        const float middle = 222;
        Props.Barrel(ink, middle, 366, 380, 320, Palette.Walnut, lid: 0.2f, shadow: false);
        ink.Paint(Form.Oval(middle, 218, 74, 70), Palette.Wine, Token.Large);
        Token.Star(ink, middle, 220, 56, Palette.Gold, Token.Medium);
    }, Width, outline: 6);
}
