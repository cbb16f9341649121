/*
 * Shows one won item in a row, with its picture, name and destination, and hides the row when
 * there is none. SetItem picks the height by rarity and lays everything out through Place. When
 * the row appears, the picture pops up to its full size. Height changes with the item, so read it
 * after SetItem.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An item that a battle brought, with its name and where it went. What is epic or legendary gets more room, and shines.</summary>
public sealed class RewardLine : Component, IGround
{
    private const float UsualHeight = 152, GreatHeight = 208, Inset = 12, RaysSize = 1300;

    private readonly RewardItemUI _item = new(UsualHeight - 2 * Inset);
    private readonly Image _rays = new(Artwork.Particle("rays"));
    private readonly Caption _name = new Caption().ToLeft();
    private readonly Note _where = new();
    private readonly LayoutSize _size = new();

    public RewardLine(Action? onClicked = null)
    {
        Node.Add(Artwork.Frame("row"));
        Node.Add(_size);
        if (onClicked != null) _item.Node.Add(new VantorButton { Transition = Transition.None }).OnClick(onClicked);
        this.With(new Mask().Fill(4).With(_rays), _item, _name, _where).Hidden();
    }

    public Roles Roles => Roles.OnWood;
    public Item? Item { get; private set; }
    public float Height => _size.Preferred.Y;

    public void SetItem(GameModel model, Item? item, string whereID)
    {
        _where.TextID = whereID;
        var rarity = Rarity.Of(item);
        bool isGreat = rarity == Rarity.Epic || rarity == Rarity.Legendary;
        Place(isGreat ? GreatHeight : UsualHeight, isGreat ? 48 : 38);
        // The picture decides whether there is something to show; if it refuses, Item is null and
        // the row is hidden.
        Item = _item.SetItem(model, item) ? item : null;
        Node.SetActive(Item != null);
        (_rays.Shown, _rays.Color) = (isGreat, rarity.WithAlpha(200));
        if (Item != null) (_name.Text, _name.Color) = (ItemLocaHelper.GetName(Item), isGreat ? rarity : Caption.Cream);
    }

    protected override void OnShown() => this.Move(0.45f, Ease.OutBack, passed => _item.Rect.Scale = new(passed));

    private void Place(float height, float nameSize)
    {
        // The picture is a square as high as the row less its insets, so the words start one row
        // height from the left and the rays are centred on half of it.
        float words = height + Gap.Sign, middle = height / 2;
        _size.Preferred = new(-1, height);
        _item.Size = height - 2 * Inset;
        _item.At(Inset, Inset);
        _rays.Around(middle, middle, RaysSize);
        _name.Size = nameSize;
        // In a usual row the middle is 76: the name reaches from about 18 to 80, and the line
        // below it from 82 to 124.
        _name.Fill(words, middle - 4 - 1.42f * nameSize, 24, middle - 4);
        _where.Fill(words, middle + 6, 24, middle - 48);
    }
}
