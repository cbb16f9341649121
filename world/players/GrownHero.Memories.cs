using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.World.Players;

/// <summary>The letters, fights and friends of the last days, and what he has often done before.</summary>
internal static partial class GrownHero
{
    private const int NeighboursOfGrown = 2101;
    // How far behind the first of his neighbours in the hall of fame they are.
    private static readonly int[] Rivals = [0, 9, 13, 21, 29, 36];
    // The one of them who has attacked his fortress.
    private const int Besieger = 2;

    // How often a grown hero has done what the album counts.
    private static readonly (AchievementType Type, int Times)[] Deeds =
        [(PLAYER, 20), (UNBEATABLE, 20), (SEVENDAYONLINEINAROW, 60), (THIRTYDAYSONLINE, 60), (LUCKYMUSHROOM, 250), (DAILYRUSH, 120)];

    private static readonly MessageStatus[] Letters =
        [MessageStatus.Read, MessageStatus.Replied, MessageStatus.Unread, MessageStatus.Unread, MessageStatus.Unread];

    /// <summary>The first of those in the hall of fame who are about as far as he is.</summary>
    private static int FindNeighbours(Hero hero) =>
        IsGrown(hero) ? NeighboursOfGrown : Math.Min(Crowd.FindLevel(hero.Level), Crowd.Count - Rivals[^1]);

    private static void Remember(Hero hero, Realm realm)
    {
        foreach (var (type, times) in Deeds) AchievementRules.Advance(hero, type, Part(hero, HeroStart.New, times));
        int first = FindNeighbours(hero);
        int[] rivals = [.. Rivals.Select(rival => first + rival)];
        if (hero.Level >= OpensAt.Mail) ReceiveLetters(hero, realm, rivals);
        foreach (var (i, rival) in rivals.Index())
        {
            // Every other time it is the hero who was attacked.
            RememberDuel(hero, Crowd.Meet(rival), isAttacker: i % 2 == 0, realm.Now - (rivals.Length - i) * Day / 4, realm.Chance);
            FriendRules.Set(hero, Crowd.GetID(rival), i % 3 == 2 ? FriendStatus.Ignore : FriendStatus.Friend);
        }
        if (hero.Level >= OpensAt.Pets) PetRules.RememberAttack(hero, rivals[1], realm.Now - Day / 5, realm.Chance);
        if (hero.Level >= OpensAt.Fortress) FortressAttackRules.Defend(hero, Crowd.Meet(rivals[Besieger]), realm.Now - Day / 7, realm);
        // Somebody far above him.
        RememberDuel(hero, Crowd.Meet(first / 7), isAttacker: false, realm.Now - Day / 11, realm.Chance);
    }

    private static void ReceiveLetters(Hero hero, Realm realm, int[] rivals)
    {
        foreach (var (i, status) in Letters.Index())
        {
            var ((subject, text), sender) = (Words.Spoken.Letters[i], Crowd.GetName(rivals[i]));
            text = string.Format(CultureInfo.InvariantCulture, Words.Spoken.LetterForm, hero.Name, text, sender);
            MailRules.Deliver(hero, sender, subject, text, realm.Now - (Letters.Length - i) * Day / 3, status);
        }
        MailRules.Welcome(hero, realm.Now - 9 * Day, MessageStatus.Read);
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
