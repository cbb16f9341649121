/*
 * Holds the tour's list of stops: which screens are visited, in which order and by what steps. An
 * entry joins a screen type to a way that opens it, and may add moments, which carry a label,
 * mostly a number, and often an action that goes on from the open screen. Short ways are written
 * in place as game commands; longer ones live in the helper classes for fights, fortress, guild,
 * mail and the like. Building the list runs none of these steps, so they meet the game that is
 * current when they are called.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.App.Tour;

/// <summary>The way to every screen, in the order in which the tour visits them.</summary>
internal static class TourStops
{
    /// <summary>
    /// A screen type does not identify an entry: Shop, Fight, PreDungeonScreen and FeatureUnlock
    /// stand here twice with different ways. Moments build on one another, so their order counts.
    /// The inbox goes through tabs 1 and 2, returns to 0 for the letters and then answers one; Work
    /// has its long waits of 1800 and 1900 before End is pressed. PetDungeon and Work open their
    /// screen from a ResponseAction, so that the request is answered first. GuildMemberList uses
    /// the same command as GuildInfo, because the list is a subscreen of the guild screen. Entries
    /// marked IsBeforeHero must not rely on a hero in their ways.
    /// </summary>
    public static IReadOnlyList<TourStop> All { get; } =
    [
        new(ScreenType.RegisterSelectClassScreen, () => new OpenRegisterSelectClassAction().Execute(), new Moment("a moment later", 0.3)) { IsBeforeHero = true },
        new(ScreenType.RegisterSelectLookScreen, () => new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute()) { IsBeforeHero = true },
        .. TourAccounts.Stops,
        new(ScreenType.ServerStartOverlay, () => TourWorlds.WaitBefore(new OpenServerStartOverlayScreen()), new Moment("it opens", 2, TourWorlds.Begin)) { IsBeforeHero = true },
        new(ScreenType.ServerStartIngame, () => TourWorlds.WaitBefore(new OpenTownCommand()), new Moment("it opens", 2, TourWorlds.Begin)),
        new(ScreenType.Town, () => new OpenTownCommand().Execute(), new Moment("chat", Do: TourTalk.Begin), new Moment("quiet", Do: TourTalk.End)),
        new(ScreenType.Character, () => new OpenCharacterCommand { ForceCharacter = true }.Execute(),
            [new("thing", 1, TourThings.LookAtFirst), new("companion", 0.6, TourThings.ShowCompanion), new("chest", 0.4, TourThings.OpenChest)]),
        new(ScreenType.Shop, () => new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute()),
        new(ScreenType.Shop, () => new OpenShopCommand(ShopType.Magic, shopOnly: true).Execute()),
        new(ScreenType.Blacksmith, () => new OpenBlacksmithCommand().Execute(), [new("thing", 1, TourThings.LookAtFirst)]),
        new(ScreenType.BlacksmithActionDialog, () => TourThings.OpenSmithy(DragDropArea.BlacksmithUpgradeItem)),
        new(ScreenType.BlacksmithLookDialog, () => TourThings.OpenSmithy(DragDropArea.BlacksmithLook)),
        new(ScreenType.BlacksmithRuneDialog, () => TourThings.OpenSmithy(DragDropArea.BlacksmithRunes)),
        new(ScreenType.Witch, () => new OpenWitchCommand().Execute()),
        new(ScreenType.Stable, () => new OpenStableCommand(forceStable: true).Execute()),
        new(ScreenType.Arena, () => new OpenArenaCommand(ScreenType.Arena).Execute()),
        new(ScreenType.PvPPrefightDialog, TourFights.LookAtOpponent),
        new(ScreenType.MonsterPortrait, () => new ShowMonsterCommand("22", HarnockAndZindle.BattleModel.FightType.Quest, ScreenPosition.Left).Execute()),
        new(ScreenType.HallOfFame, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.Heroes).Execute(),
            new Moment("guilds", 0.6, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.Guilds).Execute())),
        new(ScreenType.GlobalHallOfFame, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.GlobalHeroes).Execute()),
        new(ScreenType.GuildInfo, () => new OpenOwnGuildCommand().Execute(), [new("skills", 1, () => TourGuild.ShowTab(1)), new("pets", 1, () => TourGuild.ShowTab(2)), new("arms", 0.5, TourGuild.Paint), new("member", 1, TourGuild.LookAtMember), new("other", 1, TourGuild.LookAtOther)]),
        new(ScreenType.GuildMemberList, () => new OpenOwnGuildCommand().Execute()),
        new(ScreenType.GuildFound, () => new OpenGuildFinderCommand("int").Execute()),
        new(ScreenType.GuildPetSelect, () => new OpenDialogAction<NullScreenProperties>(ScreenType.GuildPetSelect, NullScreenProperties.Properties).Execute()),
        new(ScreenType.Inbox, () => new OpenInboxCommand(InboxScreenMode.Inbox).Execute(),
            [new("fights", 1, () => TourMail.ShowTab(1)), new("friends", 1, () => TourMail.ShowTab(2)), new("letters", 1, () => TourMail.ShowTab(0)), new("answer", 1, TourMail.Answer)]),
        new(ScreenType.Mail, () => new OpenMailCommand(MailScreenMode.Create).Execute()),
        new(ScreenType.NewSystemMessage, TourMail.BringNews),
        new(ScreenType.HTML, () => LinkHandler.OpenLegalUrl("terms")),
        new(ScreenType.VideoPlayer, () => new OpenScreenAction<VideoPlayerProperties>(ScreenType.VideoPlayer, new("dungeon", null)).Execute()) { IsBrief = true },
        new(ScreenType.FeatureLocked, () => new OpenFeatureLockedAction("no_witch_title", "no_witch_text").Execute()),
        new(ScreenType.CharacterPortrait, TourHero.ShowAsOthersSeeHim),
        new(ScreenType.CharacterStats, TourHero.ShowAsOthersSeeHim),
        new(ScreenType.RemovePotionDialog, TourHero.PourPotionAway),
        new(ScreenType.PlayerSelect, TourHero.ChooseAmongThree, new Moment("many", Do: TourHero.ChooseAmongMany)) { IsBeforeHero = true },
        new(ScreenType.AutoLogin, static () => new AutoLoginAction(TourHero.Other(0)).Execute()) { IsBeforeHero = true, IsBrief = true },
        new(ScreenType.Fight, TourFights.Quest, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.Fight, TourFights.Arena, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.DungeonsOverview, () => new OpenDungeonsOverviewCommand().Execute(), new Moment("next", 1, TourFights.Right)),
        new(ScreenType.Dungeons, () => new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default).Execute(),
            [new("fight", 3, TourFights.End), new("won", 1.6, TourFights.End), new("after", 1.6, TourFights.End)]),
        new(ScreenType.Dungeon, () => new OpenDungeonsCommand(shadow: true, DungeonType.None, DungeonScreenMode.Default).Execute()),
        new(ScreenType.PreDungeonScreen, () => new OpenPreDungeonScreenCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default).Execute()),
        new(ScreenType.PreDungeonScreen, () => new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default).Execute()),
        new(ScreenType.ElementUnlock, () => new OpenElementUnlockScreenCommand(new(HarnockAndZindle.Models.UnlockType.Dungeon, 3), null).Execute()),
        new(ScreenType.PetDungeon, () => new PlayerGetPetsRequest
        {
            ResponseAction = _ => new OpenScreenAction<PetDungeonScreenProperties>(ScreenType.PetDungeon, new(HarnockAndZindle.PetsModel.PetType.Fire, 61), userTriggered: true).Execute()
        }.Execute()),
        new(ScreenType.Fortress, () => new OpenFortressCommand(forceFortress: true).Execute()),
        new(ScreenType.FortressBuildingInfoDialog, () => TourFortress.LookAt(BuildingType.Quarry), [new("mine", 1, () => TourFortress.LookAt(BuildingType.GemMine)), new("begun", 1, () => TourFortress.Build(BuildingType.Academy))]),
        new(ScreenType.FortressTrainUnitsDialog, () => TourFortress.Train(UnitType.Soldier)),
        new(ScreenType.FortressUnitUpgradeDialog, () => TourFortress.Open(ScreenType.FortressUnitUpgradeDialog)),
        new(ScreenType.MineSearchDialog, () => TourFortress.Open(ScreenType.MineSearchDialog), new Moment("begun", 1, TourFortress.SearchGems)),
        new(ScreenType.HallOfKnightsDialog, () => TourFortress.Open(ScreenType.HallOfKnightsDialog)),
        new(ScreenType.SecretResourceDepotDialog, TourFortress.OpenDepot),
        new(ScreenType.FortressAttack, () => new OpenFortressAttackScreen().Execute(), new Moment("soldiers", 1, TourFortress.ChooseSoldiers)),
        new(ScreenType.ToDo, () => new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties).Execute()),
        new(ScreenType.Wheel, () => new OpenWheelCommand(ScreenType.Wheel).Execute(), new Moment("spinning", 2, TourFights.End), new Moment("prize", 9)),
        new(ScreenType.Tavern, () => new OpenTavernCommand(forceOpenTavern: true).Execute()),
        new(ScreenType.QuestGiver, () => new OpenQuestGiverCommand().Execute()),
        new(ScreenType.Barkeeper, () => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false)).Execute()),
        new(ScreenType.ShellGamer, () => new OpenShellGameCommand(forceShellGamer: true).Execute()),
        new(ScreenType.DiceGame, () => new OpenDiceGameCommand().Execute(), new Moment("cup", 1, TourFights.End), new Moment("rolls", 1.6), new Moment("thrown", 2)),
        new(ScreenType.Toilet, () => new OpenToiletCommand().Execute()),
        new(ScreenType.DailyQuest, () => new OpenDailyQuestCommand(userTriggered: true).Execute()),
        new(ScreenType.CityGuard, () => new OpenCityGuardCommand().Execute()),
        new(ScreenType.GoldenFrameGuy, () => new OpenGoldenFrameGuyCommand().Execute(), new Moment("price", 1, TourFights.End), new Moment("offer", 1, TourFights.End)),
        new(ScreenType.Work, () => new PlayerWorkStartRequest(1) { ResponseAction = _ => new OpenCityGuardCommand().Execute() }.Execute(),
            new Moment("later", 1800), new Moment("done", 1900), new Moment("gone", 1, TourFights.End)),
        new(ScreenType.Adventure, () => new TavernStartAdventureCommand(1, ignoreFullBackpack: true, new OpenAdventureCommand()).Execute(), new Moment("later", 60)),
        new(ScreenType.Tutorial, () => new OpenDialogAction<DialogScreenProperties>(
            ScreenType.Tutorial, new() { TitelTextID = "tutorial_town_step_1_title", ContentTextID = "tutorial_town_step_1_text" }).Execute()),
        new(ScreenType.Reward, () => new OpenRewardCommand([1, 5, 123456, 4, 20]).Execute(), new Moment("flies", 0.4, TourFights.End)),
        new(ScreenType.LevelUp, () => new OpenPlayerLevelUpCommand().Execute()),
        new(ScreenType.Achievement, () => new OpenAchievementUnlockedCommand(12).Execute()),
        new(ScreenType.FeatureUnlock, () => new OpenFeatureUnlockedCommand(HarnockAndZindle.Models.UnlockType.Fortress, -1).Execute()),
        new(ScreenType.FeatureUnlock, () => new OpenFeatureUnlockedCommand(HarnockAndZindle.Models.UnlockType.Doll, -1).Execute()),
        new(ScreenType.MountEnded, () => new OpenMountEndedCommand().Execute()),
        new(ScreenType.Dialog, () => new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute()),
    ];
}
