using System.Runtime.InteropServices;
using VantorGames.HarnockAndZindle.AccountModel;

namespace VantorGames.World.Players;

/// <summary>
/// A player as the world keeps him: the numbers of his save, further rows of numbers under the names of their messages, texts, mails
/// and fights.
/// </summary>
internal sealed partial class Hero : Record<playersaveDataType>
{
    private const string Save = "ownplayersave";

    private readonly StoredHero _all;

    public Hero() : this(new([], [], [], [])) { }

    public Hero(StoredHero all) : base(GetRow(all, Save, Size)) => _all = all;

    public long LastSeen { get => Row("seen", 1)[0]; set => Row("seen", 1)[0] = value; }
    public string Name { get => GetText("name"); set => SetText("name", value); }
    public string Description { get => GetText("description"); set => SetText("description", value); }
    public string Country { get => GetText("country"); set => SetText("country", value); }
    /// <summary>The kind of device on which he first logged in.</summary>
    public string FirstDevice { get => GetText("device"); set => SetText("device", value); }
    public string Mail { get => GetText("mail"); set => SetText("mail", value); }
    /// <summary>The salted hash that proves each login. The password itself is never kept.</summary>
    public string Password { get => GetText("password"); set => SetText("password", value); }

    /// <summary>The methods of single sign-on that vouch for him.</summary>
    public string[] SignOns
    {
        get => GetText("signons").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            SetText("signons", string.Join(' ', value));
            var state = value.Length == 0 ? ValidationState.Default : HasValidMail ? ValidationState.Validated : ValidationState.ConnectedNoMail;
            Set((long)state, "ssovalidated");
        }
    }

    /// <summary>The newest first.</summary>
    public List<Letter> Letters => _all.Letters;
    /// <inheritdoc cref="Letters"/>
    public List<PastFight> Fights => _all.Fights;
    /// <summary>Somebody of the crowd who still has to answer a letter of his, or 0.</summary>
    public int PenFriend { get => (int)Row("penfriend", 1)[0]; set => Row("penfriend", 1)[0] = value; }

    public TowerRecord Tower => new(Row("owntower", TowerRecord.Size));
    /// <summary>How much harder he and his companions hit, in percent, when it is critical.</summary>
    public int GladiatorBonus => UnderworldWorks.GetCriticalBonus(Tower.GetBuilding(UnderworldBuildingType.GladiatorTrainer));
    public long UnderworldHonor { get => Row("underworld", 1)[0]; set => Row("underworld", 1)[0] = value; }
    public IdleRecord Idle => new(Row("idle", IdleRecord.Size));
    public PetsRecord Pets => new(Row("ownpets", PetsRecord.Size));

    /// <summary>Numbers beside the save, all 0 at first.</summary>
    public long[] Row(string name, int size) => GetRow(_all, name, size);

    /// <summary>Whatever happens to the copy does not happen to him.</summary>
    public Hero Copy() => new(Store());

    public StoredHero Store() =>
        new(_all.Rows.ToDictionary(row => row.Key, row => (long[])row.Value.Clone()), new(_all.Texts), [.. _all.Letters], [.. _all.Fights]);

    /// <summary>Differs when he does, but for his band and the time when he was seen last.</summary>
    public int GetFingerprint()
    {
        var hash = new HashCode();
        foreach (var (name, row) in _all.Rows)
            if (name is not ("seen" or "idle")) hash.AddBytes(MemoryMarshal.AsBytes(row.AsSpan()));
        foreach (string text in _all.Texts.Values) hash.Add(text);
        hash.Add((Letters.Count, Fights.Count));
        return hash.ToHashCode();
    }

    private static long[] GetRow(StoredHero all, string name, int size)
    {
        if (all.Rows.TryGetValue(name, out long[]? row) && row.Length >= size) return row;
        Array.Resize(ref row, size);
        return all.Rows[name] = row;
    }

    private string GetText(string name) => _all.Texts.GetValueOrDefault(name, "");
    private void SetText(string name, string text) => _all.Texts[name] = text;
}

internal sealed record StoredHero(Dictionary<string, long[]> Rows, Dictionary<string, string> Texts, List<Letter> Letters, List<PastFight> Fights);

internal sealed record Letter(long ID, string Sender, MessageStatus Status, string Subject, long Date, string Text);

/// <param name="Story">The messages of the reply that told of it.</param>
internal sealed record PastFight(long ID, string Enemy, bool Won, FightType Type, long Date, CombatLogStatus Status, string Story);
