namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>What features remember of a character: the one who is playing, or one by his name. Without a slot nothing is read or written.</summary>
public static partial class PlayerPrefHandling
{
    public static bool IsUnsaved(GameModel model) => GetCurrentPlayerBool("unsaved", model);
    public static bool HasSso(GameModel model) => GetCurrentPlayerString("sso", model).Length > 0;

    public static bool GetCurrentPlayerBool(string key, GameModel model) => GetCurrentPlayerInt(key, model) == 1;
    public static int GetCurrentPlayerInt(string key, GameModel model) => SlotOf(model) is >= 0 and var slot ? GetInt(slot, key) : 0;
    public static string GetCurrentPlayerString(string key, GameModel model) => SlotOf(model) is >= 0 and var slot ? Get(slot, key) : "";

    public static void SetCurrentPlayerBool(string key, GameModel model, bool enabled, bool savePrefs = true) =>
        SetCurrentPlayerInt(key, model, enabled ? 1 : 0, savePrefs);

    public static void SetCurrentPlayerInt(string key, GameModel model, int value, bool savePrefs = true)
    {
        if (SlotOf(model) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        if (savePrefs) Store.Save();
    }

    public static void SetCurrentPlayerString(string key, GameModel model, string value, bool savePrefs = true)
    {
        if (SlotOf(model) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        if (savePrefs) Store.Save();
    }

    public static string GetPlayerString(string playerName, string server, string key, string defaultValue = "") =>
        SlotOf(playerName, server) is >= 0 and var slot ? Store.Get(KeyOf(slot, key), defaultValue) : defaultValue;

    public static int GetPlayerInt(string playerName, string server, string key, int defaultValue = 0) =>
        SlotOf(playerName, server) is >= 0 and var slot ? Store.Get(KeyOf(slot, key), defaultValue) : defaultValue;

    public static void SetPlayerString(string playerName, string server, string key, string value, bool savePrefs = true)
    {
        if (SlotOf(playerName, server) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        if (savePrefs) Store.Save();
    }

    public static void SetPlayerInt(string playerName, string server, string key, int value, bool savePrefs = true)
    {
        if (SlotOf(playerName, server) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        if (savePrefs) Store.Save();
    }

    private static int SlotOf(string playerName, string server) =>
        FindPlayer(playerName, server) is { } player ? GetPlayerSaveSlot(player.PlayerID, player.Server) : -1;

    private static int SlotOf(GameModel model) => GetPlayerSaveSlot((int)model.Players.Own.ID, model.Server.CurrentServerDomain);
}
