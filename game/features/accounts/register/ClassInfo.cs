namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells what a class is about. One text fades before the next comes.</summary>
internal sealed partial class ClassInfo : Component
{
    private const float FadeSeconds = 0.16f;

    private Class _shown;

    public void Show(Class character)
    {
        if (character == _shown) return;
        bool isFirst = _shown == Class.None;
        _shown = character;
        StopRoutines();
        if (isFirst) Write();
        else Run(Change());
    }

    private IEnumerator<Wait> Change()
    {
        float from = _group.Alpha;
        yield return this.Move(from * FadeSeconds, Ease.Linear, passed => _group.Alpha = from * (1 - passed)).End;
        Write();
        this.Move(FadeSeconds, Ease.Linear, passed => _group.Alpha = passed);
    }

    private void Write()
    {
        var description = ClassDescriptions.Get(_shown);
        _sign.Sign = Signs.Of(_shown);
        (_name.TextID, _text.TextID) = (description.Name, description.Description);
        string attribute = LocaProvider.Localize($"attribute_{(int)Character.GetMainAttribute(_shown) + 1}");
        _attribute.Text = $"{LocaProvider.Localize("main_attribute").MakeYellow()} – {attribute}";
    }
}
