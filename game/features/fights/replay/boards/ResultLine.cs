using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One thing that a battle brought or took.</summary>
public sealed class ResultLine : Component, IGround
{
    public const float Height = 88;

    private readonly Icon _icon = new(Sign.Gold, 54);
    private readonly Label _name = new();
    private readonly Note _note = new();
    private readonly Caption _amount = new Caption("", 44).ToRight();

    public ResultLine()
    {
        Node.Add(Artwork.Frame("row"));
        Node.Add(new LayoutSize { Preferred = new(-1, Height) });
        this.With(_icon.At(16, 17), _name, _note, _amount.Fill(300, 0, 24, 4)).Sized(540, Height);
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>For a name that comes late.</summary>
    public string Amount { set => _amount.Text = value; }

    /// <param name="amount">With its plus or minus.</param>
    /// <param name="note">Why there is so much of it.</param>
    public void Show(Sign sign, string nameID, string amount, bool isGood = true, string note = "", SKColorF? color = null)
    {
        (_icon.Sign, _name.TextID, _note.Text) = (sign, nameID, note);
        (_amount.Text, _amount.Color) = (amount, color ?? Roles[isGood ? Role.Good : Role.Bad]);
        _note.Color = color ?? Roles[Role.Quiet];
        _name.At(88, note.Length > 0 ? 8 : 22, 250, 42);
        _note.At(88, 46, 250, 34);
        Node.SetActive(true);
    }
}
