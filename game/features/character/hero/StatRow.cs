namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One number of a fighter. It tells where the number comes from, and may sell more of it.</summary>
internal sealed class StatRow : Component
{
    public const float Height = 52;
    private const float ToolSize = 48;

    private readonly Icon _sign;
    private readonly Note _name;
    private readonly Label _value = new Label().ToRight();
    private readonly ToolTip _story = new() { DynamicMode = false, Offset = new(0, -Height / 2 - 6), Enabled = false };
    private readonly ToolTip _price = new() { UseText = true };

    public StatRow(Sign sign, string textID, Action? buy = null)
    {
        (_sign, _name) = (new Icon(sign, 42), new Note(textID));
        Plus = new Tool(Sign.Plus, ToolSize);
        this.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill(), _sign.At(10, 5), _name, _value);
        Node.Add(_story);
        if (buy == null) Plus.Hidden();
        Plus.Node.Add(_price);
        this.With(Plus.OnClick(() => buy?.Invoke()));
        Rect.SizeDelta = new(424, Height);
        Place(ToolSize);
    }

    public Tool Plus { get; }
    public string TextID { set => _name.TextID = value; }
    public Sign Sign { set => _sign.Sign = value; }

    public void Show(string value, SKColorF color)
    {
        (_value.Text, _value.Color) = (value, color);
        Place(Plus.Node.ActiveSelf ? ToolSize + 10 : 0);
    }

    /// <summary>What the pointer is told: a title, and lines of which some may have nothing to say.</summary>
    public void Explain(Func<string[]> getValues)
    {
        _story.Enabled = true;
        _story.GetText = () =>
            string.Join('\n', getValues().Select((line, i) => i == 0 ? line.MakeWhite().Bold() : line.Trim()).Where(line => line.Length > 0));
        _story.UpdateText();
    }

    /// <summary>Offers one more point.</summary>
    public void Offer(bool isOffered, bool canPay, string price)
    {
        Plus.Shown = isOffered;
        Plus.Interactable = canPay;
        _price.ToolTipTextID = price;
    }

    private void Place(float tool)
    {
        float right = 16 + tool;
        _value.Fill(62, 0, right, 0);
        _name.Fill(62, 0, right + _value.PreferredSize.X + 8, 0);
        Plus.At(424 - ToolSize - 8, (Height - ToolSize) / 2);
    }
}
