/*
 * Offers the epic and legendary pictures that the player's album already holds as a new look for
 * the thing. Opening asks the server for the album first, and the reply fills _looks and shows the
 * choices. The preview and the request both use the index into _looks, so that array has to be set
 * before Show is called.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gives a rare thing the looks of another one that the player has had.</summary>
public sealed class BlacksmithLookDialog() : ASmithChoiceDialog("smith_look_title", "smith_look_text", Blacksmith.ChangeLookMushroomPrice)
{
    private const int FirstEpic = 50, FirstLegendary = 100, LastPicture = 107;

    private ItemIdentifier[] _looks = [];

    public override ScreenType Type => ScreenType.BlacksmithLookDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        new PlayerPollScrapbookRequest { ResponseAction = _ => ShowLooks() }.Execute();
    }

    protected override Item GetResult(int choice) => WithLook(_looks[choice]);
    protected override ARequest Order(int choice) =>
        new ItemChancePictureRequest(Properties.SourceArea, Properties.SourceSlot, _looks[choice].RawPicIndex);

    private void ShowLooks()
    {
        // The reply can arrive after the player has closed the dialog, and then there is nothing
        // to fill.
        if (!Node.ActiveSelf) return;
        _looks = [.. FindAvailableLooks(Properties.Item.Identifier)];
        Show([.. _looks.Select(WithLook)], "smith_no_looks");
    }

    /// <summary>Legendary clothes are cut for everybody.</summary>
    internal static IEnumerable<ItemIdentifier> FindAvailableLooks(ItemIdentifier item)
    {
        for (int picture = FirstEpic; picture <= LastPicture; picture++)
        {
            // The look it already has is no choice.
            if (picture == item.Index) continue;
            // Picture 103 of a belt is offered if any of the three classes listed here has it in
            // the album. Picture 60 of the same belt counts only for the item's own class.
            bool isShared = picture >= FirstLegendary && item.Type is >= ItemType.Armor and <= ItemType.Belt;
            Class[] makers = isShared ? [Class.Warrior, Class.Mage, Class.Scout] : [item.Class];
            if (Array.Exists(makers, maker => Album.HasFoundItem(new(item.Type, picture, 1, maker))))
                yield return new(item.Type, picture, 1, item.Class);
        }
    }

    private Item WithLook(ItemIdentifier look)
    {
        var item = Properties.Item;
        // Takes type, picture and class from the look and the values from the present thing, so
        // the preview differs in its looks but not in its strength.
        return new Item(look)
        {
            EnchantmentType = item.EnchantmentType, EnchantmentPower = item.EnchantmentPower, UpgradeLevel = item.UpgradeLevel,
            MinDamage = item.MinDamage, MaxDamage = item.MaxDamage,
            Coins = item.Coins, Mushrooms = item.Mushrooms, AttributeTypes = item.AttributeTypes, AttributeValues = item.AttributeValues,
            Socket = item.Socket, SocketPower = item.SocketPower
        };
    }
}
