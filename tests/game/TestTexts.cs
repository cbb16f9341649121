namespace VantorGames.HarnockAndZindle.Tests;

/// <summary>A language with a few texts. All others show their ids in brackets.</summary>
internal sealed class TestTexts : ILocalization
{
    private readonly Dictionary<string, string> _texts;

    /// <summary>Speaks at once. Needs a running game.</summary>
    public TestTexts(params (string ID, string Text)[] texts)
    {
        _texts = texts.ToDictionary(text => text.ID, text => text.Text);
        GameLoop.Current.Scene.Root.AddChild(new LocaProvider());
        LocaProvider.AddLocalization(this);
        LocaProvider.CurrentLanguage = Language;
        _ = LocaProvider.CurrentLocalization;
    }

    public string Language { get; init; } = "en";
    public string GetTranslation(string textID) => _texts.GetValueOrDefault(textID, "");
    public bool HasTranslation(string textID) => _texts.ContainsKey(textID);
    public void UpdateLoca(ReadOnlySpan<byte> bytes) { }
}
