/*
 * Decides for whom the witch reads her scrolls and which of them can be clicked. A change of
 * wearer comes from the event bus, from the button or from Refresh, and passes through
 * OnCompanionChanged, which settles the wearer first and then redraws the scrolls for that
 * inventory. The portrait screen, where there is one, has the last word on who is chosen. A
 * confirmed click comes back from the view to EnchantItem, which sends the command.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Her scrolls, and whose equipment she reads them to.</summary>
public sealed partial class WitchScreen
{
    private const int Wearers = 5;

    private CompanionType _currentCompanionType;

    private static CharacterPortraitScreen? Portrait =>
        ScreenManager.Instance?.GetScreen<CharacterScreenProperties>(ScreenType.CharacterPortrait, searchInSubscreens: true)
            as CharacterPortraitScreen;

    /// <summary>
    /// Limits the companions only; the player and the doll may have any type enchanted that they
    /// wear.
    /// </summary>
    private static bool CanCompanionEnchantType(ItemType type) => type is ItemType.Weapon or ItemType.Gloves;

    private void OnCompanionChanged(CompanionType type)
    {
        UpdateCurrentCompanion(type);
        UpdateScrolls();
    }

    /// <summary>Whom the portrait beside her shows counts first.</summary>
    private void UpdateCurrentCompanion(CompanionType type)
    {
        _currentCompanionType = Portrait?.CurrentCompanion ?? type;
        UpdateCompanionButton();
    }

    private void OnCompanionButtonClicked()
    {
        // With the doll alone the button switches between two wearers. With companions alone it
        // counts modulo 4, so 3 is followed by 0 and the number 4 is passed over; with both, 3
        // leads to 4 and then to 0. The last case also takes in having neither, but then the
        // button is hidden.
        var next = (Restrictions.HasCompanions(GameModel), Restrictions.HasDoll(GameModel)) switch
        {
            (false, true) => _currentCompanionType == CompanionType.Doll ? CompanionType.Player : CompanionType.Doll,
            (true, false) => (CompanionType)(((int)_currentCompanionType + 1) % (Wearers - 1)),
            _ => (CompanionType)(((int)_currentCompanionType + 1) % Wearers)
        };
        // Must come before OnCompanionChanged, which reads the portrait again and would otherwise
        // take the old wearer back from it.
        Portrait?.CurrentCompanion = next;
        OnCompanionChanged(next);
    }

    private void UpdateCompanionButton()
    {
        _switchCompanionButton.Shown = ScreenManager.IsPortrait && (Restrictions.HasCompanions(GameModel) || Restrictions.HasDoll(GameModel));
        bool isPlayer = _currentCompanionType == CompanionType.Player;
        _wearerFace.Sprite = isPlayer ? IconProvider.CharacterIcon : ContentManager.GetContent<CompanionSprites>()?.Of(_currentCompanionType);
        _wearerName.Text = isPlayer ? LocaProvider.Localize("witch_for_me") : CompanionPortrait.NameOf(_currentCompanionType);
    }

    private void UpdateScrolls()
    {
        var area = _currentCompanionType.GetDragDropArea();
        // Without an inventory for this wearer, the price and the scrolls keep what they showed
        // before.
        if (PlayerHelper.GetActiveInventory(GameModel, area) is not { } worn) return;
        bool isCompanion = _currentCompanionType is not (CompanionType.Player or CompanionType.Doll);
        _price.Text = Shop.UnlockedScrolls == 0 ? LocaProvider.Localize("witch_none_written") : LocaProvider.Localize("witch_price_each",
            ResourceLocaHelper.ToGoldCostNumberString(Shop.WitchPrice, GameModel.Ressources.Coins >= Shop.WitchPrice));
        foreach (var (i, view) in _scrolls.Index())
        {
            var scroll = Shop.Scrolls.ElementAtOrDefault(i);
            // A scroll counts as written once it has a CookDate above 0. Places beyond the end of
            // Shop.Scrolls give null and are hidden in the same way.
            view.Shown = scroll is { CookDate: > 0 };
            if (scroll is not { CookDate: > 0 }) continue;
            (view.HasEnchantedItem, view.HasItemInInventory) = (worn.IsEnchanted(scroll.Type), !worn.IsEmpty(scroll.Type));
            // Reads the two flags set just before. Gold plays no part: a scroll that is too dear
            // can still be clicked, and the refusal arrives in OnEnchantItemError.
            view.Interactable = view.HasItemInInventory && !view.HasEnchantedItem && (!isCompanion || CanCompanionEnchantType(scroll.Type));
            (view.EnchantmentPrice, view.Area) = (Shop.WitchPrice, area);
            // Stays last, because the setter draws from the flags, the price and Interactable as
            // they are at that moment.
            view.Scroll = scroll;
        }
    }

    private void EnchantItem(int index, DragDropArea area) => Ask(new WitchEnchantItemCommand(index, area, OnEnchantItemSuccess, OnEnchantItemError));

    private static void OnEnchantItemSuccess() => WitchSoundHelper.PlayEnchanted();

    private void OnEnchantItemError(string error)
    {
        // Only the lack of gold is told here, as a floating text over the rack.
        if (error != "need more gold") return;
        FloatingTextManager.CreateLocalized(_rack, "floating_error_need_more_gold")?.Text.Color = ColorProvider.FontColors.Red;
    }
}
