/*
 * Lays festive pictures over the tavern in two layers, one for behind the guests and one for
 * before them. PreloadList names the bundles needed at opening; LoadEventImages shows what is
 * loaded, requests what is missing and paints again when it arrives. The wreath has its own path
 * through UpdateCandleHolder, as it depends on the Advent count and not on the model. A missing
 * picture hides its image, so both updates can be repeated freely.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What hangs and stands in the tap-room while there is something to celebrate.</summary>
internal sealed class TavernDecoration
{
    private const string EventBundleRoot = "tavern/events/";

    private readonly Image _back = new(), _front = new(), _onChandelier = new(), _byBarkeeper = new(), _wreath = new();

    public TavernDecoration()
    {
        Behind = Layer(_back, _onChandelier, _wreath);
        Before = Layer(_front, _byBarkeeper);
    }

    public Node Behind { get; }
    public Node Before { get; }

    public static IEnumerable<ContentIdentifier> PreloadList(GameModel model)
    {
        if (OfEvent(model) is { } ofEvent) yield return ofEvent;
        if (OfSummer(model) is { } ofSummer) yield return ofSummer;
        if (TavernAdventCandleHolder.Advent > 0) yield return ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder));
    }

    /// <summary>An event may begin while the tavern is open, so its pictures may still have to come.</summary>
    public void LoadEventImages(GameModel model)
    {
        // Painting comes first, so that the pictures of an event that has ended vanish at once,
        // without waiting for a load.
        UpdateEventOverlays(model);
        // The callback asks for the current event again instead of using ofEvent, so a bundle that
        // arrives late is shown only if it still applies.
        if (OfEvent(model) is { } ofEvent && Find(ofEvent) == null) ContentManager.LoadContent(ofEvent, () => UpdateEventOverlays(model));
        if (OfSummer(model) is { } ofSummer && Find(ofSummer) == null) ContentManager.LoadContent(ofSummer, () => UpdateEventOverlays(model));
    }

    public void UpdateCandleHolder()
    {
        int advent = TavernAdventCandleHolder.Advent;
        // Advent counts from 1 and the list from 0: the second Advent takes element 1. A count
        // beyond the list gives null, which hides the wreath.
        Show(_wreath, advent > 0 ? ContentManager.GetContent<TavernAdventCandleHolder>()?.Wreath.ElementAtOrDefault(advent - 1) : null);
    }

    private void UpdateEventOverlays(GameModel model)
    {
        // This is null without an event and also while its bundle is still loading; until it
        // arrives, the summer figure may take the spot.
        var pictures = Find(OfEvent(model));
        Show(_back, pictures?.BackSprite);
        Show(_front, pictures?.FrontSprite);
        // Both stand on the same spot.
        Show(_byBarkeeper, pictures == null ? Find(OfSummer(model))?.FrontSprite : null);
        // In Advent there is enough to burn already.
        Show(_onChandelier, TavernAdventCandleHolder.Advent == 0 ? pictures?.CandeholderSprite : null);
    }

    /// <summary>
    /// An event without a bundle name counts as none, so nothing is loaded for it.
    /// </summary>
    private static ContentIdentifier? OfEvent(GameModel model) =>
        SpecialEventProvider.GetEvent(model.Tavern.SpecialEvent) is { TavernBundle: { Length: > 0 } bundle } ? Identify(bundle) : null;

    /// <summary>
    /// The summer figure needs an active summer track and gives way during the summer sale. A
    /// missing track fails the pattern and gives null.
    /// </summary>
    private static ContentIdentifier? OfSummer(GameModel model) =>
        model.RewardTrack is { IsActive: true, RewardTrackType: RewardTrackType.Summer } && !model.Tavern.SummerSale
            ? Identify("barkeepersummer")
            : null;

    /// <summary>
    /// Preloading, loading and lookup build their identifiers here, so that they ask for the same
    /// content.
    /// </summary>
    private static ContentIdentifier Identify(string bundle) =>
        new(typeof(TavernEventSprites), EventBundleRoot + bundle + ContentIdentifierHelper.Suffix, bundle + ContentIdentifierHelper.Suffix);

    private static TavernEventSprites? Find(ContentIdentifier? identifier) =>
        identifier is { } id ? ContentManager.GetContent<TavernEventSprites>(id) : null;

    private static void Show(Image image, Sprite? picture)
    {
        image.Shown = picture != null;
        image.Sprite = picture;
        image.AsPainted();
    }

    private static Node Layer(params ReadOnlySpan<Node> images)
    {
        var layer = new Node { Name = "decoration" };
        // Stretching the layer over its parent gives the overlays the whole area of the painting
        // to lie on.
        layer.Rect.Stretch();
        foreach (var image in images) layer.AddChild(image);
        return layer;
    }
}
