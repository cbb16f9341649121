namespace VantorGames.HarnockAndZindle.View;

/// <summary>It shows a place, and the wood of the panels before it takes on some of the colour.</summary>
internal interface IDyesWood
{
    /// <summary>Nothing while it is on its way.</summary>
    Sprite? Painting { get; }
}

/// <summary>The wood of panels, boards and trays. It takes on some of the colour of the place that is shown.</summary>
public sealed class DyedWood : Image
{
    private const float Share = 0.27f, Gamma = 2.2f;

    // It is painted so pale that any colour can be multiplied into it.
    private static readonly SKColorF Bare = new SKColor(0xFF60404C), Oak = new SKColor(0xFF452D22);
    private static readonly List<IDyesWood> Places = [];

    private static SKColorF _dye = Multiplied(Oak);
    private static Action? _dyed;

    public DyedWood(string part) : base(Artwork.Part(part)) => Kind = ImageKind.Sliced;

    internal static void Enter(IDyesWood place)
    {
        Places.Add(place);
        Dye();
    }

    internal static void Leave(IDyesWood place)
    {
        Places.Remove(place);
        Dye();
    }

    /// <summary>The latest place counts. While the next is not painted yet, all stays as it is; where there is none, wood is oak.</summary>
    internal static void Dye()
    {
        var painting = Places.FindLast(static place => place.Painting != null)?.Painting;
        if (painting == null && Places.Count > 0) return;
        var dye = Multiplied(painting?.Accent is { } accent ? Mixed(accent) : Oak);
        if (dye == _dye) return;
        _dye = dye;
        _dyed?.Invoke();
    }

    internal static Sprite? PaintingOf(Image? image) =>
        image?.ShownSprite is { } sprite && sprite != SpriteProvider.DefaultSprite ? sprite : null;

    protected override void OnShown()
    {
        _dyed += TakeDye;
        TakeDye();
    }

    protected override void OnHidden() => _dyed -= TakeDye;

    private void TakeDye() => Tint = _dye;

    /// <summary>As dark as plain oak whatever the colour, so that texts on it can be read as well.</summary>
    private static SKColorF Mixed(SKColorF accent)
    {
        var mixed = Oak.Mix(accent, Share);
        float light = MathF.Pow(Luminance(Oak) / Luminance(mixed), 1 / Gamma);
        return new(mixed.Red * light, mixed.Green * light, mixed.Blue * light);
    }

    private static float Luminance(SKColorF color) =>
        0.2126f * MathF.Pow(color.Red, Gamma) + 0.7152f * MathF.Pow(color.Green, Gamma) + 0.0722f * MathF.Pow(color.Blue, Gamma);

    private static SKColorF Multiplied(SKColorF color) => new(color.Red / Bare.Red, color.Green / Bare.Green, color.Blue / Bare.Blue);
}
