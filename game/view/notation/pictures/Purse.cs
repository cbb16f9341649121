/*
 * Sets a sign of 48 at the left of a plate 258 wide and right-aligns the number after it, written
 * as the caller hands it over.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>What the player owns of something, 60 high.</summary>
public sealed class Purse : Component, IGround
{
    private readonly Caption _amount = new Caption("", 32).ToRight();

    public Purse(Sign sign)
    {
        Node.Add(Artwork.Frame("plate"));
        this.With(new Icon(sign, 48).At(10, 6), _amount.Fill(64, 0, 20, 0)).Sized(258, 60);
    }

    public Roles Roles => Roles.OnWood;
    public string Amount { set => _amount.Text = value; }
}
