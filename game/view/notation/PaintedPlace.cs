namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A thing or a person in a painting that can be pressed. The picture is hit, not its rectangle; under the pointer it stands in a light
/// and tells what it is.
/// </summary>
public class PaintedPlace : HighlightedImage
{
    private static readonly Material Light = new Material("light", Effects.Halo).Set("_Val", 1.12f).Set("_Width", 7).Set("_Color", Dye.Pale(Dye.Ochre));

    private readonly Tip _tip = new();
    private readonly VantorButton _button = new() { Transition = Transition.None, TakesHits = false };
    private readonly string _textID;

    public PaintedPlace(string textID, Action enter)
    {
        (_textID, _tip.ToolTipTextID, HitAlpha, HighlightMaterial) = (textID, textID, 0.5f, Light);
        Node.Add(_button.OnClick(enter));
        Node.Add(_tip);
    }

    /// <summary>The painting has it already; this is its picture in the light.</summary>
    public bool IsOnlyLight { get; init; }

    /// <summary>Tells why nobody can go there. It is open when there is no reason.</summary>
    public string WhyClosed
    {
        set
        {
            (_button.Interactable, DisableHighlighting) = (value.Length == 0, value.Length > 0);
            _tip.ToolTipTextID = $"{_textID} {value}".TrimEnd();
        }
    }

    public override void Draw(in Painter painter)
    {
        if (!IsOnlyLight || Highlighted) base.Draw(painter);
    }

    protected override Material GetModifiedMaterial(Material baseMaterial) => IsOnlyLight ? baseMaterial : base.GetModifiedMaterial(baseMaterial);

    private sealed class Tip : ToolTip
    {
        public override bool IsHit(System.Numerics.Vector2 worldPoint) => false;
    }
}
