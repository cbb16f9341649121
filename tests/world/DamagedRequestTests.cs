/*
 * Checks that repeated, damaged and outdated requests are refused and leave the hero's coins
 * alone. A wrapper around the transport keeps the last request that the client sent; the test
 * makes its copies from that address and hands them straight to the host.
 */
using VantorGames.Engine.Web;

namespace VantorGames.World.Tests;

public sealed class DamagedRequestTests
{
    private const int Copies = 5000;

    [Fact]
    public void What_comes_twice_cut_garbled_or_from_an_old_session_is_refused_and_changes_nothing()
    {
        using var game = new PlayedWorld().Begin();
        WebRequest? sent = null;
        var answer = game.World.Hosts[PlayedWorld.Settings.Domain];
        ARequest.Transport = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            [PlayedWorld.Settings.Domain] = request => answer(sent = request),
        });
        game.Do(new PlayerAttributeIncreaseRequest(1));
        string address = sent!.Address.AbsoluteUri;
        int start = address.IndexOf("req=", StringComparison.Ordinal) + 4, end = address.IndexOf('&', start);
        long coins = game.Model.Ressources.Coins;

        var chance = new Random(3);
        Refuses(address);
        for (int copy = 0; copy < Copies; copy++)
        {
            int place = chance.Next(start, end);
            // Even copies lose between 1 and end - place characters, odd ones get a character from
            // '0' to 'y' in place of another. If that happens to be the same character, the copy
            // is a plain repeat, which must be refused too.
            Refuses(copy % 2 == 0
                ? address.Remove(place, chance.Next(end - place) + 1)
                : $"{address[..place]}{(char)chance.Next('0', 'z')}{address[(place + 1)..]}");
        }
        // The copies went past the client, so a poll has to bring the host's count of coins into
        // the model.
        game.Do(new PollRequest());
        Assert.Equal(coins, game.Model.Ressources.Coins);

        game.Do(new PollRequest());
        string old = sent.Address.AbsoluteUri;
        game.Enter("Anna", login: 2);
        Refuses(old.Replace("&c=", "&c=9"));
        Assert.Equal(coins, game.Model.Ressources.Coins);

        // A text that is no address, or that gets no reply, counts as refused.
        void Refuses(string text)
        {
            var reply = Uri.TryCreate(text, UriKind.Absolute, out var place) ? answer(new WebRequest(place)) : null;
            if (reply != null) Assert.Contains("error:", System.Text.Encoding.UTF8.GetString(reply.Body), StringComparison.Ordinal);
        }
    }
}
