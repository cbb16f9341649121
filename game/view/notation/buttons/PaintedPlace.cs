namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A thing or a person in a painting that leads somewhere or can be chosen. The picture is hit, not its rectangle; under the pointer it stands in
/// a light and tells what it is.
/// </summary>
public class PaintedPlace : HighlightedImage
{
    /// <summary>What a thing in a painting is drawn with to stand out.</summary>
    public static readonly Material Light = new Material("light", Effects.Halo).Set("_Val", 1.12f).Set("_Width", 7)
        .Set("_Color", Dye.Pale(Dye.Ochre));

    private readonly Tip _tip = new();
    private readonly VantorButton _button = new() { Transition = Transition.None, TakesHits = false };

    public PaintedPlace(string textID, Action enter) : this(textID) => OnClick(enter);

    public PaintedPlace(string textID)
    {
        (Name, HitAlpha, HighlightMaterial) = (textID, 0.5f, Light);
        Node.Add(_button);
        Node.Add(_tip);
    }

    /// <summary>The painting has it already; this is its picture in the light.</summary>
    public bool IsOnlyLight { get; init; }

    /// <summary>The id of the text that tells what it is.</summary>
    public string Name
    {
        get;
        set
        {
            field = value;
            ShowTip();
        }
    }

    public PaintedPlace OnClick(Action enter)
    {
        _button.OnClick(enter);
        return this;
    }

    /// <summary>Nobody gets into a place that is closed, but one can see what it is, and what opens it.</summary>
    public void Open(bool isOpen = true)
    {
        (_button.Interactable, DisableHighlighting) = (isOpen, !isOpen);
        ShowTip();
    }

    /// <summary>For what is not always the same.</summary>
    public void Describe(Func<string> describe) => _tip.GetText = describe;

    /// <summary>Where it was painted.</summary>
    public void Show(Sprite? picture)
    {
        Sprite = picture;
        this.AsPainted();
    }

    public override void Draw(in Painter painter)
    {
        if (!IsOnlyLight || Highlighted && !DisableHighlighting) base.Draw(painter);
    }

    protected override Material GetModifiedMaterial(Material baseMaterial) => IsOnlyLight ? baseMaterial : base.GetModifiedMaterial(baseMaterial);

    private void ShowTip() => _tip.ToolTipTextID = DisableHighlighting ? $"{Name}_closed" : Name;

    private sealed class Tip : ToolTip
    {
        public override bool IsHit(System.Numerics.Vector2 worldPoint) => false;
    }
}
