/*
 * Fills the guild page's pet tab from a guild: the pet with its skill, and the hydra with its
 * fight button. SetInfo redraws everything, but goes past the visibility switches only for the
 * player's own guild. Between those calls Frame rewrites just the fight button, when the waiting
 * time has changed. Upgrade and fight clicks send their request through GuildInfoScreen.Current
 * together with the button concerned, and do nothing while no such screen is current.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pet of the guild, and the hydra that it fights once a day for every member.</summary>
public sealed partial class GuildPetTabView : Component, IFrameStep
{
    /// <summary>
    /// Starts at -1 so that the first Frame differs from a wait of 0 seconds and writes the button
    /// too.
    /// </summary>
    private long _secondsShown = -1;

    private static GameModel GameModel => GameModelManager.CurrentGameModel;
    private static OwnPlayer Own => GameModel.Players.Own;

    public bool CanFight => _content.Shown && _attackButton.IsInteractable;

    public void SetInfo(Guild? guild)
    {
        bool canHavePet = guild?.CanHaveGuildPet == true;
        _requirements.Shown = !canHavePet;
        _content.Shown = canHavePet;
        // Off until ShowHydra decides. For another guild the method returns below, and the button
        // stays off.
        _attackButton.Interactable = false;
        if (guild is not { IsOwnGuild: true }) return;
        SetGuildPet(guild);
        SetGuildPetSkillCost();
        ShowHydra(guild);
    }

    public void Frame()
    {
        if (Own.HydraFightSecondsLeft != _secondsShown) ShowWait();
    }

    private void SetGuildPet(Guild guild)
    {
        bool hasPet = guild.PetID > 0, isLeader = guild.OwnMember?.Rank == GuildRankType.Leader;
        // Pet IDs count from 1: ID 1 gives Pet.FirstMonster itself, ID 3 the second monster after
        // it. Without a pet the index is 0.
        int monster = hasPet ? Pet.FirstMonster + guild.PetID - 1 : 0;
        long level = Math.Max(1, Own.OwnPetLevel);
        MonsterSprites.Load(_guildPet, monster);
        MonsterBackgroundSprites.Load(_guildPetBackground, monster, GameModel, 0, FightType.None, 0, isReplay: false);
        _guildPet.Shown = _guildPetBackground.Shown = hasPet;
        _petSelectButton.Shown = isLeader;
        _petSelectButton.Interactable = isLeader && GameModel.Pets.Own.HasLevel100Pet;
        _petCard.Title.Text = hasPet
            ? $"{NameOf(monster)} ({Math.Min(level, guild.MaxPetLevel).ToNumberString()})"
            : LocaProvider.Localize("guild_no_pet");
        // hasPet and isLeader are captured as they are now, while the attributes are read from the
        // guild when the tooltip asks. A new rank or a first pet needs another SetInfo.
        _guildPetToolTip.GetText = () => hasPet ? Describe(guild, isLeader) : LocaProvider.Localize(WhyNoPet(isLeader));
        string shown = level.ToNumberString();
        _guildPetSkillText.TextID = hasPet ? "guild_pet_skill" : "guild_pet_skill_alone";
        // Red while the player is below the guild's limit: 40 of 55 is red, 55 or 60 is plain. The
        // title and the bar cap the level instead, so 60 counts as 55 there.
        _guildPetSkillText.SetValues(Own.OwnPetLevel < guild.MaxPetLevel ? shown.MakeRed() : shown, $"{guild.MaxPetLevel}", "");
        // With a MaxPetLevel of 0 the bar still runs to 1 and stands at 0.
        _guildPetSkillBar.Max = Math.Max(1, guild.MaxPetLevel);
        _guildPetSkillBar.Value = Math.Min(level, guild.MaxPetLevel);
    }

    private static string WhyNoPet(bool isLeader) => !isLeader ? "guild_no_pet_label_other"
        : GameModel.Pets.Own.HasLevel100Pet ? "guild_no_pet_label_leader"
        : "guild_no_pet_label_leader_need_level_100";

    private static string Describe(Guild guild, bool isLeader)
    {
        var attributes = guild.PetAttributes.Select((value, i) => $"{LocaProvider.Localize($"attribute_{i + 1}")}: {value.ToNumberString()}");
        return string.Join('\n', attributes) + (isLeader ? LocaProvider.Localize("change_guild_pet") : "");
    }

    private void SetGuildPetSkillCost()
    {
        var (coins, mushrooms) = (Own.GuildPetSkillPriceCoins, Own.GuildPetSkillPriceMushrooms);
        // Both prices must be below 1 to count as complete, because && binds before ||. The
        // highest level is enough by itself.
        bool isComplete = coins < 1 && mushrooms < 1 || Own.OwnPetLevel >= PetLevels.HighestOfGuild;
        _guildPetUpgradeButton.Shown = !isComplete;
        _guildPetCompleted.Shown = isComplete;
        _guildPetUpgradeButton.Price = Price.Coins(coins) + Price.Mushrooms(mushrooms);
        _guildPetUpgradeButton.Interactable = GameModel.Guilds.Own?.OwnMember?.HasJoined == true && !isComplete;
    }

    private void ShowHydra(Guild guild)
    {
        _hydraLifeBar.Value = guild.HydraLifePercent;
        _hydraLifeBar.Text.Text = LocaProvider.Localize("guild_life_percent", $"{guild.HydraLifePercent}");
        _hydraCard.Title.Text = NameOf(guild.HydraID);
        MonsterSprites.Load(_hydra, guild.HydraID);
        MonsterBackgroundSprites.Load(_hydraBackground, guild.HydraID, GameModel, 0, FightType.None, 0, isReplay: false);
        foreach (var hint in _hydraToolTips) hint.Enabled = guild.HydraLevel < GuildFights.Hydras;
        // Turns battles left into battles fought: 1 left gives 0 of 1, 0 left gives 1 of 1. The
        // clamp keeps 2 left from showing -1.
        _fightsToday.SetValues($"{Math.Clamp(1 - Own.GuildPetBattlesLeft, 0, 1)}", "1");
        _attackButton.Interactable = guild.PetID > 0 && Own.CanFightHydraToday;
        ShowWait();
    }

    /// <summary>Who cannot wait pays.</summary>
    private void ShowWait()
    {
        // Remembered before anything is drawn, so Frame stays quiet until the seconds change
        // again.
        _secondsShown = Own.HydraFightSecondsLeft;
        if (_secondsShown >= 1 && Own.CanFightHydraToday)
            _attackButton.Show("nav_mushroom_time_hint", TimeLocaHelper.LocalizeDuration(_secondsShown));
        else if (_attackButton.TextID != "fight_free") _attackButton.Show("fight_free");
    }

    private static string NameOf(int monster) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(monster), LocaSettings.FirstPart);

    private void OnUpgradePetSkillClicked()
    {
        // Without an own guild the limit is null and the comparison false, so the dialog opens.
        // Its OK runs the same Increase as the direct way.
        if (Own.OwnPetLevel < GameModel.Guilds.Own?.MaxPetLevel) Increase();
        else new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "guild_pet_maxed_out_already_title", ContentTextID = "guild_pet_maxed_out_already_text", OkTextID = "guild_pet_ignore",
            ForceShowCancelButton = true, OKAction = Increase, Sign = Sign.Pet
        }).Execute();
    }

    /// <summary>
    /// Sends the level the player has now, not the one he wants. After the dialog it is read when
    /// OK is pressed.
    /// </summary>
    private void Increase() =>
        GuildInfoScreen.Current?.Ask(_guildPetUpgradeButton, new GroupSkillIncreaseRequest(GroupSkill.Pet, (int)Own.OwnPetLevel));

    private void OnPetSelectClicked()
    {
        if (_petSelectButton.IsInteractable)
            new OpenDialogAction<NullScreenProperties>(ScreenType.GuildPetSelect, NullScreenProperties.Properties).Execute();
    }

    public void FightByKey()
    {
        if (_attackButton.TakesKey()) OnPetsBattleClicked();
    }

    private void OnPetsBattleClicked() => GuildInfoScreen.Current?.Ask(_attackButton, new EnterGuildPetsCommand());
}
