/*
 * Spreads the player's save message over the game model: tavern, reroll times, player, guild,
 * fortress, town, server, current action and reward track. The message is a delta: a value that is
 * null was not sent, and the model keeps what it has, which is why so many lines read as sent ??
 * old. Handle calls the Write methods one after the other, and they change the model in place. The
 * models to be refreshed are reported through the response, partly by the Write methods and partly
 * at the end of Handle.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class playersaveDataType : IPlayerMessage, IFortressMessage
{
    public override void Handle(GameModel model, Response response)
    {
        WriteTavern(model.Tavern);
        WriteWaitingTimes(model, response);
        WritePlayer(model.Players.Own, response);
        WriteGuild(model.Players.Own, response);
        WriteFortress(model);
        WriteTown(model, response);
        WriteServer(model.Server);
        WriteAction(model.GameStateMachine);
        WriteRewardTrack(model.RewardTrack);
        // On worlds without this flag the purse is left alone here, even if the message carries
        // amounts.
        if (model.Server.UseOldRessources) WriteRessources(model.Ressources, response);
        // WriteTavern, WriteFortress, WriteAction and WriteRewardTrack get no response and cannot
        // report their models; WriteWaitingTimes and WriteTown leave the dungeons, the wheel and
        // the calendar to this call. There is no check for a change here. A new Write method
        // without a response needs its model in this list.
        response.AddDirtyModels(
            model.Tavern, model.Fortresses.Own, model.Dungeons, model.Wheel, model.Payment, model.Calendar,
            model.GameStateMachine, model.RewardTrack);
    }

    private void WriteTavern(Tavern tavern)
    {
        // The quests arrive as eight parallel arrays, one per property. One array that is there is
        // enough to rebuild the offers; with none of them the list stays the same object.
        bool hasQuests = questoffer_duration != null || questoffer_enemy != null || questoffer_exp != null || questoffer_gold != null
            || questoffer_level != null || questoffer_location != null || questoffer_reward != null || questoffer_typ != null;
        // The old quests are read while the new list is built, and the property is replaced only
        // afterwards. ElementAtOrDefault yields null when there was no quest at that place yet, as
        // on the first message.
        if (hasQuests) tavern.Quests = [.. Enumerable.Range(0, QuestScenes.Offers).Select(i => GetQuest(i, tavern.Quests.ElementAtOrDefault(i)))];
        // Zero is a value and null is none: a sent 0 resets the count, while null leaves a 3 at 3.
        tavern.BeerBought = bierbuyed ?? tavern.BeerBought;
        // The cast to int? keeps null as null, so the old value still steps in.
        tavern.AdventureTime = (int?)abenteuerzeit ?? tavern.AdventureTime;
        tavern.ArcaneXP = arcaneexp ?? tavern.ArcaneXP;
        tavern.ToiletXPNext = toilettexpnext ?? tavern.ToiletXPNext;
        tavern.LastToiletDate = lasttoilettdate ?? tavern.LastToiletDate;
        tavern.Aura = arcanetoilett ?? tavern.Aura;
        tavern.RewardGuildGoldBonus = added_gold_group ?? tavern.RewardGuildGoldBonus;
        tavern.RewardGuildXPBonus = added_exp_group ?? tavern.RewardGuildXPBonus;
        tavern.GetWoodToday = getwoodtoday ?? tavern.GetWoodToday;
        tavern.GetStoneToday = getstonetoday ?? tavern.GetStoneToday;
        tavern.DailyQuestDate = dailyquestdate ?? tavern.DailyQuestDate;
        tavern.DailyQuestType = dailyquesttype ?? tavern.DailyQuestType;
        tavern.DailyQuestTarget = dailyquesttarget ?? tavern.DailyQuestTarget;
        tavern.DailyQuestCounter = dailyquestcounter ?? tavern.DailyQuestCounter;
        tavern.DailyQuestXp = dailyquestexp ?? tavern.DailyQuestXp;
        tavern.DailyQuestHydraBonus = dailyquesthydrabonus ?? tavern.DailyQuestHydraBonus;
        tavern.DiceRollToday = (int?)dicerolltoday ?? tavern.DiceRollToday;
    }

    /// <summary>
    /// Falls back in three steps for each property: the sent element, then the old quest, then zero
    /// or None. With durations [null, 300, null] and an old first quest of 600, quest 0 keeps 600
    /// and quest 1 gets 300. An array that is there must hold at least QuestScenes.Offers elements,
    /// because the index is not checked.
    /// </summary>
    private Quest GetQuest(int i, Quest? old) => new(
        questoffer_duration?[i] ?? old?.Duration ?? 0,
        questoffer_enemy?[i] ?? old?.Enemy ?? 0,
        questoffer_exp?[i] ?? old?.XP ?? 0,
        questoffer_gold?[i] ?? old?.Gold ?? 0,
        questoffer_level?[i] ?? old?.Level ?? 0,
        questoffer_location?[i] ?? old?.Location ?? 0,
        questoffer_reward?[i] is { } reward ? itemDataType.FromDataType(reward, old?.Reward) : old?.Reward,
        questoffer_typ?[i] is { } type ? ModelEnumExtensions.ToQuestType(type) : old?.Type ?? QuestType.None);

    private void WriteWaitingTimes(GameModel model, Response response)
    {
        var reroll = model.RerollTimes;
        // A copy of the six times by value, taken before they are overwritten. The comparison
        // below reports the model only when one of them has really changed; a time that is added
        // here must be added to both tuples, or its change goes unreported.
        var before = (reroll.Quest, reroll.Harnock, reroll.Zindle, reroll.ArenaEnemy, reroll.Adventure, reroll.FreeDiceRoll);
        reroll.Quest = questrerolltime ?? reroll.Quest;
        reroll.Harnock = harnockrerolltime ?? reroll.Harnock;
        reroll.Zindle = zindlererolltime ?? reroll.Zindle;
        reroll.ArenaEnemy = arenaenemynextreroll ?? reroll.ArenaEnemy;
        reroll.Adventure = abentuerrerolldate ?? reroll.Adventure;
        reroll.FreeDiceRoll = nextfreediceroll ?? reroll.FreeDiceRoll;
        if (before != (reroll.Quest, reroll.Harnock, reroll.Zindle, reroll.ArenaEnemy, reroll.Adventure, reroll.FreeDiceRoll))
            response.AddDirtyModel(reroll);

        // These belong to the dungeons, which Handle reports itself.
        var dungeons = model.Dungeons;
        dungeons.IADungeonLastTry = iadungeontries ?? dungeons.IADungeonLastTry;
        dungeons.DungeonQuestNextFreeTry = dungeonquestnextfreetry ?? dungeons.DungeonQuestNextFreeTry;
        dungeons.DungeonPetNextFreeTry = dungeonpetnextfreetry ?? dungeons.DungeonPetNextFreeTry;
        dungeons.DungeonQuestState = dungeonqueststate ?? dungeons.DungeonQuestState;
    }

    private void WriteFortress(GameModel model)
    {
        var fortress = model.Fortresses.Own;
        this.WriteTo(fortress);
        // The safe limits are ceilings and belong to the fortress. The amounts that lie in the
        // safe, fortresssafewood and fortresssafestone, go to the purse in WriteRessources.
        fortress.SecretWoodMax = fortresssafewoodlimit ?? fortress.SecretWoodMax;
        fortress.SecretStoneMax = fortresssafestonelimit ?? fortress.SecretStoneMax;
        fortress.XPInStore = fortressexpinstore ?? fortress.XPInStore;
        fortress.WoodMax = fortresswoodmax ?? fortress.WoodMax;
        fortress.StoneMax = fortressstonemax ?? fortress.StoneMax;
        fortress.WoodMaxNext = fortresswoodmaxnext ?? fortress.WoodMaxNext;
        fortress.StoneMaxNext = fortressstonemaxnext ?? fortress.StoneMaxNext;
        fortress.WoodPerHour = fortresswoodperhour ?? fortress.WoodPerHour;
        fortress.StonePerHour = fortressstoneperhour ?? fortress.StonePerHour;
        fortress.XPPerHour = fortressexpperhour ?? fortress.XPPerHour;
        fortress.ResourceTimestamp = fortressresourcetimestamp ?? fortress.ResourceTimestamp;
        fortress.NextFreeEnemyDate = fortressnextfreeenemydate ?? fortress.NextFreeEnemyDate;
        fortress.NextEnemyID = fortressnextenemyid ?? fortress.NextEnemyID;
        fortress.LastEnemyID = fortresslastenemyid ?? fortress.LastEnemyID;
        fortress.ProtectionTimerFull = fortressprotectiontimerfull ?? fortress.ProtectionTimerFull;
        fortress.ProtectionTimerHalf = fortressprotectiontimerhalf ?? fortress.ProtectionTimerHalf;
        fortress.GemstoneIndex = fortressgemstoneindex ?? fortress.GemstoneIndex;
        fortress.GemstoneStartTime = fortressgemstonestarttime ?? fortress.GemstoneStartTime;
        fortress.GemstoneFinishTime = fortressgemstonefinishtime ?? fortress.GemstoneFinishTime;

        // Two values of the underworld that come with the player; the message of the tower, which
        // fills the rest of that model, does not write them.
        model.Underworld.BonusFactor = underworldbonusfactor ?? model.Underworld.BonusFactor;
        model.Underworld.TimeMachineMushrooms = timemachinecoins ?? model.Underworld.TimeMachineMushrooms;
    }

    /// <summary>Shops, arena, wheel, calendar, mailbox and album.</summary>
    private void WriteTown(GameModel model, Response response)
    {
        // The call is made even when harnock_item is null, with the old items handed over as well.
        // The shop is reported only when items were sent.
        model.WeaponShop.Items = itemDataType.FromDataType(harnock_item, model.WeaponShop.Items);
        if (harnock_item != null) response.AddDirtyModel(model.WeaponShop);
        model.MagicShop.Items = itemDataType.FromDataType(zindle_item, model.MagicShop.Items);
        model.MagicShop.WitchPrice = witchprice ?? model.MagicShop.WitchPrice;
        // Reported in any case, unlike the weapon shop, since the price can change without the
        // items.
        response.AddDirtyModel(model.MagicShop);

        model.Arena.PvPNextFreeFight = pvpnextfreefight ?? model.Arena.PvPNextFreeFight;
        model.Arena.XPPvPFightsToday = pvpbattlewithexpcount ?? model.Arena.XPPvPFightsToday;
        // Merged before the test below, which looks at the sent ids and not at the merged list.
        model.Arena.Enemies = model.Arena.Enemies.AddDelta(arenaenemyid);
        if (arenaenemyid != null) response.AddDirtyModel(model.Arena);
        // Three zeros only say that the arena has not been visited yet.
        if (arenaenemyid is [var first, var second, var third] and not [0, 0, 0] && (first == second || first == third || second == third))
            Log.Warning($"arenaenemyid[0]: {first}\narenaenemyid[1]: {second}\narenaenemyid[2]: {third}");

        model.Wheel.LuckyNextFreeTurn = luckynextfreeturn ?? model.Wheel.LuckyNextFreeTurn;
        model.Wheel.LuckyTurnsToday = luckyturnstoday ?? model.Wheel.LuckyTurnsToday;
        model.Calendar.Bonus = calenderbonus ?? model.Calendar.Bonus;
        model.Calendar.NextDate = nextcalenderdate ?? model.Calendar.NextDate;
        model.Messages.MessageCount = messagecount ?? model.Messages.MessageCount;
        model.Messages.UnreadMessages = unreadmessages ?? model.Messages.UnreadMessages;
        model.Tutorial.Status = tutorialstatus ?? model.Tutorial.Status;
        // A number serves as a flag: 0 takes the helper away, any other number grants it, and null
        // changes nothing.
        if (grailofscrapbook is { } grail) model.Album.HasAlbumHelper = grail != 0;
        // The number is cast without a check, so its values must match those of
        // PushNotificationLevel.
        if (disablepush is { } push) model.Settings.DisablePushServer = (PushNotificationLevel)push;
    }

    private void WriteAction(GameStateMachine state)
    {
        // Status, index and start time go in before the end time, so that whoever hears the end
        // announced finds the other three up to date.
        if (actionstatus is { } status) state.ActionStatus = ModelEnumExtensions.ToActionStatus(status);
        state.ActionIndex = actionindex ?? state.ActionIndex;
        state.ActionStartTime = actionstarttime ?? state.ActionStartTime;
        // Setting it announces the end once more, so it must not be set to what it is.
        if (actionendtime is { } end) state.ActionEndTime = end;
    }

    private void WriteRewardTrack(RewardTrack track)
    {
        // One sent number holds both the type and the tier of a task, so rewardtracktype is read
        // twice, each time with another function to take its part out. Both lists thus stay in
        // step, place by place.
        track.TaskType = track.TaskType.AddDelta(rewardtracktype, SeasonTasks.TypeOf);
        track.TaskTier = track.TaskTier.AddDelta(rewardtracktype, SeasonTasks.TierOf);
        track.TaskProgress = track.TaskProgress.AddDelta(rewardtrackprogress);
        track.TaskRequiredProgress = track.TaskRequiredProgress.AddDelta(rewardtrackrequiredprogress);
        track.TaskScore = track.TaskScore.AddDelta(rewardtrackscore);
        track.TotalProgress = rewardtracktotalprogress ?? track.TotalProgress;
        track.RewardedProgress = rewardtrackrewardedprogress ?? track.RewardedProgress;
    }

    /// <summary>Younger worlds send a message of its own for these.</summary>
    private void WriteRessources(Ressources ressources, Response response)
    {
        // The names cross over: gold fills Coins, while coins fills Mushrooms. Matching them by
        // name would swap the two currencies.
        ressources.Coins = gold ?? ressources.Coins;
        ressources.Mushrooms = coins ?? ressources.Mushrooms;
        ressources.HourGlassCount = hourglascount ?? ressources.HourGlassCount;
        ressources.LuckyCoins = luckycoins ?? ressources.LuckyCoins;
        ressources.Wood = fortresswood ?? ressources.Wood;
        ressources.Stone = fortressstone ?? ressources.Stone;
        ressources.SecretWood = fortresssafewood ?? ressources.SecretWood;
        ressources.SecretStone = fortresssafestone ?? ressources.SecretStone;
        response.AddDirtyModel(ressources);
    }
}
