/*
 * Checks how numbers, prices, durations and dates are written. The tests call the extension
 * methods, ResourceLocaHelper and TimeLocaHelper, and the results depend on the texts registered
 * in the constructor and on the current language. Coins are counted in silver, 100 to one gold,
 * and durations in seconds. The test of costs also sets the mushrooms in the world's model,
 * because a price is coloured by what the player owns.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class NumberTests : IDisposable
{
    private const string Gold = "<sprite=\"symbol_coin_gold\" index=0>";
    private const string Mushroom = "<sprite=\"symbol_mushroom\" index=0>";

    private readonly TestWorld _world = new();

    public NumberTests() => _ = new TestTexts(
        ("million", "%1 million"), ("billion", "%1 billion"), ("shop_thousands", "%1 K"),
        ("ready", "now"), ("day_abbreviation", "d"), ("until_days", "%1 days"),
        ("until_hours", "%1 hours"), ("until_minutes", "%1 minutes"), ("until_seconds", "%1 seconds"));

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// At most three decimals are kept, and the last is rounded: 1234.5678 ends in .568. Zeros at
    /// the end are dropped behind the decimal sign but not before it, or 100.0004 would shrink to
    /// 1.
    /// </summary>
    [Theory]
    [InlineData(2.5, "2.5", "2,5")]
    [InlineData(1234.5678, "1,234.568", "1.234,568")]
    [InlineData(2.0004, "2", "2")]
    [InlineData(100.0004, "100", "100")]
    [InlineData(12_000, "12,000", "12.000")]
    public void Languages_write_numbers_their_own_way(double number, string english, string german)
    {
        Assert.Equal(english, number.ToNumberString());
        LocaProvider.CurrentLanguage = "de";
        Assert.Equal(german, number.ToNumberString());
        Assert.Equal("9,99", 9.99m.ToMoneyString());
    }

    [Theory]
    [InlineData(12_345, "123.45")]
    [InlineData(500, "5")]
    [InlineData(0, "0")]
    [InlineData(100_050, "1,000")]      // great sums leave the silver out
    public void Silver_is_shown_as_gold(long silver, string gold)
    {
        // 12,345 silver are 123.45 gold. 100,050 silver would be 1,000.5, but the half is cut off.
        Assert.Equal(gold + Gold, ResourceLocaHelper.LocalizeCoins(silver, showSilver: true));
        Assert.EndsWith(gold, ResourceLocaHelper.LocalizeCoinsIconFirst(silver, showSilver: true), StringComparison.Ordinal);
    }

    /// <summary>
    /// The n-th name stands for 10 to the power of 3n + 3: a decillion, with n = 10, is 1e33. The
    /// largest double is about 1.79769e308, or 179.769 times 1e306, so the names must reach n =
    /// 101. Below a thousand there is no name, but the space before it stays.
    /// </summary>
    [Theory]
    [InlineData(999, "999 ")]
    [InlineData(1_500_000, "1.5 Million")]
    [InlineData(999_000_000, "999 Million")]
    [InlineData(1e33, "1 Decillion")]
    [InlineData(1e151, "10 Novemquadragintillion")]
    [InlineData(1e210, "1 Novemsexagintillion")]
    [InlineData(double.MaxValue, "179.769 Uncentillion")]
    public void The_idle_game_runs_out_of_names_last(double value, string text) => Assert.Equal(text, ResourceLocaHelper.LocalizeHugeNumber(value));

    /// <summary>
    /// The size counts without the sign, so -999,999 is still written in full and -3,000,000,000
    /// becomes billions.
    /// </summary>
    [Theory]
    [InlineData(-999_999, "-999,999")]
    [InlineData(2_500_000, "2.5 million")]
    [InlineData(-3_000_000_000, "-3 billion")]
    public void Long_numbers_are_shortened(long number, string text) => Assert.Equal(text, ResourceLocaHelper.LocalizeAndShorten(number));

    /// <summary>
    /// Silver is divided by 100 first, and digits are cut, not rounded: 99,999,999 silver are
    /// 999,999.99 gold and give 999 K. One decimal is kept for 7.5 million, but 15.9 million loses
    /// it.
    /// </summary>
    [Theory]
    [InlineData(9_999_999, "99,999")]
    [InlineData(99_999_999, "999 K")]
    [InlineData(750_000_000, "7.5 million")]
    [InlineData(1_590_000_000, "15 million")]
    [InlineData(150_000_000_000, "1.5 billion")]
    public void Where_room_is_scarce_a_price_has_few_digits(long silver, string text) => Assert.Equal(text, ResourceLocaHelper.ShortenCoins(silver));

    /// <summary>
    /// The 1 must stand alone: 21 and 101 also end in 1 but keep their digits and lose just the
    /// space. A text that begins with the 1 stays as it is.
    /// </summary>
    [Theory]
    [InlineData("Skip (1 " + Mushroom + ")", "Skip (" + Mushroom + ")")]
    [InlineData("for 1" + Mushroom, "for " + Mushroom)]
    [InlineData("for 21 " + Mushroom, "for 21" + Mushroom)]
    [InlineData("for 101 " + Mushroom, "for 101" + Mushroom)]
    [InlineData("1" + Mushroom, "1" + Mushroom)]
    [InlineData("free", "free")]
    public void A_single_mushroom_needs_no_number(string text, string shown) =>
        Assert.Equal(shown, ResourceLocaHelper.PostProcessMushroomValue(text));

    /// <summary>
    /// 3,661 seconds are 3,600 + 60 + 1, hence 1:01:01. A full day leaves no rest, so the text ends
    /// with the space after "d". Zero gives the text "ready". The last parameter has an underscore
    /// because short is a C# keyword.
    /// </summary>
    [Theory]
    [InlineData(45, "45", "00:45", "0:45")]
    [InlineData(60, "01:00", "01:00", "1:00")]
    [InlineData(3661, "1:01:01", "1:01:01", "1:01:01")]
    [InlineData(86_400, "1d ", "1d ", "1d ")]
    [InlineData(86_405, "1d 0:00:05", "1d 0:00:05", "1d 0:0:05")]
    [InlineData(0, "now", "now", "now")]
    public void A_duration_begins_with_what_counts(int seconds, string plain, string withMinutes, string short_)
    {
        Assert.Equal(plain, TimeLocaHelper.LocalizeDuration(seconds));
        Assert.Equal(withMinutes, TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true));
        Assert.Equal(short_, TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true, showLeadingMinuteZero: false));
    }

    /// <summary>
    /// A unit is used from two whole ones upwards, and the rest is cut off. 172,799 seconds are one
    /// short of two days and become 47 hours; 119 seconds are short of two minutes and stay
    /// seconds.
    /// </summary>
    [Theory]
    [InlineData(172_800, "2 days")]
    [InlineData(172_799, "47 hours")]
    [InlineData(7_199, "119 minutes")]
    [InlineData(119, "119 seconds")]
    public void Time_left_is_told_in_one_unit(int seconds, string text) =>
        Assert.EndsWith($"> {text}", TimeLocaHelper.LocalizeTimeLeft(seconds), StringComparison.Ordinal);

    /// <summary>
    /// In a template i stands for the minutes, as m is the month. A single letter gives the bare
    /// number, a doubled one pads it to two digits, and yy keeps the last two digits of the year.
    /// </summary>
    [Theory]
    [InlineData("d.m.yyyy hh:ii:ss", "7.3.2026 09:05:01")]
    [InlineData("yy-m-d", "26-3-7")]
    public void A_template_orders_the_parts_of_a_date(string template, string text) =>
        Assert.Equal(text, TimeLocaHelper.LocalizeTime(new DateTime(2026, 3, 7, 9, 5, 1), template));

    [Fact]
    public void Fights_last_seconds_or_hours()
    {
        Assert.Equal("00:59", TimeLocaHelper.LocalizeArenaDuration(59));
        // The hours are padded to two digits here, unlike in LocalizeDuration.
        Assert.Equal("02:00:01", TimeLocaHelper.LocalizeArenaDuration(7201));
    }

    [Fact]
    public void What_is_too_dear_is_red()
    {
        _world.Model.Ressources.Mushrooms = 5;
        // A price equal to the stock can still be paid and stays plain; 6 against 5 turns red. A
        // price of 0 gives no text at all, not even the sign.
        Assert.Equal("5" + Mushroom, ResourceLocaHelper.ToMushroomCost(5));
        Assert.Equal($"{"6".MakeRed()}{Mushroom}", ResourceLocaHelper.ToMushroomCost(6));
        Assert.Equal("", ResourceLocaHelper.ToMushroomCost(0));
        Assert.Equal("", "".MakeRed());
        // The channels are written as hex with alpha last: 0.5 of 255 is rounded to 128, which is
        // 80.
        Assert.Equal("<color=#FF8000FF>x</color>", "x".Colorize(new SkiaSharp.SKColorF(1, 0.5f, 0)));
    }
}
