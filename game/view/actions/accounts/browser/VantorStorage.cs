using System.Text.Encodings.Web;
using System.Text.Json;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The list of heroes that the hosting page keeps in the browser. Without a page it is never loaded, and nothing here happens.</summary>
public static class VantorStorage
{
    public const string VantorStorageAccountKey = "hzgame_new/accounts";

    // Letters stay as they are: a page that hands the list back in quotes would double the backslash of an escape.
    private static readonly JsonSerializerOptions Format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static bool _initialized, _accountsLoaded;
    private static List<VantorStorageAccount>? _accounts;

    public static event Action? AccountsImportedEvent;

    public static void InitVantorStorage()
    {
        if (_initialized) Log.Info("VantorStorage: already initialized");
        else if (JavaScriptCalls.InitLocalStorage() != 1) Log.Warning("JavaScriptCalls.InitLocalStorage invocation failed");
        else
        {
            _initialized = true;
            GameModelManager.CurrentGameModel.Services.Page?.LocalStorageLoaded += JavaScriptCallbacks.OnLocalStorageGet;
            JavaScriptCallbacks.OnLocalStorageInitialized();
        }
    }

    public static void RequestLocalStorage() => JavaScriptCalls.LoadFromLocalStorage(VantorStorageAccountKey);

    /// <summary>Takes the page's list, once. A device without heroes of its own is offered these.</summary>
    public static void LoadAccounts(string value)
    {
        if (_accountsLoaded)
        {
            Log.Info("VantorStorage: accounts are loaded already, skipped");
            return;
        }
        _accountsLoaded = true;
        if (value.Length == 0)
        {
            Log.Info("VantorStorage: local storage is empty");
            _accounts = [];
            return;
        }
        _accounts = Parse(value);
        if (_accounts == null) return;
        Log.Info($"VantorStorage: {_accounts.Count} accounts loaded");
        if (PlayerPrefHandling.GetPlayers().Count == 0 || AppParameters.HasParam("forcelsimport"))
            new ImportVantorStorageAccountsAction(followAction: null, importSilently: false).Execute();
    }

    public static List<VantorStorageAccount> GetImportableAccounts()
    {
        var local = PlayerPrefHandling.GetPlayers();
        return _accounts?.FindAll(account => IsImportable(account, local)) ?? [];
    }

    public static void ImportAccount(VantorStorageAccount account) => PlayerPrefHandling.AddPlayer(account.ToPlayerData());

    public static void InvokeImportedEvent(int importedAccounts)
    {
        if (AccountsImportedEvent == null) return;
        Log.Info($"VantorStorage: {importedAccounts} accounts imported");
        AccountsImportedEvent();
    }

    /// <summary>The page hears of it with the next <see cref="SaveAccounts"/>.</summary>
    public static void RemoveAccount(int id, string server)
    {
        if (_accounts == null) Log.Warning("VantorStorage: RemoveAccount failed, accounts not initialized!");
        else if (_accounts.RemoveAll(account => account.playerId == id && account.domain == server) > 0)
            Log.Info($"VantorStorage: removed {id} @ {server}");
    }

    /// <summary>Writes the heroes of this device, and after them those that only the page knows.</summary>
    public static void SaveAccounts(IReadOnlyList<PlayerData> localPlayerData)
    {
        if (!_accountsLoaded || AppParameters.HasParam("nolswrite") || BetaHelper.IsBeta) return;
        var local = localPlayerData.Where(player => !player.IsNew).Select(VantorStorageAccount.Of).ToList();
        var others = (_accounts ?? []).Where(other => !local.Exists(own => own.playerId == other.playerId && own.domain == other.domain));
        JavaScriptCalls.SetLocalStorage(VantorStorageAccountKey, JsonSerializer.Serialize(local.Concat(others), Format));
    }

    private static List<VantorStorageAccount>? Parse(string value)
    {
        try
        {
            string list = value.StartsWith('"') ? value.Replace("\\\"", "\"").Trim('"') : value;
            return JsonSerializer.Deserialize<List<VantorStorageAccount?>>(list)?.OfType<VantorStorageAccount>().ToList();
        }
        catch (JsonException error)
        {
            Log.Error($"VantorStorage: '{VantorStorageAccountKey}' is malformed: {error.Message}");
            return null;
        }
    }

    private static bool IsImportable(VantorStorageAccount account, List<PlayerData> local)
    {
        if (!account.IsValid)
        {
            Log.Warning($"VantorStorage: {account} is invalid");
            return false;
        }
        bool isForeign = BetaHelper.IsBeta && !URLInfo.GetCurrentDomain(withScheme: false).Equals(account.domain, StringComparison.OrdinalIgnoreCase);
        bool exists = local.Exists(own => own.Server == account.domain && (own.Name == account.user || own.PlayerID == account.playerId));
        Log.Info($"VantorStorage: {account} {(isForeign ? "is not of this beta world" : exists ? "exists locally" : "can be imported")}");
        return !isForeign && !exists;
    }
}

/// <summary>How the hosting page answers.</summary>
public static class JavaScriptCallbacks
{
    public static void OnLocalStorageInitialized() => Log.Info("OnLocalStorageInitialized invoked");

    /// <summary>A key that does not exist counts as an empty list. Otherwise the first list would never be written.</summary>
    public static void OnLocalStorageGet(string value)
    {
        Log.Info(value.Length == 0 ? "OnLocalStorageGet invoked: the key does not exist" : "OnLocalStorageGet invoked");
        VantorStorage.LoadAccounts(value);
    }
}
