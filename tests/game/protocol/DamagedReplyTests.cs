/*
 * Feeds randomly damaged server replies to the client and checks that none of them raises a fault.
 * Replies holds undamaged texts grouped by topic, Damage holds the ways to spoil one, and the test
 * applies up to five of these in turn before it hands the result to Reply. The test does not reset
 * the model between samples, so a text meets whatever state the earlier ones left.
 */
using CsCheck;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class DamagedReplyTests : ProtocolTest
{
    /// <summary>
    /// Digits, separators and marks that the replies are built from, so that a single insertion can
    /// shift values, split a message or start an escape, along with a few characters that do not
    /// belong in a number.
    /// </summary>
    private const string Signs = "0123456789-/&:;,#().$§_kmsrd\0é ";

    /// <summary>Every kind of message once.</summary>
    private static readonly string[] Replies =
    [
        $"sessionid:0123&cryptoid:abcdefghijklmnop&cryptokey:abcdefghijklmnop&timestamp:1700000000&ownplayersave.playersave:{Numbers(749)}",
        $"#ownplayersave:7/13/28/5/229/1/268/65546/524/3/675/2005&resources:7/1/2/3/4/5/6/7/8/9/10/11/12/13/14/15/16&playerid:7",
        $"otherplayer.playerlookat:{Numbers(260)}&otherplayername.s:Ben&otherdescription.s:a$cb&otherplayerfriendstatus:1&otherplayergroupname.s:X"
            + "&otherplayerfortressrank:5&soldieradvice:9&otherplayerunitlevel:1/2/3/4&#otherplayer.playerlookat:0/1/3/5",
        $"owngroupsave.groupsave:{Numbers(489)}&owngroupmember.s:Anna,Ben,,Jo&owngroupknights.s:1,2,3&owngrouppotion.s:1,10,2,20,3,30"
        + "&owngroupname.s:X"
            + "&owngroupdescription.s:0102030405§Hi&owngrouprank:3&groupskillprice:1/2/3/4/5/6",
        $"othergroup.groupsave:{Numbers(489)}&othergroupmember.s:Anna,Ben&othergroupfightcost:5&joinablegrouplist.s:1,5,Foo,Ben,30,900;",
        $"owntower.towersave:{Numbers(476)}&owntowerlevel:7&witch.witchdata:{Numbers(35)}&idle.idlesave:{Numbers(118)}"
        + $"&ownpets.petssave:{Numbers(265)}",
        $"iadungeon.iadungeonsave:{Numbers(50)}&ownpetsstats.petsstats:{Numbers(17)}&otherplayerpetbonus.petbonus:{Numbers(6)}&usedbuffs:1/101"
            + "&iadungeontime:1/2/3/4&iadungeonstats:1/2/3/4/5&iadungeonstatstotal:1/2/3/4/5/6&iamerchant:1/2/3&iamap:5/101/1/-301&tempitems.x(2):"
            + $"{Numbers(26)}&iadungeonsoulstones:{Numbers(36)}",
        $"fightresult.battlereward:{Numbers(21)}&fight1.r:1,0,50,4,1,9&winnerid1:1&fightversion:1&fightheader1.fighters:{Numbers(99)}&fight2.r:4,0,0"
            + $"&fightheader2.fighters:{Numbers(99)}&winnerid2:4&fightgroups.r:5,6,Foo,Baz&fightadditionalplayers.r:4,8_1_2,Jo",
        $"fightresult.fortresspillagerv1:{Numbers(27)}&fight.r:1,0,50&fightheader.fighters:{Numbers(99)}&fortresschest.item(2):{Numbers(24)}"
            + $"&unitprice.fortressprice(3):{Numbers(12)}&upgradeprice.upgradeprice(3):{Numbers(9)}&underworldprice.underworldprice(2):{Numbers(6)}"
            + $"&underworldupgradeprice.underworldupgradeprice(1):1/2/3&fortressgroupprice.fortressprice:1/2/3/4&dummies.item(10):{Numbers(120)}",
        "gttime:1/2/3/4&gtmonster:1/2/3&gtmonsterreward:3/0/50&gtreward:3/0/50&gtbracketlist:10/20&gtpreviewreward.s:2:4/0/100&gtchest:1/2/3/4"
            + $"&gtinternal.s:17,250,0;18,300,0,Ben&gtranking.s:1,A,5&gtdailyreward:{Numbers(10)}&gtbonus:1/2&gtdailypoints:5&gtsave:{Numbers(32)}",
        "messagelist.s:5,Ben,0,Hi,20;&combatloglist.s:1,Ben,1,0,10,3;&friendlist.s:5,ben,Foo,12,1;&chattime:57&chatwhisper.s:12:05 Ben:§ hi/#x"
            + "&chathistory.s(2):12:05 Ben:§ hi/#x&ranklistplayer.s:1,A,B,5,6,1,de;&ranklistgroup.s:4,F,B,30,900,1;&ranklistpets.s:1,A,B,5,6;"
            + "&maxrank:9",
        "achievement:1/2/3&newachievement:2&scrapbook.s:gA==&legendaries.s:gA==&unlockfeature:1001/0&calenderinfo:1/10/2/20&calenderreward:1/5"
            + "&rewardtrack:1/2/3&rewardpreview:1/2/3&dicestatus:1/2&dicereward:4/9&languagecodelist.s:de,1&speedtimer:1/2&preregister:1/2&smith:1/2"
            + "&dungeonprogresslight:1/2&currentdungeonenemieslight:1/2/3/4/5&dungeonenemieslight:1/2/1&portalprogress:1/2/3&debug.s:a\\nb&error:no",
    ];

    /// <summary>
    /// Five kinds of damage: cut off the tail, insert a sign, remove up to 40 characters, copy the
    /// tail to another place, or insert an awkward number. Places are fractions, because earlier
    /// damage changes the length and the index must fit the text as it is now. A removal is limited
    /// to what is left: at index 9 of 10 characters, a length of 40 becomes 1. The numbers include
    /// both ends of the long range, one value beyond it, and counts in brackets like those in
    /// item(2), but huge or negative.
    /// </summary>
    private static readonly Gen<Func<string, string>> Damage = Gen.OneOf<Func<string, string>>(
        from at in Gen.Double.Unit select (Func<string, string>)(text => text[..At(text, at)]),
        from at in Gen.Double.Unit from sign in Gen.Char[Signs] select (Func<string, string>)(text => text.Insert(At(text, at), sign.ToString())),
        from at in Gen.Double.Unit
        from length in Gen.Int[1, 40]
        select (Func<string, string>)(text =>
            text.Remove(At(text, at), Math.Min(length, text.Length - At(text, at)))),
        from at in Gen.Double.Unit from to in Gen.Double.Unit select (Func<string, string>)(text => text.Insert(At(text, to), text[At(text, at)..])),
        from at in Gen.Double.Unit
        from number in Gen.OneOf("-1", "(2000000000)", "(-3)", "99999999999999999999", "9223372036854775807", "-9223372036854775808", "1e999")
        select (Func<string, string>)(text => text.Insert(At(text, at), number)));

    [Fact]
    public void No_reply_throws_however_damaged()
    {
        // The count before the run is the baseline, so faults noted earlier are not held against
        // the samples.
        int faults = Faults.Count;
        (from reply in Gen.OneOf(Replies) from damages in Damage.Array[0, 5] select damages.Aggregate(reply, (text, damage) => damage(text)))
            .Sample(text =>
            {
                // Reply works on the static model and request list, so samples on several threads
                // would disturb each other; hence threads: 1.
                Reply(text);
                // Closes whatever is still open, so that the next answer meets only the poll of
                // its own sample.
                ARequest.AbortRequests(ignoreResult: true);
                return Faults.Count == faults;
            }, iter: 20_000, threads: 1);
    }

    /// <summary>
    /// The place is at least 0 and below 1, so the index stays below the length: 0.5 of 9
    /// characters gives 4. An empty text gives 0, which slices, insertions and removals of length 0
    /// accept.
    /// </summary>
    private static int At(string text, double place) => (int)(place * text.Length);

    /// <summary>
    /// Numbers(3) gives 1/2/3. The counts passed above follow the layouts, such as 749 for a
    /// playersave, or a multiple of one for a list, such as 24 for two items of 12.
    /// </summary>
    private static string Numbers(int count) => string.Join('/', Enumerable.Range(1, count));
}
