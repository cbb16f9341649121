using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Brings a new hero into the current world, and him into the town. His password is made here; until the player chooses one of his own,
/// this device is the only one that knows it.
/// </summary>
/// <param name="onRefused">Runs when he does not get in, with the answer about his name if that was the reason.</param>
/// <param name="onCreating">Hears that the name is free, before he is sent.</param>
internal sealed class CreateHeroCommand(ICharacter hero, Action<Response?> onRefused, Action<Response> onCreating) : AUIAction
{
    private const int PasswordLength = 10, MailSuffixLength = 5;
    private const string MailDomain = "guests.harnock.localhost";

    /// <summary>Was sent, and nobody knows whether it arrived.</summary>
    private static NewAccount? _lost;

    private sealed record NewAccount(string Name, string World, string Password, string Mail, string Look);

    private string World => GameModel.Server.CurrentServerDomain;

    /// <summary>The hero who has this name was made here, and has never been in his world.</summary>
    public static bool HasMade(string name) => FindMade(name, GameModelManager.CurrentGameModel.Server.CurrentServerDomain) != null;

    protected override void DoExecute() => new AccountCheckRequest(hero.Name) { ResponseAction = OnRegisterAccountCheckResponse }.Execute();

    private void OnRegisterAccountCheckResponse(Response response)
    {
        if (response.Success)
        {
            onCreating(response);
            CreateUnsavedAccount();
        }
        else if (response.ErrorMessage == ErrorHandling.NameTaken && FindMade(hero.Name, World) is { } made)
        {
            response.ErrorHandled = true;
            if (made.Look == LookOf(hero)) Keep(made);
            else Replace(made);
        }
        else onRefused(response);
    }

    private static NewAccount? FindMade(string name, string world) =>
        _lost is { } lost && (lost.Name, lost.World) == (name, world) ? lost
        : PlayerPrefHandling.FindPlayer(name, world) is { IsNew: true } stored
            ? new(name, world, stored.Password, PlayerPrefHandling.GetPlayerString(name, world, "tempmail"), LookOf(stored))
        : null;

    private static string LookOf(ICharacter character) => $"{character.Class} {character.Race} {character.Gender} {character.Portrait}";

    /// <summary>The player has chosen otherwise since. Nobody can change his calling, but nobody has played him yet either.</summary>
    private void Replace(NewAccount made) => new PasswordProof(made.Name, made.World, made.Password,
        (proof, count) => new AccountDeleteRequest(made.Name, proof, count, made.Mail), response =>
        {
            if (response.IsLost)
            {
                onRefused(null);
                return;
            }
            response.ErrorHandled = true;
            // Not every world lets go of a hero.
            if (!response.Success) Keep(made);
            else
            {
                Forget(made);
                CreateUnsavedAccount();
            }
        }).Send();

    private static void Forget(NewAccount made)
    {
        _lost = null;
        if (PlayerPrefHandling.FindPlayer(made.Name, made.World) is { IsNew: true } stored)
            PlayerPrefHandling.DeleteProfile(stored.PlayerID, stored.Server);
    }

    private void CreateUnsavedAccount()
    {
        string language = BetaHelper.IsBeta ? "en" : GameModel.Settings.Language;
        // What was sent before may still arrive, so its password stays.
        var account = (FindMade(hero.Name, World) ?? MakeAccount()) with { Look = LookOf(hero) };
        new CreateAccountCommand(hero, account.Password, account.Mail, recruitmentID: 0, language, response =>
        {
            _lost = response.IsLost ? account : null;
            if (response.Success) Keep(account);
            else onRefused(null);
        }).Execute();
    }

    private NewAccount MakeAccount() =>
        new(hero.Name, World, PasswordTools.GeneratePassword(PasswordLength), GenerateTempAccountMail(hero.Name), Look: "");

    /// <summary>Whatever happens from here on, he can be entered again.</summary>
    private void Keep(NewAccount account)
    {
        _lost = null;
        // Another world may have given a new name to whoever had this one. The world on this device never does, so he is gone.
        if (GameModel.Server.HomeWorld?.Domain == account.World && PlayerPrefHandling.FindPlayer(hero.Name, account.World) is { } gone)
            PlayerPrefHandling.DeleteProfile(gone.PlayerID, gone.Server);
        PlayerPrefHandling.AddNewPlayer(hero, account.World, account.Password, account.Mail);
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        LogIn(account.Password, account.Mail);
    }

    private void LogIn(string password, string mail) => new LoginCommand(hero.Name, password, new OpenTownCommand())
    {
        Email = mail, SetUnsavedFlag = true, FailedAction = () => onRefused(null)
    }.Execute();

    /// <summary>An address that nobody reads, since every account needs one.</summary>
    public static string GenerateTempAccountMail(string name) =>
        $"{string.Concat(name.Where(char.IsAsciiLetterOrDigit))}_{PasswordTools.GeneratePassword(MailSuffixLength)}@{MailDomain}";
}
