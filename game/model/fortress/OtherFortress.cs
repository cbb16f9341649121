/*
 * Adds the wood and stone to be won, which the loot grade weighs against the soldiers' cost.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class OtherFortress(GameModel root) : AFortress(root)
{
    /// <summary>What an attack can win.</summary>
    public long Wood { get; set; }
    public long Stone { get; set; }

    public override void ResetModel()
    {
        base.ResetModel();
        Wood = Stone = 0;
    }
}
