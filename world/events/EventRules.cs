namespace VantorGames.World.Features;

/// <summary>Tells of the event of the day. Each feature asks the hero for the bonus that concerns it.</summary>
internal static class EventRules
{
    // Pets that show themselves only during an event.
    private static readonly (SpecialSubEvent Bonus, int Pet)[] Visitors =
        [(SpecialSubEvent.XP, 17), (SpecialSubEvent.EpicShop, 38), (SpecialSubEvent.Gold, 57), (SpecialSubEvent.CleaningDay, 76)];

    public static Report[] Reports { get; } =
    [
        (realm, _) => EventCalendar.At(realm.Now) is var (type, bonuses)
            ? $"tavernspecial:{(int)type}&tavernspecialsub:{(int)bonuses}&tavernspecialend:{EventCalendar.GetEnd(realm.Now)}"
            : null,
    ];

    /// <summary>What that means for the quests on the board is worked out after his request, which may be to set out on one of them.</summary>
    public static void PassTime(Hero hero, Realm realm) => hero.Bonuses = EventCalendar.At(realm.Now).Bonuses;

    /// <summary>The pets that are out today and that the hero has not caught.</summary>
    public static IEnumerable<int> GetPets(Hero hero) =>
        from visitor in Visitors
        where hero.Enjoys(visitor.Bonus) && hero.Level >= OpensAt.Pets && hero.Pets.PetCount > 0 && hero.Pets.PetLevel[visitor.Pet - 1] == 0
        select visitor.Pet;
}
