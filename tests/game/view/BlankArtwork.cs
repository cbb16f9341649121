/*
 * Supplies view tests with artwork without loading anything: whatever is asked for becomes a
 * sprite over one shared texture, which keeps the asset's name for tests to recognise.
 */
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.Tests.View;

/// <summary>Every picture is an empty square.</summary>
internal sealed class BlankArtwork : IAssetSource
{
    public static readonly Texture Blank = new("blank", SKImage.Create(new SKImageInfo(8, 8)));

    public IReadOnlyCollection<string> Bundles => [];
    public IReadOnlyCollection<string> AssetsOf(string bundle) => [];
    public object Make(string bundle, string asset, Type type) => new Sprite(asset, Blank);
}
