namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A button with a sign and a word, which stands below it or in a wide window beside it. Its tooltip says more.</summary>
internal sealed class ActionTile : FramedButton
{
    private readonly Icon _sign = new(Sign.Help) { PreserveAspect = true };
    private readonly Caption _word = new("", Sizes.Note);
    private readonly ToolTip _tip = new();

    public ActionTile(Sign sign, string textID, string tipID) : base("small", Size.Height)
    {
        bool isUpright = ScreenManager.IsPortrait;
        Face.AddChild(Icon = isUpright ? _sign.Fill(8, 13, 8, 33) : _sign.At(15, 24, 28, 28));
        Face.AddChild(Text = isUpright ? _word.Fill(8, 74, 8, -4) : _word.Fill(44, 18, 12, 21));
        Node.Add(_tip);
        Show(sign, textID, tipID);
    }

    public static SKSize Size => ScreenManager.IsPortrait ? new(260, 122) : new(189, 86);

    public void Show(Sign sign, string textID, string tipID) => (_sign.Sign, _word.TextID, _tip.ToolTipTextID, Shown) = (sign, textID, tipID, true);
}
