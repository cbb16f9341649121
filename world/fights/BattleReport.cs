namespace VantorGames.World.Fights;

/// <summary>A battle of one or more fights, as a reply tells it.</summary>
/// <param name="picture">The place, for fights that have more than one.</param>
internal sealed class BattleReport(FightType type, long picture = 0)
{
    private readonly List<Duel> _duels = [];

    public Duelist Winner => _duels[^1].Winner;

    /// <summary>Those who were not beaten keep the life that they have left for the next fight.</summary>
    public Duelist Fight(Duelist left, Duelist right, Random chance)
    {
        _duels.Add(new Duel(left, right, chance));
        return Winner;
    }

    public List<(string Header, string Content)> Write(ARewardDataType result)
    {
        List<(string, string)> messages = [result is fortresspillagerv1DataType pillage
            ? ("fightresult.fortresspillagerv1", pillage.Write())
            : ("fightresult.battlereward", ((battlerewardDataType)result).Write())];
        foreach (var (i, duel) in _duels.Index())
        {
            var fighters = new fightersDataType { fighttype = (long)type, fightpicindex = picture, fightnumber = i + 1, header = duel.Header };
            messages.Add(($"fightheader{i + 1}.fighters", fighters.Write()));
            messages.Add(($"fight{i + 1}.s", duel.Rounds));
            messages.Add(($"winnerid{i + 1}", duel.WinnerID.ToString(CultureInfo.InvariantCulture)));
        }
        messages.Add(("fightversion", "1"));
        return messages;
    }
}
