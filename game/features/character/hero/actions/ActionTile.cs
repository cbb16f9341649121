namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A button with a sign and a word below it. Its tooltip says more.</summary>
internal sealed class ActionTile : FramedButton
{
    private readonly Icon _picture = new(Sign.Help) { PreserveAspect = true };
    private readonly Caption _word = new("", ScreenManager.IsPortrait ? Sizes.Note : 25) { MinSize = 24 };
    private readonly ToolTip _tip = new();

    public ActionTile(Sign sign, string textID, string tipID) : base("small", Size.Height)
    {
        Face.AddChild(Icon = ScreenManager.IsPortrait ? _picture.Fill(8, 13, 8, 33) : _picture.Fill(8, 6, 8, 31));
        Face.AddChild(Text = ScreenManager.IsPortrait ? _word.Fill(8, 74, 8, -4) : _word.Fill(12, 34, 12, 8));
        Node.Add(_tip);
        Show(sign, textID, tipID);
    }

    public static SKSize Size => ScreenManager.IsPortrait ? new(260, 122) : new(176, 82);

    public void Show(Sign sign, string textID, string tipID)
    {
        _picture.Sign = sign;
        (_word.TextID, _tip.ToolTipTextID, Shown) = (textID, tipID, true);
    }
}
