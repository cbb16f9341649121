/*
 * Shows one kind of smith's work as a drop target. SetForItem is called whenever the active item
 * changes: it asks CanDrop whether the work can be done, gets the price from the SmithWork, and
 * from both derives the text, the counter, the frame and the colours. Dropping an item runs Take,
 * which opens the blacksmith with the area of this work. The slot keeps no item itself, so it
 * shows the state of the last call until the next one.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The place of one work. It tells what the blacksmith would do to the item under the pointer, and takes what is dropped on it.</summary>
internal sealed class BlacksmithSlot : DropPlace
{
    private const float Width = 416, Height = 178, SignSize = 76;

    private readonly GrayscaleImage _slotImage = new() { Brightness = 2.2f };
    private readonly Caption _titleText = new Caption("", 34).ToLeft(), _counterText = new Caption("", Sizes.Note);
    private readonly Note _descriptionText = new() { Wraps = true };
    private readonly Image _possible = Artwork.Frame("row_selected"), _nearlyPossible = Artwork.Frame("row_hover");
    private readonly ToolTip _toolTip;

    public BlacksmithSlot(SmithWork work)
    {
        Work = work;
        _slotImage.Sprite = Artwork.Of(work.Sign);
        // The general tip serves only while no item is at hand; SetForItem turns it on and off.
        _toolTip = Node.Add(new ToolTip { ToolTipTextID = $"smith_tip_{work.Name}" });
        this.Sized(Width, Height).With(new Tray(
            _possible.Fill(), _nearlyPossible.Fill(),
            new Line(
                new Column(new SideBySide(_slotImage.Sized(SignSize, SignSize)), _counterText.High(36)) { Spacing = 0 }.Wide(SignSize + 12),
                new Column(_titleText.High(44), _descriptionText) { Spacing = 0, Along = Align.Center }.Grows()).Apart(Gap.Sign).Fill(16, 6, 14, 8))
                .Fill());
        // Raised last, so that the tray just added does not cover the light.
        Light.Node.ToFront();
    }

    public SmithWork Work { get; }

    public override bool CanDrop(Item? item) => GameModelManager.CurrentGameModel.Blacksmith.CanPerformAction(item, Work.Action);

    public void SetForItem(Item? item, GameModel model)
    {
        _toolTip.Enabled = item == null && !DeviceInfo.IsMobile;
        bool isPossible = CanDrop(item);
        // Without an item there is nothing to reckon from, so the price counts as free and
        // GetPrice is not asked.
        var (price, mushrooms) = (item == null ? Price.Free : Work.GetPrice(item), Price.Mushrooms(Work.Mushrooms));
        string label = Describe(item == null ? "no_item" : GetState(item, !price.IsFree, model), price, mushrooms);
        (_titleText.Text, _descriptionText.Text) = (ExtractTitle(label), ExtractContent(label));
        // A free price means that nothing can be done or that the work costs no metal or
        // splinters, so no count is shown.
        _counterText.Text = item == null || price.IsFree ? "" : GetCounter(item, model);
        _counterText.Shown = _counterText.Text.Length > 0;

        // Either way of paying is enough. A free price does not count as payable, so a work
        // without any price never gets the stronger frame by this test.
        bool canPay = !price.IsFree && !price.IsTooDear || !mushrooms.IsFree && !mushrooms.IsTooDear;
        // Dismantling pays the player instead of charging him, so it needs no test of his purse.
        _possible.Shown = isPossible && (canPay || Work == SmithWork.Dismantle);
        // The weaker frame means that the work fits the item but the player cannot pay. At most
        // one of the two frames shows.
        _nearlyPossible.Shown = isPossible && !_possible.Shown;
        _slotImage.IsGrayscale = !isPossible;
        // With nothing at hand the words invite; only what cannot be done to this very item is pale.
        bool isRefused = item != null && !isPossible;
        _titleText.Color = _counterText.Color = Roles.OnWood[isRefused ? Role.Disabled : Role.Text];
        _descriptionText.Role = isRefused ? Role.Disabled : item == null ? Role.Quiet : Role.Text;
        // This must follow the colouring above, which would otherwise overwrite the event's
        // colour.
        if (isPossible && Work == SmithWork.Dismantle && model.Tavern.IsBlacksmithEvent)
            _counterText.Color = SpecialEventProvider.GetSubEventColor(SpecialSubEvent.Blacksmith);
    }

    protected override void Take(DraggableItem source)
    {
        // The item goes back to its place before the dialog opens. Item, area and slot are read
        // afterwards, so they have to outlast the reset.
        source.ResetItem();
        ItemActionHelper.OpenBlacksmith(source.Item!, source.Area, source.SlotNumber, Work.Area);
    }

    /// <summary>A label's first line is its title.</summary>
    private static string ExtractTitle(string label) => label.CutOffAt("\n");

    /// <summary>
    /// From "A\nB" the break at 1 gives a start at 2, so "B" is left. Without a break IndexOf gives
    /// -1, the start is 0 and the whole label becomes the content.
    /// </summary>
    private static string ExtractContent(string label) => label[(label.IndexOf('\n') + 1)..].TrimStart();

    private string Describe(string state, Price price, Price mushrooms)
    {
        string textID = $"blacksmith_label_{Work.Name}_{state}";
        // The rune texts take the mushrooms as their first argument; the texts of the other works
        // have them third, after metal and splinters.
        if (Work == SmithWork.Runes) return LocaProvider.Localize(textID, mushrooms.ToString());
        return LocaProvider.Localize(textID, Write(Good.Metal), Write(Good.Arcane), mushrooms.ToString());

        string Write(Good good)
        {
            long amount = price.AmountOf(good);
            // A gain of 120 is written as a green "+120" behind the sign of the good. A gain of
            // zero takes the plain form of a price.
            bool isGain = Work == SmithWork.Dismantle && amount > 0;
            return isGain ? $"{Artwork.InText(good.Sign)} {$"+{amount.ToNumberString()}".MakeGreen()}" : Price.Of(good, amount).ToString();
        }
    }

    /// <summary>
    /// Each result ends a text id, so a new state needs its texts. The order of the tests matters:
    /// an item at the top level is called maxed out before its price is looked at, and one that
    /// yields nothing is impossible even when today's dismantling is used up.
    /// </summary>
    private string GetState(Item item, bool hasPrice, GameModel model) => Work.Action switch
    {
        BlacksmithAction.SocketUpgrade => item.HasSocket ? "has_socket" : hasPrice ? "paid" : "impossible",
        BlacksmithAction.GemExtraction => !item.HasGem ? "no_stone" : hasPrice ? "paid" : "impossible",
        BlacksmithAction.AttributeUpgrade =>
            item.UpgradeLevel >= model.Blacksmith.MaxUpgradeLevel ? "maxed_out" : hasPrice ? "possible" : "impossible",
        BlacksmithAction.Dismantling => !hasPrice ? "impossible" : model.Blacksmith.SmithSpendCountToday > 0 ? "possible" : "max_today",
        BlacksmithAction.ChangeLook => item.IsEpic || item.IsLegendary ? "possible" : "impossible",
        _ => item.HasRune ? "possible" : "impossible"
    };

    /// <summary>
    /// An upgrade shows the level that it would reach: an item at level 2 of 20 reads "3/20".
    /// Dismantling shows what is left today, since GetState calls zero the day's limit.
    /// </summary>
    private string GetCounter(Item item, GameModel model) => Work.Action switch
    {
        BlacksmithAction.AttributeUpgrade when item.UpgradeLevel < model.Blacksmith.MaxUpgradeLevel =>
            $"{item.UpgradeLevel + 1}/{model.Blacksmith.MaxUpgradeLevel}",
        BlacksmithAction.Dismantling => $"{model.Blacksmith.SmithSpendCountToday}/{Blacksmith.GetMaxDailyDismantle(model)}",
        _ => ""
    };
}
