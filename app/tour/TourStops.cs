using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.App.Tour;

/// <summary>The way to every screen, in the order in which the tour visits them.</summary>
internal static class TourStops
{
    public static IReadOnlyList<TourStop> All { get; } =
    [
        new(ScreenType.RegisterSelectClassScreen, () => new OpenRegisterSelectClassAction().Execute(), new Moment("a moment later", 0.3)) { IsBeforeHero = true },
        new(ScreenType.RegisterSelectLookScreen, () => new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute()) { IsBeforeHero = true },
        new(ScreenType.Town, () => new OpenTownCommand().Execute(), new Moment("chat", Do: TourTalk.Begin), new Moment("quiet", Do: TourTalk.End)),
        new(ScreenType.Character, () => new OpenCharacterCommand { ForceCharacter = true }.Execute(),
            [new("thing", 1, TourThings.LookAtFirst), new("companion", 0.6, TourThings.ShowCompanion), new("chest", 0.4, TourThings.OpenChest)]),
        new(ScreenType.Shop, () => new OpenShopCommand(ShopType.Weapon, shopOnly: true).Execute()),
        new(ScreenType.Shop, () => new OpenShopCommand(ShopType.Magic, shopOnly: true).Execute()),
        new(ScreenType.Blacksmith, () => new OpenBlacksmithCommand().Execute(), [new("thing", 1, TourThings.LookAtFirst)]),
        new(ScreenType.BlacksmithActionDialog, () => TourThings.OpenSmithy(DragDropArea.BlacksmithUpgradeItem)),
        new(ScreenType.BlacksmithLookDialog, () => TourThings.OpenSmithy(DragDropArea.BlacksmithLook)),
        new(ScreenType.Witch, () => new OpenWitchCommand().Execute()),
        new(ScreenType.Stable, () => new OpenStableCommand(forceStable: true).Execute()),
        new(ScreenType.Arena, () => new OpenArenaCommand(ScreenType.Arena).Execute()),
        new(ScreenType.PvPPrefightDialog, TourFights.LookAtOpponent),
        new(ScreenType.MonsterPortrait, () => new ShowMonsterCommand("22", HarnockAndZindle.BattleModel.FightType.Quest, ScreenPosition.Left).Execute()),
        new(ScreenType.HallOfFame, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.Heroes).Execute(),
            new Moment("guilds", 0.6, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.Guilds).Execute())),
        new(ScreenType.GlobalHallOfFame, () => new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.GlobalHeroes).Execute()),
        new(ScreenType.Fight, TourFights.Quest, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.Fight, TourFights.Arena, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.Dialog, () => new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute()),
    ];
}
