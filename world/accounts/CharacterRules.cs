/*
 * Answers the requests with which a hero changes his own attributes, looks, texts, switches and
 * account. Requests maps each name to a handler that works directly on call.Hero, and Reports
 * writes his name, description and resources as fields for the client. Handlers that cost
 * something call Pay before they change the hero. SaveAccount ends in ConfirmMail, which is also a
 * request of its own.
 */
namespace VantorGames.World.Features;

/// <summary>What a hero does with himself.</summary>
internal static class CharacterRules
{
    private const long GoldFrame = (long)PlayerSpecialFlags.HasGoldFrame;

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerAttributIncrease"] = Train,
        ["PlayerSetFace"] = ChangeFace,
        ["PlayerSetDescription"] = Describe,
        ["PlayerSetFlag"] = call => call.Hero.Country = call.Text(0)[..Math.Min(2, call.Text(0).Length)],
        ["PlayerSetNoGroupInvite"] = call => call.Hero.RefusesGuilds = call.Flag(0),
        ["PlayerGoldFrameBuy"] = BuyGoldFrame,
        ["PlayerHideGoldFrame"] = call => call.Hero.HideGoldFrame = call.Flag(0),
        // On a slow line the next tip is answered before this one is known to the client. Only the switch in the options forgets any.
        ["PlayerTutorialStatus"] = call =>
        {
            long seen = call.Number(0, 0, (int)Tutorial.AllTutorialsCompletetd);
            // Tips are bits that add up: a status of 5 and a report of 2 make 7. A plain
            // assignment would lose the 5, and only a report of 0 clears them all.
            call.Hero.TutorialStatus = seen == 0 ? 0 : call.Hero.TutorialStatus | seen;
        },
        ["PlayerDisablePush"] = call => call.Hero.DisablePush = call.Flag(0),
        ["PlayerVoteForApp"] = call => call.Hero.VoteForApp |= (long)call.Number(0, 0, 7),
        ["AccountSave"] = SaveAccount,
        ["PlayerSetPasswordSSO"] = SaveAccount,
        ["AccountSetLanguage"] = _ => { },
        ["AccountDeeplink"] = _ => { },
        ["AccountValidationAgain"] = ConfirmMail,
        ["Poll"] = DealerRules.Announce,
        ["PollProtectStores"] = _ => { },
    };

    public static Report[] Reports { get; } =
    [
        (_, hero) => $"ownplayername.s:{hero.Name.EscapeString()}",
        (_, hero) => $"owndescription.s:{hero.Description.EscapeString()}",
        (_, hero) => $"resources:{hero.WriteResources()}",
    ];

    private static void Train(Call call)
    {
        // The client counts the attributes from 1 to 5, the arrays from 0 to 4.
        int attribute = call.Number(0, 1, 5) - 1;
        // The price follows from the points bought so far, so it must be worked out before the
        // counter goes up. AttributBuyed counts purchases only, while Attribut holds the value
        // itself.
        call.Pay(Resource.Silver, PriceCalculations.CalculateAttributeBoostPrice((int)call.Hero.AttributBuyed[attribute]));
        call.Hero.AttributBuyed[attribute]++;
        call.Hero.Attribut[attribute]++;
        TaskRules.Count(call.Hero, RewardTrackTaskType.AttributeIncreases);
    }

    private static void ChangeFace(Call call)
    {
        call.Pay(Resource.Mushrooms, 1);
        call.Hero.Race = (Race)call.Number(0, 1, 8);
        call.Hero.Gender = (Gender)call.Number(1, 1, 2);
        Looks.ReadFace(call, call.Text(2));
    }

    private static void Describe(Call call)
    {
        string text = call.Text(0).UnescapeString();
        // The length is measured after unescaping, so a character that travels as an escape
        // sequence is not counted at its longer form.
        call.Need(text.Length <= Writing.LongestText, "description too long");
        call.Hero.Description = text;
    }

    private static void BuyGoldFrame(Call call)
    {
        // The frame is a single bit among the special flags and can be bought only once. It is set
        // with an or below, which leaves the other flags alone.
        call.Need((call.Hero.SpecialFlags & GoldFrame) == 0);
        call.Pay(Resource.Mushrooms, Prices.GoldFrame);
        call.Hero.SpecialFlags |= GoldFrame;
    }

    /// <summary>A guest gets an address and a password of his own. Nobody here doubts that the address is his.</summary>
    private static void SaveAccount(Call call)
    {
        call.Need(MailValidator.IsValidMail(call.Text(0)), "valid email required");
        // The password arrives already hashed with the salt and is stored unchanged, as in
        // AccountRules.ChangePassword.
        AccountRules.CheckHash(call, call.Text(1));
        (call.Hero.Mail, call.Hero.Password) = (call.Text(0), call.Text(1));
        ConfirmMail(call);
    }

    private static void ConfirmMail(Call call)
    {
        // The gift depends on HasValidMail still being false, so the flag is set only after it. A
        // second confirmation brings no more mushrooms.
        if (!call.Hero.HasValidMail) new Gift(Resource.Mushrooms, AccountGifts.GetMushrooms(isPreLaunch: false)).Give(call, RewardSource.Unknown);
        call.Hero.HasValidMail = true;
    }
}
