/*
 * Tells winter by the local clock's month: December, January or February.
 */
using VantorGames.VantorSystem;

namespace VantorGames.Core.Tools;

public static class SeasonHelper
{
    public static bool IsWinter => VantorDateTime.Now.Month is 12 or 1 or 2;
}
