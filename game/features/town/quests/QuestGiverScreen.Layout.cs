using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class QuestGiverScreen
{
    private const int UnknownEpicItem = 10000;

    private readonly Tabs _tabs = new("", "", "");
    private readonly Image _face = new();
    private readonly Caption _name = new(), _title = new Caption("", 46).ToLeft();
    private readonly Paragraph _words = new("", Sizes.Note) { Role = Role.Quiet }, _story = new("", 34);
    private readonly Amount _gold = new(Sign.Gold, "quest_gold"), _experience = new(Sign.Experience, "quest_experience"),
        _way = new(Sign.Clock, "quest_way");
    private readonly SlotFrame _item = new(132);
    private readonly ToolTip _itemTip = new();
    private readonly Note _found = new("quest_found"), _travel = new();
    private readonly WoodButton _mount = new("quest_hire_mount", Sign.Stable);
    private readonly MainButton _setOut = new("quest_set_out"), _beer = new("tavern_have_beer", Sign.Tavern);
    private readonly AdventureTime _thirst = new(hasNext: false);

    private readonly Image _rule = new() { Color = Dye.Brass.WithAlpha(130) };
    private readonly PictureFrame _portrait;
    private readonly Scroller _storyRoom;

    public QuestGiverScreen() => (_portrait, _storyRoom) = (new PictureFrame(_face), new Scroller(_story));

    /// <summary>A face with its words at the left, and one quest after the other at the right.</summary>
    protected override Node BuildLayout()
    {
        _item.Node.Add(_itemTip);
        return Dialog.Large(new Parchment(
            _portrait.At(74, 66, 340, 340),
            _name.At(44, 418, 400, 50), _words.Centered().At(64, 474, 360, 330),
            _rule.At(468, 70, 3, 740),
            _title.At(512, 60, 1130, 60), _storyRoom.At(512, 128, 1110, 226),
            _gold.At(512, 376), _experience.At(796, 376), _way.At(1080, 376), _item.At(1380, 376), _found.At(1528, 376, 140, 132),
            _travel.At(512, 562, 1100, 44),
            _mount.At(512, 668, 400, 100).OnClick(() => new OpenStableCommand(forceStable: true).Execute()),
            _setOut.At(1146, 658, 496, 124).OnClick(SetOut), _beer.At(1146, 658, 496, 124).OnClick(HaveBeer),
            new Tool(Sign.Close).At(1660, -30).OnClick(OnCloseClicked)))
        .Under(_tabs.OnChange(Choose), left: 470, width: 1130).OfScene()
        .With(_thirst.At(AdventureTime.Left, AdventureTime.Top));
    }

    private void ShowGuest(int index)
    {
        _face.Sprite = ContentManager.GetContent<TavernAssets>()?.QuestGiverPortraitSprites.ElementAtOrDefault(index) ?? SpriteProvider.DefaultSprite;
        (_name.TextID, _words.TextID) = (QuestLocaHelper.QuestGiverTitleTextID(index), QuestLocaHelper.QuestGiverTextTextID(index));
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
