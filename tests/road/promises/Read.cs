using System.Globalization;
using System.Text.RegularExpressions;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Road.Tests;

/// <summary>Numbers as they stand on the screen, in the units in which the world counts.</summary>
internal static partial class Read
{
    /// <summary>The first number of a text: 33587 in "You get 33,587 for it".</summary>
    public static long Number(string text) => (long)Value(text);

    /// <summary>All of them: 3200 and 1600 in "up to 3,200 and 1,600".</summary>
    public static long[] Numbers(string text) => [.. AllNumbers().Matches(text).Select(number => Number(number.Value))];

    /// <summary>Gold of a text in silver: 7185 in "71.85".</summary>
    public static long Gold(string text) => (long)Math.Round(Value(text) * Money.SilverOfGold);

    /// <summary>Seconds of a running clock: 68 in "1:08".</summary>
    public static long Clock(string text) =>
        Times().Match(text).Value.Split(':').Aggregate(0L, (sum, part) => sum * 60 + long.Parse(part, CultureInfo.InvariantCulture));

    /// <summary>The first control of its kind that can be seen.</summary>
    public static T Shown<T>(Func<T, bool>? fits = null) where T : Component => GameLoop.Current.Scene.Root.GetAllBelow<T>()
        .First(part => part.Node.ActiveInTree && fits?.Invoke(part) != false);

    /// <summary>The texts of a control, as they can be read on it.</summary>
    public static string[] Texts(Component control) =>
        [.. control.Node.GetAllBelow<TextBlock>().Where(block => block.Node.ActiveInTree && block.Letters.Length > 0).Select(block => block.Letters)];

    /// <summary>The number in the hollow with this name.</summary>
    public static string Amount(string name) => Only(name,
        GameLoop.Current.Scene.Root.GetAllBelow<Amount>().Where(amount => amount.Node.ActiveInTree).Select(Texts)
            .Where(texts => texts.Contains(name)))[^1];

    /// <summary>The only text of what lies on top that has these words.</summary>
    public static string Line(string words) =>
        Only(words, Texts(Front).Distinct().Where(text => text.Contains(words, StringComparison.Ordinal)));

    /// <summary>What stands behind the name of something: 98 in "Gold 98, Wood 1,470".</summary>
    /// <param name="places">So many texts behind it.</param>
    public static string After(string name, int places = 1)
    {
        string[] texts = Texts(Front);
        return texts[Only(name, texts.Index().Where(text => text.Item == name)).Index + places];
    }

    /// <summary>Whatever is read has one place, so that no new caption is taken for it.</summary>
    public static T Only<T>(string name, IEnumerable<T> found) => found.ToArray() is [var one] ? one
        : throw new InvalidOperationException($"\"{name}\" is there {found.Count()} times in: {string.Join(" | ", Texts(Front))}");

    /// <summary>What the bill of a building or a troop asks for, and how long the work takes.</summary>
    public static Dictionary<Good, long> Bill(Good? length = null, string lengthBehind = "Improve")
    {
        string[] texts = Texts(Front);
        var bill = new[] { Good.Silver, Good.Wood, Good.Stone, Good.Souls }
            .Where(good => texts.Contains(NameOf(good))).ToDictionary(good => good, good => -Price(good, After(NameOf(good))));
        if (length != null) bill[length] = Span(Line(lengthBehind));
        return bill;

        static string NameOf(Good good) => good == Good.Silver ? "Gold" : good.Name;
        static long Price(Good good, string text) => good == Good.Silver ? Gold(text) : Number(text);
    }

    /// <summary>Mushrooms in place of a wait: 1 in "08:20 or ?", where one sign stands for each.</summary>
    public static long PriceOfHaste() => Line(" or ").Split(" or ")[1].Count(letter => letter == '\uFFFC');

    /// <summary>Seconds of a length: 4200 in "1 h 10 min".</summary>
    public static long Span(string text) => Lengths().Matches(text).Sum(part =>
        long.Parse(part.Groups[1].Value, CultureInfo.InvariantCulture) * part.Groups[2].Value switch
        {
            "d" => Periods.Day,
            "h" => Periods.Hour,
            "min" => Periods.Minute,
            _ => 1,
        });

    /// <summary>What the tooltips of a place would say under the pointer.</summary>
    public static string[] Tips(Node place) => [.. place.GetAllBelow<ToolTip>().Where(tip => tip.Node.ActiveInTree).Select(Tip)];

    private static Component Front => (Component?)ScreenManager.Instance!.CurrentDialog ?? ScreenManager.Instance.CurrentScreen!;

    private static string Tip(ToolTip tip)
    {
        tip.Show();
        string text = ToolTip.VisibleTooltips is [.., var window] ? string.Join('\n', Texts(window)) : "";
        tip.Hide();
        return text;
    }

    private static decimal Value(string text) => decimal.Parse(AllNumbers().Match(text).Value, NumberStyles.Number, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\d[\d,]*(\.\d+)?")]
    private static partial Regex AllNumbers();

    [GeneratedRegex(@"(\d+) (d|h|min|s)\b")]
    private static partial Regex Lengths();

    [GeneratedRegex(@"\d+(:\d\d)+")]
    private static partial Regex Times();
}
