/*
 * Adds the lower half of the portrait page when the screen is upright. LayOutUpright places four
 * parts in that half, and ChooseLowerPart shows one of them, judged by the waiting item, the item
 * in hand and the sitter. Refresh comes in through RefreshPage, and a change of the active item
 * through OfferPlacesFor; both end in that same choice.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Upright the pane is a page. Its lower part shows one thing at a time: an item that waits to be used, the places for the item under the
/// finger, the numbers of a companion, or the player's own words.
/// </summary>
public sealed partial class CharacterPortraitScreen
{
    private const float LowerTop = 768, LowerHeight = 430;

    private readonly Signboard _sign = new(Sign.Hero, "character_title");
    private readonly DescriptionView _description = new();
    private readonly Card _descriptionContainer = new();
    private readonly StatsView _companionStatsView = new();
    private readonly Tray _dropSlots = new(), _useItemContainer = new();
    private readonly ItemActionSlot _backpackSlot = new(DragDropArea.Backpack, 200), _blacksmithSlot = new(DragDropArea.UseWithBlacksmith, 200);
    private readonly Slot _useItemSlot = new(200);
    private readonly Caption _useItemText = new("", Sizes.Ribbon);
    private readonly Label _useItemHint = new Label { Role = Role.Quiet }.Centered();
    /// <summary>
    /// True while an item is in hand on the own screen. SetScreenMode resets it, so that a reopened
    /// page does not begin with the drop places.
    /// </summary>
    private bool _hasActiveItem;

    protected override StagePage UprightPage => StagePage.Left;

    /// <summary>
    /// The slot is a zero-based index. One beyond the end gives null, and so does any other area,
    /// and then nothing waits to be used.
    /// </summary>
    private Item? ItemToUse => Properties.UseItemFromArea switch
    {
        DragDropArea.Backpack => Own.OwnInventory.BaseBackpack.ElementAtOrDefault(Properties.UseItemFromSlot),
        DragDropArea.FortressChest => Own.OwnInventory.BackpackExtension.ElementAtOrDefault(Properties.UseItemFromSlot),
        _ => null
    };

    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        // These buttons were already placed by BuildLayout and are moved and resized here for the
        // upright page.
        _previous.At(200, 290, 88, 88);
        _next.At(660, 290, 88, 88);
        _swap.At(642, 572, 88, 88);
        stage.AddChild(_sign);
        _useItemSlot.CanDrop = false;
        _character.With(
            Lower(_descriptionContainer).With(_description.Fill(16, 26, 26, 20)),
            _companionStatsView.At(46, LowerTop + 40),
            Lower(_dropSlots).With(_backpackSlot.At(150, 90), _blacksmithSlot.At(498, 90)),
            Lower(_useItemContainer).With(_useItemText.At(24, 30, 800, 64), _useItemSlot.At(324, 112), _useItemHint.At(24, 336, 800, 56)));

        // The lower parts joined the group after the buttons and would otherwise lie over them.
        _actionButtons.Node.ToFront();

        static T Lower<T>(T part) where T : Component => part.At(50, LowerTop, 848, LowerHeight);
    }

    private void RefreshPage(Player player)
    {
        var calling = player.Character.Class;
        _sign.Text.TextID = player == Own ? "character_title" : CharacterLocaHelper.GetCallingTextID(player.Character);
        _sign.Sign = player == Own ? Sign.Hero : Signs.Of(calling);
        _blacksmithSlot.Active = Restrictions.BlacksmithUnlocked(GameModel);
        if (ShowsCompanion) _companionStatsView.SetStats(player, CurrentCompanion);
        // Has to come before ChooseLowerPart, which looks at the item in this slot.
        UpdateUseItemContainer();
        ChooseLowerPart();
        _description.Show(player);
    }

    private void UpdateUseItemContainer()
    {
        // Turns the index into the slot's number: index 0 becomes number 1.
        _useItemSlot.Setup(Properties.UseItemFromSlot + 1, ItemToUse, Properties.UseItemFromArea);
        // Without an item the old texts may stay, since ChooseLowerPart hides the container.
        if (_useItemSlot.Item is not { } item) return;
        _useItemText.TextID = item.Type == ItemType.Gem ? "use_gem" : item.Type.IsEquippable() ? "wear" : "use";
        _useItemHint.TextID = item.Type == ItemType.Gem ? "gem_drag_to_socket" : "item_drag_to_place";
    }

    /// <summary>
    /// Null means that nothing is in hand any more; both places then lose their mark and the page
    /// returns to numbers or words.
    /// </summary>
    private void OfferPlacesFor(Item? item)
    {
        _hasActiveItem = IsOwn && item != null;
        _backpackSlot.SetForItem(item, GameModel);
        _blacksmithSlot.SetForItem(item, GameModel);
        ChooseLowerPart();
        if (Player is { } player) _description.Show(player);
    }

    private void ChooseLowerPart()
    {
        // The first match wins: a waiting item stays in view even while another one is carried,
        // and the drop places come before a companion's numbers.
        Component chosen = _useItemSlot.Item != null ? _useItemContainer
            : _hasActiveItem ? _dropSlots
            : ShowsCompanion ? _companionStatsView : _descriptionContainer;
        foreach (var part in (ReadOnlySpan<Component>)[_useItemContainer, _dropSlots, _companionStatsView, _descriptionContainer])
            part.Shown = part == chosen;
        // Repeated on every choice, because SetScreenMode and OnActiveItemChanged may have hidden
        // the tooltip just before.
        if (_useItemSlot.Item is { } waiting) _inventory.ShowToolTip(waiting);
    }
}
