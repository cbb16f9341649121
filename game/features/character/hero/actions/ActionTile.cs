namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A button with a sign and a word, which stands below it or in a wide window beside it. Its tooltip says more.</summary>
internal sealed class ActionTile : FramedButton
{
    private readonly Icon _sign = new(Sign.Help);
    private readonly Caption _word = new("", Sizes.Note);
    private readonly ToolTip _tip = new();

    public ActionTile(Sign sign, string textID, string tipID) : base("small", Size.Height)
    {
        bool isUpright = ScreenManager.IsPortrait;
        Face.AddChild(Icon = isUpright ? _sign.At((Size.Width - 60) / 2, 13, 60, 60) : _sign.At(16, 23, 30, 30));
        Face.AddChild(Text = isUpright ? _word.At(8, 74, Size.Width - 16, 36) : _word.At(47, 18, Size.Width - 55, 36));
        Node.Add(_tip);
        Show(sign, textID, tipID);
    }

    public static SKSize Size => ScreenManager.IsPortrait ? new(260, 122) : new(189, 86);

    public void Show(Sign sign, string textID, string tipID) => (_sign.Sign, _word.TextID, _tip.ToolTipTextID, Shown) = (sign, textID, tipID, true);
}
