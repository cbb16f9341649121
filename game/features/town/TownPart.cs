namespace VantorGames.HarnockAndZindle.Features;

/// <summary>A part of the town that is only looked at.</summary>
internal class TownPart(TownSpriteType kind) : HighlightedImage
{
    public void Show(TownSprites town, Daytime time)
    {
        Sprite = town.GetSprite(kind, time);
        this.AsPainted();
    }
}

/// <summary>A part of the town that one can go to. Under the pointer it stands in a light and tells its name.</summary>
internal sealed class TownPlace : TownPart
{
    private static readonly Material Lit = new Material("place", Effects.Halo).Set("_Val", 1.12f).Set("_Width", 7).Set("_Color", Dye.Pale(Dye.Ochre));

    private readonly Tip _tip = new();
    private readonly VantorButton _button = new() { Transition = Transition.None, TakesHits = false };
    private readonly ScreenType _leadsTo;
    private readonly string _textID;

    public TownPlace(TownSpriteType kind, string textID, ScreenType leadsTo, Func<ACommand> way) : base(kind)
    {
        (_leadsTo, _textID, HitAlpha, HighlightMaterial) = (leadsTo, textID, 0.5f, Lit);
        Node.Add(_button.OnClick(() => way().Execute()));
        Node.Add(_tip);
    }

    /// <summary>One can see what a closed place is, and that it is closed.</summary>
    public void Open(bool isOpen = true)
    {
        isOpen &= ScreenManager.Instance!.Pool.Has(_leadsTo);
        (_button.Interactable, DisableHighlighting) = (isOpen, !isOpen);
        _tip.ToolTipTextID = isOpen ? _textID : $"{_textID} town_closed";
    }

    /// <summary>Its picture is hit, not its rectangle.</summary>
    private sealed class Tip : ToolTip
    {
        public override bool IsHit(System.Numerics.Vector2 worldPoint) => false;
    }
}
