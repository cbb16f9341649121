using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>The characters that have played on this device, of all worlds. Each has a numbered slot in the preferences.</summary>
public static partial class PlayerPrefHandling
{
    private static string? _keySuffix;

    /// <summary>Ends every key.</summary>
    public static string KeySuffix
    {
        get
        {
            if (_keySuffix == null) Log.Error("Trying to access PlayerPrefHandling before init!");
            return _keySuffix ?? "";
        }
    }

    public static string LastSessionPlayer { get => Store.Get("ls_player" + KeySuffix, ""); set => Store.Set("ls_player" + KeySuffix, value); }
    public static string LastSessionServer { get => Store.Get("ls_server" + KeySuffix, ""); set => Store.Set("ls_server" + KeySuffix, value); }

    private static IPreferences Store => GameLoop.Current.Preferences;

    public static void Init() => _keySuffix = "";

    public static bool HasStoredPlayers() => UsedSlots().Any();

    /// <summary>In the order of their slots.</summary>
    /// <param name="server">All worlds, when nothing is given.</param>
    public static List<PlayerData> GetPlayers(string server = "")
    {
        int[] slots = [.. UsedSlots()];
        if (slots.LastOrDefault() != PeakSlot)
        {
            PeakSlot = slots.LastOrDefault();
            Store.Save();
        }
        return [.. from slot in slots
                   let id = GetInt(slot, "playerID")
                   let player = LoadProfile(id, slot, server) ?? LoadOldProfile(id, server)
                   where player != null
                   select player];
    }

    public static bool IsPlayerStored(int id, string server) => GetPlayers(server).Exists(player => player.PlayerID == id);

    public static PlayerData? FindPlayer(string playerName, string server = "") => GetPlayers(server).Find(player => player.Name == playerName);

    /// <summary>Who played last.</summary>
    public static PlayerData? FindAutoLoginPlayer() =>
        LastSessionPlayer.Length > 0 && LastSessionServer.Length > 0 ? FindPlayer(LastSessionPlayer, LastSessionServer) : null;

    /// <summary>Keeps a character that comes from elsewhere, unless he is known.</summary>
    public static void AddPlayer(PlayerData player, bool save = true)
    {
        if (IsPlayerStored(player.PlayerID, player.Server)) return;
        int slot = TakeSlot(player.PlayerID, player.Server);
        Write(slot, player.Name, player, player.ShowGoldFrame);
        Set(slot, "password", PasswordEncryption.EncodePW(player.Password));
        if (player.SSO.Length > 0) Set(slot, "sso", player.SSO);
        if (player.Unsaved) Set(slot, "unsaved", 1);
        if (save) Store.Save();
    }

    /// <summary>
    /// Keeps a character that has just been made, before he has ever played: his password is known nowhere else. He gets his number
    /// when he first enters his world.
    /// </summary>
    public static void AddNewPlayer(ICharacter character, string server, string password, string email)
    {
        int id = Math.Min(0, UsedSlots().Select(taken => GetInt(taken, "playerID")).DefaultIfEmpty().Min()) - 1, slot = TakeSlot(id, server);
        Write(slot, character.Name, character, showGoldFrame: false);
        Set(slot, "password", PasswordEncryption.EncodePW(password));
        Set(slot, "tempmail", email);
        Set(slot, "unsaved", 1);
        if (AppParameters.GetString("cid", "") is { Length: > 0 } campaign) Set(slot, "cid", campaign);
        (LastSessionPlayer, LastSessionServer) = (character.Name, server);
        TakeName(slot);
        Store.Save();
    }

    /// <summary>Keeps the character who is playing. An unknown one needs something to come back with.</summary>
    /// <param name="sso">Stays as it is, when nothing is given.</param>
    /// <param name="otherServerDomain">His world, when it is not the current one.</param>
    public static void SavePlayer(GameModel model, string password = "", string email = "", string? sso = null, bool ssoTryConnect = false,
        bool setUnsavedFlag = false, string otherServerDomain = "")
    {
        var (own, server) = (model.Players.Own, otherServerDomain.Length > 0 ? otherServerDomain : model.Server.CurrentServerDomain);
        int slot = GiveNumber(own, server);
        if (slot < 0) slot = GetPlayerSaveSlot((int)own.ID, server);
        if (slot < 0 && password.Length == 0 && string.IsNullOrEmpty(sso)) return;
        if (slot < 0) slot = TakeSlot((int)own.ID, server);
        Write(slot, own.Name, own.Character, own.ShowGoldFrame);
        if (password.Length > 0) SetPassword(slot, password);
        if (email.Length > 0) Set(slot, "tempmail", email);
        if (sso != null) Set(slot, "sso", sso);
        if (ssoTryConnect) Set(slot, "ssoTryConnect", 1);
        if (setUnsavedFlag) Set(slot, "unsaved", 1);
        Set(slot, "logincount", (int)model.Server.LoginCount);
        TakeName(slot);
        Store.Save();
    }

    /// <summary>Tells whether there was one.</summary>
    public static bool DeleteProfile(int playerID, string server, bool save = true)
    {
        int slot = GetPlayerSaveSlot(playerID, server);
        if (slot < 0) return false;
        foreach (string field in SlotStringFields.Concat(SlotIntFields)) Store.Delete(KeyOf(slot, field));
        if (save) Store.Save();
        return true;
    }

    public static void SwapPlayers(PlayerData player1, PlayerData player2) =>
        SwapSlots(GetPlayerSaveSlot(player1.PlayerID, player1.Server), GetPlayerSaveSlot(player2.PlayerID, player2.Server));

    public static void SwapSlots(int slot1, int slot2)
    {
        if (slot1 < 0 || slot2 < 0 || slot1 == slot2) return;
        foreach (string field in SlotStringFields)
        {
            string value = Get(slot1, field);
            Set(slot1, field, Get(slot2, field));
            Set(slot2, field, value);
        }
        foreach (string field in SlotIntFields)
        {
            int value = GetInt(slot1, field);
            Set(slot1, field, GetInt(slot2, field));
            Set(slot2, field, value);
        }
        Store.Save();
    }

    public static void RemoveSsoPrefs(int playerID, string server)
    {
        int slot = GetPlayerSaveSlot(playerID, server);
        if (slot < 0) return;
        Store.Delete(KeyOf(slot, "ssoTryConnect"));
        Store.Delete(KeyOf(slot, "sso"));
        Store.Save();
    }
}
