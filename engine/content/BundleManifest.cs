using System.Text.Json;

namespace VantorGames.Engine.Content;

/// <summary>Which bundles there are, the hash of what is in them now, and which others they need.</summary>
public sealed class BundleManifest(Dictionary<string, BundleManifest.Entry> entries)
{
    public sealed record Entry(UInt128 Hash, string[] Needs);

    public IReadOnlyCollection<string> Bundles => entries.Keys;

    /// <summary>0 for a bundle that is not listed.</summary>
    public UInt128 HashOf(string bundle) => entries.GetValueOrDefault(bundle)?.Hash ?? 0;

    /// <summary>All that a bundle needs, and what these need in turn.</summary>
    public IReadOnlyCollection<string> NeedsOf(string bundle)
    {
        List<string> found = [];
        Collect(bundle);
        return found;

        void Collect(string name)
        {
            foreach (string need in entries.GetValueOrDefault(name)?.Needs ?? [])
            {
                if (need == bundle || found.Contains(need)) continue;
                found.Add(need);
                Collect(need);
            }
        }
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(entries);

    /// <summary>Nothing when it is no manifest.</summary>
    public static BundleManifest? Read(byte[] content)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, Entry>>(content) is { } entries ? new(entries) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
