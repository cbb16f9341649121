/*
 * Applies the message about a looked-at player to that player and their fortress. Handle needs the
 * player's ID, then lets FindPlayer and FindFortress fetch or create the targets, and the shared
 * WriteTo methods fill them. The own player and own fortress are always taken from the model and
 * never created.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class playerlookatDataType : IPlayerMessage, IFortressMessage
{
    public override void Handle(GameModel model, Response response)
    {
        if (playerid is not { } id)
        {
            Log.Error("Can not handle playerlookatDataType if playerID is missing!");
            return;
        }
        if (FindPlayer(model, id) is { } player)
        {
            // Set only once the player is found, so an unknown ID does not become the current
            // player.
            model.Players.CurrentPlayerID = id;
            player.Character.Level = level ?? player.Character.Level;
            this.WriteTo(player, response);
        }
        else
        {
            // Reached only by a delta, since FindPlayer creates unknown players for full messages.
            // The fortress below is still written.
            Log.Error($"Can not handle playerlookatDataType delta if player data is not saved on the model! PlayerID: {id}");
        }
        this.WriteTo(FindFortress(model, id));
        response.AddDirtyModel(model.Fortresses);
        response.AddDirtyModel(model.Players);
    }

    private Player? FindPlayer(GameModel model, long id)
    {
        if (id == model.Players.Own.ID) return model.Players.Own;
        if (model.Players.GetPlayer(id) is { } known) return known;
        // A delta cannot fill a new player on its own, so null tells Handle to report it.
        if (IsDelta) return null;
        var player = new Player(model) { ID = id };
        model.Players.AddPlayer(player);
        return player;
    }

    private AFortress FindFortress(GameModel model, long id)
    {
        // Returns before the lines below, so this method never writes wood and stone of the own
        // fortress.
        if (id == model.Players.Own.ID) return model.Fortresses.Own;
        if (!model.Fortresses.TryGetFortress(id, out var fortress))
            model.Fortresses.AddFortress(fortress = new OtherFortress(model), id);
        fortress.Wood = fortresswood ?? fortress.Wood;
        fortress.Stone = fortressstone ?? fortress.Stone;
        return fortress;
    }
}
