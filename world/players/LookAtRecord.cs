namespace VantorGames.World.Players;

/// <summary>A hero as others see him.</summary>
internal sealed class LookAtRecord : Record<playerlookatDataType>
{
    public LookAtRecord(Hero hero) : base(new long[Size]) => Take(hero);
}
