/*
 * Stores battles by the id of their reply and remembers which one is current.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Battles(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<int, Battle> _battles = [];

    public int CurrentBattleID { get; set; }
    /// <summary>
    /// Null while no battle is stored under the current id, which SetCurrentBattleID does not
    /// check.
    /// </summary>
    public Battle? CurrentBattle => _battles.GetValueOrDefault(CurrentBattleID);

    /// <summary>The battle that came with this reply, made when it is the first to ask.</summary>
    public Battle GetBattle(int responseID)
    {
        if (!_battles.TryGetValue(responseID, out var battle))
            _battles.Add(responseID, battle = new Battle { BattleID = responseID });
        return battle;
    }

    /// <summary>
    /// Unlike GetBattle, this adds nothing when the id is unknown.
    /// </summary>
    public bool TryGetBattle(int id, [NotNullWhen(true)] out Battle? battle) => _battles.TryGetValue(id, out battle);

    public void SetCurrentBattleID(int id)
    {
        CurrentBattleID = id;
        Changed();
    }

    public override void ResetModel()
    {
        _battles.Clear();
        CurrentBattleID = 0;
    }
}
