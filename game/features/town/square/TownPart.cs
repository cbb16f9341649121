namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A part of the painting of the town.</summary>
internal interface ITownPart
{
    TownSpriteType Part { get; }
}

/// <summary>A part that is only looked at.</summary>
internal sealed class TownPart : Image, ITownPart
{
    public TownPart(TownSpriteType part)
    {
        Part = part;
        Node.Add(new PictureCache());
    }

    public TownSpriteType Part { get; }
}

/// <summary>A part that leads to another screen. Each is kept as a picture of its own, so that lighting one does not draw all others anew.</summary>
internal sealed class TownPlace : PaintedPlace, ITownPart, ILateStep
{
    private readonly PictureCache _cache = new();

    public TownPlace(TownSpriteType part, string textID, Func<ACommand> way) : base(textID)
    {
        Part = part;
        Node.Add(_cache);
        OnClick(() => way().Execute());
    }

    public TownSpriteType Part { get; }
    public Action? PointerEntered { get; init; }

    /// <summary>A highlighted image caches its halo itself.</summary>
    public void LateFrame() => _cache.Enabled = !Highlighted;

    public override void OnPointerEnter(Engine.Input.PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        PointerEntered?.Invoke();
    }
}
