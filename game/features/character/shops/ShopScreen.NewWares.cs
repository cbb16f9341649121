/*
 * Handles buying new wares, from the click to the short rest of the button. If the shop holds
 * epics the player is asked first, otherwise the request goes out at once. A successful reply
 * points out special wares and starts the rest, during which SetNewGoodsButtonState keeps the
 * button off.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A mushroom buys a new set of wares.</summary>
public sealed partial class ShopScreen
{
    // The button rests after new wares have come, so that a second quick click neither pays again nor clears something special away.
    private const float RestAfterSpecialSeconds = 2, RestSeconds = 0.5f;

    private bool _isNewGoodsButtonHeld;

    private bool HasAnyEpics => IsMagic ? GameModel.MagicShop.HasAnyEpics : GameModel.WeaponShop.HasAnyEpics;

    protected override void OnAskingChanged() => SetNewGoodsButtonState();

    /// <summary>
    /// Two reasons can block the button, a running request and the rest. Both are checked here, so
    /// the end of one does not lift the other.
    /// </summary>
    private void SetNewGoodsButtonState() => NewGoodsButton.Interactable = !IsAsking && !_isNewGoodsButtonHeld;

    private void OnNewGoodsClicked()
    {
        // The key handler calls this method too, so a blocked button is turned away here.
        if (!NewGoodsButton.IsInteractable) return;
        if (!HasAnyEpics)
        {
            GetNewWares();
            return;
        }
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "shop_reroll_title", ContentTextID = "shop_reroll_text", Sign = Sign.Renew,
            OkTextID = NewGoodsButton.TextID, Price = NewGoodsButton.Price, OKAction = GetNewWares, ForceShowCancelButton = true
        }).Execute();
    }

    private void GetNewWares() => Ask(new ShopGetNewWaresCommand(ShopType), response =>
    {
        if (response.Success) OnNewGoodsReceivedViaRequest();
    });

    private void OnNewGoodsReceivedViaRequest()
    {
        // Looks at the slots as they stand when the reply is handled. The sound is played once,
        // however many special wares there are.
        var special = _wares.Where(ware => ware.Slot.Item is { } item && IsSpecial(item)).ToList();
        foreach (var ware in special) FloatingTextManager.CreateLocalized(ware.Slot, "special_item_hint");
        if (special.Count > 0) SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect, singleInstance: true);
        Run(ReEnableNewGoodsButton(special.Count > 0 ? RestAfterSpecialSeconds : RestSeconds));
    }

    /// <summary>
    /// The flag is set before the wait and cleared after it, with the button updated both times.
    /// </summary>
    private IEnumerator<Wait> ReEnableNewGoodsButton(float seconds)
    {
        _isNewGoodsButtonHeld = true;
        SetNewGoodsButtonState();
        yield return Wait.Seconds(seconds);
        _isNewGoodsButtonHeld = false;
        SetNewGoodsButtonState();
    }

    /// <summary>
    /// Decides about the hints and the length of the rest, not about the question before buying,
    /// which follows HasAnyEpics. An hourglass ware must hold more than one to count, even if it is
    /// epic.
    /// </summary>
    private static bool IsSpecial(Item item) => item.Type switch
    {
        ItemType.Key or ItemType.Album or ItemType.Egg or ItemType.Doll => true,
        ItemType.Hourglass => ItemPictures.HourglassesIn(item.Index) > 1,
        _ => item.IsEpic
    };
}
