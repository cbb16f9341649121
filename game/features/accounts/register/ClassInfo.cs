namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells what a class is about. One text fades before the next comes.</summary>
internal sealed partial class ClassInfo : Component
{
    private const int FadeMilliseconds = 160;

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
        for (float alpha = _group.Alpha; alpha > 0; alpha -= Clock.UnscaledDelta * 1000 / FadeMilliseconds)
        {
            _group.Alpha = alpha;
            yield return Wait.Frame;
        }
        Write();
        for (float alpha = 0; alpha < 1; alpha += Clock.UnscaledDelta * 1000 / FadeMilliseconds)
        {
            _group.Alpha = alpha;
            yield return Wait.Frame;
        }
        _group.Alpha = 1;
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
