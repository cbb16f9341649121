namespace VantorGames.Art.Pets;

/// <summary>One pet. A body with a head of its own puts it where it belongs; in the others, head and body are one.</summary>
/// <param name="Coat">As 0xRRGGBB.</param>
/// <param name="Trim">Of its wings, shell, mane and markings.</param>
internal sealed record Cub(Pose Pose, uint Coat, uint Trim, Ears Ears = Ears.None, Snout Snout = Snout.Button)
{
    public Eyes Eyes { get; init; }
    public Tail Tail { get; init; }
    public Back Back { get; init; }
    public Marks Marks { get; init; }
    public Outline Outline { get; init; }
    /// <summary>On top of its head, painted like a hat: the brow is at 0, 0.</summary>
    public Action<Ink>? Top { get; init; }
    /// <summary>Stands beside it, or is held.</summary>
    public Action<Ink>? Toy { get; init; }
}

internal enum Pose { Sit, Ball, Stand, Lie, Cheer, Fly, Swim, Coil, Drift, Crawl, Creep, Perch, Wade, Peek, Potted, Hatch }

internal enum Ears { None, Cat, Fox, Round, Saucers, Long, Lop, Floppy, Horns, Curls, Gills, Feelers, Tufts, Fins, Stalks }

internal enum Snout { Button, Beak, Bill, Pig, Tusks, Muzzle, Cow, Wide, Smile, Fangs, Teeth, Buck, Trunk, Jaws, Walrus }

internal enum Eyes { Open, Glad, Asleep, Wink, Grumpy, One, Huge, Glasses, Patch }

internal enum Tail { None, Thin, Brush, Ringed, Plume, Curl, Puff, Flame, Spade, Paddle, Sting, Fan, Thick }

internal enum Back { None, Wings, Feathers, Gauze, Butterfly, Spikes, Shell, Spiral, Mane, Petals, Wool, Fin, Claws, Sheet, Arms }

internal enum Marks { None, Stripes, Spots, Mask, Blaze, Cheeks, Patch, Heart }

/// <summary>The shape of the head.</summary>
internal enum Outline { Round, Flat, Drop, Block, Star, Cloud, Shaggy }
