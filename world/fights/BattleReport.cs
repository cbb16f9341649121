namespace VantorGames.World.Fights;

/// <summary>A battle of one or more fights, as a reply tells it.</summary>
/// <param name="picture">The place, for fights that have more than one.</param>
internal sealed class BattleReport(FightType type, long picture = 0)
{
    private readonly List<Duel> _duels = [];
    private readonly List<long> _beatenMonsters = [];
    private string _others = "";

    /// <summary>The guilds that send their members, or the heroes who send their pets.</summary>
    public ((long ID, string Name) Left, (long ID, string Name) Right)? Sides { get; init; }
    /// <summary>The message about what it brings, where that is one of its own.</summary>
    public string Prize { get; set; } = "";
    public FightType Type => type;
    public Duelist Winner => _duels[^1].Winner;

    /// <summary>Those who were not beaten keep the life that they have left for the next fight.</summary>
    public Duelist Fight(Duelist left, Duelist right, Random chance)
    {
        _duels.Add(new Duel(left, right, chance));
        if (Winner == left && right.IsMonster) _beatenMonsters.Add(-right.Face[0]);
        return Winner;
    }

    /// <summary>One after the other, until a side has nobody left. Tells whether it is the right one.</summary>
    public bool FightAll(IEnumerable<Duelist> left, IEnumerable<Duelist> right, Random chance)
    {
        Queue<Duelist> ours = new(left), theirs = new(right);
        while (ours.Count > 0 && theirs.Count > 0)
        {
            if (Fight(ours.Peek(), theirs.Peek(), chance) == ours.Peek()) theirs.Dequeue();
            else ours.Dequeue();
        }
        // The last winner stands in front, and those behind him had nothing to do.
        _others = string.Join(',', ours.Concat(theirs).Skip(1)
            .Select(fighter => fighter.IsMonster ? $"{-fighter.Face[0]}" : fighter.Name.EscapeString()));
        return ours.Count > 0;
    }

    /// <summary>Tells of the battle, and keeps it for the combat log and the album.</summary>
    public void Tell(Call call, string enemy, bool won, AComplexDataType result)
    {
        var messages = Write(result);
        call.Messages.AddRange(messages);
        foreach (long monster in _beatenMonsters) AlbumRules.NoteMonster(call.Hero, monster);
        CombatLogRules.Add(call.Hero, enemy, won, type, call.Now, messages);
    }

    public List<string> Write(AComplexDataType result)
    {
        List<string> messages = [result switch
        {
            fortresspillagerv1DataType pillage => $"fightresult.fortresspillagerv1:{pillage.Write()}",
            underworldpillageDataType lure => $"fightresult.underworldpillage:{lure.Write()}",
            battlerewardDataType reward => $"fightresult.battlereward:{reward.Write()}",
            _ => throw new ArgumentException("No battle ends like this.", nameof(result)),
        }];
        foreach (var (i, duel) in _duels.Index())
        {
            var fighters = new fightersDataType { fighttype = (long)type, fightpicindex = picture, fightnumber = i + 1, header = duel.Header };
            messages.Add($"fightheader{i + 1}.fighters:{fighters.Write()}");
            messages.Add($"fight{i + 1}.s:{duel.Rounds}");
            messages.Add($"winnerid{i + 1}:{duel.WinnerID}");
        }
        if (Sides is var (left, right))
            messages.Add($"fightgroups.s:{left.ID},{right.ID},{left.Name.EscapeString()},{right.Name.EscapeString()}");
        if (_others.Length > 0) messages.Add($"fightadditionalplayers.s:{_others}");
        if (Prize.Length > 0) messages.Add(Prize);
        messages.Add("fightversion:1");
        return messages;
    }
}
