namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>What features remember of the character who is playing. Without a slot nothing is read or written.</summary>
public static partial class PlayerPrefHandling
{
    public static bool IsUnsaved(GameModel model) => GetCurrentPlayerBool("unsaved", model);
    public static bool HasSso(GameModel model) => GetCurrentPlayerString("sso", model).Length > 0;

    public static bool GetCurrentPlayerBool(string key, GameModel model) => GetCurrentPlayerInt(key, model) == 1;
    public static int GetCurrentPlayerInt(string key, GameModel model) => SlotOf(model) is >= 0 and var slot ? GetInt(slot, key) : 0;
    public static string GetCurrentPlayerString(string key, GameModel model) => SlotOf(model) is >= 0 and var slot ? Get(slot, key) : "";

    public static void SetCurrentPlayerBool(string key, GameModel model, bool enabled) => SetCurrentPlayerInt(key, model, enabled ? 1 : 0);

    public static void SetCurrentPlayerInt(string key, GameModel model, int value, bool savePrefs = true)
    {
        if (SlotOf(model) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        if (savePrefs) Store.Save();
    }

    public static void SetCurrentPlayerString(string key, GameModel model, string value)
    {
        if (SlotOf(model) is not (>= 0 and var slot)) return;
        Set(slot, key, value);
        Store.Save();
    }

    private static int SlotOf(GameModel model) => GetPlayerSaveSlot((int)model.Players.Own.ID, model.Server.CurrentServerDomain);
}
