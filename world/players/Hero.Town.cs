namespace VantorGames.World.Players;

/// <summary>The hero at the games, the shops and the other corners of the town.</summary>
internal sealed partial class Hero
{
    /// <summary>Above 0 once the toilet is open.</summary>
    public long Aura { get => Get("arcanetoilett"); set => Set(value, "arcanetoilett"); }
    public long ArcaneExp { get => Get(); set => Set(value); }
    public long ToilettExpNext { get => Get(); set => Set(value); }
    public long LastToilettDate { get => Get(); set => Set(value); }

    public WheelType WheelType { get => (WheelType)Get(); set => Set((long)value); }
    public long LuckyTurnsToday { get => Get(); set => Set(value); }
    public long LuckyNextFreeTurn { get => Get(); set => Set(value); }

    public long NextFreeDiceRoll { get => Get(); set => Set(value); }
    public long DiceRollsLeft { get => Get("dicerolltoday"); set => Set(value, "dicerolltoday"); }
    /// <summary>What lies on the table after the first roll, or zeros.</summary>
    public long[] Dice => Row("dice", 5);

    public long CalendarDoors { get => Get("calenderbonus"); set => Set(value, "calenderbonus"); }
    public long NextCalendarDate { get => Get("nextcalenderdate"); set => Set(value, "nextcalenderdate"); }

    public RewardTrackTaskType DailyQuestType { get => (RewardTrackTaskType)Get(); set => Set((long)value); }
    public long DailyQuestTarget { get => Get(); set => Set(value); }
    public long DailyQuestCounter { get => Get(); set => Set(value); }
    /// <summary>So many steps the pet of his guild has added to the reward.</summary>
    public long DailyQuestHydraBonus { get => Get(); set => Set(value); }
    public long DailyQuestExp { get => Get(); set => Set(value); }
    /// <summary>The task of today waits until he has been paid for an older one.</summary>
    public bool HasTaskAhead { get => Row("taskahead", 1)[0] > 0; set => Row("taskahead", 1)[0] = value ? 1 : 0; }

    /// <summary>Three tasks of the season, of which the thousands are the difficulty.</summary>
    public Span<long> TrackTasks => All("rewardtracktype");
    public Span<long> TrackProgress => All("rewardtrackprogress");
    public Span<long> TrackNeeded => All("rewardtrackrequiredprogress");
    public Span<long> TrackScore => All("rewardtrackscore");
    public long TrackPoints { get => Get("rewardtracktotalprogress"); set => Set(value, "rewardtracktotalprogress"); }
    public long TrackClaimed { get => Get("rewardtrackrewardedprogress"); set => Set(value, "rewardtrackrewardedprogress"); }
    /// <summary>When the season began in which he has these points.</summary>
    public long TrackSeason { get => Get("rewardtrackdate"); set => Set(value, "rewardtrackdate"); }

    public WitchRecord Witch => new(Row("witch", WitchRecord.Size));
    public long WitchPrice { get => Get(); set => Set(value); }

    /// <summary>So many entries, above the number that stands for the album itself.</summary>
    public long Scrapbook { get => Get(); set => Set(value); }
    public bool HasAlbum => AlbumCounts.HasAlbum(Scrapbook);
    public int AlbumEntries => Math.Max(0, AlbumCounts.Read(Scrapbook));
    public bool HasGrail { get => Get("grailofscrapbook") > 0; set => Set(value ? 1 : 0, "grailofscrapbook"); }
    public long MirrorPiece { get => Get(); set => Set(value); }
}
