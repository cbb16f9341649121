/*
 * Confirms one of four kinds of smith's work, shows what it costs or yields, and carries it out.
 * The target area in Properties decides the kind, and OnOpenScreen sets texts, slider and mushroom
 * button from it. ShowPrice runs at the end of opening and again whenever the slider changes. Go
 * and GoForMushrooms both end in Order, which closes the dialog and starts Strike. Strike moves
 * the thing onto the work area once per blow and calls itself from the success of the move before.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks before the blacksmith strikes, and names the price. Several upgrades can be ordered at once.</summary>
public sealed partial class BlacksmithActionDialog : AHZScreen<BlackSmithActionDialogScreenProperties>
{
    public override ScreenType Type => ScreenType.BlacksmithActionDialog;
    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;

    private bool IsUpgrade => Properties.TargetArea == DragDropArea.BlacksmithUpgradeItem;
    /// <summary>
    /// Other work is done once. For upgrades the slider value is cut to 1 to 20, so 35 would order
    /// 20.
    /// </summary>
    private int UpgradeCount => IsUpgrade ? Math.Clamp((int)_count.Value, 1, 20) : 1;

    /// <summary>
    /// Any area not named here counts as an upgrade of attributes, whereas IsUpgrade asks for the
    /// upgrade area itself.
    /// </summary>
    private BlacksmithAction Action => Properties.TargetArea switch
    {
        DragDropArea.BlacksmithDismantle => BlacksmithAction.Dismantling,
        DragDropArea.BlacksmithAddSocket => BlacksmithAction.SocketUpgrade,
        DragDropArea.BlacksmithRemoveStone => BlacksmithAction.GemExtraction,
        _ => BlacksmithAction.AttributeUpgrade
    };

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var (item, purse) = (Properties.Item, GameModel.Ressources);
        string subject = Action switch
        {
            BlacksmithAction.Dismantling => "dismantle",
            BlacksmithAction.SocketUpgrade => "addsocket",
            BlacksmithAction.GemExtraction => "removestone",
            _ => "upgradeitem"
        };
        (_title.Text.TextID, _text.TextID) = ($"blacksmith_{subject}_confirmation_title", $"blacksmith_{subject}_confirmation_text");
        (_go.TextID, _go.Destroys) = (_title.Text.TextID, Action == BlacksmithAction.Dismantling);
        _name.Text = ItemLocaHelper.GetName(item).RemoveTags();
        _thing.Setup(0, item, DragDropArea.None, showPrice: false);
        _thing.DragItem.CanDrag = false;
        // The pattern covers both kinds of work, so the warning needs a source in the inventory in
        // either case.
        _warning.Shown = Properties.SourceArea == DragDropArea.Inventory && Action is BlacksmithAction.Dismantling or BlacksmithAction.GemExtraction;

        // Asks how many upgrades the purse can pay for. The amounts are capped before the cast, so
        // 3,000,000,000 metal counts as 2,147,483,647 instead of wrapping to a negative number.
        PriceCalculations.GetBlacksmitUpgradeDetails(item, (int)Math.Min(int.MaxValue, purse.Metal), (int)Math.Min(int.MaxValue, purse.Arcane),
            -1, out int upgrades);
        (_count.Min, _count.Max) = (1, Math.Max(1, upgrades));
        _count.Value = 1;
        // With one affordable upgrade or none there is nothing to step through, and the slider
        // stays at 1.
        _stepper.Shown = IsUpgrade && upgrades > 1;

        // The other kinds of work get 0, which hides the mushroom button.
        int mushrooms = Action is BlacksmithAction.SocketUpgrade or BlacksmithAction.GemExtraction ? SmithTexts.GetMushrooms(Action) : 0;
        _payMushrooms.Shown = mushrooms > 0;
        _payMushrooms.Price = Price.Mushrooms(mushrooms);
        // Comes last, as it reads the slider through UpgradeCount and must see the range and value
        // just set.
        ShowPrice();
    }

    public override void Frame()
    {
        base.Frame();
        if (_warning.Node.ActiveSelf) _warning.Tint = new(1, 1, 1, Wave.Between(0.2f, 1, speed: 8));
    }

    private void ShowPrice()
    {
        var item = Properties.Item;
        // The purse is passed as unlimited here, so that the full price of the chosen count comes
        // back even when the player cannot pay it.
        var price = IsUpgrade
            ? PriceCalculations.GetBlacksmitUpgradeDetails(item, int.MaxValue, int.MaxValue, UpgradeCount, out _)
            : SmithTexts.GetPrice(Action, item);
        bool isGift = Action == BlacksmithAction.Dismantling;
        var mode = isGift ? ResourceHistoryMode.ShowPredictedAddition : ResourceHistoryMode.ShowPredictedSubtraction;
        if (DebugPanel.ShowResourceHistory) DebugPanel.AddResourceHistory(GameModel, mode, (int)price.Metal, (int)price.Arcane, dontAddIfEqual: true);
        // Dismantling pays out, so its price is marked as not owed before the shortfall is read
        // for the button.
        _costs.Price = isGift ? Price.Of(price).NotOwed : Price.Of(price);
        _bill.Heading.TextID = isGift ? "smith_you_get" : "costs";
        _go.Hindrance = _costs.Price.Shortfall;
        // A thing at level 3 with 2 upgrades chosen passes 5 as the level to reach, then the
        // highest level, then 3 as the present one.
        string counter = IsUpgrade ? LocaProvider.Localize("smith_level", (item.UpgradeLevel + UpgradeCount).ToNumberString(),
            GameModel.Blacksmith.MaxUpgradeLevel.ToNumberString(), $"{item.UpgradeLevel}") : SmithTexts.GetCounter(Action, item, GameModel);
        _counter.Text = isGift ? LocaProvider.Localize("smith_left_today", counter) : counter;
        _toilet.Shown = IsUpgrade && item is { Type: ItemType.Weapon, IsToiletFlushed: true };
    }

    private void Go() => Order(Properties.TargetArea, UpgradeCount);
    /// <summary>
    /// The paid variant of the work area is struck once, whatever the slider says.
    /// </summary>
    private void GoForMushrooms() => Order(Properties.TargetArea.MakePaid(), blows: 1);

    private void Order(DragDropArea work, int blows)
    {
        // Kept in a local because the blows go on after the dialog has closed.
        var properties = Properties;
        Close();
        Strike(properties, work, blows);
    }

    /// <summary>The next blow falls when the last one has worked. The thing is another one by then.</summary>
    private void Strike(BlackSmithActionDialogScreenProperties properties, DragDropArea work, int blows)
    {
        // Reads the thing afresh from its place, since the last blow has replaced it. If the place
        // yields nothing, the item from the opening is used.
        var item = ItemAt(properties.SourceArea, properties.SourceSlot) ?? properties.Item;
        new MoveItemAction(properties.SourceArea, properties.SourceSlot, item, work)
        {
            MoveAction = () =>
            {
                // For 3 blows this runs with 2 and then 1, and a failed move ends the chain.
                // OnSuccess is called for each blow that worked, after the next one has been
                // started.
                if (blows > 1) Strike(properties, work, blows - 1);
                properties.OnSuccess?.Invoke();
            }
        }.Execute();
    }

    /// <summary>
    /// Slots count from 1 and the list from 0. A slot out of range or an item of type None gives
    /// null.
    /// </summary>
    private Item? ItemAt(DragDropArea area, int slot) =>
        GameModel.Players.Own.Holdings.FirstOrDefault(place =>
            place.Area == area).Items?.ElementAtOrDefault(slot - 1) is { Type: not ItemType.None } item ? item : null;
}
