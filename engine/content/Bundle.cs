using System.Text.Json;

namespace VantorGames.Engine.Content;

/// <summary>A bundle that is here. What lies in it is made beside the game thread.</summary>
public sealed class Bundle(string name, string[] assets, IAssetSource source)
{
    public string Name => name;

    /// <summary>Nothing when the bundle has no such asset.</summary>
    public Task<object?> Load(string asset, Type type) => Task.Run(() => Make(asset, type));

    public Task<Sprite[]> LoadAllSprites() => Task.Run(() => assets.Select(asset => Make(asset, typeof(Sprite))).OfType<Sprite>().ToArray());

    /// <summary>Nothing when the content is not that of a bundle.</summary>
    internal static Bundle? Open(string name, byte[] content, IAssetSource source)
    {
        try
        {
            return JsonSerializer.Deserialize<string[]>(content) is { } assets ? new(name, assets, source) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private object? Make(string asset, Type type)
    {
        try
        {
            return source.Make(name, asset, type);
        }
        catch (Exception error)
        {
            Faults.Report(error);
            return null;
        }
    }
}
