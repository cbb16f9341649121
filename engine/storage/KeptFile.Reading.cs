using System.Text;
using System.Text.Json;

namespace VantorGames.Engine.Storage;

/// <summary>Tells damage, which is repaired, from a person's mistake, which only he can mend.</summary>
public sealed partial class KeptFile
{
    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    private static readonly JsonDocumentOptions Syntax = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    private enum Shape { Damaged, Blank, Whole }

    /// <summary>What the file holds, or its last good copy when it is damaged or gone. Nothing when there is neither.</summary>
    /// <param name="findMistake">Names a field whose value cannot be used, if there is one.</param>
    /// <param name="isWrittenByHand">Broken syntax between its braces is a person's slip, and no damage.</param>
    /// <exception cref="SettingsException">It cannot be read, or somebody has edited it and made a mistake.</exception>
    public T? Read<T>(Func<T, string?> findMistake, bool isWrittenByHand = false) where T : class
    {
        byte[]? content = Load(Location), copy = Load(Copy);
        var shape = ShapeOf(content, isWrittenByHand);
        if (shape != Shape.Whole && TryParse(copy, findMistake) is { } restored)
        {
            Repair(content, copy!, isRestored: true);
            return restored;
        }
        if (shape == Shape.Damaged)
        {
            if (content != null || ShapeOf(copy, isWrittenByHand: false) == Shape.Whole) Repair(content, copy, isRestored: false);
            return null;
        }
        var value = Parse(content!, findMistake);
        if (copy == null || !copy.AsSpan().SequenceEqual(content)) Save(content!, onlyCopy: true);
        _saved = content!;
        return value;
    }

    private static byte[]? Load(string file)
    {
        try
        {
            return Path.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new SettingsException(SettingsFault.Unreadable, file);
        }
    }

    /// <summary>An editor may have put a byte order mark before it, or chosen UTF-16.</summary>
    private static string TextOf(byte[] content)
    {
        using var reader = new StreamReader(new MemoryStream(content), Encoding.UTF8, detectEncodingFromByteOrderMarks: true);
        return reader.ReadToEnd();
    }

    private Shape ShapeOf(byte[]? content, bool isWrittenByHand)
    {
        string text = content == null ? "" : TextOf(content);
        if (text.AsSpan().ContainsAny('\0', '\uFFFD')) return Shape.Damaged;
        try
        {
            using var document = JsonDocument.Parse(text, Syntax);
            var root = document.RootElement;
            return root.ValueKind != JsonValueKind.Object ? Shape.Damaged : root.GetPropertyCount() == 0 ? Shape.Blank : Shape.Whole;
        }
        catch (JsonException error)
        {
            if (!isWrittenByHand || text.Trim() is not ['{', .., '}']) return Shape.Damaged;
            throw new SettingsException(SettingsFault.WrongLine, Location, $"{error.LineNumber + 1}");
        }
    }

    private T Parse<T>(byte[] content, Func<T, string?> findMistake) where T : class
    {
        try
        {
            var value = JsonSerializer.Deserialize<T>(TextOf(content), Format)!;
            return findMistake(value) is { } field ? throw new SettingsException(SettingsFault.WrongField, Location, field) : value;
        }
        catch (JsonException error)
        {
            throw new SettingsException(SettingsFault.WrongField, Location, error.Path?.TrimStart('$', '.') ?? "");
        }
    }

    private T? TryParse<T>(byte[]? copy, Func<T, string?> findMistake) where T : class
    {
        try
        {
            return ShapeOf(copy, isWrittenByHand: false) == Shape.Whole ? Parse(copy!, findMistake) : null;
        }
        catch (SettingsException)
        {
            return null;
        }
    }

    private void Repair(byte[]? content, byte[]? copy, bool isRestored)
    {
        Log.Warning($"{Location} is {(content == null ? "gone" : "damaged")}: {(isRestored ? "its last good copy is used" : "it begins anew")}.");
        _folder.Repairs.Add(new FileRepair(Path.GetFileName(Location), isRestored));
        if (content != null) PutAside(Location);
        if (isRestored) Save(copy!);
        else if (copy != null) PutAside(Copy);
    }

    /// <summary>Somebody may still make sense of it, so it gets a name that no earlier one has.</summary>
    private static void PutAside(string file)
    {
        string aside = file + ".damaged";
        for (int number = 2; File.Exists(aside); number++) aside = $"{file}.damaged{number}";
        try
        {
            File.Move(file, aside);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} cannot be put aside: {error.Message}");
        }
    }
}
