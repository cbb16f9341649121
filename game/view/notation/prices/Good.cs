/*
 * Describes each means of payment by its sign, its name, a way to read the player's stock and a
 * way to write an amount. The shared instances hold no balance: Owned reads it from the model
 * passed in at each call.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that is paid with.</summary>
/// <param name="Owned">How much of it the player has.</param>
public sealed record Good(Sign Sign, string NameID, Func<GameModel, long> Owned)
{
    /// <summary>
    /// Amounts are counted in silver, so a cost in coins must be given in silver too.
    /// </summary>
    public static readonly Good Coins = new(Sign.Gold, "good_gold", model => model.Ressources.Coins)
    {
        Write = silver => ResourceLocaHelper.LocalizeCoinsNoIcon(silver, showSilver: true)
    };
    public static readonly Good Mushrooms = new(Sign.Mushroom, "good_mushrooms", model => model.Ressources.Mushrooms);
    public static readonly Good Hourglasses = new(Sign.Hourglass, "good_hourglasses", model => model.Ressources.HourGlassCount);
    public static readonly Good LuckyCoins = new(Sign.LuckyCoin, "good_lucky_coins", model => model.Ressources.LuckyCoins);
    public static readonly Good Wood = new(Sign.Wood, "good_wood", model => model.Ressources.Wood);
    public static readonly Good Stone = new(Sign.Stone, "good_stone", model => model.Ressources.Stone);
    public static readonly Good Metal = new(Sign.Metal, "good_metal", model => model.Ressources.Metal);
    public static readonly Good Arcane = new(Sign.Splinter, "good_arcane", model => model.Ressources.Arcane);
    public static readonly Good Souls = new(Sign.Soul, "good_souls", model => model.Ressources.Souls);
    public static readonly Good Keys = new(Sign.Key, "good_keys", model => model.Dungeons.Keys);
    public static readonly Good Tickets = new(Sign.Ticket, "gt_tickets", model => model.GuildTournament.Tickets);
    /// <summary>
    /// Owned ignores the model and answers long.MaxValue, so time counts as something the player
    /// has plenty of.
    /// </summary>
    public static readonly Good Time = new(Sign.Clock, "good_time", _ => long.MaxValue) { Write = TimeLocaHelper.LocalizeSpan };

    /// <summary>
    /// A plain number unless an initializer replaces it, as Coins and Time do.
    /// </summary>
    public Func<long, string> Write { get; init; } = amount => amount.ToNumberString();
}
