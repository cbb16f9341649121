namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>
/// A new password whose answer was lost may count already, or never will. It stays beside the old one until the world has told.
/// </summary>
public static partial class PlayerPrefHandling
{
    private const string ChosenPasswords = "chosenPasswords";
    private const char Separator = '\n';

    /// <summary>To be called before the world hears of it.</summary>
    public static void ChoosePassword(string playerName, string server, string password)
    {
        if (SlotOf(playerName, server) is not (>= 0 and var slot)) return;
        string[] chosen = [.. GetChosenPasswords(slot).Where(other => other != password), password];
        Set(slot, ChosenPasswords, PasswordEncryption.EncodePW(string.Join(Separator, chosen)));
        Store.Save();
    }

    /// <summary>The world has answered, so there is only one.</summary>
    /// <param name="password">The one that counts; the stored one, when nothing is given.</param>
    public static void SettlePassword(string playerName, string server, string? password)
    {
        if (SlotOf(playerName, server) is not (>= 0 and var slot)) return;
        if (password != null) SetPassword(slot, password);
        Store.Delete(KeyOf(slot, ChosenPasswords));
        Store.Save();
    }

    /// <summary>Whoever comes in with a password of his own choice is a guest no more, though he has never heard so.</summary>
    private static void SetPassword(int slot, string password)
    {
        if (GetChosenPasswords(slot).Contains(password)) Set(slot, "unsaved", 0);
        Set(slot, "password", PasswordEncryption.EncodePW(password));
    }

    private static string[] GetChosenPasswords(int slot) =>
        PasswordEncryption.DecodePW(Get(slot, ChosenPasswords)).Split(Separator, StringSplitOptions.RemoveEmptyEntries);
}
