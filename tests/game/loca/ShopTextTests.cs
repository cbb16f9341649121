/*
 * Checks the texts around offers and costs: package names, prices with their currency, what a
 * building needs, and a list that loses one point. The building test fills the fortress prices and
 * the stone in the world's model first, because the helper reads both.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class ShopTextTests : IDisposable
{
    private readonly TestWorld _world = new();

    public ShopTextTests() => _ = new TestTexts(("gold", "gold"), ("event_info_special_packs", "%1 packs"));

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The numbers lie at the edges of the steps: 35 is the last of the first name and 36 begins
    /// the second, as 1350 and 1351 part the fifth and sixth.
    /// </summary>
    [Theory]
    [InlineData(35, "package_name_01")]
    [InlineData(36, "package_name_02")]
    [InlineData(130, "package_name_03")]
    [InlineData(1350, "package_name_05")]
    [InlineData(1351, "package_name_06")]
    public void A_package_is_named_for_its_size(int mushrooms, string textID) => Assert.Equal(textID, IAPLocaHelper.GetBasicOfferNameKey(mushrooms));

    [Theory]
    [InlineData("EUR", "9.99€")]
    [InlineData("usd", "$9.99")]
    [InlineData("KHR", "9.99 KHR")]      // no font of the game has its sign
    [InlineData("XYZ", "9.99XYZ")]
    public void A_price_has_its_sign_where_people_look_for_it(string currency, string text)
    {
        var label = new VantorText();
        // The helper writes into the label. The currency code may be in small letters, and an
        // unknown code follows the amount as it is.
        IAPLocaHelper.GetPriceString(label, 9.99m, currency);
        Assert.Equal(text, label.Text);
    }

    [Fact]
    public void A_building_names_its_price_line_by_line()
    {
        var fortress = _world.Model.Fortresses.Own;
        // 1,500 silver show as 15 gold, in red because it is not there. Wood costs 0 and gets no
        // line, and 7 stone are just enough. The 90 are seconds, hence 01:30.
        fortress.FortressPrices = [new FortressPrice(90, Gold: 1500, Wood: 0, Stone: 7)];
        _world.Model.Ressources.Stone = 7;
        string[] lines = FortressLocaHelper.GetBuildCostText(fortress, BuildingType.Fortress).Split('\n');
        Assert.Equal(["<sprite=\"symbol_coin_gold\" index=0> " + "15".MakeRed(), "<sprite=\"symbol_stone\" index=0> 7"], lines);
        Assert.Equal("01:30", FortressLocaHelper.GetBuildTimeText(fortress, BuildingType.Fortress));
    }

    /// <summary>
    /// Each point ends with &lt;/indent&gt; and a line break. A list with a single point has no
    /// second one and comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("<a>1</indent>\n<a>2</indent>\n<a>3</indent>\n", "<a>1</indent>\n<a>3</indent>\n")]
    [InlineData("<a>1</indent>\n", "<a>1</indent>\n")]
    public void The_second_point_of_a_list_can_be_left_out(string list, string shorter) =>
        Assert.Equal(shorter, IngameEventLocaHelper.RemovePortalSentence(list));
}
