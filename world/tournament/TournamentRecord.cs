namespace VantorGames.World.Tournament;

/// <summary>What the world keeps of a member of the guild tournament.</summary>
internal sealed class TournamentRecord(long[] numbers) : TournamentSave(numbers)
{
    private readonly long[] _numbers = numbers;

    /// <summary>The points and chests of this day and the one before.</summary>
    public Span<long> Days => _numbers.AsSpan(27, 5);

    /// <summary>The one he fights for, also after he has claimed his final reward; 0 for who never went down.</summary>
    public long Floor => Level % GuildTournamentMember.ClaimFlag;

    public GuildTournamentSnackType Snack => Eaten.Amount > 0 ? (GuildTournamentSnackType)Eaten.Type : GuildTournamentSnackType.Invalid;
    public long SnackPower => Eaten.Amount > 0 ? Eaten.Power : 0;

    public void Clear() => _numbers.AsSpan().Clear();

    public void Eat(int offer)
    {
        var (type, rarity, _, amount, power) = this[offer];
        Eaten = (type, rarity, amount, power);
    }

    /// <summary>After a fight.</summary>
    public void Digest() => Eaten = Eaten with { Amount = Math.Max(0, Eaten.Amount - 1) };

    /// <summary>The client reads since when he counts for his guild.</summary>
    public string Write(long newInGuildUntil)
    {
        long[] numbers = [.. _numbers];
        new TournamentRecord(numbers).Since = Math.Max(Since, newInGuildUntil);
        return string.Join('/', numbers);
    }
}
