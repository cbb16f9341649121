/*
 * Turns session messages into fields of model.Server and model.Tracking, events on the EventBus or
 * log lines. ResponseHandling merges this table with those of the other handlers into one
 * dictionary, then runs the rows in the order in which the messages stand in the reply. The rows
 * share no state but the model. A message of another type than expected reads as 0, null or empty
 * through ResponseHelper, so it is up to each row whether the old value stays.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>The session, the world that it runs in, and its clocks.</summary>
internal static class SessionResponseHandler
{
    private const int CryptoLength = 16;
    private const int NewRessourcesVersion = 1991;

    /// <summary>
    /// A name may stand in one handler's table only, because building the merged dictionary throws
    /// on a key that two tables share. A null row makes a name known, so it is passed over without
    /// a log line. For sessionid that is enough, since HandleResponse stores it before its loop.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["sessionid"] = null,
        ["cryptoid"] = SetCryptoID,
        ["cryptokey"] = SetCryptoKey,
        ["timestamp"] = (model, time, _) =>
        {
            // A time at or past the limit is dropped, and the last accepted one stays.
            if (time.AsLong() is < Server.Year3000 and var seconds) model.Server.LastTimeStamp = seconds;
        },
        ["serverversion"] = (model, version, _) =>
        {
            model.Server.Version = version.AsLong();
            // Version 1990 still uses the old resources, 1991 does not.
            model.Server.UseOldRessources = model.Server.Version < NewRessourcesVersion;
        },
        ["login count"] = SetLoginCount,
        ["logincount"] = SetLoginCount,
        ["shopversion"] = (model, version, _) => model.Server.ShopVersion = version.AsLong(),
        ["webshopid"] = (model, id, _) => model.Server.ShopID = id.AsString() ?? "",
        ["skipallow"] = (model, isAllowed, _) => model.Server.SkipAllow = isAllowed.AsBool(),
        ["skipvideo"] = (model, isAllowed, _) => model.Server.SkipAllowVideo = isAllowed.AsBool(),
        ["languagecodelist"] = SetLanguages,
        ["speedtimer"] = (model, times, _) =>
        {
            // Needs at least two values and ignores further ones. With fewer, both times stay as
            // they were.
            if (times.AsLongArray() is [var open, var close, ..]) (model.Server.SpeedOpenTime, model.Server.SpeedCloseTime) = (open, close);
        },
        ["preregister"] = (model, times, _) =>
        {
            if (times.AsLongArray() is [var register, var start, ..])
                (model.Server.PreRegistrationTime, model.Server.ServerStartTime) = (register, start);
        },
        ["addserver"] = (_, world, _) => EventBus.Instance?.OnSetWorld(world.AsString() ?? ""),
        ["cid"] = (model, campaign, _) => model.Tracking.CID = campaign.AsString() ?? "",
        ["debug"] = ShowDebugText,
        // Old worlds still send them.
        ["clientgeneration"] = MessageTable.NotHandled("ClientGeneration"),
        ["notv"] = MessageTable.NotHandled("NotTv"),
        ["starterpackage"] = MessageTable.NotHandled("StarterPackage"),
        ["mountexpired"] = MessageTable.NotHandled("MountExpired"),
        ["dragongoldbonus"] = null,
    };

    private static void SetCryptoID(GameModel model, ADataType message, Response response)
    {
        string id = message.AsString() ?? "";
        // An ID of another length, an empty one too, is only logged, and the stored one stays.
        if (id.Length == CryptoLength) model.Server.CryptoIDString = id;
        else Log.Warning($"Invalid CryptoID: {id}");
    }

    private static void SetCryptoKey(GameModel model, ADataType message, Response response)
    {
        // Takes the raw Value instead of AsString, so that unescaping cannot change the bytes or
        // the length of the key. An empty key is passed over in silence, another wrong length is
        // logged without the key itself, and both leave the stored key alone.
        byte[] key = Encoding.ASCII.GetBytes((message as StringDataType)?.Value ?? "");
        if (key.Length == CryptoLength) model.Server.CryptoKey = key;
        else if (key.Length > 0) Log.Warning("Invalid CryptoKey");
    }

    private static void SetLoginCount(GameModel model, ADataType count, Response response) => model.Server.LoginCount = count.AsLong();

    private static void SetLanguages(GameModel model, ADataType message, Response response)
    {
        // "en,1;de,2" maps 1 to en and 2 to de. Entries without exactly two parts or without a
        // whole number are skipped. A repeated number takes the later code, and numbers from
        // earlier messages stay.
        foreach (string[] entry in message.AsEntries())
            if (entry is [var code, var text] && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number))
                model.Server.LanguageCodeMapping[number] = code;
    }

    private static void ShowDebugText(GameModel model, ADataType message, Response response)
    {
        // Splits at a backslash followed by the letter n, two characters, and not at a real line
        // break. An empty text still gives one empty line.
        foreach (string line in (message.AsString() ?? "").Split("\\n"))
        {
            Log.Info($"svdebug: {line}");
            EventBus.Instance?.OnWhisperMessage("", "", line);
        }
    }
}
