using VantorGames.HarnockAndZindle.Common;

namespace VantorGames.World.Players;

/// <summary>What the event of the day does for the hero.</summary>
internal sealed partial class Hero
{
    public SpecialSubEvent Bonuses { get => (SpecialSubEvent)Row("event", 1)[0]; set => Row("event", 1)[0] = (long)value; }

    public bool Enjoys(SpecialSubEvent bonus) => (Bonuses & bonus) != 0;

    /// <summary>The factor that the client shows for a bonus, or 1 on other days.</summary>
    public int GetFactor(SpecialSubEvent bonus) => Enjoys(bonus) ? SpecialEventProvider.GetSubEventMultiplicator(bonus) : 1;

    /// <summary>For what takes longer: as good as on the better of two days, that on which it began and this one.</summary>
    public int GetFactor(SpecialSubEvent bonus, long begin) =>
        Enjoys(bonus) || (EventCalendar.At(begin).Bonuses & bonus) != 0 ? SpecialEventProvider.GetSubEventMultiplicator(bonus) : 1;

    /// <summary>For prizes of the games.</summary>
    public int GetFactor(Resource prize) => GetFactor(prize switch
    {
        Resource.Silver => SpecialSubEvent.Gold,
        Resource.Wood or Resource.Stone => SpecialSubEvent.Fortress,
        Resource.Souls => SpecialSubEvent.Underworld,
        Resource.Arcane => SpecialSubEvent.Blacksmith,
        Resource.HourGlasses => SpecialSubEvent.Hourglass,
        >= Resource.Fruit => SpecialSubEvent.PetDay,
        _ => SpecialSubEvent.None,
    });
}
