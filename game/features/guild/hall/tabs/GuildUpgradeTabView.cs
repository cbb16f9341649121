/*
 * Shows one card each for the treasure and the instructor skill, with the bonus, the player's
 * share and a button to pay for more. SetSkills hands the guild's and the player's numbers to both
 * nested Skill objects. Each Skill keeps the levels and tooltip values of its last Show, and a
 * click works from those, so SetSkills has to run again once a level has changed.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What members give to the treasure and to the instructor, and what the guild gets out of it.</summary>
public sealed class GuildUpgradeTabView : Component
{
    private readonly Skill _treasure = new(GroupSkill.Treasure, "guild_treasure"), _instructor = new(GroupSkill.Instructor, "guild_instructor");

    public GuildUpgradeTabView() => this.With(GuildCard.Pair(_treasure.Card, _instructor.Card));

    private static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void SetSkills(Guild ownGuild)
    {
        var own = GameModel.Players.Own;
        // The content may be null. Both pictures then get a null sprite, and the numbers are shown
        // all the same.
        var sprites = ContentManager.GetContent<GuildSprites>();
        (_treasure.Picture.Sprite, _instructor.Picture.Sprite) = (sprites?.Treasure, sprites?.Instructor);
        _treasure.Show(ownGuild, ownGuild.TreasureSkill, own.GoldSkill,
            Price.Coins(own.TreasurySkillPriceCoins) + Price.Mushrooms(own.TreasurySkillPriceMushrooms));
        _instructor.Show(ownGuild, ownGuild.InstructorSkill, own.XPSkill,
            Price.Coins(own.InstructorSkillPriceCoins) + Price.Mushrooms(own.InstructorSkillPriceMushrooms));
    }

    private sealed class Skill
    {
        private readonly GroupSkill _skill;
        private readonly Label _bonus;
        private readonly Note _share = new("guild_skill_share");
        private readonly SmallButton _upgrade = new();

        private long _ownLevel, _guildLevel;
        /// <summary>
        /// Replaced as a whole by each Show; empty before the first one.
        /// </summary>
        private string[] _values = [];

        /// <param name="textID">Of its name. Those of its other texts begin alike.</param>
        public Skill(GroupSkill skill, string textID)
        {
            _skill = skill;
            _bonus = new(textID + "_bonus", Sizes.Heading) { Role = Role.Good };
            _upgrade.Show("improve", "");
            Card = new([Picture], _share, _bonus, _upgrade.OnClick(OnUpgradeClicked)) { Title = { TextID = textID } };
            var table = LocaSettings.None with { PreProcess = GuildTabHelper.AdjustUpgradeText };
            // The lambda reads the field _values, not a copy, so the tooltip follows the latest
            // Show without being built again.
            Card.Face.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize(textID + "_info", table, _values) });
        }

        public Image Picture { get; } = new();
        public GuildCard Card { get; }

        public void Show(Guild guild, int guildLevel, long ownLevel, Price price)
        {
            (_guildLevel, _ownLevel) = (guildLevel, ownLevel);
            long raids = GuildSkills.CountRaids(guild.RaidLevel), points = GuildSkills.GetPoints(guild.RaidLevel, guildLevel);
            // At most one decimal, with the decimal sign of the player's culture: 12.5 stays 12.5,
            // and 12.0 becomes 12.
            string percent = GuildSkills.GetPercent(points).ToString("0.#", LocaProvider.CurrentCultureInfo);
            // The order is what the tooltip's text relies on: own level, raids, points,
            // percentage.
            _values = [ownLevel.ToNumberString(), raids.ToNumberString(), points.ToNumberString(), $"+{percent}%".MakeGreen()];
            _bonus.SetValues(percent);
            _share.SetValues(ownLevel.ToNumberString(), points.ToNumberString());
            _upgrade.Price = price;
            // This looks at the player's own level and price, whereas the dialog in
            // OnUpgradeClicked depends on the guild's level. The empty text stands for no
            // hindrance.
            _upgrade.Hindrance = price.IsFree || ownLevel >= GuildSkills.Highest ? LocaProvider.Localize("guild_skill_maxed_out_already_text") : "";
            _upgrade.Interactable = guild.OwnMember?.HasJoined == true;
        }

        private void OnUpgradeClicked()
        {
            // Once the guild's skill has reached the highest level, paying on needs an OK first.
            // The player's own level plays no part in this choice.
            if (_guildLevel < GuildSkills.Highest) Increase();
            else new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "guild_skill_maxed_out_already_title", OkTextID = "ignore", ForceShowCancelButton = true, OKAction = Increase,
                Picture = Picture.Sprite,
                Message = $"{LocaProvider.Localize("guild_skill_maxed_out_already_text")}\n\n{LocaProvider.Localize("costs")}: {_upgrade.Price}"
            }).Execute();
        }

        private void Increase() => GuildInfoScreen.Current?.Ask(_upgrade, new GroupSkillIncreaseRequest(_skill, (int)_ownLevel));
    }
}
