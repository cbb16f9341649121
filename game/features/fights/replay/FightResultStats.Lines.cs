/*
 * Turns the figures of a finished battle into result lines, one for each value that changed.
 * SetProgress takes experience, fallen troops, honour, rank and the rewards of victory, then
 * SetLoot takes what was won or lost in goods. Both end in Add, which uses up the next line of a
 * shared pool, so the order of the calls is the order on the screen and the pool has to be reset
 * beforehand. The hero of the day is the exception: his line is kept in _heroOfTheDay, because his
 * name may be replaced later.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Which lines there are.</summary>
public sealed partial class FightResultStats
{
    /// <summary>The line that waits for a name.</summary>
    private ResultLine? _heroOfTheDay;

    private void SetProgress(Battle battle, GameModel model, bool isReplay)
    {
        var (own, type) = (model.Players.Own, battle[0]?.FightType ?? FightType.None);
        // Members of a guild learn from its fights later, and only then is it known how much.
        long xp = battle.XP == -1 && own.GuildID > 0 ? own.LastFightXP : battle.XP;
        // An XP of -1 that no guild replaces ends here, just as zero does, and gives no line.
        if (xp >= 1)
        {
            bool isEvent = !isReplay && model.Tavern.IsXPEvent && (type == FightType.PVP || (type == FightType.Quest && !battle.IsTimeMachineBattle));
            AddWithEvent(Sign.Experience, "fight_experience", Signed(xp), isEvent ? SpecialSubEvent.XP : null);
            // A replay is not reported, or the same experience would be counted again at each
            // viewing.
            if (!isReplay)
                HZAnalyticsHelper.XPGainedEvent(HZAnalyticsHelper.GetXPSourceType(type, battle.IsTimeMachineBattle), own.Character.Level, xp);
        }
        // The number is part of the text key and does not follow the order of the lines: archers
        // are 3 and mages 2.
        AddFallen(Sign.Soldier, 1, battle.Soldiers);
        AddFallen(Sign.Archer, 3, battle.Archers);
        AddFallen(Sign.Mage, 2, battle.Mages);
        long honour = FightKind.Of(type).Honour switch
        {
            FightHonour.Guild => battle.GroupHonor,
            FightHonour.Fortress => battle.FortressHonor,
            _ => battle.Honor
        };
        // A smaller rank is better: from 120 to 100 gives 20, a gain, and from 100 to 120 gives
        // -20, shown as 20 places lost.
        long ranks = battle.OldRank - battle.NewRank;
        if (honour != 0) Add(Sign.Honour, "fight_honour", honour);
        if (ranks != 0) Add(Sign.HallOfFame, ranks > 0 ? "fight_rank_won" : "fight_rank_lost", LocalizeRanks(Math.Abs(ranks)), ranks > 0);
        if (type == FightType.Battle && battle.Won) AddHeroOfTheDay(battle, model);
        if (!battle.Won) return;
        if (type == FightType.GuildPortal) Add(Sign.Portal, "fight_portal", LocaProvider.Localize("portal_guild_bonus_reward"));
        else if (type == FightType.PlayerPortal)
        {
            // When he watches it again, the hero has got further. Each demon stands for a level.
            int level = isReplay ? Math.Abs(battle[0]!.RightCombatant.Portrait.Mouth) - Portals.FirstDemon : own.Stats.PlayerPortalBonus;
            // The type came from battle[0], so that fight exists here. The amount is the whole
            // bonus over level 0, not just the last step: the first demon in a replay gives level
            // 0 and so compares level 1 with 0.
            Add(Sign.Portal, "fight_portal", LocaProvider.Localize("portal_single_bonus_reward",
                (own.GetHealthWithPortalBonus(level + 1) - own.GetHealthWithPortalBonus(0)).ToNumberString()));
        }
    }

    private void SetLoot(Battle battle, GameModel model, bool isReplay)
    {
        if (battle.Mushrooms >= 1) Add(Sign.Mushroom, "fight_mushrooms", battle.Mushrooms);
        // A loss is turned positive before it is formatted, and its minus is set in front by hand.
        if (battle.Gold > 0)
        {
            bool isEvent = !isReplay && model.Tavern.IsGoldEvent && battle[0]?.FightType == FightType.Quest && !battle.IsTimeMachineBattle;
            AddWithEvent(Sign.Gold, "fight_gold", "+" + ResourceLocaHelper.LocalizeCoinsNoIcon(battle.Gold, showSilver: true),
                isEvent ? SpecialSubEvent.Gold : null);
        }
        else if (battle.Gold < 0)
            Add(Sign.Gold, "fight_gold", "-" + ResourceLocaHelper.LocalizeCoinsNoIcon(-battle.Gold, showSilver: true), isGood: false);
        if (battle.Wood != 0) Add(Sign.Wood, "fight_wood", battle.Wood);
        if (battle.Stone != 0) Add(Sign.Stone, "fight_stone", battle.Stone);
        // Bonus souls count only when positive, so 50 with a bonus of -1 stays +50.
        if (battle.Souls != 0) AddWithEvent(Sign.Soul, "fight_souls", Signed(battle.Souls + Math.Max(battle.BonusSouls, 0)),
            !isReplay && model.Tavern.IsUnderworldEvent ? SpecialSubEvent.Underworld : null);
    }

    /// <param name="kind">As the texts number the units.</param>
    private void AddFallen(Sign sign, int kind, long count)
    {
        if (count <= 0) return;
        Add(sign, "fight_fallen", LocaProvider.Localize($"units_{kind}_{(count == 1 ? "singular" : "plural")}", count.ToNumberString()),
            isGood: false);
    }

    private static string LocalizeRanks(long count) => LocaProvider.Localize(count == 1 ? "rank_singular" : "rank_plural", count.ToNumberString());

    /// <summary>What an event has multiplied says so, in the colour of the event.</summary>
    private void AddWithEvent(Sign sign, string nameID, string amount, SpecialSubEvent? reason)
    {
        // Without an event the first character decides between good and bad, so a loss must arrive
        // with a plain '-' in front.
        if (reason is not { } cause) Add(sign, nameID, amount, isGood: !amount.StartsWith('-'));
        else Add(sign, nameID, amount, note: LocaProvider.Localize("fight_event_bonus", $"{SpecialEventProvider.GetSubEventMultiplicator(cause)}"),
            color: SpecialEventProvider.GetSubEventColor(cause));
    }

    /// <summary>Whoever of the guild that has won has fought most often; of several, the one who came last.</summary>
    private void AddHeroOfTheDay(Battle battle, GameModel model)
    {
        bool isRight = battle.LastFight!.HasRightWon;
        var fights = Enumerable.Range(0, battle.Fights).Select(i => battle[i]).OfType<Fight>()
            .Select(fight => isRight ? fight.RightCombatant : fight.LeftCombatant);
        // GroupBy keeps the order of first appearance and MaxBy takes the first of equals, hence
        // the Reverse: A, A, B, B, C gives B. Without fighters MaxBy returns null, and no line is
        // added.
        if (fights.GroupBy(fighter => fighter.ID).Reverse().MaxBy(group => group.Count())?.First() is not { } hero) return;
        var line = _heroOfTheDay = Add(Sign.Hero, "fight_hero_of_the_day", hero.Name);
        if (model.Players.TryGetPlayer(hero.ID, ShowName, out var known, dontShowErrors: true, useUpToDatePlayerData: true)) ShowName(known);

        void ShowName(Player? player)
        {
            // After ResetElements _heroOfTheDay is null, so a late answer leaves the line alone,
            // which may show something else by then.
            if (player != null && line == _heroOfTheDay) line.Amount = player.Name;
        }
    }
}
