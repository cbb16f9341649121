namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A button with a sign and a word, which stands below it or in a wide window beside it. Its tooltip says more.</summary>
internal sealed class ActionTile : FramedButton
{
    // Only upright; beside a word it stands in the text.
    private readonly Icon _picture = new(Sign.Help) { PreserveAspect = true };
    private readonly Caption _word = new("", ScreenManager.IsPortrait ? Sizes.Note : 25) { MinSize = 24 };
    private readonly ToolTip _tip = new();
    private Sign _sign;

    public ActionTile(Sign sign, string textID, string tipID) : base(ScreenManager.IsPortrait ? "tile" : "small", Size.Height)
    {
        if (ScreenManager.IsPortrait) Face.AddChild(Icon = _picture.Fill(8, 8, 8, 48));
        // The sign has a free margin of its own. A long word would touch the rim with more.
        else _word.Settings = LocaSettings.None with { PostProcess = word => $"{Artwork.InText(_sign)}\u2009{word}" };
        Face.AddChild(Text = ScreenManager.IsPortrait ? _word.Fill(8, 62, 8, 20) : _word.Fill(7, 18, 17, 21));
        Node.Add(_tip);
        Show(sign, textID, tipID);
    }

    public static SKSize Size => ScreenManager.IsPortrait ? new(260, 122) : new(185, 86);

    public void Show(Sign sign, string textID, string tipID)
    {
        _sign = _picture.Sign = sign;
        (_word.TextID, _tip.ToolTipTextID, Shown) = (textID, tipID, true);
    }
}
