using System.Globalization;
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.App.LocalServices;

/// <summary>
/// The painted money of whoever plays on this device, in cents. It grows by itself, so all that is kept is the moment at which it was empty.
/// </summary>
/// <param name="first">What is in it at the first look.</param>
internal sealed class PaintedPurse(IPreferences memory, long first)
{
    public const long AtFirst = 350, OfDay = 50, Most = 9000;
    private const string EmptyKey = "store.purse";
    private const long SecondsOfCent = Periods.Day / OfDay;

    public long Cents => Math.Clamp((Now - EmptySince) / SecondsOfCent, 0, Most);

    private static long Now => (long)UnixTimestamp.UtcSecondsDouble;

    private long EmptySince
    {
        get => TryRead(memory.Get(EmptyKey, ""), out long since) ? since : Now - first * SecondsOfCent;
        set
        {
            memory.Set(EmptyKey, value.ToString(CultureInfo.InvariantCulture));
            memory.Save();
        }
    }

    public static bool CanRead(string key, string value) => key != EmptyKey || TryRead(value, out _);

    /// <summary>From here on it grows. When the clock was ahead, nobody waits until it is that late again.</summary>
    public void Open() => EmptySince = Math.Min(EmptySince, Now);

    public bool TryPay(long cents)
    {
        long left = Cents - cents;
        if (left < 0) return false;
        EmptySince = Now - left * SecondsOfCent;
        return true;
    }

    private static bool TryRead(string value, out long since) => long.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out since);
}
