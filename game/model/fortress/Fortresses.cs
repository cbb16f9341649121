/*
 * Keeps the player's own fortress and those of others, the latter by player id.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Fortresses(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<long, OtherFortress> _otherFortresses = [];

    public OwnFortress Own { get; } = new(root);

    public bool TryGetFortress(long id, [NotNullWhen(true)] out OtherFortress? fortress) => _otherFortresses.TryGetValue(id, out fortress);
    /// <summary>
    /// Throws when the player id is already present, so look it up with TryGetFortress first.
    /// </summary>
    public void AddFortress(OtherFortress fortress, long playerID) => _otherFortresses.Add(playerID, fortress);

    public override void ResetModel()
    {
        _otherFortresses.Clear();
        Own.ResetModel();
    }
}
