/*
 * Signs a local player in after a dialog asks for agreement. The agreement is the one thing that
 * is stored: Agree writes the permissions under GrantKey, and Current builds a fresh sign-in with
 * a signed token from them at each reading. SignIn and Query both answer from Current, so they
 * give null once the local world is left.
 */
using VantorGames.Core.Loca;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.HarnockAndZindle.Sso;
using VantorGames.World.Web;

namespace VantorGames.App.LocalServices;

/// <summary>Stands in for one provider. It vouches for whoever sits at this computer, and only the local sign-on server believes it.</summary>
/// <param name="key">Signs its tokens.</param>
internal sealed class LocalSignOn(GameLoop game, IPreferences memory, string methodName, string key, Func<bool> isAtHome) : ISignOnProvider
{
    private const string UserID = "local-player", Mail = "player@harnock.localhost";

    private static readonly TimeSpan TokenLife = TimeSpan.FromDays(60);

    /// <summary>
    /// Goes into both the storage key and the token, so a changed name would lose the stored
    /// agreement.
    /// </summary>
    private readonly string _name = SsoManager.Normalize(methodName);

    public event Action<bool>? GameShownChanged;

    public bool IsAvailable => isAtHome();
    public bool IsInitialized { get; private set; }

    public SignIn? Current
    {
        get
        {
            // Asks whether the key exists, not what it holds: an agreement to an empty list of
            // permissions is still a sign-in.
            if (!IsAvailable || !memory.Has(GrantKey)) return null;
            // Counted from the moment of reading, so the 60 days begin anew whenever Current is
            // read.
            var expires = game.Clock.UtcNow + TokenLife;
            return new()
            {
                UserID = UserID, Expires = expires, Permissions = memory.Get(GrantKey, "").Split(' ', StringSplitOptions.RemoveEmptyEntries),
                Token = SignOnTokens.Make(key, _name, new DateTimeOffset(expires, TimeSpan.Zero).ToUnixTimeSeconds()),
            };
        }
    }

    /// <summary>Under it stand the permissions that the player has agreed to.</summary>
    private string GrantKey => $"signon.{_name}";

    public void Initialize(Action onDone) => game.Post(() =>
    {
        IsInitialized = true;
        onDone();
    });

    public void ActivateApp() { }

    public void SignIn(IReadOnlyList<string> permissions, Action<SignIn?> onResult)
    {
        // The && binds first. Away from the local world the answer is null without a dialog; at
        // home the dialog is skipped if the agreement covers what is asked. With "email" stored, a
        // request for "email" passes, and one for "email" and "friends" asks again.
        if (!IsAvailable || Current is { } known && permissions.All(known.Permissions.Contains))
        {
            game.Post(() => onResult(Current));
            return;
        }
        // Leaving the dialog answers null, while agreeing goes through End and answers with the
        // sign-in.
        var sheet = new Sheet(() => Answer(null));
        GameShownChanged?.Invoke(false);
        sheet.Show(Dialog.Middle("signon_title",
            [
                new Paragraph("signon_text"),
                new Tray().Holding(
                    Row("signon_stands_for", $"social_network_popup_{SsoManager.ToSsoMethodLocaName(methodName)}"),
                    Row("signon_vouches_for", "signon_whoever"))
            ],
            new WoodButton("cancel").OnClick(sheet.Leave), new MainButton("signon_agree").OnClick(() => sheet.End(Agree))).About(Sign.Key));

        void Agree()
        {
            // Must be stored before Current is read below, since Current is built from it. The
            // list replaces the earlier one.
            memory.Set(GrantKey, string.Join(' ', permissions));
            memory.Save();
            Answer(Current);
        }

        void Answer(SignIn? result)
        {
            // Makes up for the false raised before the dialog, and does so before the caller gets
            // its result.
            GameShownChanged?.Invoke(true);
            onResult(result);
        }
    }

    /// <summary>
    /// The path plays no part: whoever is signed in gets the mail address.
    /// </summary>
    public void Query(string path, Action<IReadOnlyDictionary<string, object>?> onResult) =>
        game.Post(() => onResult(Current == null ? null : new Dictionary<string, object> { [SsoFacebook.ApiFieldEmail] = Mail }));

    private static Line Row(string nameID, string valueID) => Sheet.Row(LocaProvider.Localize(nameID), LocaProvider.Localize(valueID));
}
