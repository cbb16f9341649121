namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>A slot is in use while it has the id of a player.</summary>
public static partial class PlayerPrefHandling
{
    private const int SLOTS_SEARCH_MIN = 15;

    private static readonly string[] SlotStringFields = ["playerName", "cid", "password", "server", "sso", "tempmail", ChosenPasswords];

    private static readonly (string Field, Func<FaceData, int> Get, Action<FaceData, int> Set)[] FaceFields =
    [
        ("beard", face => face.Beard, (face, part) => face.Beard = part), ("brows", face => face.Brows, (face, part) => face.Brows = part),
        ("ears", face => face.Ears, (face, part) => face.Ears = part), ("eyes", face => face.Eyes, (face, part) => face.Eyes = part),
        ("hair", face => face.Hair, (face, part) => face.Hair = part), ("hairColor", face => face.HairColor, (face, part) => face.HairColor = part),
        ("mouth", face => face.Mouth, (face, part) => face.Mouth = part), ("nose", face => face.Nose, (face, part) => face.Nose = part),
        ("special", face => face.Special, (face, part) => face.Special = part),
        ("specialTwo", face => face.Special2, (face, part) => face.Special2 = part),
        ("specialPortrait", face => face.SpecialPortrait, (face, part) => face.SpecialPortrait = part),
    ];

    private static readonly string[] SlotIntFields =
    [
        "playerID", "gender", "race", "class", .. FaceFields.Select(part => part.Field), "showGoldFrame", "ssoTryConnect", "level", "unsaved",
        "logincount", "idleMultiplier", "starterpackSeen", "merchantSeen", "lastLoginTS", "actionTS", "actionType",
    ];

    /// <summary>The highest slot in use, as last known.</summary>
    public static int PeakSlot { get => Store.Get("peakSlot" + KeySuffix, 0); set => Store.Set("peakSlot" + KeySuffix, value); }

    /// <summary>Gaps are not filled, so a new character stands last.</summary>
    public static int NextSaveSlot => UsedSlots().LastOrDefault() + 1;

    /// <summary>Nothing below 0 is one.</summary>
    public static int GetPlayerSaveSlot(int playerID, string server)
    {
        foreach (int slot in UsedSlots())
            if (GetInt(slot, "playerID") == playerID && Get(slot, "server") == server) return slot;
        return -1;
    }

    private static IEnumerable<int> UsedSlots() =>
        Enumerable.Range(0, Math.Max(PeakSlot, SLOTS_SEARCH_MIN) + 1).Where(slot => Store.Has(KeyOf(slot, "playerID")));

    private static int TakeSlot(int playerID, string server)
    {
        int slot = NextSaveSlot;
        Set(slot, "playerID", playerID);
        Set(slot, "server", server);
        PeakSlot = Math.Max(PeakSlot, slot);
        return slot;
    }

    /// <summary>
    /// A character that was made on this device and enters his world for the first time has a slot already. Whoever had his number before is gone
    /// from there, and gets the made-up one.
    /// </summary>
    private static int GiveNumber(Player player, string server)
    {
        if (FindPlayer(player.Name, server) is not { IsNew: true } made) return -1;
        int slot = GetPlayerSaveSlot(made.PlayerID, server), former = GetPlayerSaveSlot((int)player.ID, server);
        if (former >= 0) Set(former, "playerID", made.PlayerID);
        Set(slot, "playerID", (int)player.ID);
        return slot;
    }

    /// <summary>
    /// A world knows one character of a name, and the first slot that has it is his. Whoever else is stored with it has another name by now, or
    /// is gone, as is each who has never entered.
    /// </summary>
    private static void TakeName(int slot)
    {
        var (id, name, server) = (GetInt(slot, "playerID"), Get(slot, "playerName"), Get(slot, "server"));
        foreach (var other in GetPlayers(server).Where(player => player.IsNew && player.Name == name && player.PlayerID != id))
            DeleteProfile(other.PlayerID, server);
        SwapSlots(SlotOf(name, server), slot);
    }

    /// <summary>Nothing for a slot that is half written, or of another world than the one that is asked for.</summary>
    public static PlayerData? LoadProfile(int playerID, int slot, string server = "")
    {
        string world = Get(slot, "server");
        if (playerID == 0 || Get(slot, "playerName").Length == 0 || world.Length == 0 || server.Length > 0 && server != world) return null;
        var player = new PlayerData
        {
            PlayerID = playerID,
            Server = world,
            Name = Get(slot, "playerName"),
            Password = PasswordEncryption.DecodePW(Get(slot, "password")),
            ChosenPasswords = GetChosenPasswords(slot),
            SSO = Get(slot, "sso"),
            Gender = (Gender)GetInt(slot, "gender"),
            Race = (Race)GetInt(slot, "race"),
            Class = (Class)GetInt(slot, "class"),
            ShowGoldFrame = GetInt(slot, "showGoldFrame") == 1,
            Level = GetInt(slot, "level"),
            Unsaved = GetInt(slot, "unsaved") == 1,
            LoginCount = GetInt(slot, "logincount"),
            LastLoginTimestamp = GetInt(slot, "lastLoginTS"),
            ActionTimestamp = GetInt(slot, "actionTS"),
            ActionType = (PlayerAction)GetInt(slot, "actionType"),
        };
        foreach (var (field, _, set) in FaceFields) set(player.Portrait, GetInt(slot, field));
        return player;
    }

    /// <summary>Old installations have numbered the keys of a character by his id. Whoever has played since has a whole slot.</summary>
    private static PlayerData? LoadOldProfile(int playerID, string server) =>
        Store.Get(KeyOf(playerID, "playerID"), playerID) == playerID && GetPlayerSaveSlot(playerID, Get(playerID, "server")) < 0
            ? LoadProfile(playerID, playerID, server)
            : null;

    private static void Write(int slot, string name, ICharacter character, bool showGoldFrame)
    {
        Set(slot, "playerName", name);
        Set(slot, "gender", (int)character.Gender);
        Set(slot, "race", (int)character.Race);
        Set(slot, "class", (int)character.Class);
        Set(slot, "level", character.Level);
        Set(slot, "showGoldFrame", showGoldFrame ? 1 : 0);
        foreach (var (field, get, _) in FaceFields) Set(slot, field, get(character.Portrait));
    }

    private static string KeyOf(int slot, string field) => $"{field}{slot}{KeySuffix}";
    private static string Get(int slot, string field) => Store.Get(KeyOf(slot, field), "");
    private static int GetInt(int slot, string field) => Store.Get(KeyOf(slot, field), 0);
    private static void Set(int slot, string field, string value) => Store.Set(KeyOf(slot, field), value);
    private static void Set(int slot, string field, int value) => Store.Set(KeyOf(slot, field), value);
}
