namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A game world on the player's own computer. He may do there what no request can.</summary>
public interface IHomeWorld
{
    string Domain { get; }
    /// <summary>It has one of its own, whichever other server the installation names.</summary>
    string PasswordSalt { get; }

    /// <summary>Gives a hero a new password, and tells his mail address. Nothing when there is no such hero.</summary>
    string? ResetPassword(string playerName, string password);
}
