/*
 * Copies the own player's pet message to the model and ignores messages about anyone else. Handle
 * has WritePets update the pet data, repeats the rank on the player and marks the pets as dirty.
 * Fruits, metal, arcane and the blacksmith counters follow only on servers that use the old
 * resources. Null values leave the model as it is.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class petssaveDataType
{
    public override void Handle(GameModel model, Response response)
    {
        if (!IsOwn) return;
        WritePets(model.Pets.Own);
        // The rank is kept in two places, here and in WritePets, and both must be written to stay
        // equal.
        model.Players.Own.PetsRank = rank ?? model.Players.Own.PetsRank;
        response.AddDirtyModel(model.Pets.Own);
        if (model.Server.UseOldRessources) WriteRessources(model, response);
    }

    private void WritePets(OwnPetsData own)
    {
        own.PlayerID = playerid ?? own.PlayerID;
        own.Rank = rank ?? own.Rank;
        own.Honor = honor ?? own.Honor;
        own.PetSelected = petselected ?? own.PetSelected;
        own.PetCount = petcount ?? own.PetCount;
        own.PvPEnemyID = pvpenemyid ?? own.PvPEnemyID;
        own.PvPEnemyLevelTotal = pvpenemyleveltotal ?? own.PvPEnemyLevelTotal;
        own.PvPEnemyPetCount = pvpenemypetcount ?? own.PvPEnemyPetCount;
        own.PvPEnemyPetRerollDate = pvpenemypetrerolldate ?? own.PvPEnemyPetRerollDate;
        own.NextFreePvPFight = nextpvpfreefight ?? own.NextFreePvPFight;
        own.Dungeon = own.Dungeon.AddDelta(dungeon);
        own.DungeonEnemyLevels = own.DungeonEnemyLevels.AddDelta(dungeonenemylevel);
        own.Bonus = own.Bonus.AddDelta(petbonus);
        // Matches only if at least five values are there; a null or shorter array leaves all five
        // flags alone. A sent 1 sets a flag, any other number clears it, and null keeps it.
        if (petpvpattackstatus is [var shadow, var light, var earth, var fire, var water, ..])
        {
            own.ShadowAttackStatus = shadow is { } ? shadow == 1 : own.ShadowAttackStatus;
            own.LightAttackStatus = light is { } ? light == 1 : own.LightAttackStatus;
            own.EarthAttackStatus = earth is { } ? earth == 1 : own.EarthAttackStatus;
            own.FireAttackStatus = fire is { } ? fire == 1 : own.FireAttackStatus;
            own.WaterAttackStatus = water is { } ? water == 1 : own.WaterAttackStatus;
        }
        // With no array the comparison against a null length is false, so the loop does not start.
        for (int i = 0; i < petlevel?.Length; i++)
        {
            if (petlevel[i] is not { } level) continue;
            // Pet numbers start at 1 and the array at 0, so petlevel[0] is the level of pet 1.
            var pet = own.GetPet(i + 1);
            pet.Level = (int)level;
            // Stats stored for the pet may belong to its former level, so they are marked as
            // outdated whenever a level is sent.
            pet.HasCurrentStats = false;
        }
        for (int i = 0; i < petstatus?.Length; i++)
            if (petstatus[i] is { } fed) own.GetPet(i + 1).Status = (int)fed;
    }

    /// <summary>Younger worlds send messages of their own for these.</summary>
    private void WriteRessources(GameModel model, Response response)
    {
        // Both models changed here are marked as dirty below, as Handle itself marks only the
        // pets.
        model.Ressources.Fruits = model.Ressources.Fruits.AddDelta(fruit);
        model.Ressources.Metal = smithmetal ?? model.Ressources.Metal;
        model.Ressources.Arcane = smitharcane ?? model.Ressources.Arcane;
        model.Blacksmith.SmithSpendCountToday = smithspendcounttoday ?? model.Blacksmith.SmithSpendCountToday;
        model.Blacksmith.SmithDateLastSpend = smithdatelastspend ?? model.Blacksmith.SmithDateLastSpend;
        response.AddDirtyModel(model.Ressources);
        response.AddDirtyModel(model.Blacksmith);
    }
}
