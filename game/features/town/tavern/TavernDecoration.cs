using VantorGames.Core.Content;
using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What hangs and stands in the tap-room while there is something to celebrate.</summary>
internal sealed class TavernDecoration
{
    private readonly Image _back = new(), _front = new(), _onChandelier = new(), _byBarkeeper = new(), _wreath = new();

    public TavernDecoration()
    {
        Behind = Layer(_back, _onChandelier, _wreath);
        Before = Layer(_front, _byBarkeeper);
    }

    public Node Behind { get; }
    public Node Before { get; }

    /// <summary>How many candles burn, from the first Sunday of Advent to the day after Christmas.</summary>
    public static int CountCandles(DateTime now)
    {
        if (now.Month < 11 || now is { Month: 12, Day: > 26 }) return 0;
        var fourth = new DateTime(now.Year, 12, 24);
        fourth = fourth.AddDays(-(int)fourth.DayOfWeek);
        return Math.Clamp((int)Math.Floor((now - fourth).TotalDays / 7) + 4, 0, 4);
    }

    public static IEnumerable<ContentIdentifier> PreloadList(GameModel model)
    {
        if (OfEvent(model) is { } ofEvent) yield return ofEvent;
        if (OfSummer(model) is { } ofSummer) yield return ofSummer;
        if (CountCandles(VantorDateTime.Now) > 0) yield return ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder));
    }

    public void Show(GameModel model)
    {
        var pictures = Find(OfEvent(model));
        int candles = CountCandles(VantorDateTime.Now);
        Show(_back, pictures?.BackSprite);
        Show(_front, pictures?.FrontSprite);
        Show(_byBarkeeper, Find(OfSummer(model))?.FrontSprite);
        // In Advent there is enough to burn already.
        Show(_onChandelier, candles == 0 ? pictures?.CandeholderSprite : null);
        Show(_wreath, candles > 0 ? ContentManager.GetContent<TavernAdventCandleHolder>()?.Wreath.ElementAtOrDefault(candles - 1) : null);
    }

    private static ContentIdentifier? OfEvent(GameModel model) =>
        SpecialEventProvider.GetEvent(model.Tavern.SpecialEvent) is { TavernBundle: { Length: > 0 } bundle } ? Identify(bundle) : null;

    private static ContentIdentifier? OfSummer(GameModel model) =>
        model.RewardTrack is { IsActive: true, RewardTrackType: RewardTrackType.Summer } && !model.Tavern.SummerSale
            ? Identify("barkeepersummer")
            : null;

    private static ContentIdentifier Identify(string bundle) =>
        new(typeof(TavernEventSprites), $"tavern/events/{bundle}{ContentIdentifierHelper.Suffix}", bundle + ContentIdentifierHelper.Suffix);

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
        layer.Rect.Stretch();
        foreach (var image in images) layer.AddChild(image);
        return layer;
    }
}
