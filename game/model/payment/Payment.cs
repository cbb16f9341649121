namespace VantorGames.HarnockAndZindle.Common.Models.Config;

/// <summary>What can be bought with real money.</summary>
public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The last special offer that the player has seen.</summary>
    public int StarterPackSeen { get; set; }
    public int LastBoughStarterPack { get; set; }
    public bool HasPackages { get; set; }
    /// <summary>A payment went through, so the next visit to the dealer needs a new catalog.</summary>
    public bool ForceCatalogUpdate { get; set; }

    public override void ResetModel()
    {
        HasPackages = false;
        LastBoughStarterPack = 0;
    }
}
