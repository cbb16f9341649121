/*
 * Keeps the guild's slots in a list sorted by slot number and answers questions about the members
 * in it. A slot number is the key and may have gaps, while a position runs from 0 to SlotCount - 1
 * and shifts when slots are added or removed. AddMember creates or refreshes a slot; names,
 * knights and potions are then set by separate calls. The totals are counted anew at each read.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class Guild
{
    private const int AnyLanguage = 0;

    /// <summary>
    /// Holds open join slots, empty slots and invited players too, so its count is not the number
    /// of members.
    /// </summary>
    private readonly SortedList<int, GuildMember> _members = [];

    public int SlotCount => _members.Count;
    public long RealMembers => MemberCount - Invitees;
    public GuildMember? Leader => Find(static member => member.Rank == GuildRankType.Leader);
    public GuildMember? OwnMember => GetMember(Root.Players.Own.ID);
    /// <summary>
    /// Without a leader, level 0 is passed on.
    /// </summary>
    public bool CanHaveGuildPet => GuildPets.CanHaveOne(Leader?.Level ?? 0, RealMembers);
    public bool HasPortal => Find(static member => member.Level >= OpensAt.Portal) != null;

    /// <summary>
    /// Like the maximum and the average, 0 when no joined member has a level.
    /// </summary>
    public int MinMemberLevel => GetMemberLevels().Min;
    public int MaxMemberLevel => GetMemberLevels().Max;
    public int AverageMemberLevel => GetMemberLevels().Average;

    public int Knights
    {
        get
        {
            int knights = 0;
            // Those who have not joined are skipped, and a negative count adds nothing.
            for (int i = 0; i < _members.Count; i++)
                if (Item(i) is { HasJoined: true } member) knights += Math.Max(0, member.Knights);
            return knights;
        }
    }

    /// <summary>A slot is open for the own level and language, or the player has been invited.</summary>
    public bool CanBeJoinedByOwnPlayer
    {
        get
        {
            var own = Root.Players.Own;
            if (own.GuildID > 0) return false;
            int language = Root.Server.GetLanguageIntCode(own.GuildLanguage);
            for (int i = 0; i < _members.Count; i++)
            {
                var member = _members.GetValueAtIndex(i);
                // Both id and name must match for an invitation.
                bool isInvited = member.ID == own.ID && member.Name == own.Name;
                // In an open slot RawLevel is the lowest level admitted and OnlineStatus the
                // language. A slot for level 50 takes a player of level 50 or more; below 1 it
                // takes nobody.
                bool isOpen = member.IsOpenJoinSlot && member.RawLevel >= 1 && member.RawLevel <= own.Character.Level
                    && (member.OnlineStatus == AnyLanguage || member.OnlineStatus == language);
                if (isInvited || isOpen) return true;
            }
            return false;
        }
    }

    /// <summary>The member at a position of the list, whatever the number of its slot.</summary>
    public GuildMember? Item(int index) => index >= 0 && index < _members.Count ? _members.GetValueAtIndex(index) : null;

    /// <summary>The number of the slot there. Whoever has left leaves a gap.</summary>
    public int GetSlotNumber(int index) => _members.GetKeyAtIndex(index);

    /// <summary>
    /// Searches by player id, not by slot, and returns null if nobody has it.
    /// </summary>
    public GuildMember? GetMember(long playerID)
    {
        for (int i = 0; i < _members.Count; i++)
            if (_members.GetValueAtIndex(i) is var member && member.ID == playerID) return member;
        return null;
    }

    /// <summary>The member in a slot.</summary>
    public GuildMember? GetSlot(int index) => _members.GetValueOrDefault(index);

    public void AddMember(int index, GuildMember member)
    {
        // A known slot keeps its object and only takes over the values that Update copies, so
        // references held elsewhere stay valid. A new slot stores the given object itself.
        if (_members.TryGetValue(index, out var stored)) stored.Update(member);
        else _members.Add(index, member);
    }

    /// <summary>
    /// Does nothing for an unknown slot. Later positions move up by one, but slot numbers stay.
    /// </summary>
    public void RemoveMember(int index) => _members.Remove(index);

    /// <summary>
    /// An unknown slot is ignored, as in the two updates below, so AddMember has to come first.
    /// </summary>
    public void UpdateMemberName(int index, string name)
    {
        if (_members.TryGetValue(index, out var member)) member.Name = name;
    }

    public void UpdateKnights(int index, int knights)
    {
        if (_members.TryGetValue(index, out var member)) member.Knights = knights;
    }

    /// <summary>
    /// All three are replaced; null leaves that place without a potion.
    /// </summary>
    public void UpdatePotions(int index, Potion? one, Potion? two, Potion? three)
    {
        if (!_members.TryGetValue(index, out var member)) return;
        member.Potion1 = one;
        member.Potion2 = two;
        member.Potion3 = three;
    }

    /// <summary>
    /// The first match in slot order, or null.
    /// </summary>
    private GuildMember? Find(Func<GuildMember, bool> condition)
    {
        for (int i = 0; i < _members.Count; i++)
            if (_members.GetValueAtIndex(i) is var member && condition(member)) return member;
        return null;
    }

    /// <summary>
    /// One pass for all three values. Levels 10, 20 and 25 give 10, 25 and an average of 18,
    /// rounded down.
    /// </summary>
    private (int Min, int Max, int Average) GetMemberLevels()
    {
        int min = int.MaxValue, max = 0, sum = 0, count = 0;
        for (int i = 0; i < _members.Count; i++)
        {
            // Level is free of the marks for attack and defence that RawLevel carries.
            if (Item(i) is not { HasJoined: true, Level: >= 1 and var level }) continue;
            min = Math.Min(min, level);
            max = Math.Max(max, level);
            sum += level;
            count++;
        }
        // Avoids dividing by zero and keeps the starting minimum from getting out.
        return count == 0 ? default : (min, max, sum / count);
    }
}
