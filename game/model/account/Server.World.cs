namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What a game world needs to know a player again.</summary>
public readonly record struct ServerParams(byte[] CryptoKey, string SessionID, string CryptoIDString, string ServerDomain);

/// <summary>The current world and the session in it.</summary>
public sealed partial class Server
{
    private ServerParams? _lastServer;
    private ServerParams? _tempServer;
    private string _currentServerDomain = "";

    /// <summary>Encrypt requests until the world has given a key of its own. The settings of the installation fill them.</summary>
    public static byte[] AesDefaultKey { get; set; } = [];
    public static byte[] AesDefaultIV { get; set; } = [];

    public bool IsConnected { get; set; }
    /// <summary>The session is being taken apart. Nothing is sent and nothing opens meanwhile.</summary>
    public bool IsLoggingOut { get; set; }
    /// <summary>A hero is on his way in, by whatever steps that takes.</summary>
    public bool IsLoggingIn { get; set; }
    public string SessionID { get; set; } = "";
    public string CryptoIDString { get; set; } = "";
    /// <summary>Empty until the session has one.</summary>
    public byte[] CryptoKey { get; set; } = [];
    public int RequestCount { get; set; }
    /// <summary>The machine of the world that answered last.</summary>
    public string CurrentGSNode { get; set; } = "";

    /// <summary>Those of this session whose replies have not arrived. The world may have done what they ask for.</summary>
    public HashSet<string> UnheardRequests { get; } = [];
    /// <summary>The world tells each change once, so the model may lack some.</summary>
    public bool HasMissedReply => UnheardRequests.Count > 0;
    /// <summary>Logs the same player in once more, unseen, and reports how that has ended. The login sets it.</summary>
    public Action<Action<Response>>? RenewSession { get; set; }
    /// <summary>Chosen in this session. Any of them may count by now, and nothing else remembers those of a guest.</summary>
    public List<string> ChosenPasswords { get; } = [];
    /// <summary>When the start last asked for the version of the world, in seconds of real time; 0 before it has.</summary>
    public double LastVersionRequest { get; set; }

    /// <summary>The world on this computer, if there is one. A logout keeps it.</summary>
    public IHomeWorld? HomeWorld { get; set; }

    public string CurrentWorld { get; private set; } = "";
    public string CurrentCountry { get; private set; } = "";
    public bool IsDev { get; private set; }
    public bool IsTest { get; private set; }
    public bool IsPublicBeta { get; private set; }
    public bool IsLive { get; private set; }

    public string CurrentServerDomain
    {
        get => _currentServerDomain.Length > 0 ? _currentServerDomain : Root.Config?.server_domain ?? "";
        set
        {
            _currentServerDomain = value;
            string domain = CurrentServerDomain;
            string[] labels = domain.Split('.');
            CurrentWorld = labels[0].Replace("s", "", StringComparison.Ordinal).Replace("w", "", StringComparison.Ordinal);
            CurrentCountry = domain.StartsWith('w') ? "00" : labels[^1];
            IsDev = HasAny(domain, "dev1", "dev2");
            IsTest = HasAny(domain, "test1", "test2", "test3");
            IsPublicBeta = HasAny(domain, "beta1", "beta2");
            IsLive = !IsDev && !IsTest;
        }
    }

    public void SetCurrentServerDomain(string domain)
    {
        CurrentServerDomain = domain;
        Changed();
    }

    /// <summary>A visited world waits to be entered again.</summary>
    public bool UseTempValues => _tempServer is { ServerDomain: { Length: > 0 } domain } && domain != CurrentServerDomain;

    /// <summary>Visits another world for a while, and remembers the way home.</summary>
    public void SetTempServerValues(ServerParams server)
    {
        _lastServer = new ServerParams(CryptoKey, SessionID, CryptoIDString, CurrentServerDomain);
        _tempServer = server;
        Use(server);
    }

    /// <summary>Goes on in the visited world, if there is one.</summary>
    public void EnterTempServer()
    {
        if (UseTempValues) SetTempServerValues(_tempServer!.Value);
    }

    public void RemoveTempServer()
    {
        _tempServer = null;
        Changed();
    }

    public void RestoreLastServerValues()
    {
        if (_lastServer is not { ServerDomain: { Length: > 0 } domain } home || domain == CurrentServerDomain) return;
        Use(home);
        _lastServer = null;
    }

    private void Use(ServerParams server)
    {
        CryptoKey = server.CryptoKey;
        SessionID = server.SessionID;
        CryptoIDString = server.CryptoIDString;
        CurrentServerDomain = server.ServerDomain;
    }

    private static bool HasAny(string domain, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
            if (domain.Contains(part, StringComparison.Ordinal)) return true;
        return false;
    }
}
