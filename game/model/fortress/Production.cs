namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What fortress and underworld produce once their next building level stands.</summary>
public sealed class Production(GameModel root) : AModel<GameModel>(root)
{
    public long StonePerHourNextLevel { get; set; }
    public long WoodPerHourNextLevel { get; set; }
    public long SoulsPerHourNextLevel { get; set; }
    public long GoldPerHourNextLevel { get; set; }

    public override void ResetModel() => StonePerHourNextLevel = WoodPerHourNextLevel = 0;
}
