namespace VantorGames.HarnockAndZindle.RankingModel;

/// <summary>A hall of fame, whichever request fills it.</summary>
public interface IRanking<T> where T : class, IRankItem
{
    long MaxRank { get; set; }
    /// <summary>The number of ranks is another list's, because that has answered last.</summary>
    bool HasForeignSize { get; set; }
    /// <summary>The last question got no answer, so whoever was not found may be there all the same.</summary>
    bool IsAnswerLost { get; }

    T? GetRank(long rank);
    void AddRank(T entry);
    void Attack(string name);
    bool HasAttacked(string name);
    void ResetModel();
    void Renew(long rank, Action<T?> onReceivedData);
    bool TryGetRank(long rank, Action<T?>? onReceivedData, out T? entry);
    bool TryGetRank(string name, Action<T?>? onReceivedData, out T? entry);
}
