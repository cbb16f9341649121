namespace VantorGames.Engine.Storage;

/// <summary>The folder with all that must not be lost. One program has it at a time, because each writes whole files from its own memory.</summary>
public sealed class SettingsFolder : IDisposable
{
    private readonly List<KeptFile> _files = [];
    private readonly Lock _claiming = new();
    private FileStream? _claim;

    /// <exception cref="SettingsException">Another program has the folder.</exception>
    public SettingsFolder(string location)
    {
        Location = Path.GetFullPath(location);
        if (TryClaim() is IOException && File.Exists(ClaimFile)) throw new SettingsException(SettingsFault.InUse, Location);
    }

    public string Location { get; }
    /// <summary>The files that were damaged or gone when they were read, until somebody has told the player.</summary>
    public List<FileRepair> Repairs { get; } = [];

    /// <summary>Something has changed and is not on the disk.</summary>
    public bool IsSavingFailing => _files.Exists(static file => file.IsFailing);

    private string ClaimFile => Path.Combine(Location, "lock");

    public KeptFile Open(string name)
    {
        var file = new KeptFile(this, name);
        _files.Add(file);
        return file;
    }

    /// <summary>Writes what the disk has refused so far, and tells whether all is saved now. May be called from any thread.</summary>
    public bool SaveAgain()
    {
        foreach (var file in _files) file.SaveAgain();
        return !IsSavingFailing;
    }

    public void Dispose()
    {
        SaveAgain();
        _claim?.Dispose();
    }

    /// <summary>
    /// Nothing when the folder is ours, else what prevents it. The system ends the claim with the program, also with a killed one.
    /// A folder that takes no new file can still be read, so each writing asks again.
    /// </summary>
    internal Exception? TryClaim()
    {
        try
        {
            lock (_claiming)
            {
                if (_claim != null) return null;
                WholeFile.MakeFolder(Location);
                _claim = new FileStream(ClaimFile, WholeFile.OwnersOnly(FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
                return null;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return error;
        }
    }
}

/// <param name="Name">Of the file that was damaged or gone.</param>
/// <param name="IsRestored">Its last good copy has taken its place. Without one it has begun anew.</param>
public sealed record FileRepair(string Name, bool IsRestored);
