namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>What a character was doing when this device last saw him.</summary>
public enum PlayerAction { None = 0, Adventure = 1, Cityguard = 2 }

/// <summary>A character that has played on this device. Made anew by every reading; changes go through <see cref="PlayerPrefHandling"/>.</summary>
public sealed class PlayerData : ICharacter, IEquatable<PlayerData>
{
    /// <summary>Below 0 until he has been in his world.</summary>
    public int PlayerID { get; set; }
    public bool IsNew => PlayerID < 0;
    /// <summary>The domain of his world.</summary>
    public string Server { get; set; } = "";
    public string Name { get; set; } = "";
    public string Password { get; set; } = "";
    /// <summary>Any of these may have taken its place, in a world whose answer was lost.</summary>
    public IReadOnlyList<string> ChosenPasswords { get; init; } = [];
    /// <summary>The single sign-on that he belongs to, if any.</summary>
    public string SSO { get; set; } = "";
    public Gender Gender { get; set; }
    public Race Race { get; set; }
    public Class Class { get; set; }
    public FaceData Portrait { get; set; } = new();
    /// <summary>One who came from a sign-on server has none until he has logged in.</summary>
    public bool HasFace => Race != 0 && Class != 0;
    public bool ShowGoldFrame { get; set; }
    public int Level { get; set; }
    /// <summary>A guest, who has no mail and password of his own yet.</summary>
    public bool Unsaved { get; set; }
    public int LoginCount { get; set; }
    // In Unix seconds, or 0.
    public int LastLoginTimestamp { get; set; }
    public int ActionTimestamp { get; set; }
    public PlayerAction ActionType { get; set; }

    /// <summary>Seconds until he is done, or -1 when he does nothing.</summary>
    public int GetNextActionTime(int utcNowTimestamp) =>
        ActionType == PlayerAction.None || ActionTimestamp <= 0 ? -1 : Math.Max(0, ActionTimestamp - utcNowTimestamp);

    /// <summary>Takes a face as servers write it. The hundreds of its coloured parts are the colour of the hair.</summary>
    public void SetFaceDataFromFlashArray(int[]? face)
    {
        if (face is not [var mouth, var hair, var brows, var eyes, var beard, var nose, var ears, .. var extras]) return;
        var look = Portrait;
        (look.Mouth, look.Eyes, look.Nose, look.Ears) = (mouth, eyes, nose, ears);
        (look.HairColor, look.Hair, look.Brows, look.Beard) = (hair / 100, hair % 100, brows % 100, beard % 100);
        if (extras.Length > 0) look.Special = extras[0];
        if (extras.Length > 1) (look.Special2, look.HairColor) = (extras[1] % 100, extras[1] > 99 ? extras[1] / 100 : look.HairColor);
        if (extras.Length > 2) look.SpecialPortrait = extras[2];
    }

    public bool Equals(PlayerData? other) => other != null && PlayerID == other.PlayerID && Server == other.Server;
    public override bool Equals(object? obj) => Equals(obj as PlayerData);
    public override int GetHashCode() => HashCode.Combine(PlayerID, Server);
}
