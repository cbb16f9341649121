/*
 * Keeps friends and ignored players in two ordered lists for display, and in two dictionaries for
 * lookup by name or ID. AddFriend fills both kinds and ResetModel empties them together.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Friends(GameModel root) : AModel<GameModel>(root)
{
    private readonly List<Friend> _friends = [];
    private readonly List<Friend> _ignored = [];
    private readonly Dictionary<string, Friend> _byName = [];
    private readonly Dictionary<long, Friend> _byID = [];

    /// <summary>
    /// Counts distinct names, without regard to case.
    /// </summary>
    public int Count => _byName.Count;

    public void AddFriend(Friend friend)
    {
        // Lower case here and in GetFriend makes the lookup ignore case; a later entry with the
        // same name replaces the earlier one.
        _byName[friend.Name.ToLowerInvariant()] = friend;
        _byID[friend.PlayerID] = friend;
        (friend.FriendStatus == FriendStatus.Friend ? _friends : _ignored).Add(friend);
    }

    public Friend? GetFriend(string name) => _byName.GetValueOrDefault(name.ToLowerInvariant());
    public Friend? GetFriendByID(long id) => _byID.GetValueOrDefault(id);

    /// <summary>The friends come first, the ignored players follow.</summary>
    public Friend? GetFriendByIndex(int index) =>
        index < 0 ? null
        : index < _friends.Count ? _friends[index]
        : _ignored.ElementAtOrDefault(index - _friends.Count);

    public override void ResetModel()
    {
        _friends.Clear();
        _ignored.Clear();
        _byName.Clear();
        _byID.Clear();
    }
}
