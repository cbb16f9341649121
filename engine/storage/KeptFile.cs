using System.Text.Json;

namespace VantorGames.Engine.Storage;

/// <summary>A JSON file of the settings folder, with a last good copy beside it. Any thread may write it.</summary>
public sealed partial class KeptFile
{
    private readonly SettingsFolder _folder;
    private readonly Lock _writing = new();
    private byte[] _saved = [];
    private byte[]? _refused;
    private bool _isOnlyCopyRefused;

    internal KeptFile(SettingsFolder folder, string name) => (_folder, Location) = (folder, Path.Combine(folder.Location, name));

    public string Location { get; }

    /// <summary>What was written last is not on the disk.</summary>
    public bool IsFailing => _refused != null;

    private string Copy => Location + ".good";

    /// <summary>What the disk refuses waits for <see cref="SettingsFolder.SaveAgain"/>.</summary>
    public void Write<T>(T value, bool indented = true) => Save(JsonSerializer.SerializeToUtf8Bytes(value, indented ? Format : null));

    internal void SaveAgain()
    {
        lock (_writing)
            if (_refused is { } content) Save(content, onlyCopy: _isOnlyCopyRefused);
    }

    private void Save(byte[] content, bool onlyCopy = false)
    {
        lock (_writing)
        {
            if (_refused == null && content.AsSpan().SequenceEqual(_saved)) return;
            // The file is on the disk before its copy is touched, so a power cut spoils one of the two at most.
            var error = _folder.TryClaim()
                ?? (onlyCopy ? null : WholeFile.TryWrite(Location, content, waitForDisk: true))
                ?? WholeFile.TryWrite(Copy, content, waitForDisk: false);
            if (error != null && _refused == null) Log.Error($"{Location} is not saved: {error.Message}");
            (_saved, _refused, _isOnlyCopyRefused) = (content, error == null ? null : content, onlyCopy);
        }
    }
}
