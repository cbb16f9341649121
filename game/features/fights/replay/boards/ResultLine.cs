/*
 * Lays out one result as an icon, a name, a note and an amount, either with the amount beside the
 * name or below it. Show fills in the texts and always returns to the first form. A caller can
 * then compare the two least widths with its room and set IsStacked.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One thing that a battle brought or took.</summary>
public sealed class ResultLine : Component, IGround
{
    public const float Height = 88;

    private const float NameLeft = 88, AmountRight = 24, AmountSize = 44;

    private readonly Icon _icon = new(Sign.Gold, 54);
    private readonly Label _name = new();
    private readonly Note _note = new();
    private readonly Caption _amount = new Caption("", AmountSize).ToRight();

    public ResultLine()
    {
        Node.Add(Artwork.Frame("row"));
        Node.Add(new LayoutSize { Preferred = new(-1, Height) });
        this.With(_icon.At(16, 17), _name, _note, _amount).Sized(540, Height);
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>In which nothing has to be cut.</summary>
    public float LeastWidth => AmountLeft + _amount.PreferredSize.X + AmountRight;

    /// <summary>The same with the amount below the name.</summary>
    public float LeastStackedWidth
    {
        // Measured with the text sizes of the moment, which after Show are those of the unstacked
        // form. Name and amount share the left edge, and a note needs room beside the amount.
        get
        {
            float note = _note.Text.Length > 0 ? Gap.Row + _note.PreferredSize.X : 0;
            return NameLeft + Math.Max(_name.PreferredSize.X, _amount.PreferredSize.X + note) + AmountRight;
        }
    }

    /// <summary>
    /// The amount begins behind the longer of name and note, since both stand left of it.
    /// </summary>
    private float AmountLeft => NameLeft + Math.Max(_name.PreferredSize.X, _note.PreferredSize.X) + Gap.Row;

    public bool IsStacked
    {
        // Sizes come first, because AmountLeft measures the name with them.
        set
        {
            (_name.Size, _amount.Size) = value ? (Sizes.Note, Sizes.Heading) : (Sizes.Body, AmountSize);
            (_amount.Align, _note.Align) = value ? (TextAlign.Left, TextAlign.Right) : (TextAlign.Right, TextAlign.Left);
            // The room under the name, whose box is 42 high. Without a note 24 leaves 22 above it,
            // which centres it in 88; a note or a stacked amount pushes it up.
            float below = value ? 44 : _note.Text.Length > 0 ? 38 : 24;
            _name.Fill(NameLeft, Height - 42 - below, AmountRight, below);
            _note.Fill(NameLeft, 46, AmountRight, 8);
            _amount.Fill(value ? NameLeft : AmountLeft, value ? 36 : 0, AmountRight, 4);
        }
    }

    /// <summary>For a name that comes late.</summary>
    public string Amount { set => _amount.Text = value; }

    /// <param name="amount">With its plus or minus.</param>
    /// <param name="note">Why there is so much of it.</param>
    public void Show(Sign sign, string nameID, string amount, bool isGood = true, string note = "", SKColorF? color = null)
    {
        (_icon.Sign, _name.TextID, _note.Text) = (sign, nameID, note);
        (_amount.Text, _amount.Color) = (amount, color ?? Roles[isGood ? Role.Good : Role.Bad]);
        _note.Color = color ?? Roles[Role.Quiet];
        // Has to follow the texts, as the places are measured from them. Whoever wants it stacked
        // sets that after each Show.
        IsStacked = false;
        Node.SetActive(true);
    }
}
