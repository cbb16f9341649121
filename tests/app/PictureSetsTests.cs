using System.Reflection;
using VantorGames.Art;
using VantorGames.Engine.Drawing;
using VantorGames.Tests;

namespace VantorGames.App.Tests;

public sealed class PictureSetsTests
{
    /// <summary>Screens count on the pictures of every set, so whoever paints must know them all.</summary>
    [Fact]
    public void Every_set_is_filled()
    {
        using var stage = new TestStage();
        var assets = new PaintedAssets { PaintsAhead = false };
        var sets = typeof(TownSprites).Assembly.GetTypes().Where(IsSet).ToArray();
        Assert.Contains(typeof(TavernAssets), sets);
        foreach (var set in sets)
        {
            if (BundleOf(set) is not { } bundle) continue;
            object made = assets.Make(bundle, "", set)!;
            foreach (var part in Parts(set)) Assert.True(set.GetProperty(part.Name!)!.GetValue(made) != null, $"{set.Name} lacks {part.Name}");
        }
        // A name that nobody knows gets a stand-in, and only the log tells.
        string[] standIns = [.. stage.LogLines.Where(line => line.Contains("Nobody has painted", StringComparison.Ordinal))];
        Assert.True(standIns.Length == 0, string.Join('\n', standIns));
    }

    private static bool IsSet(Type type) =>
        type is { IsSealed: true, IsPublic: true } && Parts(type) is { Length: > 0 } parts && parts.All(IsPicture);
    private static ParameterInfo[] Parts(Type type) => type.GetConstructors() is [var make] ? make.GetParameters() : [];
    private static bool IsPicture(ParameterInfo part) =>
        part.ParameterType == typeof(Sprite) || part.ParameterType == typeof(Sprite[]) || IsSet(part.ParameterType);

    private static string? BundleOf(Type set)
    {
        try
        {
            return ContentIdentifierHelper.GetIdentifier(set).AssetBundle;
        }
        catch (ArgumentException)
        {
            return null;    // it lies within another set, or its bundle depends on more than the class
        }
    }
}
