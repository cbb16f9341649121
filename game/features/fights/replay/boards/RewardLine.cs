using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An item that a battle brought, with its name and where it went.</summary>
public sealed class RewardLine : Component, IGround
{
    public const float Height = 152;

    private const float Inset = 12, Words = Height + Gap.Sign;

    private readonly RewardItemUI _item = new(Height - 2 * Inset);
    private readonly Caption _name = new Caption("", 38).ToLeft();
    private readonly Note _where = new();

    public RewardLine(Action? onClicked = null)
    {
        Node.Add(Artwork.Frame("row"));
        Node.Add(new LayoutSize { Preferred = new(-1, Height) });
        if (onClicked != null) _item.Node.Add(new VantorButton { Transition = Transition.None }).OnClick(onClicked);
        this.With(_item.At(Inset, Inset), _name.Fill(Words, 26, 24, 72), _where.Fill(Words, 82, 24, 28)).Hidden();
    }

    public Roles Roles => Roles.OnWood;
    public Item? Item { get; private set; }

    public void SetItem(GameModel model, Item? item, string whereID)
    {
        _where.TextID = whereID;
        Item = _item.SetItem(model, item) ? item : null;
        Node.SetActive(Item != null);
        if (Item != null)
            (_name.Text, _name.Color) = (ItemLocaHelper.GetName(Item), Item.IsEpic || Item.IsLegendary ? Rarity.Of(Item) : Caption.Cream);
    }
}
