/*
 * Checks a folder of cached files against a real temporary directory, which each test gets anew
 * and Dispose deletes with its contents. Open makes a cache for the module of a given type, so two
 * types from different assemblies stand for two programs sharing the folder. Read gives the whole
 * entry, or null when the cache has none under that name.
 */
using VantorGames.Engine.Storage;

namespace VantorGames.Engine.Tests.Storage;

public sealed class CacheFolderTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("cache");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void What_was_used_longest_ago_goes_when_the_folder_is_full()
    {
        var cache = Open(typeof(CacheFolder), limit: 4000);
        foreach (string name in (string[])["used", "old", "newer"])
        {
            cache.Write(name, new byte[1000]);
            // Ageing all files by an hour after each write sets the order without waiting: "used"
            // ends three hours old, "old" two and "newer" one.
            foreach (var file in _folder.GetFiles()) file.LastWriteTimeUtc -= TimeSpan.FromHours(1);
        }
        // Reading must count as use. Otherwise "used", the oldest by writing, would go instead of
        // "old" when the fourth entry brings the bodies to the limit of 4000.
        Read(cache, "used");
        cache.Write("newest", new byte[1000]);
        Assert.Equal(["used", "newer", "newest"], ((string[])["used", "old", "newer", "newest"]).Where(name => Read(cache, name) != null));
    }

    [Fact]
    public void Programs_and_builds_share_a_folder_without_harm()
    {
        using var stage = new TestStage();
        Open(typeof(CacheFolderTests)).Write("town", [7]);
        Parallel.For(0, 40, number =>
        {
            var cache = Open(typeof(CacheFolder));
            cache.Write("town", Enumerable.Repeat((byte)number, 50_000).ToArray());
            // Each writer fills its entry with one value, so a single group of 50,000 shows that
            // no read mixes two writers.
            Assert.Equal(50_000, Assert.Single(Read(cache, "town")!.CountBy(value => value)).Value);
        });
        // The other module's entry of the same name has survived all forty writes.
        Assert.Equal([7], Read(Open(typeof(CacheFolderTests)), "town"));
        Assert.Empty(stage.LogLines);
    }

    private CacheFolder Open(Type build, long limit = 1 << 24) => new(_folder.FullName, build.Module, limit);

    private static byte[]? Read(CacheFolder cache, string name)
    {
        using var file = cache.Open(name);
        return file == null ? null : new BinaryReader(file).ReadBytes((int)file.Length);
    }
}
