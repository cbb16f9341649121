namespace VantorGames.Art.Monsters;

internal enum Mood { Calm, Angry, Hurt }

/// <summary>The face that a monster makes while nobody hits it.</summary>
internal enum Temper { Scowling, Sleepy, Startled, Sly, Worried, Mad, Learned }

/// <summary>Paints a body that is 512 units wide, looks to the left and stands on a ground at 470.</summary>
internal delegate void Body(Ink ink, Beast beast);

/// <summary>One monster: its body comes from the table, its colours from its variant, the rest from its role.</summary>
internal readonly record struct Beast(int Variant, Mood Mood, Dice Dice)
{
    public Temper Temper { get; init; }

    /// <summary>Headgear that takes the place of whatever the body would wear by itself.</summary>
    public Action<Ink>? Hat { get; init; }

    /// <summary>Knocked out: its eyes are crosses.</summary>
    public bool IsBeaten { get; init; }

    /// <summary>Only hydras have a choice.</summary>
    public int Heads { get; init; } = 3;

    /// <summary>Neighbours never share a choice.</summary>
    public T Pick<T>(params ReadOnlySpan<T> options) => options[Variant % options.Length];

    /// <summary>A second choice that is independent of the first.</summary>
    public T Other<T>(params ReadOnlySpan<T> options) => options[(Variant / 2 + Variant / 7) % options.Length];

    /// <summary>One eye as mood and temper want it; side -1 is the far one.</summary>
    public void Eye(Ink ink, float x, float y, float radius, Tone skin, SKColor iris, int side, float lid = 0.26f, float lean = 14, bool slit = false)
    {
        if (IsBeaten)
        {
            ink.Paint(Form.Oval(x, y, radius, radius * 0.96f), Palette.Cream, Finish.Flat);
            foreach (int turn in new[] { -45, 45 })
                ink.Stroke(Form.Line(x - radius * 0.7f, y, x + radius * 0.7f, y).Turn(turn, x, y), radius * 0.3f, null, 0.9f, 0.9f);
        }
        else if (Mood == Mood.Hurt)
        {
            float r = radius * 0.8f;
            ink.Stroke(Form.Line(x + side * r, y - r * 0.8f, x + side * r, y - r * 0.8f, x - side * r, y, x - side * r, y,
                x + side * r, y + r * 0.8f), radius * 0.34f, null, 0.9f, 0.9f);
        }
        else if (Mood == Mood.Angry)
            ink.Eye(x, y, radius, iris, skin, lid + 0.1f, -side * (lean + 8), slit: slit);
        else
        {
            (float Size, float Lid, float Lean, float GazeX, float GazeY) eye = Temper switch
            {
                Temper.Sleepy => (1, 0.54f, -6, -0.2f, 0.3f),
                Temper.Startled => (1.16f, 0, 0, -0.12f, 0),
                Temper.Sly => (1, side < 0 ? 0.56f : 0.3f, 4, 0.34f, 0.14f),
                Temper.Worried => (1.08f, 0.2f, -22, -0.25f, -0.05f),
                Temper.Mad => (side < 0 ? 0.9f : 1.24f, side < 0 ? 0.36f : 0, 10, side * 0.28f, side * -0.22f),
                Temper.Learned => (1, 0.36f, 0, -0.25f, 0.15f),
                _ => (1, lid, lean, -0.25f, 0.05f)
            };
            ink.Eye(x, y, radius * eye.Size, iris, skin, eye.Lid, -side * eye.Lean, eye.GazeX, eye.GazeY, slit);
        }
        if (Temper == Temper.Learned && side > 0)
            Monocle(ink, x, y, radius + 8);
    }

    /// <summary>A mouth in a flat face: the given maw when it scowls or fights, else what its temper makes of that room.</summary>
    public void Mouth(Ink ink, Form maw, int upper, int lower, float tooth)
    {
        var box = maw.Bounds;
        float x = box.MidX, y = box.MidY, w = box.Width / 2, h = box.Height / 2;
        switch (Mood == Mood.Calm ? Temper : Temper.Scowling)
        {
            case Temper.Startled:
                ink.Maw(Form.Oval(x - w * 0.1f, y + h * 0.1f, w * 0.42f, h * 1.05f), 2, 0, tooth * 0.8f);
                break;
            case Temper.Worried:
                ink.Maw(Form.Blob(x - w * 0.8f, y + h * 0.8f, x - w * 0.5f, y - h * 0.5f, x + w * 0.4f, y - h * 0.6f, x + w * 0.8f, y + h * 0.7f,
                    x, y + h * 0.5f), 0, 2, tooth * 0.8f);
                break;
            case Temper.Sleepy or Temper.Learned:
                ink.Stroke(Form.Line(x - w * 0.9f, y + h * 0.4f, x - w * 0.2f, y - h * 0.1f, x + w * 0.85f, y + h * 0.2f), 8, null, 0.6f, 0.6f);
                foreach (float at in new[] { x - w * 0.5f, x + w * 0.45f })
                    ink.Paint(Form.Poly(at - tooth * 0.6f, y + 2, at, y - tooth * 1.5f, at + tooth * 0.6f, y + 2), Palette.Bone, Finish.Small);
                break;
            case Temper.Sly:
                Grin(ink, maw);
                break;
            default:
                ink.Maw(maw, upper, lower, tooth);
                break;
        }
    }

    /// <summary>Clenched teeth.</summary>
    public static void Grin(Ink ink, Form mouth, int teeth = 6)
    {
        var box = mouth.Bounds;
        ink.Paint(mouth, Palette.Bone, new(5, 8, 0, 0));
        for (int i = 1; i < teeth; i++)
        {
            float x = box.Left + box.Width * i / teeth;
            ink.AddStroke(Form.Line(x, mouth.Edge(x, true), x, mouth.Edge(x, false)), 4, 1, 1);
        }
        ink.FlushStrokes(Palette.Ink);
    }

    private static void Monocle(Ink ink, float x, float y, float radius)
    {
        ink.Stroke(Form.Line(x + radius, y, x + radius * 1.4f, y + radius * 1.6f, x + radius * 1.1f, y + radius * 2.6f), 4, Palette.Gold, 1, 1);
        ink.Hoop(Form.Oval(x, y, radius, radius), 11, 6, Palette.Gold);
    }
}
