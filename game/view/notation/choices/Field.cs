namespace VantorGames.HarnockAndZindle.View;

/// <summary>A line that the player writes, 84 to 92 high.</summary>
public class Field : VantorInputField, IGround
{
    public static readonly SKColor Ink = new(0xFF2B1A16);

    private static readonly SKColor Faint = new(0xFF5E5143), Chosen = new(0xFFE8B94F);

    /// <param name="hintID">Says what belongs here while nothing is written.</param>
    public Field(string hintID = "")
    {
        BackgroundImage = Node.Add(Artwork.Frame("field"));
        (NormalSprite, HoveredSprite) = (Artwork.Part("field"), Artwork.Part("field_focus"));
        (Label.Color, Label.Size, CaretColor, ChoiceColor) = (Ink, Sizes.Body, Ink, Chosen);
        (Placeholder.Color, Placeholder.Size) = (Faint, Sizes.Body);
        // The cursor stands before the hint, not in its first letter.
        Placeholder.Margins = new(Gap.Sign, 0, 0, 0);
        Margins = new(26, 10, 26, 10);
        Transition = Transition.None;
        HintID = hintID;
        this.Sized(400, 84);
    }

    public Roles Roles => Roles.OnParchment;
    public string HintID
    {
        get;
        set
        {
            field = value;
            Localize();
        }
    } = "";

    /// <summary>Writes the hint in the language of now.</summary>
    public void Localize() => Placeholder.Value = HintID.Length > 0 ? LocaProvider.Localize(HintID) : "";

    public Field OnChange(Action<string> handler)
    {
        Changed.Bind(handler);
        return this;
    }

    /// <summary>The language may have changed since.</summary>
    protected override void OnShown()
    {
        base.OnShown();
        Localize();
    }

    /// <summary>Return presses this button. While that cannot be pressed, the player goes on writing where something is missing.</summary>
    public Field Submits(Button button) => OnSubmit(_ =>
    {
        if (!button.IsInteractable)
        {
            GoOn();
            return;
        }
        // The answer may take a while or get lost, and the form stays as long.
        Focus();
        button.Click();
    });

    /// <summary>Return was pressed.</summary>
    public Field OnSubmit(Action<string> handler)
    {
        Submitted.Bind(handler);
        return this;
    }
}
