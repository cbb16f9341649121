/*
 * Lets midnight pass while a screen is open and checks that the screen keeps up with the new day.
 * Both tests start at 23:58, wait 180 seconds and poll, so that the client learns of the change at
 * 00:01. The first compares the texts with those of a fresh visit, the second counts pictures.
 */
using VantorGames.Core.Commands;
using VantorGames.Engine.Drawing;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Road.Tests;

public sealed class MidnightTests
{
    private static readonly DateTimeOffset LastMinutesOfAnEvent = new(2026, 3, 18, 23, 58, 0, TimeSpan.Zero);

    [Theory]
    [InlineData(ScreenType.Wheel)]
    [InlineData(ScreenType.Barkeeper)]
    [InlineData(ScreenType.Inbox)]
    [InlineData(ScreenType.GuildInfo)]
    public void Whoever_stays_past_midnight_reads_what_the_next_visitor_reads(ScreenType place)
    {
        using var game = Road.WithHero(HeroStart.Grown, LastMinutesOfAnEvent);
        // The attack is due ten minutes after the start, at 00:08, so it is still ahead when the
        // texts are compared.
        game.Arrange((hero, realm) =>
        {
            var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
            (guild.AttackTarget, guild.AttackTime) = (hero.GroupID + 1, realm.Now + 600);
            realm.Guilds.Keep(guild);
        });
        var before = Visit();
        game.Wait(180);
        game.Run(new PollAction());
        var stayed = game.Stage.Texts;
        // Makes sure that midnight has changed something. Otherwise the comparison below would
        // prove nothing.
        Assert.NotEqual(before, stayed);
        game.CloseDialogs();
        game.Run(new OpenTownCommand(checkCalendar: false));
        Assert.Equal(Visit(), stayed);

        IReadOnlyList<string> Visit()
        {
            // The same seed at each visit, so that chance cannot make the texts differ.
            game.Stage.Loop.Chance = new Random(7);
            ACommand way = place switch
            {
                ScreenType.Wheel => new OpenWheelCommand(),
                ScreenType.Inbox => new OpenInboxCommand(),
                ScreenType.GuildInfo => new OpenOwnGuildCommand(),
                _ => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false))
            };
            game.Run(way);
            return game.Stage.Texts;
        }
    }

    /// <summary>
    /// From 29 to 30 April one picture is added, and from 30 April to 1 May one goes.
    /// </summary>
    [Theory]
    [InlineData(29, 1)]
    [InlineData(30, -1)]
    public void The_garlands_of_the_underworld_come_and_go_with_its_festival(int dayOfApril, int change)
    {
        using var game = Road.WithHero(HeroStart.Grown, new(2026, 4, dayOfApril, 23, 58, 0, TimeSpan.Zero));
        game.Run(new OpenUnderworldCommand(forceUnderworld: true));
        int before = CountPictures();
        game.Wait(180);
        game.Run(new PollAction());
        Assert.Equal(before + change, CountPictures());

        static int CountPictures() => ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<Image>().Count;
    }
}
