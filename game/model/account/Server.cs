namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The account as the game world reports it. World, session and clock stand in the other files.</summary>
public sealed partial class Server(GameModel root) : AModel<GameModel>(root)
{
    public long Version { get; set; }
    /// <summary>The world speaks the older layout of resource messages.</summary>
    public bool UseOldRessources { get; set; }
    public string ShopID { get; set; } = "";
    public long ShopVersion { get; set; }
    /// <summary>Waiting may be skipped with mushrooms.</summary>
    public bool SkipAllow { get; set; }
    public bool SkipAllowVideo { get; set; }
    /// <summary>The world that the account came from when worlds were merged.</summary>
    public short OldID { get; set; }
    /// <summary>One character for each language of the account.</summary>
    public string LanguageSet { get; set; } = "";
    public Dictionary<int, string> LanguageCodeMapping { get; } = [];

    public EmailValidationState EmailValid { get; set; }
    public long EmailValidDate { get; set; }
    public long EmailValidIP { get; set; }
    public ValidationState SSOValidated { get; set; }
    public long SSOValidatedDate { get; set; }

    public long PaymentID { get; set; }
    public long LastActionDate { get; set; }
    public long[] LastLoginIP { get; set; } = [];
    public long RegistrationDate { get; set; }
    public long RegistrationIP { get; set; }
    public long LoginCount { get; set; }
    public long LockDescription { get; set; }
    public long LockDuration { get; set; }
    public long LockStatus { get; set; }

    /// <summary>The number of a language for the server, or 0.</summary>
    public int GetLanguageIntCode(string code)
    {
        foreach (var (number, language) in LanguageCodeMapping)
            if (language == code) return number;
        return 0;
    }

    public string GetLanguageStringCode(int number) =>
        LanguageCodeMapping.Count == 0 ? "  " : LanguageCodeMapping.GetValueOrDefault(number, "");

    /// <summary>Ends the session. The world and its clock stay, for the next login.</summary>
    public override void ResetModel()
    {
        IsConnected = IsLoggingIn = false;
        SessionID = CryptoIDString = CurrentGSNode = LanguageSet = "";
        CryptoKey = [];
        RequestCount = 0;
        UnheardRequests.Clear();
        RenewSession = null;
        ChosenPasswords.Clear();
        LastVersionRequest = 0;
        LanguageCodeMapping.Clear();
        UseOldRessources = true;
        ShopVersion = LoginCount = 0;
        SkipAllow = SkipAllowVideo = false;
        OldID = 0;
        LastLoginIP = [];
        EmailValid = EmailValidationState.NotValidated;
        SSOValidated = ValidationState.Default;
        EmailValidDate = EmailValidIP = SSOValidatedDate = PaymentID = 0;
        LastActionDate = RegistrationDate = RegistrationIP = 0;
        LockDescription = LockDuration = LockStatus = 0;
        SpeedOpenTime = SpeedCloseTime = PreRegistrationTime = ServerStartTime = 0;
    }
}
