/*
 * Turns a monster number from 800 to 899 into the picture of a pet. The static Render sets up the
 * canvas, and the static Paint builds a Cubs for that one painting, whose constructor looks the
 * pet up in Litters. The instance Paint then places the pet, lets Painter choose the method for
 * its pose and adds the toy last. Trunk, Foot, Paw and Collar draw single parts in whatever
 * coordinates the ink has at that moment.
 */
namespace VantorGames.Art.Pets;

/// <summary>Paints one of the hundred pets. They look to the left, on a ground at 480, and the rare ones wear a collar.</summary>
internal sealed partial class Cubs
{
    public const int FirstMonster = 800, Count = 100;

    /// <summary>
    /// A home has 20 pets, and places 14 to 19 within it are the rare ones.
    /// </summary>
    private const int OfHome = 20, FirstRare = 14;
    private const float Ground = 480;

    private static readonly Finish Body = new(6, 26, 6, 0), Part = new(5, 10, 3, 0), Fine = new(4, 5, 2, 0), Soft = new(0, 12, 0, 0);
    private static readonly SKColor Blush = Palette.Hex(0xE88A84), Horny = Palette.Hex(0xF0A83A);

    private readonly Ink _ink;
    private readonly Cub _cub;
    private readonly Mood _mood;
    private readonly Tone _coat, _trim, _belly;
    private readonly int _index;

    private Cubs(Ink ink, int index, Mood mood)
    {
        (_ink, _index, _cub, _mood) = (ink, index, Litters.All[index], mood);
        (_coat, _trim) = (Palette.Hex(_cub.Coat), Palette.Hex(_cub.Trim));
        _belly = Palette.Mix(_coat.Base, Palette.Hex(0xFFF4DC), 0.72f);
    }

    public static bool Has(int monster) => monster is >= FirstMonster and < FirstMonster + Count;

    /// <param name="isAlone">Without its toy.</param>
    public static SKImage Render(int monster, int size, Mood mood = Mood.Calm, bool isAlone = false) =>
        Studio.Figure(size, monster, ink => Paint(ink, monster, mood, isAlone), outline: 6);

    /// <summary>
    /// Monster 837 becomes index 37. The range isn't checked here, so ask Has first: an index
    /// outside Litters.All throws in the constructor.
    /// </summary>
    public static void Paint(Ink ink, int monster, Mood mood, bool isAlone) => new Cubs(ink, monster - FirstMonster, mood).Paint(isAlone);

    private void Paint(bool isAlone)
    {
        bool hasToy = _cub.Toy != null && !isAlone;
        // The two poses work as a pair: the inner one brings the point (256, 480) to the origin,
        // the outer one scales around it and sets it down 8 below the ground, further right if a
        // toy needs room.
        using (_ink.Posed(hasToy ? 280 : 256, Ground + 8, 0, hasToy ? 0.88f : 0.94f))
        using (_ink.Posed(-256, -Ground))
            Painter()();
        if (!hasToy)
            return;
        using (_ink.Posed(88, Ground + 14, 0, 0.72f))
            _cub.Toy!(_ink);
    }

    /// <summary>
    /// Hatch is the fallback arm, so a new pose without an arm of its own is painted as Hatch
    /// instead of failing.
    /// </summary>
    private Action Painter() => _cub.Pose switch
    {
        Pose.Sit => Sit,
        Pose.Ball => Ball,
        Pose.Stand => Stand,
        Pose.Lie => Lie,
        Pose.Cheer => Cheer,
        Pose.Fly => Fly,
        Pose.Swim => Swim,
        Pose.Coil => Coil,
        Pose.Drift => Drift,
        Pose.Crawl => Crawl,
        Pose.Creep => Creep,
        Pose.Perch => Perch,
        Pose.Wade => Wade,
        Pose.Peek => Peek,
        Pose.Potted => Potted,
        _ => Hatch
    };

    /// <summary>A trunk with the pattern of the coat, and a pale belly where it has one.</summary>
    private void Trunk(Form trunk, Form? belly = null)
    {
        // Wool hides the whole trunk, so marks, belly and contour are skipped.
        if (_cub.Back == Back.Wool)
        {
            _ink.Paint(trunk.Grow(10).Tufts(_index, 46, 20, round: true), _trim, Body);
            return;
        }
        var box = trunk.Bounds;
        _ink.Paint(trunk, _coat, Body);
        using (_ink.Within(trunk))
        {
            // On a box 200 wide the stripes start 44, 96 and 148 from the left edge; the next
            // would start at 200 and fails the test.
            if (_cub.Marks == Marks.Stripes)
                for (float x = box.Left + 44; x < box.Right; x += 52)
                    _ink.Stroke(Form.Line(x, box.Top - 10, x + 14, box.MidY - 20, x + 4, box.MidY + box.Height * 0.26f), 26, _trim.Base, 1, 0.1f);
            if (_cub.Marks == Marks.Spots)
                _ink.Spots(trunk, 11, 17, _trim.Base);
            if (_cub.Marks == Marks.Patch)
                _ink.Fill(Form.Oval(box.Right - box.Width * 0.22f, box.Top + 30, 62, 58).Wobble(_index, 8), _trim.Base);
            if (belly != null)
                _ink.Paint(belly, _belly, Soft);
        }
        // Drawn last and outside the clip, so the edge lies over marks and belly that reach it.
        _ink.Contour(trunk, 6);
    }

    private void Foot(float x, float y, Tone skin, float size = 1)
    {
        using var _ = _ink.Posed(x, y, 0, size);
        _ink.Paint(Form.Oval(0, 0, 42, 24, 0.2f), skin, Part);
        foreach (float toe in (float[])[-14, 10])
            _ink.Stroke(Form.Line(toe, 4, toe * 1.1f, 22), 4.5f, null, 0.4f, 1);
    }

    /// <summary>
    /// The length is measured from the middle: 40 gives a paw 80 long.
    /// </summary>
    private void Paw(float x, float y, float degrees, float length = 40)
    {
        using var _ = _ink.Posed(x, y, degrees);
        _ink.Paint(Form.Oval(0, 0, 23, length), _coat, Part);
    }

    private void Collar(float x, float y, float halfWidth)
    {
        // Index 37 leaves 37 % 20 = 17, so it gets a collar, and 37 / 20 = 1 picks the sun.
        if (_index % OfHome < FirstRare)
            return;
        _ink.Paint(Form.Ribbon(Form.Line(x - halfWidth, y - 18, x, y + 8, x + halfWidth, y - 18), _ => 11), Palette.Gold, Fine);
        Homes.Emblem(_ink, _index / OfHome, x, y + 28, 54);
    }
}
