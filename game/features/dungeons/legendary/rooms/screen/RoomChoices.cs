using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the buttons of a room say. The first names the deed.</summary>
/// <param name="Other">Nothing where there is only one way.</param>
internal readonly record struct RoomChoices(string Deed, Sign Sign, string? Other)
{
    public const string WalkOn = "dot_walk_on", Flee = "dot_flee";

    public static RoomChoices OnlyOn => new(WalkOn, Sign.Next, null);

    public bool IsOneWay => Other == null;
    /// <summary>A click on the way out simply goes there.</summary>
    public bool LeadsOut => Other == WalkOn || Sign == Sign.Next;
    public Sign OtherSign => Other == Flee ? Sign.Speed : Sign.Next;

    /// <summary>What the pointer turns into over the deed, and over the way past it.</summary>
    public DotIconType Cursor => Sign switch
    {
        Sign.Attack => DotIconType.Fight,
        Sign.Gold => DotIconType.Coin,
        Sign.Next => DotIconType.ArrowForward,
        _ => DotIconType.Interact,
    };
    public DotIconType OtherCursor => Other == Flee ? DotIconType.Flee : DotIconType.ArrowForward;

    public static RoomChoices Of(Dungeons dungeons) => dungeons.Step switch
    {
        Container => (ContainerType)dungeons.Value switch
        {
            >= ContainerType.Box1 and <= ContainerType.Barrel3 => new("dot_deed_kick", Sign.Damage, WalkOn),
            ContainerType.Corpse1 or ContainerType.Corpse2 => new("dot_deed_search", Sign.Search, WalkOn),
            ContainerType.BuffBarrel => new("dot_deed_drink", Sign.Tavern, WalkOn),
            _ => DungeonRoomScreen.KindOf(Container)!.Choices,
        },
        >= LootItem and <= LootHourglasses => new("dot_deed_take", Sign.Backpack, null),
        var step => DungeonRoomScreen.KindOf(step)?.Choices ?? OnlyOn,
    };
}
