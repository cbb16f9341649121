/*
 * Closes a battle: the view jumps to the last round of the last fight, and then the result is
 * worked out and shown. EndBattle leads through it and runs once per battle, guarded by
 * _battleEnded. Stats, result text and winner are settled from the battle before the held elements
 * are released. The Dungeon of Terror leaves early, without stats or result.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How it ended, and what it brought.</summary>
public sealed partial class FightScreen
{
    private void EndBattle(Battle battle)
    {
        // Without a last fight the flag stays unset, so a later call can still end the battle.
        if (_battleEnded || battle.LastFight is not { } last) return;
        _battleEnded = true;
        StopAnimationsAndFx(clearFollowingAnimations: true);
        (CurrentFight, CurrentRound) = (battle.Fights - 1, Math.Max(0, last.Rounds.Length - 1));
        // SetFight puts the life back to its starting value, so CatchUp has to follow it.
        SetFight(last);
        CatchUp(last, CurrentRound);
        Release(["unlockfeature"]);
        if (last.FightType == FightType.DungeonOfTerror)
        {
            // The dungeon shows by itself what became of the hero.
            Release(HeldBack);
            OnCloseClicked();
            return;
        }
        _stats.SetStats(battle, GameModel, Properties.IsReplay, UnlockedBy(battle));
        if (battle.Won && !Properties.IsReplay && FightScreenHelper.PollScrapbookForFight(Properties.FightType))
            new PlayerPollScrapbookRequest().Execute();
        var (own, enemy) = (OwnSideOf(last), OpponentOf(OwnSideOf(last)));
        var winner = battle.Won ? own : enemy;
        TellOutcome(battle, last, winner);
        ShowResult(battle.Won, winner);
        // The remaining life of the enemy is what CatchUp has set above.
        _result.ShowEndFX(battle.Won, enemy.Board.Life.Maximum, enemy.Board.Life.TargetLife, enemy.Board.Name);
        Release(HeldBack);
        GameLoop.Current.Window.KeepsAwake = false;
    }

    /// <summary>Who only watches the best of all worlds has neither won nor lost himself.</summary>
    private void TellOutcome(Battle battle, Fight last, FightPlace winner) =>
        _resultText.Text = Properties.FightOrigin is FightOrigin.GlobalHallOfFameHeroes or FightOrigin.GlobalHallOfFameGuilds
            ? LocaProvider.Localize("fight_watched", winner.Board.Name)
            : LocaProvider.Localize(QuestLocaHelper.FightResultTextID(last.FightType, RemainingLife(battle, last), battle.Won));

    /// <summary>Of the whole side that has won: those who had nothing to do are as fresh as before.</summary>
    private static float RemainingLife(Battle battle, Fight last)
    {
        var winners = battle.Won ? battle.FightersLeft : battle.FightersRight;
        // Additional fighters count as full, the other fallen ones as zero: four winners, one of
        // them additional, and 0.5 left give (0.5 + 1) / 4 = 0.375.
        return winners.Count == 0
            ? last.RemainingLifeWinner
            : (last.RemainingLifeWinner + winners.Count(fighter => fighter.IsAdditional)) / winners.Count;
    }

    private Item? UnlockedBy(Battle battle)
    {
        if (battle.Unlock is not { } unlock || Properties.IsReplay) return null;
        bool isOfDungeon = FightKind.Of(Properties.FightType).WayBack == WayBack.Dungeon;
        // Pets are shown after any fight, but a dungeon only when the way back leads to the
        // dungeons.
        return unlock.Type is UnlockType.PetNest or UnlockType.Pet || (isOfDungeon && unlock.Type is (UnlockType.Dungeon or UnlockType.ShadowDungeon))
            ? ItemHelper.UnlockToItem(unlock)
            : null;
    }
}
