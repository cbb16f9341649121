/*
 * Maps the first step of a room to a RoomKind, which holds the factory for the room object, the
 * texts and signs of its choices, and the interactions, camera aim and torches that go with it.
 * Foe, Boss, Passage and Side build the common patterns, and entries change single values through
 * "with". Other code asks KindOf and has to handle null. A new kind of room needs an entry here
 * and, if it has its own class, a factory as well.
 */
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All kinds of rooms, by the step that a room begins with.</summary>
public sealed partial class DungeonRoomScreen
{
    /// <summary>
    /// Each factory receives the screen as its argument, because these fields are static and the
    /// overlays, dialogs and fight they hand over belong to one screen. Rooms of different kinds
    /// therefore share the same overlays: _specialOverlayImage is the water in WaterRoom and the
    /// stand in WheelRoom. One factory can serve several steps, as Resources does for rocks, wood,
    /// souls and splinters; the room then tells them apart by its Type.
    /// </summary>
    private static readonly Func<DungeonRoomScreen, ADungeonRoom>
        Monsters = screen => new MonsterRoom(screen, screen._fight),
        SpecialMonsters = screen => new SpecialMonsterRoom(screen, screen._fight, screen._specialOverlayImage),
        Bosses = screen => new BossRoom(screen, screen._fight),
        Containers = screen =>
            new ContainerRoom(screen, screen._fight, screen._openContainerImage, screen._containerImage, screen._dustAnimation),
        Nothing = screen => new EmptyRoom(screen),
        Health = screen => new HealthRoom(screen, screen._specialOverlayImage),
        Holes = screen => new HoleRoom(screen, screen._specialOverlayImage),
        Resources = screen => new ResourceRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image),
        Lava = screen => new LavaRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image),
        Water = screen => new WaterRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image, screen._effect, screen._fire),
        Loot = screen => new LootRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image),
        Hands = screen => new RPSRoom(
            screen, screen._specialOverlayImage, screen._specialOverlay2Image, screen._specialOverlay3Image, screen._rpsDialog),
        Merchants = screen => new ShopRoom(screen, screen._specialOverlayImage, screen._merchantDialog),
        Wheels = screen => new WheelRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image, screen._wheel, screen._wheelSpinner),
        Spiders = screen => new SpiderRoom(screen, screen._specialOverlayImage, screen._specialOverlay2Image, screen._specialOverlay3Image);

    /// <summary>
    /// Has to stay below the factories and in the same file as they are: static fields are
    /// initialised in the order of the text, so a table placed above them would store null
    /// factories. "With" starts from the helper's values, so Special_Hole is a Passage that gets
    /// its own aim, torches and right interaction, while Special_DebuffMerchant keeps the torches
    /// and right interaction of Side but replaces aim and left. Boss is written with its enum name
    /// because the method Boss in this class hides the imported one.
    /// </summary>
    private static readonly Dictionary<DungeonStep, RoomKind> Kinds = new()
    {
        [DungeonStep.Monster] = Foe(Monsters, MonsterFight),
        [MonsterWeak] = Foe(Monsters, MonsterFight),
        [MonsterStrong] = Foe(Monsters, MonsterFight),
        [Special_Lantern_Monster] = Foe(SpecialMonsters, SpecialUse),
        [Special_Balrog] = Foe(SpecialMonsters, SpecialUse) with { Aim = RoomAim.Giant },
        [Special_Beta] = Foe(SpecialMonsters, SpecialUse) with { Shines = true },
        [Special_TV] = Foe(SpecialMonsters, SpecialUse),
        [Special_Pigs] = Foe(SpecialMonsters, SpecialUse),
        [Special_Karvossa] = Foe(SpecialMonsters, SpecialUse),
        [MiniBoss] = Boss(),
        [DungeonStep.Boss] = Boss(),

        [Container] = new(Containers, new("dot_deed_open", Sign.Chest, RoomChoices.WalkOn))
        {
            Aim = RoomAim.Container, Torches = Torches.Corridor, Left = ContainerOpen, Right = ContainerIgnore
        },
        [Empty] = new(Nothing, RoomChoices.OnlyOn) { Torches = Torches.Corridor, Left = Proceed, Right = Proceed },
        [Special] = new(Nothing, RoomChoices.OnlyOn) { Aim = RoomAim.Still, Right = SpecialIgnore },

        [Special_Lava] = Passage(Lava, "dot_deed_cross", Sign.Next) with { Shines = true },
        [Special_Water] = Passage(Water, "dot_deed_dive", Sign.Next) with { Shines = true },
        [Special_Hole] = Passage(Holes, "dot_deed_jump", Sign.Next) with { Aim = RoomAim.Hole, Torches = Torches.None, Right = SpecialIgnore },
        [Special_Rocks] = Passage(Resources, "dot_deed_gather", Sign.Stone),
        [Special_Wood] = Passage(Resources, "dot_deed_gather", Sign.Wood),
        [Special_Souls] = Passage(Resources, "dot_deed_gather", Sign.Soul),
        [Special_Arcane] = Passage(Resources, "dot_deed_gather", Sign.Splinter),

        [Special_Life_Fountain] = Side(Health, "dot_deed_drink", Sign.Life) with { Shines = true },
        [Special_Narrator] = Side(Health, "dot_deed_tea", Sign.Life),
        [Special_Rainbow] = Side(Health, "dot_deed_touch", Sign.Life),
        [Special_Wishing_Well] = Side(Loot, "dot_deed_toss", Sign.Gold),
        [Special_Sewer] = Side(Loot, "dot_deed_reach", Sign.Search),
        [Special_Changing_Room] = Side(Loot, "dot_deed_peek", Sign.Search),
        [Special_Grave] = Side(Loot, "dot_deed_open", Sign.Lock),
        [Special_Auction] = Side(Loot, "dot_deed_bid", Sign.Hammer),
        [Special_Spider] = Side(Spiders, "dot_deed_reach", Sign.Key),
        [Special_Rock_Paper_Scissors] = Side(Hands, "dot_deed_play", Sign.Dice),
        [Special_Wheel] = Side(Wheels, "dot_deed_spin", Sign.Wheel) with { Shines = true },
        [Special_Merchant] = Side(Merchants, "dot_deed_trade", Sign.Key),
        [Special_DebuffMerchant] = Side(Merchants, "dot_deed_trade", Sign.Key) with { Aim = RoomAim.Passage, Left = Proceed },
    };

    /// <summary>Nothing for a step that no room begins with.</summary>
    internal static RoomKind? KindOf(DungeonStep step) => Kinds.GetValueOrDefault(step);

    /// <summary>
    /// The attack is a parameter because common monsters are fought with MonsterFight and special
    /// ones with SpecialUse; fleeing is the second choice for both. The values set here are
    /// defaults that an entry may override, as Special_Balrog does with its aim.
    /// </summary>
    private static RoomKind Foe(Func<DungeonRoomScreen, ADungeonRoom> make, DungeonInteractionType attack) =>
        new(make, new("dot_fight", Sign.Attack, RoomChoices.Flee))
        {
            Aim = RoomAim.Foe, Torches = Torches.Corridor, Left = attack, Right = MonsterFlee
        };

    /// <summary>
    /// Takes no parameters, since MiniBoss and Boss share the same room. There is no second choice,
    /// and left and right both mean MonsterFight, so a boss cannot be fled from here.
    /// </summary>
    private static RoomKind Boss() =>
        new(Bosses, new("dot_fight", Sign.Attack, null)) { Aim = RoomAim.Boss, Left = MonsterFight, Right = MonsterFight };

    /// <summary>It has only one way, through whatever lies there.</summary>
    private static RoomKind Passage(Func<DungeonRoomScreen, ADungeonRoom> make, string deed, Sign sign) => new(make, new(deed, sign, null));

    /// <summary>Something at the left, and the way on at the right.</summary>
    private static RoomKind Side(Func<DungeonRoomScreen, ADungeonRoom> make, string deed, Sign sign) =>
        new(make, new(deed, sign, RoomChoices.WalkOn)) { Aim = RoomAim.Sides, Torches = Torches.RoomRight, Right = SpecialIgnore };
}
