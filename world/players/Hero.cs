namespace VantorGames.World.Players;

/// <summary>
/// A player as the world keeps him: the numbers of his save, further rows of numbers under the names of their messages, and texts.
/// </summary>
internal sealed partial class Hero : Record<playersaveDataType>
{
    private const string Save = "ownplayersave";

    private readonly Dictionary<string, long[]> _rows;
    private readonly Dictionary<string, string> _texts;

    public Hero() : this(new() { [Save] = new long[Size] }, []) { }

    private Hero(Dictionary<string, long[]> rows, Dictionary<string, string> texts) : base(rows[Save]) => (_rows, _texts) = (rows, texts);

    public long LastSeen { get => Row("seen", 1)[0]; set => Row("seen", 1)[0] = value; }
    public string Name { get => Text("name"); set => _texts["name"] = value; }
    public string Description { get => Text("description"); set => _texts["description"] = value; }
    public string Mail { get => Text("mail"); set => _texts["mail"] = value; }
    /// <summary>The salted hash that proves each login. The password itself is never kept.</summary>
    public string Password { get => Text("password"); set => _texts["password"] = value; }

    public PetsRecord Pets => new(Row("ownpets", PetsRecord.Size));

    /// <summary>Numbers beside the save, all 0 at first.</summary>
    public long[] Row(string name, int size)
    {
        if (!_rows.TryGetValue(name, out long[]? row) || row.Length < size)
        {
            Array.Resize(ref row, size);
            _rows[name] = row;
        }
        return row;
    }

    /// <summary>To try something on: nothing that happens to the copy happens to him.</summary>
    public Hero Copy() => new(_rows.ToDictionary(row => row.Key, row => (long[])row.Value.Clone()), new(_texts));

    public StoredHero Store()
    {
        var still = Copy();
        return new(still._rows, still._texts);
    }

    /// <summary>A save from an older world is as good: what it lacks is 0.</summary>
    public static Hero Restore(StoredHero stored)
    {
        long[] save = stored.Rows.GetValueOrDefault(Save, []);
        Array.Resize(ref save, Size);
        return new Hero(new(stored.Rows) { [Save] = save }, new(stored.Texts));
    }

    private string Text(string name) => _texts.GetValueOrDefault(name, "");
}

internal sealed record StoredHero(Dictionary<string, long[]> Rows, Dictionary<string, string> Texts);
