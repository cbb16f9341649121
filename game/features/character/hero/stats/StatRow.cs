namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One number of a fighter. It tells where the number comes from, and may sell more of it.</summary>
internal sealed class StatRow : Component
{
    public const float Low = 52;
    // From this width on, a row has room for larger words, and for the price beside the button.
    private const float Roomy = 800, PriceWidth = 230;

    private readonly Icon _sign;
    private readonly Label _name, _value, _priceTag = new Note().ToRight();
    private readonly ToolTip _story = new() { DynamicMode = false, Enabled = false };
    // Beside the button, where it hides no number.
    private readonly ToolTip _price = new() { UseText = true, DynamicMode = false };
    private readonly Image _light = new() { Color = Dye.Ochre.WithAlpha(46) };
    private readonly float _width, _indent;

    public StatRow(Sign sign, string textID, float width, float height, Action? buy = null)
    {
        float signSize = height > Low && width >= Roomy ? 64 : 42, tool = height - 4;
        (_width, _indent) = (width, width >= Roomy ? 96 : 62);
        _sign = new Icon(sign, signSize).Around(_indent / 2, height / 2, signSize);
        _name = width >= Roomy ? new Label(textID, height > Low ? Sizes.Heading : Sizes.Body) : new Note(textID) { MinSize = 24 };
        _value = new Label("", width >= Roomy && height > Low ? Sizes.Heading : Sizes.Body).ToRight();
        _story.Offset = new(0, ScreenManager.IsPortrait ? height / 2 + 40 : -height / 2 - 6);
        // In a low row, the price stands on the button itself.
        Plus = height > Low ? new Tool(Sign.Plus, tool) : new PriceTool(tool);
        Plus.At(width - Plus.Rect.Width - 8, 2).Hidden().OnClick(() => buy?.Invoke());
        _price.Offset = new(Plus.Rect.Width / 2 + 8, 0);
        Plus.Node.Add(_price);
        // A finger may also press on the number beside it.
        if (DeviceInfo.IsMobile) Plus.WidenField(1.6f * tool, 2);
        var words = new Image { Color = SKColors.Transparent, TakesHits = true }.Fill();
        words.Node.Add(_story);
        _light.With(new Image { Color = Dye.Brass }.At(0, 0, 5, height - 6));
        this.With(_light.Fill(6, 3, 6, 3).Hidden(), words, _sign, _name, _value,
            _priceTag.Fill(width - tool - PriceWidth, 0, tool + 24, 0).Hidden(), Plus).Sized(width, height);
    }

    public Tool Plus { get; }
    public string TextID { get => _name.TextID; set => _name.TextID = value; }
    public Sign Sign { set => _sign.Sign = value; }

    public double Number { get; private set; }
    /// <summary>Lights the row, for the better of two fighters.</summary>
    public bool IsBetter { set => _light.Shown = value; }

    /// <summary>The name gives way to the number.</summary>
    public void Show(double number, string text, SKColorF color)
    {
        (Number, _value.Text, _value.Color) = (number, text, color);
        float right = 16 + (Plus.Shown ? Plus.Rect.Width : 0) + (_priceTag.Shown ? PriceWidth : 0);
        _value.Fill(_indent, 0, right, 0);
        _name.Fill(_indent, 0, right + _value.PreferredSize.X + 8, 0);
    }

    /// <summary>What the pointer is told: a title, and lines of which some may have nothing to say.</summary>
    public void Explain(Func<string[]> getValues)
    {
        _story.Enabled = true;
        // The values bring their own breaks along, which would leave empty lines between them.
        _story.GetText = () => string.Join('\n', getValues()
            .Select((value, i) => i == 0 ? value.MakeWhite().Bold() : value.Replace("<br>", "\n", StringComparison.Ordinal).Trim())
            .Where(line => line.Length > 0));
        _story.UpdateText();
    }

    /// <summary>Offers one more point.</summary>
    public void Offer(bool isOffered, bool canPay, long price)
    {
        (Plus.Shown, Plus.Interactable, _priceTag.Shown) = (isOffered, canPay, isOffered && _width >= Roomy);
        _price.ToolTipTextID = _priceTag.Text = ResourceLocaHelper.ToGoldCostNumberString(price, canPay);
        _price.UpdateText();
        if (Plus is PriceTool) Plus.Text!.Text = ResourceLocaHelper.ShortenCoins(price);
    }

    /// <summary>Its sign is a coin, with the price beside it.</summary>
    private sealed class PriceTool : Tool
    {
        public PriceTool(float height) : base(Sign.Gold, height)
        {
            Icon!.Around(32, height * 0.43f, 30);
            Text = new Caption("", 26) { MinSize = 20 }.ToRight();
            Face.AddChild(Text.Fill(47, 0, 16, 0));
            this.Sized(138, height);
        }
    }
}
