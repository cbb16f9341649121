namespace VantorGames.World.Players;

/// <summary>The letters, fights and friends of the last days.</summary>
internal static partial class GrownHero
{
    // Neighbours in the hall of fame, and somebody far above them.
    private static readonly int[] Rivals = [2101, 2110, 2114, 2122, 2130, 2137];
    private const int Champion = 300;

    // The oldest comes first.
    private static readonly (MessageStatus Status, string Subject, string Text)[] Letters =
    [
        (MessageStatus.Read, "Your sword",
            "It is still in my dragon.\n\nHe says keep it, he has got used to it. Could you come and pick up the dragon?"),
        (MessageStatus.Replied, "Raid on Thursday",
            "Bring a torch, a rope and something to eat.\n\nLast time you brought a cake and no torch. It was a good cake. We could not see it."),
        (MessageStatus.Unread, "Re: Re: Re: The ladder",
            "It is not your ladder. It was never your ladder. It has my name on every second rung.\n\nI am writing this from the roof."),
        (MessageStatus.Unread, "A question of honour",
            "You beat me in the arena, and my mother was watching.\n\nCould you lose next time? I would pay for the soup."),
        (MessageStatus.Unread, "Found: one boot",
            "Left, brown, thoughtful. Is it yours? It keeps walking towards your house.\n\nIf not, never mind. The cat has moved in."),
    ];

    private static void Remember(Hero hero, Realm realm)
    {
        foreach (var (i, letter) in Letters.Index())
        {
            string sender = Crowd.GetName(Rivals[i]);
            string text = $"Dear {hero.Name},\n\n{letter.Text}\n\nYours,\n{sender}";
            MailRules.Deliver(hero, sender, letter.Subject, text, realm.Now - (Letters.Length - i) * Day / 3, letter.Status);
        }
        MailRules.Welcome(hero, realm.Now - 9 * Day, MessageStatus.Read);
        foreach (var (i, rival) in Rivals.Index())
        {
            // Every other time it is the hero who was attacked.
            RememberDuel(hero, Crowd.Meet(rival), isAttacker: i % 2 == 0, realm.Now - (Rivals.Length - i) * Day / 4, realm.Chance);
            FriendRules.Set(hero, Crowd.GetID(rival), i % 3 == 2 ? FriendStatus.Ignore : FriendStatus.Friend);
        }
        PetRules.RememberAttack(hero, Rivals[1], realm.Now - Day / 5, realm.Chance);
        FortressAttackRules.RememberDefence(hero, Crowd.Meet(Rivals[2]), realm.Now - Day / 7, realm.Chance);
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
