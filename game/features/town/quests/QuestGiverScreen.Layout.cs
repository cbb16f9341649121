using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class QuestGiverScreen
{
    private const int UnknownEpicItem = 10000;

    private readonly Tabs _tabs = new("", "", "");
    private readonly Speaker _guestView = new();
    private readonly Caption _title = new Caption("", Sizes.Ribbon).ToLeft();
    private readonly Paragraph _story = new();
    private readonly Amount _gold = new(Sign.Gold, "quest_gold"), _experience = new(Sign.Experience, "quest_experience"),
        _way = new(Sign.Clock, "quest_way");
    private readonly SlotFrame _item = new(114);
    private readonly ToolTip _itemTip = new();
    private readonly Note _found = new("quest_found"), _travel = new() { Wraps = true };
    private readonly WoodButton _mount = new("quest_hire_mount", Sign.Stable);
    private readonly MainButton _setOut = new("quest_set_out"), _beer = new("tavern_have_beer", Sign.Tavern);
    private readonly AdventureTime _thirst = new(hasNext: false);

    protected override Node BuildLayout()
    {
        _item.Node.Add(_itemTip);
        return Dialog.Large(_tabs.OnChange(Choose),
            [
                new Column(_title, new Scroller(_story).High(ScreenManager.IsPortrait ? 220 : 176)).Apart(0),
                new Column(new Columns(_gold, _experience, _way), new Line(_travel.Grows(), _found, _item).High(_item.Rect.Height))
            ],
            _mount.OnClick(HireMount), _setOut.OnClick(SetOut), _beer.OnClick(HaveBeer)).SpokenBy(_guestView).Over(_thirst).OfScene();
    }

    private void ShowGuest(int index)
    {
        _guestView.Face.Sprite = ContentManager.GetContent<TavernAssets>()?.QuestGiverPortraitSprites.ElementAtOrDefault(index)
            ?? SpriteProvider.DefaultSprite;
        (_guestView.Name.TextID, _guestView.Words.TextID) =
            (QuestLocaHelper.QuestGiverTitleTextID(index), QuestLocaHelper.QuestGiverTextTextID(index));
    }

    private void ShowTab(int index, Quest quest) => _tabs.Name(index,
        $"{TimeLocaHelper.LocalizeDurationWithIcon(quest.Duration, showMinuteZeros: true, showLeadingMinuteZero: false)}  "
        + $"{ResourceLocaHelper.LocalizeCoinsIconFirst(quest.Gold, showSilver: true)}");

    private void ShowQuest(Quest quest)
    {
        var (tavern, worn) = (GameModel.Tavern, GameModel.Players.Own.Inventory);
        _title.TextID = QuestLocaHelper.QuestTitleTextID(quest);
        _title.Color = QuestLocaHelper.IsHighStakesQuest(quest) ? Dye.Brick : Dye.Wine;
        _story.Text = QuestLocaHelper.QuestDescription(quest, $"{Roles.OnParchment.Link:X6}FF");
        _gold.Value = ResourceLocaHelper.LocalizeCoinsNoIcon(QuestBonuses.Enchant(quest.Gold, worn.IsEnchanted(ItemType.Ring)), showSilver: true);
        _gold.Color = ColorOf(tavern.IsGoldEvent, SpecialSubEvent.Gold);
        _experience.Value = QuestBonuses.Enchant(quest.XP, worn.IsEnchanted(ItemType.Helmet)).ToNumberString();
        _experience.Color = ColorOf(tavern.IsXPEvent, SpecialSubEvent.XP);
        _way.Value = TimeLocaHelper.LocalizeDuration(quest.Duration, showMinuteZeros: true, showLeadingMinuteZero: false);
        _way.Color = ColorOf(QuestBonuses.IsPetDay(GameModel), SpecialSubEvent.PetDay);
        ShowReasons();
        ShowItem(quest.Reward);
        _thirst.Preview(GameModel, quest);
    }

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
        bool hasItem = item is { Type: not ItemType.None };
        _item.Shown = hasItem;
        _found.Shown = hasItem;
        if (!hasItem) return;
        bool isUnknown = item!.RawPicIndex == UnknownEpicItem;
        _item.Rarity = isUnknown || item.IsEpic ? Rarity.Epic : item.IsLegendary ? Rarity.Legendary : Rarity.Plain;
        if (isUnknown)
        {
            _item.Thing = Artwork.Of(Sign.Chest);
            (_itemTip.ToolTipTextID, _itemTip.GetText) = ("epic_item", null);
            return;
        }
        ItemSprites.LoadItem(picture => _item.Thing = picture, item.Identifier);
        ItemToolTipHelper.SetItemToolTip(_itemTip, GameModel, item, compare: !ScreenManager.IsPortrait);
    }

    private static SKColorF ColorOf(bool isEvent, SpecialSubEvent which) => isEvent ? SpecialEventProvider.GetSubEventColor(which) : Caption.Cream;
}
