/*
 * Translates a hero between this device's PlayerData and the JSON shape kept in the browser. Of
 * serves the writing of the list, and ToPlayerData serves both the offer and the import, so a
 * change in one direction needs its counterpart in the other.
 */
using System.Text.Json.Serialization;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A hero as the browser's storage has him. Other clients read it too, so names and order are fixed.</summary>
public sealed class VantorStorageAccount
{
    private const int ColorStep = 100;

    public string? domain { get; init; }
    public string? user { get; init; }
    /// <summary>In the stored form.</summary>
    public string? pw { get; init; }
    public int playerId { get; init; }
    public int folk { get; init; }
    public int gender { get; init; }
    public int cls { get; init; }
    public int[]? face { get; init; }
    public bool notValidated { get; init; }
    public bool freshlyImported { get; init; }
    public bool temporaryFlag { get; init; }
    public bool allowAddEmail { get; init; }
    public bool facebookFlag { get; init; }
    public bool facebookIgnore { get; init; }

    /// <summary>
    /// Derived, so it is kept out of the stored JSON.
    /// </summary>
    [JsonIgnore] public bool IsValid => playerId >= 1 && !string.IsNullOrEmpty(user) && !string.IsNullOrEmpty(domain);

    public static VantorStorageAccount Of(PlayerData player)
    {
        var look = player.Portrait;
        // Style and colour share one number: hair 7 in colour 3 is stored as 307. Brows and beard
        // take the same hair colour, while the other parts of the face are stored plain.
        int color = ColorStep * look.HairColor;
        return new()
        {
            domain = player.Server, user = PlainText.Original(player.Name), pw = PasswordEncryption.EncodePW(player.Password),
            playerId = player.PlayerID, folk = (int)player.Race, gender = (int)player.Gender, cls = (int)player.Class,
            face =
            [
                look.Mouth, look.Hair + color, look.Brows + color, look.Eyes, look.Beard + color, look.Nose, look.Ears,
                look.Special, look.Special2, look.SpecialPortrait
            ],
            temporaryFlag = player.Unsaved, facebookFlag = player.SSO == SsoManager.MethodNameFacebook,
        };
    }

    /// <summary>
    /// Missing texts become empty ones. Of the sign-on methods just Facebook survives the round
    /// trip, because the stored form has no more than a flag for it.
    /// </summary>
    public PlayerData ToPlayerData()
    {
        var player = new PlayerData
        {
            PlayerID = playerId, Server = PlainText.From(domain ?? ""), Name = PlainText.From(user ?? ""),
            Password = PasswordEncryption.DecodePW(pw ?? ""), Race = (Race)folk, Gender = (Gender)gender, Class = (Class)cls,
            SSO = facebookFlag ? SsoManager.MethodNameFacebook : "", Unsaved = temporaryFlag,
        };
        player.SetFaceDataFromFlashArray(face);
        return player;
    }

    public override string ToString() => $"{user} @ {domain}, id = {playerId}";
}
