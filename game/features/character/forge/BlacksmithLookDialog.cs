/*
 * Offers the looks that the album holds for an item. Opening the dialog asks the server for the
 * scrapbook, and only its answer leads to ShowAvailableLooks, which makes a choice of each look: a
 * copy of the item in its new shape to show, and a request with the picture index to send.
 * Choosing, paying and closing are left to the base class.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gives an epic or legendary item the look of another one from the album.</summary>
public sealed class BlacksmithLookDialog() : ASmithChoiceDialog(SmithWork.Look, Sign.Next)
{
    private const int LastItemIndex = 108;

    public override ScreenType Type => ScreenType.BlacksmithLookDialog;

    protected override Class EquippedClass => Properties.SourceArea switch
    {
        DragDropArea.Inventory => GameModel.Players.Own.Character.Class,
        DragDropArea.TowerCompanion1 => Class.Warrior,
        DragDropArea.TowerCompanion2 => Class.Mage,
        DragDropArea.TowerCompanion3 => Class.Scout,
        _ => Class.None
    };

    /// <summary>
    /// The item's present look is left out, and another counts once the album has any of its
    /// finders. The sequence is lazy, so the album is read when Offer copies the choices.
    /// </summary>
    public static IEnumerable<ItemIdentifier> FindAvailableLooks(ItemIdentifier item)
    {
        for (int index = ItemPictures.FirstEpic; index < LastItemIndex; index++)
        {
            if (index == item.Index) continue;
            var look = new ItemIdentifier(item.Type, index, 1, item.Class);
            if (Smithy.FindersOf(look).Any(Album.HasFoundItem)) yield return look;
        }
    }

    public override void OnOpenScreen()
    {
        // Has to come first: it empties the offer and shows the searching note, which the answer
        // to the request then replaces.
        base.OnOpenScreen();
        Ask(new PlayerPollScrapbookRequest(), _ => ShowAvailableLooks());
    }

    public override void Frame()
    {
        // Swings the arrow sideways, twice as far when upright.
        Arrow.Rect.Position = new((ScreenManager.IsPortrait ? 20 : 10) * Wave.Sine(3), 0);
        base.Frame();
    }

    protected override string GetCaption(Item? item, bool isOriginal) => LocaProvider.Localize(isOriginal ? "smith_now" : "smith_after");

    private void ShowAvailableLooks()
    {
        var (item, area, slot, _) = Properties;
        var looks = FindAvailableLooks(item.Identifier);
        Offer(looks.Select(look => new Choice(WithLook(item, look), () => new ItemChancePictureRequest(area, slot, look.RawPicIndex))),
            "smith_no_looks");
    }

    /// <summary>
    /// Only the identity comes from the look; the values are those of the item, so the preview
    /// changes nothing but the picture. A further property of Item that should show in the preview
    /// has to be copied here as well.
    /// </summary>
    private static Item WithLook(Item item, ItemIdentifier look) => new(look)
    {
        EnchantmentType = item.EnchantmentType, EnchantmentPower = item.EnchantmentPower, UpgradeLevel = item.UpgradeLevel,
        MinDamage = item.MinDamage, MaxDamage = item.MaxDamage, Coins = item.Coins, Mushrooms = item.Mushrooms,
        AttributeTypes = item.AttributeTypes, AttributeValues = item.AttributeValues, Socket = item.Socket, SocketPower = item.SocketPower
    };
}
