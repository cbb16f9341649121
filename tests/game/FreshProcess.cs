using System.Runtime.CompilerServices;

namespace VantorGames.HarnockAndZindle.Tests;

internal static class FreshProcess
{
    [ModuleInitializer]
    public static void Remember() => Statics.Remember(typeof(ScreenManager), typeof(GameModel), typeof(Artwork));

    /// <summary>Makes something in a game that remembers nothing of the tests before.</summary>
    public static T With<T>(Func<T> make)
    {
        Statics.Reset();
        PlayerPreferences.PlayerPrefHandling.Init();
        return make();
    }
}
