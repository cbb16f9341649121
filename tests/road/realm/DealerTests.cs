/*
 * Plays purchases at the dealer in a running game and checks what reaches the hero, the screens,
 * the log and the saved files. Enter starts a game and opens the shop, GoToTill leads on to the
 * till, and a click on "Confirm" pays there. Visit opens the shop again and polls, which gives an
 * unfinished purchase its chance to be settled. Faults are set on game.Outage before the step they
 * shall hit and taken away with Mend. The state of the game is reached through the static
 * Road.Model, so a test keeps its Road in a using and notes the balance before it pays.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PaymentModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.HarnockAndZindle.TutorialModel;
using VantorGames.World.Features;

namespace VantorGames.Road.Tests;

public sealed class DealerTests
{
    // The starter pack of a new hero costs what a package of 50 does.
    private const int StarterMushrooms = 60;
    /// <summary>
    /// In seconds, 604,800. One starter pack leaves too little in the purse for the next, and after
    /// seven days it can pay again.
    /// </summary>
    private const double WeekOfSaving = 7 * 24 * 3600;
    private const string Owner = "Brunhilde", StarterPrice = "Buy 3.49€";

    /// <summary>
    /// Where a purchase breaks off. AtTheTill means that "Confirm" is not clicked at all, so it is
    /// the one case in which nothing may be credited.
    /// </summary>
    public enum Cut { AtTheTill, BeforeTheServer, AfterTheServer, BeforeTheNews }

    /// <summary>
    /// Read anew from the model at each use, so it follows purchases and restarts, while the
    /// "before" of a test stays as it was.
    /// </summary>
    private static long Mushrooms => Road.Model.Ressources.Mushrooms;
    private static bool IsVeiled => LoadingScreen.Instance!.ForceShow;

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    [InlineData("web")]
    public void An_offer_is_bought_once_and_its_receipt_stays_out_of_the_log(string device)
    {
        using var game = Enter(device);
        long before = Mushrooms;
        GoToTill(game);
        game.Click("Confirm");
        // Checked before time passes: the world has to have the order on disk at once, or a crash
        // in the next seconds could lose a paid purchase.
        Assert.Contains("\"orders\":[", File.ReadAllText(Path.Combine(game.SettingsFolder, "world.json")));
        game.Wait(3);
        Assert.Contains("Sold!", game.Stage.Texts);
        // The pack brings a mount as well, here type 4, and the veil must be gone when the sale is
        // done.
        Assert.Equal((before + StarterMushrooms, 4, false), (Mushrooms, (int)Road.Model.Players.Own.MountType, IsVeiled));
        // Bought and earned mushrooms are counted apart: the 60 go to the paid ones, and the
        // gained ones stay at the old balance.
        Assert.Equal((StarterMushrooms, before), (Road.Model.Players.Own.MushroomsPaid, Road.Model.Players.Own.MushroomsGained));
        Assert.Empty(Road.Model.Payment.SpecialOffers);
        // The two words are parts of a receipt. The signature is looked for in upper and lower
        // case alike.
        Assert.DoesNotContain(game.Stage.LogLines,
            line => line.Contains("signature", StringComparison.OrdinalIgnoreCase) || line.Contains("baseJson"));
        string reports = File.ReadAllText(Path.Combine(game.SettingsFolder, "reports.log"));
        // Compares two truths, so it checks both ways: the phone must report the purchase, and
        // desktop and web must not.
        Assert.Equal(device == "phone", reports.Contains("af_purchase af_content_id=price_2 af_revenue=3.49 af_currency=EUR"));
    }

    [Theory]
    [InlineData(Cut.AtTheTill, true)]
    [InlineData(Cut.BeforeTheServer, false)]
    [InlineData(Cut.BeforeTheServer, true)]
    [InlineData(Cut.AfterTheServer, false)]
    [InlineData(Cut.AfterTheServer, true)]
    [InlineData(Cut.BeforeTheNews, false)]
    [InlineData(Cut.BeforeTheNews, true)]
    public void A_purchase_that_is_cut_is_credited_once_and_to_its_buyer(Cut cut, bool isKilled)
    {
        using var game = Enter();
        long before = Mushrooms;
        GoToTill(game);
        // One fault for each case: a cut line stops the request itself, a lost "ShopCheckout" only
        // its answer, and a lost "Poll" the news after it. With null nothing is lost.
        game.Outage.IsCut = cut == Cut.BeforeTheServer;
        game.Outage.Loses = cut switch { Cut.AfterTheServer => "ShopCheckout", Cut.BeforeTheNews => "Poll", _ => null };
        if (cut != Cut.AtTheTill)
        {
            game.Click("Confirm");
            game.Wait(2.5);
            // The line is whole again before the dialog is awaited, and the player must not be
            // left behind the veil.
            game.Outage.Mend();
            game.WaitFor(() => Road.Top == ScreenType.Dialog);
            Assert.False(IsVeiled);
        }
        if (isKilled)
        {
            // Another player uses the same device between the two starts, so a purchase that is
            // still open must wait for its buyer and not go to whoever comes next.
            game.Restart();
            LetStrangerVisit(game);
            game.Restart();
            game.Click(Owner);
        }
        // Two visits, because the first may settle the purchase and the second must not credit it
        // again.
        for (int visit = 0; visit < 2; visit++) Visit(game);

        // An exact sum catches both a lost and a doubled credit: 60 more, or nothing more when the
        // till was left without paying.
        Assert.Equal(before + (cut == Cut.AtTheTill ? 0 : StarterMushrooms), Mushrooms);
        // A settled or abandoned purchase leaves no order behind, or it would be taken up again at
        // a later start.
        foreach (string file in (string[])["preferences.json", "services.json"])
            Assert.DoesNotMatch("order-|PaidAt", File.ReadAllText(Path.Combine(game.SettingsFolder, file)));
    }

    [Fact]
    public void A_purchase_that_the_world_cannot_save_is_credited_after_the_next_start()
    {
        using var game = Enter();
        long before = Mushrooms;
        DirectoryInfo? obstacle = null;
        // Announced beforehand, since the failure to save is provoked on purpose here.
        game.ExpectError("is not saved");
        // A directory takes the name of the file that the world needs for saving, so no file can
        // be written there. It is made during the restart and kept in a variable for its removal.
        game.Restart(() => obstacle = Directory.CreateDirectory(Path.Combine(game.SettingsFolder, "world.json.new")));
        game.Click(Owner);
        Visit(game);
        GoToTill(game);
        game.Click("Confirm");
        game.Wait(3);
        // The obstacle goes during this restart. What the world credited without saving is
        // forgotten with it, so the purchase has to be credited from what the player's side still
        // knows.
        game.Restart(() => obstacle!.Delete());
        game.Click(Owner);
        Visit(game);
        Assert.Equal(before + StarterMushrooms, Mushrooms);
    }

    /// <param name="back">By so many days the clock is set back after the purchase.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    public void The_painted_purse_pays_for_what_it_holds_and_fills_again(int back)
    {
        using var game = Enter();
        long before = Mushrooms;
        GoToTill(game);
        game.Click("Confirm");
        game.Wait(3);
        // With 0 the game only starts again, with 400 its clock goes back. Neither may fill the
        // purse, so the till offers no "Confirm".
        ComeBack(-back);
        Assert.DoesNotContain("Confirm", game.Stage.Texts);
        game.Click(Topmost(game, "Cancel"));
        Assert.Equal(before + StarterMushrooms, Mushrooms);
        // Seven days on, the purse can pay again, even if the clock was set back before.
        ComeBack(7);
        game.Click("Confirm");
        game.Wait(3);
        // The starter pack is sold once, so the same price now buys an ordinary package. Its exact
        // size does not matter here, only that it was credited.
        Assert.True(Mushrooms > before + StarterMushrooms);

        void ComeBack(int days)
        {
            game.Restart(later: TimeSpan.FromDays(days));
            game.Click(Owner);
            game.Run(new OpenDealerCommand());
            while (Road.Top == ScreenType.Achievement) game.Press(Key.Escape);
            // The same words stand on two buttons in turn: the first click chooses the package,
            // the second goes on from its dialog to the till.
            game.Click(StarterPrice);
            game.Wait(1);
            game.Click(StarterPrice);
        }
    }

    [Fact]
    public void Two_unfinished_purchases_are_settled_one_after_the_other()
    {
        using var game = Enter();
        long before = Mushrooms;
        for (int purchase = 0; purchase < 2; purchase++)
        {
            GoToTill(game);
            // Cut only after the till is open, so that the payment is made and its request does
            // not get through.
            game.Outage.IsCut = true;
            game.Click("Confirm");
            game.Outage.Mend();
            game.Run(new PollAction());
            game.Run(new CloseCurrentScreenAction());
            // Gives the purse time to fill, or the second round would find no "Confirm" at the
            // till.
            game.Wait(WeekOfSaving);
        }
        // The shop is not opened after this. Choosing the hero must be enough to settle both
        // purchases, 120 mushrooms together.
        game.Restart();
        game.Click(Owner);
        game.Wait(3);
        Assert.Contains(game.Stage.LogLines, line => line.Contains("Add a pending transaction"));
        Assert.Equal(before + 2 * StarterMushrooms, Mushrooms);
    }

    [Fact]
    public void A_receipt_that_comes_again_ends_the_quick_polls_too()
    {
        using var game = Enter();
        GoToTill(game);
        // The world credits the purchase but its answer is lost, so the same receipt is sent again
        // after the restart and meets "already credited".
        game.Outage.Loses = "ShopCheckout";
        game.Click("Confirm");
        game.Outage.Mend();
        game.Run(new OpenTownCommand());
        game.Run(new PollAction());
        game.Restart();
        game.Click(Owner);
        Assert.Contains(game.Stage.LogLines, line => line.Contains("already credited"));
        // A refused repetition must count as an end too, or the game would go on polling quickly
        // for a payment that is long settled.
        game.WaitFor(() => !PollingSystem.WaitingForPaymentResponse, seconds: 5);
    }

    [Fact]
    public void Potions_that_find_a_full_backpack_wait_for_room()
    {
        using var game = Road.WithHero(level: 100);
        game.Wait(2 * WeekOfSaving);
        // Gems fill the places because CountPotions passes over them, so the count moves only when
        // a bought potion arrives.
        game.Arrange(hero =>
        {
            while (hero.HasRoom) hero.TryAddItem(new() { Type = ItemType.Gem, PicIndex = 10 });
        });
        int before = CountPotions();
        game.Run(new OpenDealerCommand());
        game.Wait(3);
        // His mount has gone home meanwhile.
        game.CloseDialogs();
        // Takes the first offer on the screen. Its button opens the dialog from which Pay goes on.
        game.Click(ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<MainButton>()!);
        game.Wait(1);
        Pay(game);
        // The purchase went through, but with no room not one potion may appear.
        Assert.Equal(before, CountPotions());
        for (int place = 0; place < 2; place++)
        {
            // A freed place lets in one potion: place 0 makes it one more than before, place 1 two
            // more.
            game.Arrange(hero => hero.Stored(place).Clear());
            Assert.Equal(before + place + 1, CountPotions());
        }

        static int CountPotions() => Road.Model.Players.Own.OwnInventory.Backpack.Count(item => item is { Type: ItemType.Potion });
    }

    [Fact]
    public void A_payment_that_the_store_puts_off_lifts_the_veil_and_keeps_its_article()
    {
        using var game = Enter();
        long before = Mushrooms;
        GoToTill(game);
        string order = FindOrder(game);
        // Takes away the note of what the order was for, then reports the order as deferred, as a
        // store does when a payment still needs approval.
        PurchaseRecord.Remove(order);
        Road.Model.Payment.TransactionObserver.OnTransactionStateChange([new(order, "price_2", TransactionState.Deferred)]);
        game.WaitFor(() => Road.Top == ScreenType.Dialog);
        Assert.False(IsVeiled);

        // Names another article on purpose. The credit must still be the 60 of the starter pack,
        // neither what this article holds nor the 50 that an order without a record gets.
        Road.Model.Payment.TransactionObserver.CheckoutID = "mushrooms_2";
        game.Click("Confirm");
        game.Wait(3);
        Assert.Equal(before + StarterMushrooms, Mushrooms);
    }

    [Fact]
    public void A_paid_order_whose_record_is_gone_becomes_the_package_of_its_price()
    {
        using var game = Enter();
        long before = Mushrooms;
        GoToTill(game);
        game.Outage.IsCut = true;
        game.Click("Confirm");
        game.Outage.Mend();
        // Without the record only the price is left to tell what was bought. It fits the package
        // of 50 as well as the starter pack of 60, and the package is chosen.
        PurchaseRecord.Remove(FindOrder(game));
        Visit(game);
        Assert.Equal(before + 50, Mushrooms);
    }

    [Theory]
    [InlineData("Cancel", ScreenType.InAppPurchaseDialog)]
    [InlineData(null, ScreenType.InAppPurchaseDialog)]
    [InlineData("Drop my purse", ScreenType.Dialog)]
    public void Who_does_not_pay_gets_nothing_and_is_not_kept_waiting(string? button, ScreenType top)
    {
        using var game = Enter();
        long before = Mushrooms;
        GoToTill(game);
        // Null stands for the Escape key, which must do the same as "Cancel".
        if (button == null) game.Press(Key.Escape);
        else game.Click(Topmost(game, button));
        // Leaving the till uncovers the dialog of the package beneath it, while a failed payment
        // is told in a dialog of its own.
        Assert.Equal((top, false), (Road.Top, IsVeiled));
        Visit(game);
        Assert.Equal(before, Mushrooms);
    }

    [Fact]
    public void Who_was_on_his_way_elsewhere_is_not_kept_waiting_either()
    {
        using var game = Enter();
        // Clicked on the stage itself, so that the change to the arena is still under way when the
        // till is opened.
        game.Stage.Click(game.Stage.Loop.Scene.Root.GetAllBelow<NavigationButton>()
            .Single(drawer => drawer.NavigationSection == NavigationSection.Arena));
        GoToTill(game);
        // Makes sure that the screen did change beneath the till, for otherwise the test would
        // prove nothing.
        Assert.Equal(ScreenType.Arena, Road.Screen);
        game.Click(Topmost(game, "Cancel"));
        Assert.False(IsVeiled);
    }

    [Theory]
    [InlineData("another key", "mushrooms_1", 0, "receipt invalid")]
    [InlineData(null, "mushrooms_6", 0, "wrong article")]
    [InlineData(null, "mushrooms_1", 1, "wrong player")]
    public void The_world_refuses_a_receipt_that_does_not_fit(string? key, string article, int otherPlayer, string refusal)
    {
        using var game = Enter();
        using var memory = System.Text.Json.JsonDocument.Parse(File.ReadAllText(Path.Combine(game.SettingsFolder, "services.json")));
        // Signed with the store's own key unless the row gives another. The receipt is for
        // "price_1" in all rows, so a row spoils just one thing: the key, the article or the
        // player.
        var receipt = Receipts.Make(key ?? memory.RootElement.GetProperty("store.key").GetString()!, 7, "price_1", 1);
        // The record names the same article as the request, and only the buyer's ID is moved on by
        // 0 or 1.
        var buyer = PurchaseRecord.Of(Road.Model, article) with { playerID = Road.Model.Players.Own.ID + otherPlayer };
        IAPCheckoutResponse? reply = null;
        game.Run(new ShopCheckoutRequest(PaymentPlatformID.Android, article, answer => reply = answer)
        {
            Signature = buyer.Enclose(receipt, new StoreProduct("price_1", "", "1.99", "EUR"))
        });
        Assert.Equal((false, refusal), (reply!.success, reply.message));
    }

    [Fact]
    public void A_voucher_is_good_once_and_its_mushrooms_are_celebrated()
    {
        using var game = Enter();
        var (before, code) = (Mushrooms, "");
        // The code depends on the hero as the world knows him, so it is taken within Arrange.
        game.Arrange(hero => code = Vouchers.CodeOf(hero));
        // The same code is entered twice: the first round must succeed, the second must be
        // refused.
        foreach (string answer in (string[])["It is genuine!", "This code has been used."])
        {
            game.Click("Voucher");
            // Too early, and he can still write.
            game.Press(Key.Return);
            game.Stage.Type(code);
            game.Press(Key.Return);
            Assert.Contains(game.Stage.Texts, text => text.StartsWith(answer, StringComparison.Ordinal));
            game.Wait(1);
            game.Click("OK");
            // A code that was refused can be corrected.
            Assert.Equal(answer == "It is genuine!" ? ScreenType.Reward : ScreenType.Voucher, Road.Top);
            game.Press(Key.Escape);
        }
        Assert.Equal(before + 10, Mushrooms);
    }

    [Fact]
    public void A_voucher_that_was_taken_behind_a_celebration_is_asked_for_no_more()
    {
        using var game = Enter();
        string code = "";
        game.Arrange(hero => code = Vouchers.CodeOf(hero));
        game.Click("Voucher");
        game.Stage.Type(code);
        // Delays the answer by a second, which leaves time to open another dialog before it comes.
        game.Outage.DelaySeconds = 1;
        game.Stage.Press(Key.Return);
        DialogScreen.Open("mail_title", "mail_too_young", PopupType.Queueable);
        // Two seconds, so that the delayed answer has surely arrived.
        game.Stage.Advance(2);
        Assert.Contains(game.Stage.Texts, text => text.StartsWith("It is genuine!", StringComparison.Ordinal));
        // Closes the dialogs from the top down until none is left. The voucher dialog must not
        // turn up again among them.
        for (; ScreenManager.Instance!.CurrentDialog is { } dialog; game.Run(new CloseCurrentScreenAction()))
            Assert.NotEqual(ScreenType.Voucher, dialog.Type);
    }

    [Fact]
    public void His_letters_can_be_answered()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        bool isSent = false;
        game.Run(new SendMessageCommand(World.Players.Words.Spoken.Dealer, "Re: A voucher for you", "Why mushrooms?",
            sendGuildMessage: false, replyToMessageID: 0, followCommand: null, failedFollowCommand: null, response => isSent = response.Success));
        Assert.True(isSent);
    }

    [Fact]
    public void A_hero_who_is_not_saved_is_asked_to_save_and_else_sent_away()
    {
        using var game = Road.WithHero();
        // Marks the hero as unsaved on the player's side, which makes the shop ask for an account
        // first.
        PlayerPrefHandling.SetCurrentPlayerBool("unsaved", Road.Model, true);
        game.Run(new OpenDealerCommand());
        Assert.Equal(ScreenType.SaveAccount, Road.Top);
        game.Run(new CloseCurrentScreenAction());
        game.WaitFor(() => Road.Screen != ScreenType.InAppPurchase, seconds: 2);
    }

    [Fact]
    public void An_offer_whose_time_is_over_cannot_be_chosen()
    {
        using var game = Enter(begin: new DateTimeOffset(2026, 12, 27, 23, 59, 0, TimeSpan.Zero));
        // Nobody tells what there is instead.
        game.Outage.IsCut = true;
        // The game began a minute before midnight, so 70 seconds carry it past the end of the
        // offer.
        game.Wait(70);
        game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<Hotspot>().First(spot => spot.Node.GetAbove<Scroller>() != null));
        Assert.Equal(ScreenType.InAppPurchase, Road.Top);
    }

    /// <summary>Both kinds of offers are better until midnight, and only one is still sold then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_stands_at_the_till_when_the_sale_ends_sees_what_he_gets_now(bool isSpecial)
    {
        using var game = Enter(begin: new DateTimeOffset(2026, 12, 27, 23, 30, 0, TimeSpan.Zero));
        // It may be out of sight below the others.
        game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>()
            .First(button => button.Text!.Letters.StartsWith(isSpecial ? "Buy " : "Buy 1.99€", StringComparison.Ordinal)).Click();
        game.Stage.Settle();
        Assert.Equal(ScreenType.InAppPurchaseDialog, Road.Top);
        // From half past eleven this leads over midnight. The extra seconds after it let the new
        // catalog arrive.
        game.Wait(3600);
        game.Wait(3);
        // A special offer is gone, so its dialog closes. The ordinary package is still sold and
        // its dialog stays, now with 25 mushrooms instead of the 30 of the sale.
        Assert.Equal(isSpecial ? ScreenType.InAppPurchase : ScreenType.InAppPurchaseDialog, Road.Top);
        Assert.DoesNotContain(Road.Model.Payment.SpecialOffers, offer => offer.Id >= SpecialOffer.FirstEventOffer);
        if (isSpecial) return;
        Assert.Contains(ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<Engine.Text.TextBlock>(), text => text.Letters == "25");
        long before = Mushrooms;
        Pay(game);
        Assert.Equal(before + 25, Mushrooms);
    }

    [Fact]
    public void Whoever_already_counts_his_money_when_the_sale_ends_gets_what_the_counter_said()
    {
        using var game = Enter(begin: new DateTimeOffset(2026, 12, 27, 23, 30, 0, TimeSpan.Zero));
        game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().First(button => button.Text!.Letters == "Buy 1.99€").Click();
        game.Wait(1);
        Assert.Contains(ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<Engine.Text.TextBlock>(), text => text.Letters == "30");
        long before = Mushrooms;
        // Opens the till before midnight. From here on the 30 that were shown must hold, though
        // the package shrinks to 25 while he counts.
        game.Press(Key.Return);
        game.Wait(3600);
        game.Wait(3);
        game.Click("Confirm");
        game.Wait(3);
        Assert.Equal(before + 30, Mushrooms);
    }

    [Fact]
    public void Whoever_comes_back_within_a_minute_needs_no_new_catalog()
    {
        using var game = Enter();
        game.Run(new OpenTownCommand());
        // If a catalog were asked for now, its loss would bring up a dialog on top of the shop.
        game.Outage.Loses = "ShopCatalog";
        game.Run(new OpenDealerCommand());
        Assert.Equal(ScreenType.InAppPurchase, Road.Top);
    }

    [Fact]
    public void Nobody_buys_from_the_old_catalog_when_the_new_one_is_lost()
    {
        using var game = Enter(begin: new DateTimeOffset(2026, 12, 27, 23, 30, 0, TimeSpan.Zero));
        game.Outage.Loses = "ShopCatalog";
        game.Wait(3600);
        game.Wait(3);
        // The loss is told and the veil lifted, but the old offers still stand on the screen.
        Assert.Equal((ScreenType.Dialog, false), (Road.Top, IsVeiled));
        game.Press(Key.Escape);
        game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().First(button => button.Text!.Letters == "Buy 1.99€").Click();
        game.Wait(1);
        game.Press(Key.Return);
        game.Wait(1);
        Assert.Equal(ScreenType.InAppPurchaseDialog, Road.Top);
        // The package can still be looked at, but the way on to the till stays shut until a new
        // catalog has come.
        Assert.DoesNotContain("The painted till", game.Stage.Texts);

        game.Outage.Mend();
        // Opening the shop again fetches the catalog, and the dialog that is still open must take
        // over its new amount.
        game.Run(new OpenDealerCommand());
        game.Wait(3);
        Assert.Contains(ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<Engine.Text.TextBlock>(), text => text.Letters == "25");
    }

    [Fact]
    public void A_lost_catalog_lifts_the_veil_and_says_so()
    {
        using var game = Road.WithHero();
        game.Outage.Loses = "ShopCatalog";
        game.Run(new OpenDealerCommand());
        Assert.Equal((ScreenType.Dialog, false), (Road.Top, IsVeiled));
    }

    [Theory]
    [InlineData("""{"success":true,"hostedPaymentPage":"https://pay.test/7"}""", false)]
    [InlineData("""{"success":true}""", true)]
    [InlineData("nonsense", true)]
    public void A_web_checkout_leads_to_its_payment_page_or_says_that_it_has_failed(string reply, bool fails)
    {
        using var game = Enter("web");
        // Puts the same reply in place of whatever the world answers: one with a page, one
        // without, and one that is no JSON.
        game.Outage.Rewrites = _ => reply;
        game.Run(new BuyMushroomsGGSPaymentCommand { ProductID = "mushrooms_1", ProviderID = 3, CountryCode = "de" });
        Assert.Equal(fails, game.Stage.Texts.Contains("The till is stuck"));
        // The message on the screen and the report of the closed payment belong together: both
        // appear or neither does.
        Assert.Equal(fails, File.ReadAllText(Path.Combine(game.SettingsFolder, "reports.log")).Contains("page: ClosePayment"));
    }

    [Fact]
    public void Each_provider_who_sells_the_package_is_offered_once()
    {
        using var game = Enter();
        var package = new PaymentPackage(1, 50, 50, "a", "small", new StoreProduct("a", "", "1", "EUR"));
        // Four infos for the providers 1, 2, 2 and 3. The first gets no package and provider 2
        // stands there twice, so two buttons are left, and the second belongs to infos[3].
        PaymentInfo[] infos = [.. ((long[])[1, 2, 2, 3]).Select(provider => new PaymentInfo("de", "EUR") { ProviderID = provider })];
        foreach (var info in infos[1..]) info.AddPackage(package);
        PaymentInfo? chosen = null;
        var noMarks = new ProviderIconMapping([], new Dictionary<string, Engine.Drawing.Sprite>());
        var selection = game.Stage.Show(new PaymentMethodSelection(noMarks, info => chosen = info).Sized(800, 400));
        selection.UpdatePaymentMethods(infos, package);
        selection.SetToggle(true);
        game.Stage.Settle();

        var buttons = selection.Node.GetBelow<Columns>()!.Node.Children;
        Assert.Equal(2, buttons.Count);
        game.Click(buttons[1]);
        Assert.Same(infos[3], chosen);
    }

    /// <summary>
    /// Begins at a fixed noon unless a test needs the end of a sale, so that the offers do not
    /// depend on the day it is run. The wait lets the shop finish opening.
    /// </summary>
    private static Road Enter(string device = "desktop", DateTimeOffset? begin = null)
    {
        var game = Road.WithHero(begin: begin ?? new DateTimeOffset(2026, 6, 2, 12, 0, 0, TimeSpan.Zero), device: device);
        game.Run(new OpenDealerCommand());
        game.Wait(3);
        return game;
    }

    /// <summary>
    /// Needs the shop open and the starter pack on sale. It stops before "Confirm": the order is
    /// already noted in the preferences, but nothing is paid.
    /// </summary>
    private static void GoToTill(Road game)
    {
        game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<MainButton>().First(button => button.Text!.Letters == StarterPrice));
        game.Wait(1);
        game.Press(Key.Return);
        game.Wait(1);
    }

    /// <summary>
    /// Starts one step later than GoToTill, with the dialog of a package already open, and does
    /// pay.
    /// </summary>
    private static void Pay(Road game)
    {
        game.Press(Key.Return);
        game.Wait(1);
        game.Click("Confirm");
        game.Wait(3);
    }

    /// <summary>
    /// Reads the saved preferences, so it works only once an order is written there. It gives the
    /// first one, and without a match an empty string.
    /// </summary>
    private static string FindOrder(Road game) =>
        System.Text.RegularExpressions.Regex.Match(File.ReadAllText(Path.Combine(game.SettingsFolder, "preferences.json")), @"order-\d+").Value;

    /// <summary>
    /// The till and the dialog beneath it can carry the same words. The last button in the tree is
    /// the one on top.
    /// </summary>
    private static WordButton Topmost(Road game, string words) =>
        game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().Last(button => button.Text!.Letters == words);

    /// <summary>
    /// The closing poll fetches what the world has credited meanwhile, so the balance can be
    /// compared right after it.
    /// </summary>
    private static void Visit(Road game)
    {
        game.Run(new OpenDealerCommand());
        game.Wait(3);
        game.Run(new PollAction());
    }

    /// <summary>
    /// Leaves the stranger logged in, so the caller has to restart and choose the owner again.
    /// </summary>
    private static void LetStrangerVisit(Road game)
    {
        game.Run(new AccountCreateRequest("Otto", "pineapple7", "", Gender.Male, Race.Human, Class.Mage, new FaceData(), 0, "", "en"));
        game.Run(new LoginCommand("Otto", "pineapple7"));
        // Taken after the login, so it is the stranger's own balance. The visit must add nothing
        // to it and count no paid mushrooms for him.
        long before = Mushrooms;
        Visit(game);
        Assert.Equal(("Otto", before, 0), (Road.Model.Players.Own.Name, Mushrooms, Road.Model.Players.Own.MushroomsPaid));
    }
}
