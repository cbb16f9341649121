/*
 * Brings a reply's messages about the own player, and about another player being looked at, into
 * the model. Large blocks go through MessageTable.Complex, while small values are set by the
 * lambdas in the table. A message of another player is spread over several names, so the handler
 * of "otherplayer" applies the main data and then lets CompleteOtherPlayer collect the rest from
 * the same Response. Changed models are mostly marked dirty for a later notice, but feature
 * unlocks are announced over the EventBus at once.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class PlayerResponseHandler
{
    /// <summary>
    /// How many fruit amounts SetRessources takes from the end of the message.
    /// </summary>
    private const int Fruits = 5;

    /// <summary>
    /// The names with null have no handler of their own here; CompleteOtherPlayer reads all seven
    /// of them.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["ownplayersave"] = MessageTable.Complex(isOwn: true),
        ["resources"] = SetRessources,
        ["playerid"] = (model, id, response) =>
        {
            // SetRessources compares with this ID and ignores amounts that carry a different one.
            model.Players.Own.ID = id.AsLong();
            response.AddDirtyModel(model.Players.Own);
        },
        ["ownplayername"] = (model, name, response) =>
        {
            // A missing or empty name keeps the old one, whereas a missing description below
            // becomes empty text.
            if (name.AsString() is not { Length: > 0 } text) return;
            model.Players.Own.Character.Name = text;
            response.AddDirtyModel(model.Players.Own);
        },
        ["owndescription"] = (model, description, response) =>
        {
            model.Players.Own.Description = description.AsString() ?? "";
            response.AddDirtyModel(model.Players.Own);
        },
        ["age"] = (model, age, _) => model.Players.Own.Age = age.AsString() ?? "",
        ["gen"] = (model, gender, _) => model.Players.Own.Sex = gender.AsString() ?? "",
        ["helpshiftauthtoken"] = (model, token, _) => model.Players.Own.SupportChatToken = token.AsString() ?? "",
        ["dummies"] = SetDoll,
        ["unlockfeature"] = SetUnlocks,
        ["otherplayer"] = (model, player, response) =>
        {
            MessageTable.Complex(isOwn: false)(model, player, response);
            CompleteOtherPlayer(model, response);
        },
        ["otherplayername"] = null,
        ["otherdescription"] = null,
        ["otherplayerfriendstatus"] = null,
        ["otherplayergroupname"] = null,
        ["otherplayerfortressrank"] = null,
        ["otherplayerunitlevel"] = null,
        ["soldieradvice"] = null,
    };

    private static void SetRessources(GameModel model, ADataType message, Response response)
    {
        // Twelve values are required, the player's ID first. A shorter message, or one that is no
        // list of numbers, changes nothing.
        if (message.AsLongArray() is not [var player, var mushrooms, var coins, var luckyCoins, var hourGlasses, var wood, var secretWood,
            var stone, var secretStone, var metal, var arcane, var souls, .. var fruits]) return;
        if (player != model.Players.Own.ID)
        {
            Log.Warning("Received ressources for another player which are going to be ignored.");
            return;
        }
        var ressources = model.Ressources;
        (ressources.Mushrooms, ressources.Coins, ressources.LuckyCoins, ressources.HourGlassCount) = (mushrooms, coins, luckyCoins, hourGlasses);
        (ressources.Wood, ressources.SecretWood, ressources.Stone, ressources.SecretStone) = (wood, secretWood, stone, secretStone);
        (ressources.Metal, ressources.Arcane, ressources.Souls) = (metal, arcane, souls);
        // Fruits need 17 values in all. With 14 only two are left over, so the old fruits stay;
        // values beyond the fifth fruit are cut off.
        if (fruits.Length >= Fruits) ressources.Fruits = fruits[..Fruits];
        response.AddDirtyModel(ressources);
    }

    private static void SetDoll(GameModel model, ADataType message, Response response)
    {
        if (message is not ComplexDataTypeArray<itemDataType> items) return;
        var doll = model.Players.Own.Doll ??= new Doll(model);
        // The items equipped so far are handed in along with the new data, and the result replaces
        // them.
        doll.Inventory.ItemsEquipped = itemDataType.FromDataType(items.Value, doll.Inventory.ItemsEquipped);
        response.AddDirtyModel(doll);
    }

    private static void SetUnlocks(GameModel model, ADataType message, Response response)
    {
        var own = model.Players.Own;
        Unlock[] unlocks = response.GetUnlocks();
        // Must be worked out before FeatureUnlocks is replaced, or nothing would count as new.
        Unlock[] added = [.. unlocks.Except(own.FeatureUnlocks)];
        own.FeatureUnlocks = unlocks;
        if (added.Length > 0) EventBus.Instance?.OnNewFeatureUnlocked(added);
        // Raised even when nothing was added, since unlocks may also have gone away.
        EventBus.Instance?.OnFeatureUnlocksChanged();
    }

    /// <summary>What stands beside the data of another player in the same reply.</summary>
    private static void CompleteOtherPlayer(GameModel model, Response response)
    {
        if (model.Players.CurrentPlayer is not { } player) return;
        if (response.TryGetMessage("otherplayername", out var name) && name.AsString() is { } text)
        {
            player.Character.Name = text;
            // Filed under the new name only after the player carries it himself.
            model.Players.AddPlayer(text, player);
        }
        if (response.TryGetMessage("otherdescription", out var description)) player.Description = description.AsString() ?? "";
        if (response.TryGetMessage("otherplayerfriendstatus", out var status))
            player.FriendStatus = ModelEnumExtensions.ToFriendStatus(status.AsLong());
        if (response.TryGetMessage("otherplayergroupname", out var guild)) player.GuildName = guild.AsString() ?? "";
        // The three messages below count only when a fortress is known for this player's ID.
        if (!model.Fortresses.TryGetFortress(player.ID, out var fortress)) return;
        if (response.TryGetMessage("otherplayerfortressrank", out var rank)) player.FortressRank = rank.AsLong();
        if (response.TryGetMessage("soldieradvice", out var advice)) fortress.SoldierAdvice = advice.AsLong();
        // Levels that cannot be read as a list of numbers leave the old ones in place.
        if (response.TryGetMessage("otherplayerunitlevel", out var levels)) fortress.UnitLevels = levels.AsLongArray() ?? fortress.UnitLevels;
        response.AddDirtyModel(model.Fortresses);
    }
}
