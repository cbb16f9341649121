using VantorGames.Engine.Storage;

namespace VantorGames.World;

/// <summary>Two of the levels that heroes can start from. Whoever starts later has what somebody of that level would have.</summary>
public static class HeroStart
{
    public const int New = 1;
    /// <summary>With everything open.</summary>
    public const int Grown = 150;
}

/// <summary>A local world. Keys, salt and hosts are those that the client uses.</summary>
public sealed record WorldSettings
{
    /// <summary>The host of the game world.</summary>
    public required string Domain { get; init; }
    public required string ConfigDomain { get; init; }
    /// <summary>The host of languages, videos and pictures.</summary>
    public required string ContentDomain { get; init; }
    public required byte[] Key { get; init; }
    public required byte[] IV { get; init; }
    /// <summary>For a world that has none yet. It keeps that salt with its heroes, whatever is given later.</summary>
    public required string PasswordSalt { get; init; }

    /// <summary>Checks the receipts of the local store. Without one the dealer sells nothing.</summary>
    public string ReceiptKey { get; init; } = "";
    /// <summary>The host of the sign-on server.</summary>
    public string SignOnDomain { get; init; } = "";
    /// <summary>Checks the tokens of the local sign-on providers. Without one nobody signs on.</summary>
    public string SignOnKey { get; init; } = "";
    /// <summary>The world that its configuration sends the client to, when that is another one.</summary>
    public string? ListedDomain { get; init; }
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    /// <summary>The same seed and the same requests bring the same fights. Chance decides without one.</summary>
    public int? Seed { get; init; }
    /// <summary>Where the players are kept. Without a file the world is forgotten with the program.</summary>
    public KeptFile? StoreFile { get; init; }
    /// <summary>The level of those who are made here.</summary>
    public int Start { get; init; } = HeroStart.New;
    /// <summary>Makes every quest as short as this.</summary>
    public int? QuestSeconds { get; init; }
    /// <summary>Lets players help themselves to anything.</summary>
    public bool IsDeveloperWorld { get; init; }
}
