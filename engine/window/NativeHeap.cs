using System.Runtime.InteropServices;

namespace VantorGames.Engine.Window;

/// <summary>The memory outside .NET, where all pictures lie.</summary>
public static partial class NativeHeap
{
    private const int SmallestOwnBlock = -3, MostHeaps = -8;

    /// <summary>
    /// Linux keeps what pictures have given back, in as many heaps as there are painters. A picture with a block of its own goes back to the
    /// system at once.
    /// </summary>
    public static void ReturnPictures() => OnLinux(static () =>
    {
        _ = SetOption(SmallestOwnBlock, 256 * 1024);
        _ = SetOption(MostHeaps, 2);
    });

    /// <summary>Gives back the free pages between the small blocks too.</summary>
    public static void Trim() => OnLinux(static () => _ = Trim(0));

    private static void OnLinux(Action call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            call();
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info($"Memory is left as it is: {e.Message}");
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static partial int Trim(nuint spare);

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static partial int SetOption(int option, int value);
}
