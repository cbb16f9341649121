/*
 * Records what a battle brought to the player, in the Battle that belongs to the InstanceID of the
 * response. For most rewards Handle in the base class finds the battle and calls WriteTo, which
 * subclasses extend with their own values. The loot of the underworld has another layout and
 * writes to the battle by itself. Values that were not sent leave the battle as it is.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>What a battle has brought. It comes before the fights, and makes the record that they are added to.</summary>
public abstract class ARewardDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? won { get; set; }
    [MessageOrder(4, 7, 1)] public long? fightnr { get; set; }
    [MessageOrder(8, 11, 1)] public long? gold { get; set; }
    [MessageOrder(12, 15, 1)] public long? exp { get; set; }
    [MessageOrder(16, 19, 1)] public long? coins { get; set; }
    [MessageOrder(20, 23, 1)] public long? honor { get; set; }
    [MessageOrder(24, 27, 1)] public long? grouphonor { get; set; }
    [MessageOrder(28, 31, 1)] public long? rankold { get; set; }
    [MessageOrder(32, 35, 1)] public long? ranknew { get; set; }
    /// <summary>
    /// An item takes 48 bytes, 36 to 83. Subclasses put their own fields behind it, so a longer
    /// item or a new field here would shift theirs.
    /// </summary>
    [MessageOrder(36, 83, 1)] public itemDataType? item { get; set; }

    public override void Handle(GameModel model, Response response) => WriteTo(model.Battles.GetBattle(response.InstanceID));

    /// <summary>
    /// An override has to call this one, or the shared values are lost.
    /// </summary>
    protected virtual void WriteTo(Battle battle)
    {
        battle.Won = won is { } result ? result != 0 : battle.Won;
        battle.Gold = gold ?? battle.Gold;
        battle.XP = exp ?? battle.XP;
        battle.Mushrooms = coins ?? battle.Mushrooms;
        battle.Honor = honor ?? battle.Honor;
        battle.GroupHonor = grouphonor ?? battle.GroupHonor;
        battle.OldRank = rankold ?? battle.OldRank;
        battle.NewRank = ranknew ?? battle.NewRank;
        // The item is read against the one already in the battle, and a message without an item
        // keeps that one.
        battle.RewardItem = item == null ? battle.RewardItem : itemDataType.FromDataType(item, battle.RewardItem);
    }
}

public sealed class battlerewardDataType : ARewardDataType
{
    /// <summary>
    /// The unlock comes from the response and not from the fields of this message. If several are
    /// new, the first one is taken; if none is, the battle gets the default value.
    /// </summary>
    public override void Handle(GameModel model, Response response)
    {
        base.Handle(model, response);
        // What the player has already is no reward.
        model.Battles.GetBattle(response.InstanceID).Unlock = response.GetUnlocks().Except(model.Players.Own.FeatureUnlocks).FirstOrDefault();
    }
}

/// <summary>
/// Continues the layout at 84, right behind the item. It just declares the three values; writing
/// them to a battle is up to the subclass.
/// </summary>
public abstract class APillageDataType : ARewardDataType
{
    [MessageOrder(84, 87, 1)] public long? stone { get; set; }
    [MessageOrder(88, 91, 1)] public long? wood { get; set; }
    [MessageOrder(92, 95, 1)] public long? fortresshonor { get; set; }
}

/// <summary>The loot of a fortress as old worlds tell it. Nothing is taken from it, but the fights that come with it are shown.</summary>
public sealed class fortresspillageDataType : APillageDataType
{
    /// <summary>
    /// Does not call the base method, so no battle is looked up and WriteTo does not run.
    /// </summary>
    public override void Handle(GameModel model, Response response) => Log.Warning($"{nameof(fortresspillageDataType)} not handled");
}

/// <summary>The loot of a fortress, with the units that took part.</summary>
public sealed class fortresspillagerv1DataType : APillageDataType
{
    /// <summary>
    /// The order is soldiers, archers, mages, while the numbered units in IFortressMessage run
    /// soldiers, mages, archers.
    /// </summary>
    [MessageOrder(96, 99, 1)] public long? fortresssoldiers { get; set; }
    [MessageOrder(100, 103, 1)] public long? fortressarchers { get; set; }
    [MessageOrder(104, 107, 1)] public long? fortressmages { get; set; }

    protected override void WriteTo(Battle battle)
    {
        base.WriteTo(battle);
        battle.Stone = stone ?? battle.Stone;
        battle.Wood = wood ?? battle.Wood;
        battle.FortressHonor = fortresshonor ?? battle.FortressHonor;
        battle.Soldiers = fortresssoldiers ?? battle.Soldiers;
        battle.Archers = fortressarchers ?? battle.Archers;
        battle.Mages = fortressmages ?? battle.Mages;
    }
}

/// <summary>
/// Cannot share ARewardDataType, because the positions differ after the gold: souls stand at 12,
/// where a reward has its experience, and the experience follows at 20.
/// </summary>
public sealed class underworldpillageDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? won { get; set; }
    [MessageOrder(4, 7, 1)] public long? fightnr { get; set; }
    [MessageOrder(8, 11, 1)] public long? gold { get; set; }
    [MessageOrder(12, 15, 1)] public long? souls { get; set; }
    [MessageOrder(16, 19, 1)] public long? bonussouls { get; set; }
    [MessageOrder(20, 23, 1)] public long? exp { get; set; }

    public override void Handle(GameModel model, Response response)
    {
        var battle = model.Battles.GetBattle(response.InstanceID);
        battle.Won = won is { } result ? result != 0 : battle.Won;
        battle.Gold = gold ?? battle.Gold;
        battle.XP = exp ?? battle.XP;
        battle.Souls = souls ?? battle.Souls;
        battle.BonusSouls = bonussouls ?? battle.BonusSouls;
    }
}
