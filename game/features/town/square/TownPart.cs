namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A part of the painting of the town.</summary>
internal interface ITownPart
{
    TownSpriteType Part { get; }
}

/// <summary>Is only looked at.</summary>
internal sealed class TownPart(TownSpriteType part) : Image, ITownPart
{
    public TownSpriteType Part => part;
}

/// <summary>Leads to another screen.</summary>
internal sealed class TownPlace : PaintedPlace, ITownPart
{
    public TownPlace(TownSpriteType part, string textID, ScreenType leadsTo, Func<ACommand> way) : base(textID, leadsTo)
    {
        Part = part;
        OnClick(() => way().Execute());
    }

    public TownSpriteType Part { get; }
    public Action? PointerEntered { get; init; }

    public override void OnPointerEnter(Engine.Input.PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        PointerEntered?.Invoke();
    }
}
