/*
 * Checks the prices and gains that the guild's screens name, from lasting skills to raids, attacks
 * and the demon in the portal. Each row opens the hero's own guild, directly or by OpenTab, and
 * goes on until the amount can be read. Where the price stands in a question, the click that
 * raises the question is part of Opened, and Taken only agrees to it. The portal alone is read
 * after the deed.
 */
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class GuildPromises
{
    private static readonly Good Treasure = new(nameof(Treasure), hero => hero.TreasureSkill);
    private static readonly Good Damage = new(nameof(Damage), hero => hero.PortalDamageBonus);
    private static readonly Good Training = new(nameof(Training), hero => hero.GuildPetSkill);

    public static readonly Promise[] Rows =
    [
        new("The guild's treasure")
        {
            Opened = game => OpenTab(game, "Skills"),
            Said = _ => Bill(Read.After("Treasure", 3), Treasure),
            Taken = game => game.Click(Read.Shown<SmallButton>(button => button.TextID == "improve")),
        },
        new("Training for the guild's pet")
        {
            Opened = game => OpenTab(game, "Pets"),
            Said = _ => Bill(Read.Line("Train "), Training),
            Taken = game => game.Click("Train"),
        },
        new("A fight against the hydra before the pause is over")
        {
            Arranged = (hero, realm) => hero.NextHydraFight = realm.Now + 500,
            Opened = game => OpenTab(game, "Pets"),
            Said = _ => new() { [Good.Mushrooms] = -Read.PriceOfHaste() },
            Taken = game => game.Click(Buttons.Find(" or ")),
        },
        new("The catapult")
        {
            Opened = game =>
            {
                // The price of a shot stands in the question that this click raises, so the click
                // belongs here and only the answer is left to Taken.
                game.Run(new OpenOwnGuildCommand());
                game.Click("Catapult");
            },
            Said = _ => new() { [Good.Mushrooms] = -Read.Number(Read.Line("Load one")) },
            Taken = game => game.Confirm("Confirm"),
        },
        new("A raid")
        {
            Opened = game =>
            {
                // Starting a raid opens a dialog first. Its main button bears the price in gold,
                // and clicking that same button pays it.
                game.Run(new OpenOwnGuildCommand());
                game.Click("Start raid");
            },
            Said = _ => new() { [Good.Silver] = -Read.Gold(Read.Texts(MainButton)[0]) },
            Taken = Agree,
        },
        new("An attack on another guild")
        {
            Opened = game =>
            {
                // The target comes from the list of all guilds, and declaring the attack leads to
                // the same kind of dialog as a raid.
                game.Run(new OpenOwnGuildCommand());
                game.Run(new DeclareAttackCommand(World.Guilds.AllGuilds.GetID(7)));
            },
            Said = _ => new() { [Good.Silver] = -Read.Gold(Read.Texts(MainButton)[0]) },
            Taken = Agree,
        },
        new("A demon in the guild's portal")
        {
            IsToldAfterwards = true,
            Arranged = (hero, realm) => realm.Guilds.Find(hero.GroupID)!.PortalEnemyLife = 1,
            Opened = game => game.Run(new OpenOwnGuildCommand()),
            Taken = game =>
            {
                // The demon was left with a single point of life, so one fight brings it down.
                game.Click(Read.Shown<DemonPortalTabView>().Node.GetBelow<MainButton>()!);
                game.Click("Skip");
                // "Continue" shows that the fight has come to its result. Only then is there a
                // line about damage, which Said reads afterwards.
                game.WaitFor(() => game.Stage.Texts.Contains("Continue"));
                game.Stage.Advance(1);
            },
            Said = _ => new() { [Damage] = Read.Number(Read.Line("damage for the whole guild")) },
        },
    ];

    /// <summary>
    /// Looked up anew at each use, in the dialog that is on top at that moment. A dialog with such
    /// a button must be open, or the lookup fails.
    /// </summary>
    private static MainButton MainButton => ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!;

    private static void Agree(Road game) => game.Click(MainButton);

    /// <summary>
    /// The text must have gold first and mushrooms second. Numbers of 5 and 2 become 5 times
    /// SilverOfGold less silver, 2 mushrooms less, and always one step more of the gain.
    /// </summary>
    private static Dictionary<Good, long> Bill(string text, Good gain)
    {
        long[] numbers = Read.Numbers(text);
        return new() { [Good.Silver] = -numbers[0] * Money.SilverOfGold, [Good.Mushrooms] = -numbers[1], [gain] = 1 };
    }

    /// <summary>
    /// The tabs belong to the guild's screen, so that has to be opened before one can be clicked by
    /// its caption.
    /// </summary>
    private static void OpenTab(Road game, string tab)
    {
        game.Run(new OpenOwnGuildCommand());
        game.Click(tab);
    }
}
