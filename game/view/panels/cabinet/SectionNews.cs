/*
 * Works out whether a section calls the player, which time its label can show and how far what
 * runs there has come. Of picks the section and leaves the longer cases to a helper; a section it
 * does not name gets the silent default. Time is a function and not a text, so the time is worked
 * out from the model whenever the label is written. StableTimer and FortressTimer therefore serve
 * twice, once to decide whether there is a timer and again to write it.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>What a section of the game has to tell the player who is somewhere else.</summary>
/// <param name="Calls">Something waits there.</param>
/// <param name="Time">Writes the time that is left of what runs there.</param>
/// <param name="Progress">How far that has come, up to 1.</param>
public readonly record struct SectionNews(bool Calls = false, Func<GameModel, string>? Time = null, float Progress = 0)
{
    /// <summary>
    /// A Time of null means that there is no timer to show, as in the arena while a try is free.
    /// The dealer falls silent for the session once its command has been executed.
    /// </summary>
    public static SectionNews Of(NavigationSection section, GameModel model) => section switch
    {
        NavigationSection.Tavern => OfTavern(model),
        NavigationSection.Mail => OfMail(model.Messages),
        NavigationSection.Arena => new(HasNewMerchant(model), model.Arena.HasFreeTry ? null : DurationLocaHelper.GetLocalizedArenaDuration),
        NavigationSection.Stable => new(Eggs(model) > 0, StableTimer(model).Seconds > 0 ? LocalizeStableTime : null),
        NavigationSection.Dungeons => new(DungeonKeys(model) > 0, model.Dungeons.HasFreeTry ? null : DurationLocaHelper.GetLocalizedDungeonDuration),
        NavigationSection.Fortress => OfFortress(model),
        NavigationSection.Guild => OfGuild(model),
        NavigationSection.Dealer => new(!OpenDealerCommand.HasBeenExecutedThisSession && !BetaHelper.IsBeta
            && (model.Tavern.IsAnySale || model.Payment.StarterPackSeen < model.Payment.GetLastStarterPackID())),
        NavigationSection.Wheel => new(model.Calendar.CanClaimBonus),
        _ => default
    };

    /// <summary>New dungeons that have not been entered.</summary>
    public static int DungeonKeys(GameModel model) => CountUnlocks(model, static unlock =>
        unlock.Type is UnlockType.Dungeon or UnlockType.ShadowDungeon or UnlockType.SinglePortal ? 1 : 0);

    /// <summary>Pets that have not hatched. The first nest holds five.</summary>
    public static int Eggs(GameModel model) =>
        CountUnlocks(model, static unlock => unlock.Type switch { UnlockType.PetNest => 5, UnlockType.Pet => 1, _ => 0 });

    public static int MirrorShards(GameModel model) => CountUnlocks(model, static unlock => unlock.Type == UnlockType.MirrorShards ? 1 : 0);

    /// <summary>
    /// Adds up what count gives for the unlocks of both lists. With a nest and a pet in the first,
    /// and the same nest and another pet in the second, Eggs comes to 5 + 1 + 1 = 7.
    /// </summary>
    private static int CountUnlocks(GameModel model, Func<Unlock, int> count)
    {
        var (all, waiting) = (model.Players.Own.FeatureUnlocks, model.Players.Own.IncompleteSessionUnlocks);
        int sum = 0;
        foreach (var unlock in all) sum += count(unlock);
        // Unlocks that the first list holds too are passed over, or they would count twice.
        foreach (var unlock in waiting)
            if (Array.IndexOf(all, unlock) < 0) sum += count(unlock);
        return sum;
    }

    private static SectionNews OfTavern(GameModel model)
    {
        bool hasReward = model.Tavern.CanClaimDailyQuestReward || model.RewardTrack.CanClaimReward;
        var state = model.GameStateMachine;
        // Without work or a quest there is no timer, and only a reward can call.
        if (state.ActionStatus is not (ActionStatus.Working or ActionStatus.Questing)) return new(hasReward);
        double length = state.ActionEndTime - state.ActionStartTime, left = state.ActionSecondsLeft;
        // What ran has ended, so the drawer calls with or without a reward. Returning here also
        // keeps a negative rest out of the share below.
        if (left <= 0) return new(Calls: true);
        // A reward takes the place of the time but leaves the progress: with 600 seconds in all
        // and 150 left, the share is 450 / 600 = 0.75. A length of 0 gives 0 and no division.
        return new(hasReward, hasReward ? null : DurationLocaHelper.GetLocalizedActionDuration, length > 0 ? (float)((length - left) / length) : 0);
    }

    /// <summary>
    /// Unread mail calls, and so does a box with one place left: with a capacity of 50, from 49
    /// messages on. A capacity of 0 is not taken for a full box.
    /// </summary>
    private static SectionNews OfMail(Messages mail) => new(mail.UnreadMessages > 0 || mail.Capacity > 0 && mail.MessageCount >= mail.Capacity - 1);

    /// <summary>
    /// The end of an offer serves as its mark. Once the end that was seen equals the present one
    /// the merchant is no longer new, and an offer with another end calls again.
    /// </summary>
    private static bool HasNewMerchant(GameModel model) =>
        Restrictions.HasIdleGame(model) && model.ArenaManager is { IsCompleted: false, HasMerchant: true } manager
        && manager.MerchantOfferSeen != manager.MerchantOfferValidUntil;

    private static string LocalizeStableTime(GameModel model)
    {
        var (seconds, canSkip) = StableTimer(model);
        return DurationLocaHelper.GetLocalizedDuration(seconds, canSkip);
    }

    /// <summary>What ends first: the wait between fights of pets, or the mount. Only the former can be cut short.</summary>
    private static (double Seconds, bool CanSkip) StableTimer(GameModel model)
    {
        (double Seconds, bool CanSkip) timer = default;
        bool hasPets = Restrictions.HasPets(model);
        // Set without a comparison, as it comes first; the offers below must be shorter to replace
        // it.
        if (hasPets && !model.Dungeons.HasFreePetTry && !Restrictions.HasPetNest(model) && !model.Pets.Own.FinishedAllHabitats)
            timer = (model.Dungeons.SecondsLeftPet, true);
        Offer(model.Players.Own.MountSecondsLeft, atLeast: 1, canSkip: false);
        // Here any time above zero counts, while the mount needs at least one full second.
        if (hasPets && model.Pets.Own.CanPvPAttack) Offer(model.Pets.Own.PvPSecondsLeft, atLeast: double.Epsilon, canSkip: true);
        return timer;

        // Keeps the shortest time that reaches its least; 0 in the timer means that nothing is
        // held yet. With 600 for the wait, 300 for the mount and 0 for the last, the mount wins
        // with 300 and cannot be skipped.
        void Offer(double seconds, double atLeast, bool canSkip)
        {
            if (seconds >= atLeast && (timer.Seconds == 0 || seconds < timer.Seconds)) timer = (seconds, canSkip);
        }
    }

    private static SectionNews OfFortress(GameModel model)
    {
        var (fortress, underworld) = (model.Fortresses.Own, model.Underworld);
        bool isUnbuilt = model.Players.Own.Character.Level >= OpensAt.Fortress && !fortress.HasBuildings && fortress.BuildTimeLeft <= 0;
        // Something chosen with no time left is finished and waits for the player. These cases
        // come before the timer, so a fortress that calls shows neither time nor progress.
        if (isUnbuilt || fortress.BuildIndex != BuildingType.None && fortress.BuildTimeLeft <= 0 || Digs(model) && underworld.BuildTimeLeft <= 0
            || fortress.IsHarvestingGems && fortress.HarvestingTimeLeft <= 0) return new(Calls: true);
        var (left, progress) = FortressTimer(model);
        // The progress is fixed now, while the text asks FortressTimer again each time it is
        // written.
        return left > 0
            ? new(Time: static model => TimeLocaHelper.LocalizeDuration((long)FortressTimer(model).SecondsLeft), Progress: progress)
            : default;
    }

    /// <summary>What ends first, and how far the furthest has come. The wait between attacks hides everything else.</summary>
    private static (double SecondsLeft, float Progress) FortressTimer(GameModel model)
    {
        var (fortress, underworld) = (model.Fortresses.Own, model.Underworld);
        (double SecondsLeft, float Progress) timer = default;
        if (!fortress.HasFreeTry) Add(fortress.NextFreeTryTimeLeft, fortress.NextFreeTryTimePassed, fortress.NextFreeTryDuration);
        else
        {
            if (fortress.BuildIndex != BuildingType.None) Add(fortress.BuildTimeLeft, fortress.BuildTimePassed, fortress.BuildDuration);
            if (Digs(model)) Add(underworld.BuildTimeLeft, underworld.BuildTimePassed, underworld.BuildDuration);
            if (fortress.IsHarvestingGems) Add(fortress.HarvestingTimeLeft, fortress.HarvestingTimePassed, fortress.HarvestingDuration);
        }
        return timer;

        // Takes the least time left and the greatest progress, which may belong to different
        // works. One with 300 left and 900 of 1200 passed, and one with 100 left and 100 of 200
        // passed, give 100 and 0.75. A left of 0 in the timer means that none was added yet, and a
        // whole of 0 counts as no progress.
        void Add(double left, double passed, double whole)
        {
            float progress = whole > 0 ? (float)(passed / whole) : 0;
            timer = (timer.SecondsLeft == 0 ? left : Math.Min(left, timer.SecondsLeft), Math.Max(progress, timer.Progress));
        }
    }

    private static bool Digs(GameModel model) => Restrictions.HasUnderworld(model) && model.Underworld.BuildIndex != UnderworldBuildingType.None;

    private static SectionNews OfGuild(GameModel model)
    {
        if (model.Guilds is not { HasOwnGuild: true, Own: { } guild }) return default;
        var own = model.Players.Own;
        // The level that opens the portal has news of its own.
        bool needsDemonHunter = guild.IsPortalFightNotJoined && own.Character.Level > OpensAt.Portal;
        // Each reason needs the right to attack and the player's own entry in the guild: an attack
        // or raid not joined, a defense not joined, the portal fight, or a free hydra fight in a
        // guild with a pet.
        bool needsMember = own.CanGuildAttack && guild.OwnMember is { } member
            && ((guild.IsAttacking || guild.IsOnRaid) && !member.JoinsAttack || guild.IsDefending && !member.JoinsDefense
                || needsDemonHunter
                || guild is { PetID: > 0, CanHaveGuildPet: true } && own.CanFightHydraFree);
        // The time shows only while a hydra fight is possible today but not yet free. It does not
        // depend on needsMember, so the drawer can call and show a time at once.
        return new(needsMember, own is { CanFightHydraToday: true, CanFightHydraFree: false } ? DurationLocaHelper.GetLocalizedGuildDuration : null);
    }
}
