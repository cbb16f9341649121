namespace VantorGames.HarnockAndZindle.View;

/// <summary>Tells in a tooltip what has no room.</summary>
internal sealed class WholeText : ToolTip
{
    private readonly VantorText _text;

    public WholeText(VantorText text) => (_text, GetText) = (text, () => text.Text);

    protected override bool IsNeeded => _text.IsCut;

    public override bool IsHit(System.Numerics.Vector2 worldPoint) => IsNeeded && base.IsHit(worldPoint);
}
