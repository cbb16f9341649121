using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

internal enum View { DoorRoom, InteractionRoom, EventRoom, RightDoorRoom }

/// <summary>
/// A room of the legendary dungeon, 2000 x 1400: a piece of the usual stage that is 2560 wide. Doors are openings at <see cref="LeftDoor"/> and
/// <see cref="RightDoor"/>, so that pictures of doors can be hung into them.
/// </summary>
/// <param name="Things">What stands about; it gets the places that the view leaves free.</param>
internal sealed record LegendRoom(int Seed, Chamber Chamber, SKColor Ambient, SKColor Lamp, Action<Ink, float, int> Things)
{
    public const int Width = 2000, Height = 1400;
    public const float LeftDoor = 830, RightDoor = 1730, Sill = 990, DoorWidth = 400, DoorHeight = 640;
    private const float Design = 1440f * Width / Height, Left = (2560 - Design) / 2;

    /// <summary>What hangs on the wall between the doors, and behind what happens.</summary>
    public Action<Ink>? Middle { get; init; }

    public Picture Seen(View view) => Framed(Seed * 4 + (int)view, Ambient, (ink, light) =>
    {
        using (ink.Bent(Chamber.Bend))
        {
            Chamber.Paint(ink);
            Middle?.Invoke(ink);
            if (view == View.DoorRoom)
                Doorway(ink, LeftDoor);
            if (view is View.DoorRoom or View.RightDoorRoom)
                Doorway(ink, RightDoor);
            int place = 0;
            foreach (float x in view switch
            {
                View.DoorRoom => new[] { 420f, 1280, 2140 },
                View.RightDoorRoom => [400f, 800, 1200, 2140],
                View.EventRoom => [380f, 700, 1860, 2180],
                _ => [400f, 2160]
            })
                Things(ink, x, place++ + (int)view);
        }
        Chamber.Air(light);
        foreach (float x in new[] { 560f, 2000f })
        {
            light.Lamp(x, 430, 900, Lamp, 0.8f);
            light.Haze(x, 430, 190, Palette.Lit(Lamp, 1.2f), 0.3f);
        }
        light.Lamp(1280, 1120, 1000, Lamp, 0.45f, 0.5f);
    });

    /// <summary>The middle of a stage in the proportions of the dungeon.</summary>
    public static Picture Framed(int seed, SKColor ambient, Action<Ink, LightMap> paint) =>
        new(Width, Height, () => Studio.Background(Width, Height, seed, ambient, (ink, light) =>
    {
        ink.Canvas.Translate(-Left, 0);
        light.LookAt(Left, 0);
        paint(ink, light);
    }, Design))
        { IsOpaque = true };

    private void Doorway(Ink ink, float x)
    {
        Tone frame = Palette.Mix(Chamber.Wood, Chamber.Colour, 0.4f);
        Setting.Arch(ink, x, Sill, DoorWidth, DoorHeight, Palette.Hex(0x1C1422), frame.Lighter(0.3f));
        ink.Board(new(new(x - 250, Sill - 12), new(x + 250, Sill - 12), new(x + 270, Sill + 24), new(x - 270, Sill + 24)),
            frame.Lighter(0.15f), Medium, 2);
    }
}
