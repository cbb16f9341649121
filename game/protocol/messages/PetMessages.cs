/*
 * Takes in what the server tells about pets: the fighting values of a single own pet, and the
 * bonus that another player draws from his. Each message handles itself by finding its target in
 * model.Pets and merging what was sent into it.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>How one pet fights.</summary>
public sealed class petsstatsDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? petindex { get; set; }
    [MessageOrder(4, 7, 1)] public long? level { get; set; }
    [MessageOrder(8, 11, 1)] public long? armor { get; set; }
    [MessageOrder(12, 15, 1)] public long? _class { get; set; }
    [MessageOrder(16, 35, 5)] public long?[]? attribut { get; set; }
    [MessageOrder(36, 55, 5)] public long?[]? attributbonus { get; set; }
    [MessageOrder(56, 59, 1)] public long? damagemin { get; set; }
    [MessageOrder(60, 63, 1)] public long? damagemax { get; set; }
    [MessageOrder(64, 67, 1)] public long? element { get; set; }

    public override void Handle(GameModel model, Response response)
    {
        // Without an index there is no telling which pet is meant, so nothing is changed.
        if (!IsOwn || petindex is not { } index) return;
        var pet = model.Pets.Own.GetPet((int)index);
        pet.AddDelta(attribut, attributbonus);
        pet.Armor = (int?)armor ?? pet.Armor;
        pet.DamageMin = (int?)damagemin ?? pet.DamageMin;
        pet.DamageMax = (int?)damagemax ?? pet.DamageMax;
        pet.Class = _class is { } type ? ModelEnumExtensions.ToClass(type) : pet.Class;
        // Set after the values are merged, and before the own pets are reported as changed.
        pet.HasCurrentStats = true;
        response.AddDirtyModel(model.Pets.Own);
    }
}

/// <summary>What the pets of another player are worth to him.</summary>
public sealed class petbonusDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? playerid { get; set; }
    [MessageOrder(4, 23, 5)] public long?[]? petbonus { get; set; }

    public override void Handle(GameModel model, Response response)
    {
        if (playerid is not { } id)
        {
            Log.Error("petbonus has no playerID");
            return;
        }
        // The first message about a player creates his entry, and later ones find it again. Either
        // way pets is set from here on, so the bonus can be merged into it.
        if (model.Pets.GetPets(id) is not { } pets) model.Pets.AddPets(id, pets = new PetsData(model));
        pets.Bonus = pets.Bonus.AddDelta(petbonus);
    }
}
