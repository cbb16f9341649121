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
    public static void ReturnPictures()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = SetOption(SmallestOwnBlock, 256 * 1024);
            _ = SetOption(MostHeaps, 2);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info($"Memory is left as it is: {e.Message}");
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static partial int SetOption(int option, int value);
}
