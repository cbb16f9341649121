namespace VantorGames.HarnockAndZindle.View;

/// <summary>The name of the screen on a board that hangs from the upper edge of the window. It grows with the name.</summary>
public sealed class Signboard : Ground, IFitsWindow
{
    private const float Top = 32, Hook = 4, ChainInset = 48, ChainWidth = 16;

    private readonly Icon _icon;
    private readonly Image[] _chains = [new(Artwork.Part("chain")) { Kind = ImageKind.Tiled }, new(Artwork.Part("chain")) { Kind = ImageKind.Tiled }];

    /// <param name="atMost">How wide it may become. A longer text takes two lines.</param>
    public Signboard(Sign sign, string textID = "", float atMost = float.MaxValue) : base(Artwork.Frame("sign"), [])
    {
        _icon = new Icon(sign, 76);
        Text = new Caption(textID, Sizes.Sign) { Wraps = atMost < float.MaxValue }.ToLeft();
        this.With(_icon.At(34, 15), Text.Fill(122, 10, 40, 18));
        foreach (var chain in _chains) Picture.AddChild(chain).ToBack();
        Rect.Pivot = new(0, 0.5f);
        this.At(600, Top, 400, 108);
        Node.Add(new TextWidth(Text, around: 176, atMost: atMost));
    }

    public Caption Text { get; }
    public Sign Sign { set => _icon.Sign = value; }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    /// <summary>In high windows the chains are longer.</summary>
    public void Fit(WindowFit window)
    {
        if (ScreenManager.IsPortrait) this.At(WindowFit.SeenBy(this, window.Free).Left + Upright.Edge, Top);
        float length = Top + Hook - window.Whole.Top;
        for (int side = 0; side < 2; side++)
        {
            var rect = _chains[side].Rect;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(side, 1), new(side, 1), new(0.5f, 0));
            (rect.Position, rect.SizeDelta) = (new(side == 0 ? ChainInset : -ChainInset, -Hook), new(ChainWidth, length));
        }
    }
}
