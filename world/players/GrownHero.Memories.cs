namespace VantorGames.World.Players;

/// <summary>The letters, fights and friends of the last days.</summary>
internal static partial class GrownHero
{
    // Neighbours in the hall of fame, and somebody far above them.
    private static readonly int[] Rivals = [2101, 2110, 2114, 2122, 2130, 2137];
    private const int Champion = 300;

    private static readonly MessageStatus[] Letters =
        [MessageStatus.Read, MessageStatus.Replied, MessageStatus.Unread, MessageStatus.Unread, MessageStatus.Unread];

    private static void Remember(Hero hero, Realm realm)
    {
        foreach (var (i, status) in Letters.Index())
        {
            var ((subject, text), sender) = (Words.Spoken.Letters[i], Crowd.GetName(Rivals[i]));
            text = string.Format(CultureInfo.InvariantCulture, Words.Spoken.LetterForm, hero.Name, text, sender);
            MailRules.Deliver(hero, sender, subject, text, realm.Now - (Letters.Length - i) * Day / 3, status);
        }
        MailRules.Welcome(hero, realm.Now - 9 * Day, MessageStatus.Read);
        foreach (var (i, rival) in Rivals.Index())
        {
            // Every other time it is the hero who was attacked.
            RememberDuel(hero, Crowd.Meet(rival), isAttacker: i % 2 == 0, realm.Now - (Rivals.Length - i) * Day / 4, realm.Chance);
            FriendRules.Set(hero, Crowd.GetID(rival), i % 3 == 2 ? FriendStatus.Ignore : FriendStatus.Friend);
        }
        PetRules.RememberAttack(hero, Rivals[1], realm.Now - Day / 5, realm.Chance);
        FortressAttackRules.Defend(hero, Crowd.Meet(Rivals[2]), realm.Now - Day / 7, realm);
        RememberDuel(hero, Crowd.Meet(Champion), isAttacker: false, realm.Now - Day / 11, realm.Chance);
    }

    private static void RememberDuel(Hero hero, Hero other, bool isAttacker, long date, Random chance)
    {
        var (me, battle) = (Duelist.Of(hero), new BattleReport(FightType.PVP));
        var (attacker, defender) = isAttacker ? (me, Duelist.Of(other)) : (Duelist.Of(other), me);
        bool won = battle.Fight(attacker, defender, chance) == me;
        var result = new battlerewardDataType { won = won ? 1 : 0, honor = won ? 90 : -50 };
        CombatLogRules.Add(hero, other.Name, won, FightType.PVP, date, battle.Write(result));
    }
}
