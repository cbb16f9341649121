/*
 * Shows two panels, one for each guild skill, in which a member sees levels and gains and can pay
 * to raise his own level. SetSkills feeds both from the guild and the own player, and has to be
 * called again when levels or prices change, since Skill keeps the numbers of the last Show. A
 * click goes through OnUpgradeClicked to Increase, which sends the level last shown; the answer
 * then reports the own guild as changed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What members give to the treasure and to the instructor, and what the guild gets out of it.</summary>
public sealed class GuildUpgradeTabView : Component
{
    private const int BestGuildSkill = 500, RaidsThatCount = 50, BonusOfRaid = 10;
    private const double ShareOfBonus = 0.2;

    private readonly Skill _treasure, _instructor;

    public GuildUpgradeTabView()
    {
        _treasure = new(GroupSkill.Treasure, "guild_treasure_info");
        _instructor = new(GroupSkill.Instructor, "guild_instructor_info");
        this.With(new Panel().Holding(_treasure.High(0).Grows(), _instructor.High(0).Grows()).Fill());
    }

    private static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void SetSkills(Guild ownGuild)
    {
        var own = GameModel.Players.Own;
        _treasure.Show(ownGuild, ownGuild.TreasureSkill, own.GoldSkill, own.TreasurySkillPriceCoins, own.TreasurySkillPriceMushrooms);
        _instructor.Show(ownGuild, ownGuild.InstructorSkill, own.XPSkill, own.InstructorSkillPriceCoins, own.InstructorSkillPriceMushrooms);
    }

    private sealed class Skill : Component
    {
        private readonly GroupSkill _skill;
        private readonly Paragraph _text = new("", 30);
        private readonly Tool _upgrade = new(Sign.Plus, 88);
        private readonly ToolTip _toolTip = new();

        private long _ownLevel, _guildLevel, _coins, _mushrooms;

        public Skill(GroupSkill skill, string textID)
        {
            _skill = skill;
            // Costs is worked out anew whenever the text is processed, so it follows the prices of
            // the last Show.
            _text.Settings = LocaSettings.None with { PreProcess = text => GuildTabHelper.AdjustUpgradeText(text + Costs) };
            _text.TextID = textID;
            _upgrade.Node.Add(_toolTip);
            var corner = new Line(Flow.Spring(), _upgrade.OnClick(OnUpgradeClicked)).AtTop();
            this.With(new Tray(_text.Fill(24, 16, 16, 12), corner.Fill(Gap.Row)).Fill());
        }

        private Price Cost => Price.Coins(_coins) + Price.Mushrooms(_mushrooms);
        private string Costs => Cost.IsFree ? "" : "|" + LocaProvider.Localize("improve", "<pos=240>" + Cost.NotOwed);

        public void Show(Guild guild, int guildLevel, long ownLevel, long coins, long mushrooms)
        {
            (_guildLevel, _ownLevel, _coins, _mushrooms) = (guildLevel, ownLevel, coins, mushrooms);
            // Raid level 12 and guild level 340 give 12 * 10 + 340 = 460, shown with its share of
            // 92; raid levels above 50 add nothing more.
            long raids = Math.Min(guild.RaidLevel, RaidsThatCount), bonus = raids * BonusOfRaid + guildLevel;
            _text.SetValues($"{ownLevel}", $"{raids}", $"{bonus}", (bonus * ShareOfBonus).ToString("0.#", LocaProvider.CurrentCultureInfo));
            bool isFree = coins < 1 && mushrooms < 1;
            _toolTip.GetText = () =>
                isFree ? LocaProvider.Localize("guild_skill_maxed_out_already_text") : LocaProvider.Localize("improve", $" ({Cost})");
            // Cost reads the fields set at the top, so they must be stored first. Two prices below
            // 1 count as maxed out, and without an own member the comparison with true fails, so
            // the button stays off.
            _upgrade.Interactable = guild.OwnMember?.HasJoined == true && !isFree && ownLevel < BestGuildSkill && !Cost.IsTooDear;
        }

        private void OnUpgradeClicked()
        {
            // At guild level 500 a member below 500 can still pay, but only after confirming.
            if (_guildLevel < BestGuildSkill)
            {
                Increase();
                return;
            }
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "guild_skill_maxed_out_already_title", OkTextID = "ignore", ForceShowCancelButton = true, OKAction = Increase,
                Message = $"{LocaProvider.Localize("guild_skill_maxed_out_already_text")}\n\n{LocaProvider.Localize("costs")}: {Cost.NotOwed}"
            }).Execute();
        }

        private void Increase() => GuildInfoScreen.Current?.Ask(_upgrade,
            new GroupSkillIncreaseRequest(_skill, (int)_ownLevel) { ResponseAction = _ => GameModel.Guilds.Own?.Changed() });
    }
}
