/*
 * Finds a calling's sign by counting on from Sign.Warrior, so both enums must keep the same order.
 */
namespace VantorGames.HarnockAndZindle.View;

public static class Signs
{
    public static Sign Of(Class calling) => calling == Class.None ? Sign.Help : Sign.Warrior + (int)calling - 1;
}
