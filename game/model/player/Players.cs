/*
 * Keeps the own player apart from the others, who are held in two independent indexes, by ID and
 * by name. The look-up half of the class reads these indexes and tracks open questions in the two
 * sets that are cleared here too.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>The own player, and the others that the client has looked at.</summary>
public sealed partial class Players(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<long, Player> _byID = [];
    private readonly Dictionary<string, Player> _byName = [];

    public OwnPlayer Own { get; } = OwnPlayer.CreateDefault(root);
    /// <summary>Whose data arrived last.</summary>
    public long CurrentPlayerID { get; set; }
    public Player? CurrentPlayer => GetPlayer(CurrentPlayerID);

    public Player? GetPlayer(long id) => _byID.GetValueOrDefault(id);
    public Player? GetPlayer(string name) => _byName.GetValueOrDefault(name);
    /// <summary>
    /// Counts the own player as well, whereas GetPlayer searches only the index.
    /// </summary>
    public bool HasPlayer(long id) => id == Own.ID || _byID.ContainsKey(id);
    public bool HasPlayer(string name) => name == Own.Name || _byName.ContainsKey(name);
    /// <summary>
    /// Files under the ID held now, so the ID must be set first; the name index is not touched.
    /// </summary>
    public void AddPlayer(Player player) => _byID[player.ID] = player;
    public void AddPlayer(string name, Player player) => _byName[name] = player;

    public override void ResetModel()
    {
        _byID.Clear();
        _byName.Clear();
        // Forgetting the open questions lets the same players be asked for again after a reset.
        _askedIDs.Clear();
        _askedNames.Clear();
        CurrentPlayerID = 0;
        Own.ResetModel();
    }
}
