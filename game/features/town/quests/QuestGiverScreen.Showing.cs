/*
 * Paints the tavern's offers into the widgets. ShowGuest and ShowTab serve the whole set of
 * offers, while SetQuestInfos fills the page for the chosen one and passes on to ShowReasons,
 * ShowItem and the preview of the adventure time. Nothing is stored here but in the widgets, so
 * each call has to set or hide what an earlier quest left behind.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class QuestGiverScreen
{
    private void ShowGuest(int index)
    {
        // Without loaded assets, or with an index outside the list, the default sprite stands in.
        _guestView.Face.Sprite = ContentManager.GetContent<TavernAssets>()?.QuestGiverPortraitSprites.ElementAtOrDefault(index)
            ?? SpriteProvider.DefaultSprite;
        (_guestView.Name.TextID, _guestView.Words.TextID) =
            (QuestLocaHelper.QuestGiverTitleTextID(index), QuestLocaHelper.QuestGiverTextTextID(index));
    }

    private void ShowTab(int index, Quest quest) => _tabs.Name(index,
        $"{TimeLocaHelper.LocalizeDurationWithIcon(quest.Duration, showMinuteZeros: true, showLeadingMinuteZero: false)}  "
        + $"{Artwork.InText(Sign.Gold)} {ResourceLocaHelper.ShortenCoins(GoldOf(quest))}");

    /// <summary>
    /// The ring's share is added here, for the tab and the page alike, so both start from the same
    /// amount.
    /// </summary>
    private long GoldOf(Quest quest) => QuestPay.Enchant(quest.Gold, GameModel.Players.Own.Inventory.IsEnchanted(ItemType.Ring));

    private void SetQuestInfos(Quest quest)
    {
        var (tavern, worn) = (GameModel.Tavern, GameModel.Players.Own.Inventory);
        _title.TextID = QuestLocaHelper.QuestTitleTextID(quest);
        _title.Color = QuestLocaHelper.IsHighStakesQuest(quest) ? Dye.Brick : Dye.Wine;
        // X6 pads the link colour to six hex digits, and FF adds full opacity.
        _story.Text = QuestLocaHelper.QuestDescription(quest, $"{Roles.OnParchment.Link:X6}FF");
        _gold.Value = ResourceLocaHelper.LocalizeCoinsNoIcon(GoldOf(quest), showSilver: true);
        _gold.Color = ColorOf(tavern.IsGoldEvent, SpecialSubEvent.Gold);
        _experience.Value = QuestPay.Enchant(quest.XP, worn.IsEnchanted(ItemType.Helmet)).ToNumberString();
        _experience.Color = ColorOf(tavern.IsXPEvent, SpecialSubEvent.XP);
        _way.Value = TimeLocaHelper.LocalizeDuration(quest.Duration, showMinuteZeros: true, showLeadingMinuteZero: false);
        _way.Color = ColorOf(QuestBonuses.IsPetDay(GameModel), SpecialSubEvent.PetDay);
        ShowReasons();
        ShowItem(quest.Reward);
        _adventureThirstBar.Preview(GameModel, quest);
    }

    /// <summary>
    /// Gold and experience have a separate test and hand over a function for their texts. The way
    /// has no such test: its text is built at once, and its length decides. It is finished text and
    /// no text ID, hence UseText.
    /// </summary>
    private void ShowReasons()
    {
        Explain(_gold.ToolTip, QuestBonuses.HasGold(GameModel), "quest_gold_bonuses", () => QuestBonuses.OfGold(GameModel));
        Explain(_experience.ToolTip, QuestBonuses.HasExperience(GameModel), "quest_experience_bonuses", () => QuestBonuses.OfExperience(GameModel));
        string ofTime = QuestBonuses.OfTime(GameModel);
        (_way.ToolTip.Enabled, _way.ToolTip.UseText, _way.ToolTip.ToolTipTextID) = (ofTime.Length > 0, true, ofTime);
    }

    private static void Explain(ToolTip tip, bool hasBonus, string textID, Func<string[]> values) =>
        (tip.Enabled, tip.ToolTipTextID, tip.GetValues) = (hasBonus, textID, values);

    private void ShowItem(Item? item)
    {
        // The pattern fails for null as well as for an item of type None, so past the return below
        // the item can't be null.
        bool hasItem = item is { Type: not ItemType.None };
        _item.Shown = hasItem;
        _found.Shown = hasItem;
        if (!hasItem) return;
        // Each quest shown adds new pictures to the same button, and without this they would pile
        // up.
        _item.Node.DestroyChildren();
        // Invisible, but it takes hits, so the whole square reacts and not just the drawn part.
        _item.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill());
        if (item!.RawPicIndex == RandomEpicRawPicIndex)
        {
            _item.With(new SlotFrame(ItemSize) { Rarity = Rarity.Epic, Thing = Artwork.Of(Sign.Chest) });
            (_itemTip.ToolTipTextID, _itemTip.GetText, _itemTip.Enabled) = ("epic_item", null, true);
            return;
        }
        _item.With(new ItemView(item, ItemSize));
        ItemToolTipHelper.SetItemToolTip(_itemTip, GameModel, item, compare: !ScreenManager.IsPortrait,
            forceShowBlacksmithValues: Restrictions.BlacksmithUnlocked(GameModel));
    }

    private static SKColorF ColorOf(bool isEvent, SpecialSubEvent which) => isEvent ? SpecialEventProvider.GetSubEventColor(which) : Caption.Cream;
}
