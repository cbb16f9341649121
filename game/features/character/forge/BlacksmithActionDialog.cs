/*
 * Asks the player to confirm a work on an item, shows what it costs or brings, and carries it out
 * by moving the item to the area of that work. OnOpenScreen sets up all parts from Properties, and
 * ShowAmounts, which also listens to the tavern, fills in the amounts. For an upgrade the slider
 * sets the number of steps, and OnUpgradeSliderChanged works out price and outcome from it. Either
 * button closes the dialog and leaves the rest to an Order, which sends one move after another.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks before the blacksmith strikes, and names the price. Several upgrades can be ordered at once.</summary>
public sealed partial class BlacksmithActionDialog : AHZScreen<BlackSmithActionDialogScreenProperties>
{
    public override ScreenType Type => ScreenType.BlacksmithActionDialog;
    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;

    private SmithWork Work => SmithWork.At(Properties.TargetArea);
    /// <summary>
    /// The slider's value is cut to a whole number and kept between 1 and the top level, so 3.7
    /// counts as 3. Other works do not look at the slider, which may still stand where an earlier
    /// upgrade left it.
    /// </summary>
    private int UpgradeCount => Properties.TargetArea == SmithWork.Upgrade.Area ? Math.Clamp((int)_upgradeSlider.Value, 1, Smithy.TopUpgrade) : 1;

    protected override void RegisterEvents() => Listen(GameModel.Tavern, ShowAmounts);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var (item, work) = (Properties.Item, Work);
        bool isUpgrade = work == SmithWork.Upgrade, isDismantling = work == SmithWork.Dismantle;
        _titleText.Text.TextID = _actionButton.TextID = $"blacksmith_{work.Name}_confirmation_title";
        _contentText.TextID = $"blacksmith_{work.Name}_confirmation_text";
        _itemName.Text = ItemLocaHelper.GetName(item).RemoveTags();
        _itemView.SetItem(item);
        _itemView.Describe(item, showPrice: true);
        // Only worn items are at stake here, and only in the two works that this condition names.
        _itemEquippedWarning.Shown = Properties.SourceArea == DragDropArea.Inventory && (isDismantling || work == SmithWork.Extract);
        _toiletInfo.Shown = isUpgrade && item is { Type: ItemType.Weapon, IsToiletFlushed: true };
        _leftToday.Shown = _actionButton.Destroys = isDismantling;
        _paidButton.Price = Price.Mushrooms(GetMushroomPrice());
        _paidButton.Shown = !_paidButton.Price.IsFree;

        (_outcome.Shown, _bill.Shown, _stepper.Shown) = (isUpgrade, !isUpgrade, false);
        // For dismantling, the price of the work is what the player receives, so the same trays
        // get another heading.
        _bill.Heading.TextID = isDismantling ? "smith_you_get" : "costs";
        // Clears the price of an earlier upgrade. OfferUpgrades has to come after this and after
        // the stepper is hidden, or its price and stepper would be lost again.
        _actionButton.Price = Price.Free;
        ShowAmounts();
        if (isUpgrade) OfferUpgrades();
        if (DebugPanel.ShowResourceHistory) RecordPrediction(work.GetPrice(item), isDismantling);
    }

    /// <summary>On some days he gives more for what he takes apart.</summary>
    private void ShowAmounts()
    {
        var price = Work.GetPrice(Properties.Item);
        _leftToday.SetValues($"{GameModel.Blacksmith.SmithSpendCountToday}/{Blacksmith.GetMaxDailyDismantle(GameModel)}");
        _costs.Price = price;
        // The shortfall of this price holds back every work but the upgrade.
        _actionButton.Hindrance = Work == SmithWork.Upgrade ? "" : price.Shortfall;
        _actionButton.Promise = string.Join(' ', price.Costs);
    }

    /// <summary>
    /// Mushrooms are asked only if the target is the very area of the work found for it. Otherwise
    /// the price is 0, and OnOpenScreen hides the paid button when its price is free.
    /// </summary>
    private int GetMushroomPrice() => Properties.TargetArea == Work.Area ? Work.Mushrooms : 0;

    /// <summary>As many in a row as the player's metal and splinters pay for.</summary>
    private void OfferUpgrades()
    {
        // Saturating, so that a stock too large for an int becomes int.MaxValue and does not wrap
        // round to a wrong or negative number.
        var (metal, arcane) = (int.CreateSaturating(GameModel.Ressources.Metal), int.CreateSaturating(GameModel.Ressources.Arcane));
        // Only the number of possible upgrades is wanted here; the price that comes back is
        // dropped.
        PriceCalculations.GetBlacksmitUpgradeDetails(Properties.Item, metal, arcane, -1, out int upgradesPossible);
        (_upgradeSlider.Min, _upgradeSlider.Max, _upgradeSlider.Value) = (1, Math.Max(1, upgradesPossible), 1);
        // With none or one possible there is nothing to set. The slider's maximum still stays at
        // 1, so that it does not fall below its minimum.
        _stepper.Shown = upgradesPossible > 1;
        // Called directly, so that price and outcome are filled even if the slider already stood
        // at 1 and reports no change.
        OnUpgradeSliderChanged(1);
    }

    /// <summary>
    /// Takes the count from UpgradeCount and not from sliderValue, so that the price shown belongs
    /// to the same number of moves that OnOkClicked orders. The stock is passed as int.MaxValue,
    /// since the price is wanted for the full count and not for what the player owns. An item at
    /// level 4 with a count of 3 shows the change from 4 to 7.
    /// </summary>
    private void OnUpgradeSliderChanged(float sliderValue)
    {
        var (item, count) = (Properties.Item, UpgradeCount);
        _actionButton.Price = Price.Of(PriceCalculations.GetBlacksmitUpgradeDetails(item, int.MaxValue, int.MaxValue, count, out _));
        _level.Value = $"{Change(item.UpgradeLevel, item.UpgradeLevel + count)} / {Smithy.TopUpgrade}";
        _attributes.Value = Change(item.AttributeValues[0], PriceCalculations.GetUpgradedValue(item, count));

        static string Change(int now, int then) => $"{now.ToNumberString()} {Artwork.InText(Sign.Next)} {then.ToNumberString().MakeGreen()}";
    }

    private void RecordPrediction(Price price, bool isGain)
    {
        var mode = isGain ? ResourceHistoryMode.ShowPredictedAddition : ResourceHistoryMode.ShowPredictedSubtraction;
        DebugPanel.AddResourceHistory(GameModel, mode, (int)price.AmountOf(Good.Metal), (int)price.AmountOf(Good.Arcane), dontAddIfEqual: true);
    }

    private void OnOkClicked() => CloseAndMove(new Order(Properties, Properties.TargetArea, UpgradeCount));
    /// <summary>
    /// Paying with mushrooms covers a single move, wherever the slider stands.
    /// </summary>
    private void OnOkPayedClicked() => CloseAndMove(new Order(Properties, Properties.TargetArea.MakePaid(), Moves: 1));

    private void CloseAndMove(Order order)
    {
        Close();
        order.MoveItem();
    }

    /// <summary>Goes on after the dialog has closed, and is not disturbed when it opens again for another item.</summary>
    /// <param name="Moves">Each is sent when the one before has succeeded.</param>
    private sealed record Order(BlackSmithActionDialogScreenProperties Job, DragDropArea TargetArea, int Moves)
    {
        // The request names the item's price, which an upgrade may have changed.
        private Item CurrentItem => GameModelManager.CurrentGameModel.Players.Own.Holdings
            .FirstOrDefault(place => place.Area == Job.SourceArea).Items?.ElementAtOrDefault(Job.SourceSlot - 1) is { Type: not ItemType.None } item
            ? item
            : Job.Item;

        /// <summary>
        /// CurrentItem is looked up again for each move, so a repeated upgrade sends the item as it
        /// is by then. Slots count from 1, hence the index one lower; if the place or the item is
        /// gone, the item from the job is used.
        /// </summary>
        public void MoveItem() =>
            new MoveItemAction(Job.SourceArea, Job.SourceSlot, CurrentItem, TargetArea, Job.TargetSlot) { MoveAction = PostMoveAction }.Execute();

        /// <summary>
        /// Runs after each move, so OnSuccess is called once for every upgrade and not once for the
        /// whole order. The next move is started before that call.
        /// </summary>
        private void PostMoveAction()
        {
            TryRepeatUpgrade();
            Job.OnSuccess?.Invoke();
        }

        private void TryRepeatUpgrade()
        {
            // Goes on with a copy that has one move less. An order of 3 makes copies with 2 and 1
            // and then stops, which is three moves in all.
            if (Moves > 1) (this with { Moves = Moves - 1 }).MoveItem();
        }
    }
}
