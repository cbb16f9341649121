using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the buttons of a room say. The first names the deed.</summary>
/// <param name="Other">Nothing where there is only one way.</param>
internal readonly record struct RoomChoices(string Deed, Sign Sign, string? Other)
{
    private const string WalkOn = "dot_walk_on", Flee = "dot_flee";

    public bool IsOneWay => Other == null;
    /// <summary>A click on the way out simply goes there.</summary>
    public bool LeadsOut => Other == WalkOn || Sign == Sign.Next;
    public Sign OtherSign => Other == Flee ? Sign.Speed : Sign.Next;

    public static RoomChoices Of(Dungeons dungeons) => dungeons.Step switch
    {
        MiniBoss or Boss => new("dot_fight", Sign.Attack, null),
        var step when DotTools.HasMonster(step) => new("dot_fight", Sign.Attack, Flee),
        Container => (ContainerType)dungeons.Value switch
        {
            >= ContainerType.Box1 and <= ContainerType.Barrel3 => new("dot_deed_kick", Sign.Damage, WalkOn),
            ContainerType.Corpse1 or ContainerType.Corpse2 => new("dot_deed_search", Sign.Search, WalkOn),
            ContainerType.BuffBarrel => new("dot_deed_drink", Sign.Tavern, WalkOn),
            _ => new("dot_deed_open", Sign.Chest, WalkOn),
        },
        Special_Life_Fountain => new("dot_deed_drink", Sign.Life, WalkOn),
        Special_Narrator => new("dot_deed_tea", Sign.Life, WalkOn),
        Special_Rainbow => new("dot_deed_touch", Sign.Life, WalkOn),
        Special_Hole => new("dot_deed_jump", Sign.Next, null),
        Special_Lava => new("dot_deed_cross", Sign.Next, null),
        Special_Water => new("dot_deed_dive", Sign.Next, null),
        Special_Rocks => new("dot_deed_gather", Sign.Stone, null),
        Special_Wood => new("dot_deed_gather", Sign.Wood, null),
        Special_Souls => new("dot_deed_gather", Sign.Soul, null),
        Special_Arcane => new("dot_deed_gather", Sign.Splinter, null),
        Special_Wishing_Well => new("dot_deed_toss", Sign.Gold, WalkOn),
        Special_Sewer => new("dot_deed_reach", Sign.Search, WalkOn),
        Special_Changing_Room => new("dot_deed_peek", Sign.Search, WalkOn),
        Special_Grave => new("dot_deed_open", Sign.Lock, WalkOn),
        Special_Auction => new("dot_deed_bid", Sign.Hammer, WalkOn),
        Special_Spider => new("dot_deed_reach", Sign.Key, WalkOn),
        Special_Rock_Paper_Scissors => new("dot_deed_play", Sign.Dice, WalkOn),
        Special_Wheel => new("dot_deed_spin", Sign.Wheel, WalkOn),
        Special_Merchant or Special_DebuffMerchant => new("dot_deed_trade", Sign.Key, WalkOn),
        >= LootItem and <= LootHourglasses => new("dot_deed_take", Sign.Backpack, null),
        _ => new(WalkOn, Sign.Next, null),
    };
}
