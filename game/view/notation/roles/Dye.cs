/*
 * Holds opaque colours for the view, and a method that lightens any colour by mixing it with
 * Caption.Cream at 0.35, reckoned in floating-point colour.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Cloth, liquids and enamel.</summary>
public static class Dye
{
    public static readonly SKColor Wine = new(0xFF7E2B33), Royal = new(0xFF38457F), Fir = new(0xFF2F5244), Brick = new(0xFFB4452F),
        Ochre = new(0xFFD7A23F),
        Teal = new(0xFF3B7C79), Denim = new(0xFF44658A), Plum = new(0xFF6C4673), Leaf = new(0xFF557A45), Brass = new(0xFFC8983F);

    /// <summary>The same with milk in it.</summary>
    public static SKColor Pale(SKColor dye) => (SKColor)((SKColorF)dye).Mix(Caption.Cream, 0.35f);
}
