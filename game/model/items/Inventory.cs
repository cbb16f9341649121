namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What somebody wears: ten slots, as the server numbers them.</summary>
public class Inventory(GameModel root) : AModel<GameModel>(root)
{
    public const int WeaponIndex = 8;
    /// <summary>A shield or a second weapon.</summary>
    public const int SecondWeaponIndex = 9;
    public const int ProjectileIndex = SecondWeaponIndex;

    public Item[] ItemsEquipped { get; set; } = [];

    public override void ResetModel() => ItemsEquipped = [];
}
