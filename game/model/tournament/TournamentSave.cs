namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>How far a member has got in the guild tournament, as it travels: each number has its place.</summary>
public class TournamentSave(long[] numbers)
{
    public const int Size = 32;
    /// <summary>Of snacks.</summary>
    public const int Offers = 3;

    public ReadOnlySpan<long> Numbers => numbers;
    public ref long Tickets => ref numbers[0];
    public ref long NextTicket => ref numbers[1];
    public ref long NextFall => ref numbers[2];
    /// <summary>The floor that he fights for. A large number is added when he has claimed his final reward.</summary>
    public ref long Level => ref numbers[3];
    public ref long Points => ref numbers[4];
    public ref long Since => ref numbers[5];
    public ref long BestLevel => ref numbers[6];
    public ref long LevelOfReward => ref numbers[7];
    public ref long PointsToday => ref numbers[27];
    public ref long ClaimedToday => ref numbers[28];
    public ref long PointsYesterday => ref numbers[29];
    public ref long LevelAtDawn => ref numbers[30];
    public ref long ClaimedYesterday => ref numbers[31];

    /// <summary>The snack that works. It stands behind the offers.</summary>
    public (long Type, long Rarity, long Amount, long Power) Eaten
    {
        get => (numbers[23], numbers[24], numbers[25], numbers[26]);
        set => (numbers[23], numbers[24], numbers[25], numbers[26]) = value;
    }

    public (long Type, long Rarity, long Cost, long Amount, long Power) this[int offer]
    {
        get => (numbers[8 + offer], numbers[11 + offer], numbers[14 + offer], numbers[17 + offer], numbers[20 + offer]);
        set => (numbers[8 + offer], numbers[11 + offer], numbers[14 + offer], numbers[17 + offer], numbers[20 + offer]) = value;
    }
}
