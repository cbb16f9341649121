namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A button with a sign over a word. Its tooltip says more.</summary>
internal sealed class ActionTile : FramedButton
{
    public const float Width = 170, Height = 112;

    private readonly Icon _sign = new(Sign.Help, 52);
    private readonly Caption _word = new("", Sizes.Note);
    private readonly ToolTip _tip = new();

    public ActionTile(Sign sign, string textID, string tipID) : base("small", Height)
    {
        Face.AddChild(Icon = _sign.At((Width - 52) / 2, 9));
        Face.AddChild(Text = _word.At(8, 58, Width - 16, 36));
        Node.Add(_tip);
        Show(sign, textID, tipID);
    }

    public void Show(Sign sign, string textID, string tipID) => (_sign.Sign, _word.TextID, _tip.ToolTipTextID, Shown) = (sign, textID, tipID, true);
}
