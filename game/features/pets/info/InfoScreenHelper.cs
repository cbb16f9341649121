using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gives the info dialog its words and its pictures.</summary>
internal static class InfoScreenHelper
{
    private static readonly AInfoHelper[] InfoHelpers =
        [new DruidInfoHelper(), new BardInfoHelper(), new GTInfoHelper(), new DotInfoHelper(), new BattlemageInfoHelper()];

    /// <summary>What the helper of the subject has no numbers for is shown as it is written.</summary>
    public static InfoText GetText(InfoTabContentID id, InfoTabContent content, GameModel model, Player player) =>
        Array.Find(InfoHelpers, helper => helper.Type == id.Type)?.GetText(id, content.TextID, model, player)
        ?? new(LocaProvider.Localize(content.TextID));

    public static void SetSprite(ImageDefinition definition, Image image)
    {
        var show = image.Expect();
        show(definition.Sign is { } sign ? Artwork.Of(sign) : SpriteProvider.DefaultSprite);
        if (definition.Sign == null)
            AssetBundleManager.LoadAsset(definition.AssetBundlePath + ContentIdentifierHelper.Suffix, definition.AssetName, show);
    }
}
