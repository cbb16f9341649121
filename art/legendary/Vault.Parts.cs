/*
 * Builds the room that the scenes of Vault share. A scene calls Shell first, for floor, flood,
 * walls and corners, then sets Doorway, Thing and Sconce upon it; Scene itself adds Foreground at
 * the end. Ink is painted from back to front, so the order of calls decides what covers what,
 * while the light map collects lamps, haze and shadows in room coordinates. Flood, HasTorches,
 * Things and Wing decide what a floor gets.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What all rooms of a floor have in common.</summary>
internal sealed partial record Vault
{
    private void Puddles(Ink ink, float top)
    {
        if (Flood is not { } flood)
            return;
        ink.Fill(Form.Box(0, top, Width, Height), Palette.Fade(flood, 0.55f), Palette.Fade(flood, 0.9f), new(0, top), new(0, top + 240));
        for (int i = 0; i < 60; i++)
        {
            // Ripples widen towards the viewer: half is 22 to 73 at y = 964, but 42 to 140 at
            // 1300. The top must stay below the 600 line, or the width would turn negative.
            float x = ink.Dice.Range(200, 2300), y = ink.Dice.Range(top + 14, 1300), half = ink.Dice.Range(0.06f, 0.2f) * (y - 600);
            ink.Stroke(Form.Line(x - half, y, x, y + 4, x + half, y), 6, Palette.Fade(Palette.Lit(flood, 1.6f), 0.6f));
        }
    }

    /// <summary>Puts a wall before what is there already, which would else show in its joints.</summary>
    private void Clad(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        // Thirteen heights, a twelfth apart, go down one edge and in reverse up the other; in the
        // same order the outline would cross itself.
        var heights = Enumerable.Range(0, 13).Select(i => surface.Height * i / 12).ToArray();
        ink.Fill(Form.Of([.. heights.Select(v => at(0, v)), .. heights.Reverse().Select(v => at(surface.Width, v))], true),
            Palette.Shade(toneAt(0, 0).Base, 1.4f));
        Walls(ink, at, surface, toneAt);
    }

    private void Shell(Ink ink, LightMap light)
    {
        // This shows in the joints of the back wall, which therefore needs only Walls. The side
        // walls cover paving and flood and so go through Clad.
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        // Depth is Back - v, so the paving starts at the back wall and ends 3.6 nearer, at Near.
        Paving(ink, (u, v) => Eye.At(u - Half, 0, Back - v), new(2 * Half, Back - Near), (_, _) => Ground);
        Puddles(ink, Sill);
        Walls(ink, (u, v) => Eye.At(u - Half, High - v, Back), new(2 * Half, High - 0.1f), (_, _) => Wall);
        foreach (int side in Sides)
            Clad(ink, (u, v) => Eye.At(side * Half, High - v, Back - u), new(Back - Near, High - 0.1f), (_, _) => Palette.Shade(Wall, 0.5f));
        if (Wing == Wing.Carpenters)
            ink.Paint(Form.Box(380, 138, 2180, 200, 6), Timber.Darker(0.15f), Large);
        foreach (int side in Sides)
            Wing.Corner(ink, Eye.At(side * Half, 0, Back).X, Dressed, Timber, Stripes);
        light.Shadow(Form.Box(440, Sill - 30, 2120, Sill + 50), 0.4f, 26);
        for (int i = 0; i < 10; i++)
            Land.Rock(ink, ink.Dice.Range(380, 2200), ink.Dice.Range(1010, 1200), ink.Dice.Range(24, 56), Wall);
    }

    /// <param name="shines">Else its far end only glimmers, for a door will hang before it, and all doors are round.</param>
    private void Doorway(Ink ink, LightMap light, float x, bool shines)
    {
        // Opening and Frame must both use this local and not the property, or the frame would not
        // fit its hole.
        var wing = shines ? Wing : Wing.Masons;
        light.Shadow(wing.Opening(DoorHalf + 90, DoorHeight + 96).Move(x + 18, Sill + 14), 0.2f, 14);
        using (ink.Posed(x, Sill))
        {
            Passage(ink, wing.Opening(DoorHalf, DoorHeight), new(shines ? 30 : 0, -260), shines ? Glow : Palette.Mix(Gloom, Glow, 0.45f));
            wing.Frame(ink, DoorHalf, DoorHeight, 76, Dressed, Timber, stripes: Stripes);
            ink.Gem(0, -DoorHeight - 56, 24, Glow, 1.2f);
            Steps(ink, DoorHalf + 74, Dressed);
        }
        light.Lamp(x, 620, 520, Palette.Hex(0x988060), 0.6f, 1.2f);
        if (!shines)
            return;
        light.Haze(x + 24, Sill - 270, 260, Glow, 0.4f, 1.3f);
        light.Shaft(Form.Poly(x - 170, Sill, x + 170, Sill, x + 300, 1240, x - 330, 1240), Glow, 0.3f, 30, inAir: false);
    }

    private void Sconce(Ink ink, LightMap light, float x, float y, float size = 1)
    {
        if (HasTorches)
            Basket(ink, x, y, size);
        else
        {
            // The stem starts at 100 from the top of the picture, whatever y is; for a y of 520 it
            // passes 300 and ends at 430.
            ink.Limb(Palette.Leaf, 9, 6, 0, x - 30, 100, x + 20, y - 220, x, y - 90);
            ink.Paint(Form.Oval(x, y - 40, 44, 56), Palette.Lit(Glow), Medium);
            ink.Paint(Form.Oval(x, y - 90, 40, 17).Tufts(1, 22, 12, 0, 1), Palette.Leaf, Medium);
        }
        Firelight(light, x, y - 50 * size, size, Fire);
    }

    private void Thing(Ink ink, LightMap light, int place, float x, float y, float size)
    {
        // The wing shifts the choice: place 2 in a room of the Monks gives (2 + 2) % 3 = 1. A
        // negative place could give a negative index.
        int kind = (place + (int)Wing) % 3;
        if (kind >= Things.Length)
        {
            Cluster(ink, light, x, y, size, (1280 - x) / 70, Glow);
            return;
        }
        // Things are drawn for a size of 200, so 210 enlarges them by 1.05.
        using (ink.Posed(x, y, 0, size / 200))
        {
            ink.CastShadow(6, 0, 110, 16);
            Things[kind](ink);
        }
        light.Lamp(x, y - size / 2, size * 1.3f, Palette.Hex(0x786450), 0.45f);
    }

    private void Foreground(Ink ink, LightMap light)
    {
        // Places 1 and 2 yield different kinds in every wing.
        Thing(ink, light, 1, 430, 1090, 210);
        Thing(ink, light, 2, 2130, 1086, 210);
        Fringe(ink, this);
        light.Lamp(1240, 1090, 860, Palette.Hex(0xA87848), 0.5f, 0.36f);
        light.Gloom(1280, 1520, 1300, 0.5f, 0.28f);
        light.Gloom(1280, 0, 1500, 0.6f, 0.26f);
        light.Gloom(130, 760, 420, 0.5f, 2.2f);
        light.Gloom(Width - 130, 760, 420, 0.5f, 2.2f);
    }
}
