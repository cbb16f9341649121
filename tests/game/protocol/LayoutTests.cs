/*
 * Checks how message contents map to typed fields, both for full contents and for changes marked
 * with #. Read parses a text through Response.Parse, and MessageWriter turns the result back into
 * text, so a value in the wrong field shows up as a difference.
 */
namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class LayoutTests : ProtocolTest
{
    /// <summary>Every value has its field, and no field takes another's.</summary>
    [Theory]
    [InlineData("battlereward", 21)]
    [InlineData("companion", 148)]
    [InlineData("fighters", 99)]
    [InlineData("fightheader", 47)]
    [InlineData("fortresspillagerv1", 27)]
    [InlineData("fortressprice", 4)]
    [InlineData("groupsave", 489)]
    [InlineData("iadungeonsave", 50)]
    [InlineData("idlesave", 118)]
    [InlineData("item", 12)]
    [InlineData("itemcooked", 3)]
    [InlineData("petbonus", 6)]
    [InlineData("petssave", 265)]
    [InlineData("petsstats", 17)]
    [InlineData("playerlookat", 260)]
    [InlineData("playersave", 749)]
    [InlineData("smithinfo", 8)]
    [InlineData("towersave", 476)]
    [InlineData("underworldpillage", 6)]
    [InlineData("underworldprice", 3)]
    [InlineData("underworldupgradeprice", 3)]
    [InlineData("upgradeprice", 3)]
    [InlineData("witchdata", 35)]
    public void Messages_survive_there_and_back(string type, int length)
    {
        // The factor fills all four bytes with different values, so a swapped or narrowed field is
        // noticed. The modulus keeps values within 32 bits: at i = 237 the product 4007447220
        // becomes 7447220.
        string content = string.Join('/', Enumerable.Range(1, length).Select(i => 0x01020304L * i % 4_000_000_000));
        // Read returns the base type; dynamic picks the Write for the actual message type at run
        // time.
        Assert.Equal(content, MessageWriter.Write((dynamic)Read(type, content)));

        // Changes are pairs of index and value. A length of 6 gives 0/7/3/10, which is written
        // back as 7/0/0/10/0/0.
        string changes = string.Join('/', Enumerable.Range(0, length).Where(i => i % 3 == 0).Select(i => $"{i}/{i + 7}"));
        string changed = string.Join('/', Enumerable.Range(0, length).Select(i => i % 3 == 0 ? i + 7 : 0));
        Assert.Equal(changed, MessageWriter.Write((dynamic)Read(type, changes, "#")));
    }

    [Fact]
    public void Small_numbers_share_a_value_with_their_neighbours()
    {
        // 4294901761 is 0xFFFF0001: low byte 1, next byte 0, upper half -1. 1643118592 is 25072 *
        // 65536, and 65546 is 65536 + 10. The suffixes k and m multiply by a thousand and a
        // million, abc reads as 0, and the indexes 749 and -1 lie outside the save and are
        // ignored.
        var save = (playersaveDataType)Read("playersave", "28/4294901761/45/1643118592/268/65546/8/12k/9/3m/10/abc/749/5/-1/2", "#");
        Assert.Equal<(byte?, byte?, short?)>((1, 0, -1), (save.gender, save.mirror, save.mirrorpiece));
        Assert.Equal<(short?, short?)>((0, 25072), (save.actionstatus, save.devilenemylifepart1));
        Assert.Equal<(short?, byte?, byte?)>((10, 1, 0),
            (save.questoffer_reward![2]!.type, save.questoffer_reward[2]!.sockel, save.questoffer_reward[2]!.enchantmenttyp));
        Assert.Null(save.questoffer_reward[0]);
        Assert.Equal((12_000, 3_000_000, 0), (save.exp, save.expnext, save.honor));
        // A field that was not mentioned stays null, unlike honor, which was mentioned with an
        // unreadable value and is 0.
        Assert.Null(save.level);
    }

    private static ADataType Read(string type, string content, string mark = "") =>
        Response.Parse($"{mark}x.{type}:{content}", "").Messages["x"];
}
