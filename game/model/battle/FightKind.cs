namespace VantorGames.HarnockAndZindle.BattleModel;

/// <summary>On which side of a fight the own one is, as the server tells it.</summary>
public enum OwnSide
{
    Left,
    /// <summary>The attacker keeps his place, also when he is a stranger.</summary>
    Right,
    /// <summary>It changes places with the attacker, and is drawn at the left.</summary>
    Swapped,
    /// <summary>Wherever the own guild is, but drawn at the left.</summary>
    OfOwnGuild,
}

/// <summary>Who can stand on a side.</summary>
public enum FightParty { HeroOrMonster, Hero, HeroOrCompanion, HeroOrTroops, Troops, Monster }

/// <summary>Against whom it went, as the combat log names them.</summary>
public enum FightOpponent
{
    None, Player, Monster, Guild, Raid,
    /// <summary>Nothing but the name is known.</summary>
    Stranger,
}

/// <summary>Whose honour is at stake.</summary>
public enum FightHonour { Hero, Guild, Fortress }

/// <summary>Where to go after a fight.</summary>
public enum WayBack
{
    None, Arena, Tavern, Guild, GuildPortal, Hydra, Dungeon, Portal, Fortress, LegendaryDungeon, Pet, Pets, Underworld, Tournament,
}

/// <summary>Everything that sets one kind of fight apart from the others: a row a kind.</summary>
public sealed record FightKind(FightType Type, BackgroundType Place, WayBack WayBack, FightOpponent Opponent)
{
    private static readonly Dictionary<FightType, FightKind> Kinds = new FightKind[]
    {
        new(FightType.None, BackgroundType.Quest, WayBack.None, FightOpponent.None) { CanBeKept = true },
        new(FightType.PVP, BackgroundType.ArenaDay, WayBack.Arena, FightOpponent.Player)
            { Right = FightParty.Hero, XPSource = XPSourceType.Arena, IsInAlbum = true },
        new(FightType.Quest, BackgroundType.Quest, WayBack.Tavern, FightOpponent.Monster)
            { XPSource = XPSourceType.Quest, IsInAlbum = true, CanBeKept = true },
        new(FightType.Battle, BackgroundType.GuildBattle, WayBack.Guild, FightOpponent.Guild)
        {
            OwnSide = OwnSide.OfOwnGuild, Right = FightParty.Hero, Honour = FightHonour.Guild, XPSource = XPSourceType.GuildFight,
            HasNamedSides = true, RepeatsLastFighter = true, CanBeKept = true
        },
        new(FightType.Raid, BackgroundType.GuildRaid, WayBack.Guild, FightOpponent.Raid)
            { Honour = FightHonour.Guild, XPSource = XPSourceType.GuildRaid, CanBeKept = true },
        new(FightType.ClassicDungeon, BackgroundType.Dungeon, WayBack.Dungeon, FightOpponent.Monster)
            { XPSource = XPSourceType.Dungeon, IsInAlbum = true, CanBeKept = true },
        new(FightType.Tower, BackgroundType.Tower, WayBack.Dungeon, FightOpponent.Monster)
            { Left = FightParty.HeroOrCompanion, XPSource = XPSourceType.Dungeon, IsInAlbum = true, CanBeKept = true },
        new(FightType.Shadow, BackgroundType.Dungeon, WayBack.Dungeon, FightOpponent.Monster)
            { Left = FightParty.HeroOrCompanion, XPSource = XPSourceType.Dungeon, IsInAlbum = true, CanBeKept = true },
        new(FightType.PlayerPortal, BackgroundType.Portal, WayBack.Portal, FightOpponent.Monster) { IsInAlbum = true, CanBeKept = true },
        new(FightType.GuildPortal, BackgroundType.Portal, WayBack.GuildPortal, FightOpponent.Monster)
            { Honour = FightHonour.Guild, IsInAlbum = true },
        new(FightType.FortAttack, BackgroundType.FortressBattle, WayBack.Fortress, FightOpponent.Player)
            { Left = FightParty.Troops, Right = FightParty.Troops, Honour = FightHonour.Fortress },
        new(FightType.FortDefend, BackgroundType.FortressBattle, WayBack.Fortress, FightOpponent.Player)
            { OwnSide = OwnSide.Right, Left = FightParty.Troops, Right = FightParty.Troops, Honour = FightHonour.Fortress },
        new(FightType.FortDefendNoRevenge, BackgroundType.FortressBattle, WayBack.Fortress, FightOpponent.Player)
            { OwnSide = OwnSide.Right, Left = FightParty.Troops, Right = FightParty.Troops, Honour = FightHonour.Fortress },
        new(FightType.DungeonOfTerror, BackgroundType.Dungeon, WayBack.LegendaryDungeon, FightOpponent.Stranger)
            { IsInAlbum = true, CanBeKept = true },
        new(FightType.Empty2, BackgroundType.Quest, WayBack.None, FightOpponent.Stranger) { CanBeKept = true },
        new(FightType.PetsDungeon, BackgroundType.Pets, WayBack.Pet, FightOpponent.Monster)
            { Left = FightParty.Troops, Right = FightParty.Troops, XPSource = XPSourceType.PetDungeon, CanBeKept = true },
        new(FightType.PetsAttack, BackgroundType.Pets, WayBack.Pets, FightOpponent.Player)
            { Left = FightParty.Troops, Right = FightParty.Troops, HasNamedSides = true, RepeatsLastFighter = true, CanBeKept = true },
        new(FightType.PetsDefend, BackgroundType.Pets, WayBack.Pets, FightOpponent.Player)
        {
            OwnSide = OwnSide.Swapped, Left = FightParty.Troops, Right = FightParty.Troops,
            HasNamedSides = true, RepeatsLastFighter = true, CanBeKept = true
        },
        new(FightType.Underworld, BackgroundType.Underworld, WayBack.Underworld, FightOpponent.Player)
            { Left = FightParty.Troops, Right = FightParty.Hero, RepeatsLastFighter = true },
        new(FightType.GuildPet, BackgroundType.Hydra, WayBack.Hydra, FightOpponent.None)
            { Left = FightParty.HeroOrTroops, Right = FightParty.Monster },
        new(FightType.GuildTournament, BackgroundType.GuildTournament, WayBack.Tournament, FightOpponent.Monster) { CanBeKept = true },
    }.ToDictionary(kind => kind.Type);

    public OwnSide OwnSide { get; private init; }
    public FightParty Left { get; private init; }
    public FightParty Right { get; private init; }
    public FightHonour Honour { get; private init; }
    public XPSourceType XPSource { get; private init; }
    /// <summary>The opponents have a page in the album.</summary>
    public bool IsInAlbum { get; private init; }
    /// <summary>The player decides whether the combat log keeps it. Others it keeps anyway, or never.</summary>
    public bool CanBeKept { get; private init; }
    /// <summary>Two guilds or two players send their own into the fight.</summary>
    public bool HasNamedSides { get; private init; }
    /// <summary>The list of those who had nothing to do begins with the last who fought.</summary>
    public bool RepeatsLastFighter { get; private init; }

    /// <summary>The own fortress was attacked.</summary>
    public bool IsFortressDefence => OwnSide == OwnSide.Right;

    /// <summary>In one of the dungeons on the map, light or shadow.</summary>
    public bool IsOnMap => WayBack == WayBack.Dungeon && Place == BackgroundType.Dungeon;

    /// <summary>For numbers that nobody knows, the row of <see cref="FightType.None"/>.</summary>
    public static FightKind Of(FightType type) => Kinds.GetValueOrDefault(type) ?? Kinds[FightType.None];
}
