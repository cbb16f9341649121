namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The training doll: a second set of equipment that the own player tries on.</summary>
public sealed class Doll(GameModel root) : AModel<GameModel>(root)
{
    public Inventory Inventory { get; } = new(root);

    public override void ResetModel() => Inventory.ResetModel();
}
