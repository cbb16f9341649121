/*
 * Pins the text of each listed request to the exact line that the server is sent: a name, a colon
 * and fields parted by slashes. The table pairs a line with a function that builds the request,
 * and the theory compares the line with ToString, so nothing is sent. Two further tests check
 * number formatting under a foreign culture and the refusal of an empty move.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.Common.Network.Requests;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class WireTests : ProtocolTest
{
    /// <summary>
    /// The functions put off building a request until its own case runs, so a constructor that
    /// throws fails that case alone.
    /// </summary>
    public static TheoryData<string, Func<ARequest>> Requests { get; } = new()
    {
        { "Poll:", () => new PollRequest() },
        { "AccountLogin:Anna/abc/3/PC//12/", () => new AccountLoginRequest("Anna", "abc", 3, "PC", "", 12) },
        { "AccountPasswordChange:Anna/old/-1/new/", () => new AccountPasswordChangeRequest("Anna", "old", -1, "new") },
        { "AccountCreate:Anna/pw/a@b.c/2/5/9/3,205,201,4,202,6,7,8,9,11/0//de", () => new AccountCreateRequest("Anna", "pw", "a@b.c", Gender.Female,
            Race.Orc, Class.Bard, new FaceData { Mouth = 3, Hair = 5, Brows = 1, Eyes = 4, Beard = 2, Nose = 6, Ears = 7, Special = 8, Special2 = 9,
            SpecialPortrait = 11, HairColor = 2 }, 0, "", "de") },
        { "AccountDeeplink:game$c$s$sx?a=1$+b", () => new AccountDeepLinkRequest("game://x?a=1&b") },
        { "GroupFound:A$sB", () => new GroupFoundRequest("A/B") },
        { "GroupSetDescription:0102§Hello$b$dNew$C all$s", () => new GroupSetDescriptionRequest("0102", "Hello\n$New, all/") },
        { "GroupSetJoinSlot:4/0/", () => new GroupSetJoinSlotRequest(4, 0) },
        { "GroupTournamentMerchantBuy:1/13/250/2", () =>
            new GroupTournamentShopBuyRequest(0, GuildTournamentSnackType.ChocolateCoin, 250, GuildTournamentSnackCurrency.Mushrooms) },
        { "PlayerGetHallOfFame:1//0/30", () => new PlayerGetHallOfFameRequest { Rank = 1, LowerRanks = 30 } },
        { "FortressEnemy:1", () => new FortressEnemyRequest(true) },
        { "FortressEnemy:0/4711", () => new FortressEnemyRequest(false, 4711) },
        { "FortressGatherTreasure:0/50", () => new FortressSecretDepotCollectRequest(ResourceType.Stone, 50) },
        { "PetsPvPFight:0/9/5", () => new PetsPvPFightRequest(false, 9, PetType.Water) },
        { "PlayerWitchBrewPotion:4", () => new PlayerWitchBrewPotionRequest(PetType.Water) },
        { "PlayerDungeonBattle:1/0", () => new PlayerDungeonBattleRequest(DungeonType.DesecratedCatacombs, false) },
        { "PlayerItemMove:2/3/1/5/1/7/250/0", () => new PlayerItemMoveRequest(DragDropArea.Backpack, 3, DragDropArea.Inventory, 5,
            new Item(ItemType.Weapon, 7, 1, Class.Warrior) { Coins = 250 }) },
        { "PlayerItemMove:2/3/2/3/0/0/0/0", () => new PlayerItemMoveRequest(DragDropArea.Backpack, 3, DragDropArea.Backpack, 3) },
        { "PlayerMessageSend:Anna$s$pX/Hi$s/a$pb/5", () => new PlayerMessageSendRequest("Anna/|X", "Hi/", "a|b", 5) },
        { "PlayerInviteFriend:a@b.c/Day and/or night", () => new PlayerInviteFriendRequest("a@b.c", "Day and/or night") },
        { "PlayerCombatLogMark:12/0", () => new PlayerCombatLogMarkRequest(CombatLogFlag.Unmark, 12) },
        { "UnlockFeature:1001/0", () => new UnlockFeatureRequest(new Unlock(UnlockType.Witch, 0)) },
        { "IADungeonStart:2/1", () => new DungeonStartRequest(IADungeonType.Gloria, ultimate: true) },
        { "IADungeonDebuffMerchantBuy:105/3", () => new DungeonDebuffMerchantBuyRequest(DungeonBuffType.TwoLeftHands, 3) },
        { "Bless:mirrorgive/0", () => new BlessRequest(BlessAction.Mirrorgive, 0) },
        { "PlayerHideGoldFrame:", () => new PlayerHideGoldFrameRequest(true) { Parameterless = true } },
        { "Bless:/5", () => new BlessRequest((BlessAction)14, 5) },
        { "RollDice:1/0/0/0/0/0", () => new RollDiceRequest(isPaid: true) },
        { "RollDice:0/1/2/3/4/5", () => new RollDiceRequest([1, 2, 3, 4, 5]) },
        { "ShopCheckout:1/9/4/de/Pack", () =>
            new ShopCheckoutRequest(PaymentModel.PaymentPlatformID.WebGL, "9", _ => { }) { ProviderID = 4, Locale = "de", Description = "Pack" } },
        { "ShopCheckout:2/9/a/b", () => new ShopCheckoutRequest(PaymentModel.PaymentPlatformID.Android, "9", _ => { }) { Signature = "a/b" } },
    };

    [Theory]
    [MemberData(nameof(Requests))]
    public void A_request_is_one_line(string line, Func<ARequest> make) => Assert.Equal(line, make().ToString());

    [Fact]
    public void A_minus_is_the_same_in_every_country()
    {
        var culture = CultureInfo.CurrentCulture;
        // Swedish culture data may write the minus as U+2212 instead of the ASCII hyphen. The old
        // culture is set back before the assertion, so a failure does not leave it changed.
        CultureInfo.CurrentCulture = new CultureInfo("sv-SE");
        string[] texts = [RequestHelper.AsString((FriendStatus)(-1)), RequestHelper.AsString(-1L)];
        CultureInfo.CurrentCulture = culture;
        Assert.Equal(["-1", "-1"], texts);
    }

    [Fact]
    public void An_empty_move_is_not_sent()
    {
        Assert.Throws<InvalidOperationException>(
            () => new PlayerItemMoveMultipleRequest(DragDropArea.DOTMultiRewardScreen, DragDropArea.Backpack).Execute());
        // The count is still 0, so the exception comes before the request is numbered.
        Assert.Equal(0, ARequest.RequestCount);
    }
}
