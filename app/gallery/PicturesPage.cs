/*
 * Shows pictures found through the game's own lookups: sprite sets asked by class, potion or
 * number, gems by number, and faces by the words of a chat line. Set loads a sprite set from
 * Paint, and Pictures lays the sprites out in a row.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Pictures that are looked up by a class, a number or a word.</summary>
internal static class PicturesPage
{
    private const float Size = 160;
    private const string ChatLine = "Soup :smile: for :gold:";

    public static Node Build()
    {
        var icons = Set<PlayerIconSprites>("playericonsprites");
        var figures = Set<RegistrationClassSprites>("registration/registrationclasssprites");
        var tabs = Set<TavernTabSprites>("tavern/taverntabsprites");
        // The result is used twice below: as it is, and turned back, so the second line shows
        // whether the way there and back keeps the words.
        string faces = EmoteProvider.EmotesToSprites(ChatLine);
        return Column(
            Section("Classes", Pictures(Enum.GetValues<Class>().Except([Class.None]).Select(hero => icons.GetClassIconSprite(hero, large: true)))),
            Section("Gems of a socket, in three sizes", Pictures(new[] { 10, 21, 32 }.Select(TinyGemSprites.GetGemSprite))),
            Section("A potion, the tab of a quest, and a whole figure", Pictures(
                [icons.GetPotionIconSprite(new Potion(1, time: 0,
                    power: 0)), tabs.GetQuestTabContainerSprite(0), figures.GetCharacterSprite(Class.Bard)])),
            Section("A line of the chat with its faces, and turned back into words", Text(faces), Text(EmoteProvider.SpritesToEmotes(faces))));
    }

    /// <summary>
    /// The asset's name is derived from the bundle's. An asset of another type fails at the cast,
    /// but a missing one passes as null.
    /// </summary>
    private static T Set<T>(string bundle) => (T)Paint.Make(bundle, ContentIdentifierHelper.AsAssetName(bundle), typeof(T))!;

    /// <summary>
    /// A null sprite still gets its square of 160, so the others keep their places.
    /// </summary>
    private static Stack Pictures(IEnumerable<Sprite?> sprites) =>
        Row([.. sprites.Select(sprite => new Image(sprite) { PreserveAspect = true }.Sized(Size, Size).Node)]);
}
