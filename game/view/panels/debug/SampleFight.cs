/*
 * Builds a fixed fight reply as key:value pairs joined by "&", in which the player beats a monster
 * in five blows. Only the ID and name are read from the player; Fighter fills in the rest, alike
 * for both sides.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A quest fight as a server would tell it. It changes nothing about the hero.</summary>
internal static class SampleFight
{
    /// <summary>
    /// The monster goes by its negative number: -12 is its ID, its name and the first value of its
    /// face.
    /// </summary>
    private const int Monster = 12, Life = 1000;

    public static string Reply(Player own)
    {
        var hero = Fighter(own.ID, own.Name.EscapeString(), face: [1, 101, 101, 1, 101, 1, 1, 0, 0, 0]);
        var monster = Fighter(-Monster, $"{-Monster}", face: [-Monster, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
        (long Attacker, AttackType Attack, int LifeLeft)[] blows =
        [
            (own.ID, AttackType.NormalHit, 760), (-Monster, AttackType.NormalHit, 820), (own.ID, AttackType.NormalHit, 490),
            (-Monster, AttackType.NormalHit, 610), (own.ID, AttackType.NormalHit + 1, 0)
        ];
        // The life left is that of the one struck. Blows are flattened to three values each: for a
        // player with ID 7 the list starts 7,a,760,-12,a,820, where a is the number of NormalHit.
        string rounds = string.Join(',', blows.Select(blow => FormattableString.Invariant($"{blow.Attacker},{(int)blow.Attack},{blow.LifeLeft}")));
        var fighters = new fightersDataType { fighttype = (long)FightType.Quest, fightpicindex = 1, fightnumber = 1, header = [hero, monster] };
        var reward = new battlerewardDataType { won = 1, gold = 1250, exp = 400 };
        return $"fightresult.battlereward:{reward.Write()}&fightheader.fighters:{fighters.Write()}"
            + $"&fight.s:{rounds}&winnerid1:{own.ID}&fightversion:1";
    }

    private static fightheaderDataType Fighter(long id, string name, long?[] face) => new()
    {
        id = id, name = name, level = 10, lifemax = Life, lifestart = Life, attribut = [40, 20, 20, 30, 15], face = face,
        race = 1, gender = 1, _class = (long)Class.Warrior
    };
}
