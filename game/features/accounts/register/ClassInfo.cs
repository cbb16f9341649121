/*
 * Fills the panel with the class of a hero and changes it in a routine: fade out, write, wait,
 * fade in. _shown is the class last asked for. It is None before the first one and after hiding,
 * and then the text stands there at once. Write reads only _shown and _calling, so both are set
 * before it runs.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells what a class is about. One text fades before the next comes.</summary>
internal sealed partial class ClassInfo : Component
{
    private const float InfoPanelFadeSpeed = 3, InfoPanelFadeInDelay = 0.4f;

    private Class _shown;
    private string _calling = "";

    public void ShowInfoPanel(ICharacter hero)
    {
        if (hero.Class == _shown) return;
        bool isFirst = _shown == Class.None;
        (_shown, _calling) = (hero.Class, CharacterLocaHelper.GetCallingTextID(hero));
        // A change still under way would otherwise go on beside the new one and write into it.
        StopRoutines();
        if (isFirst) Write();
        else Run(Change());
    }

    /// <summary>A fade ends with the screen, so the next visit begins without one.</summary>
    protected override void OnHidden() => (_shown, _group.Alpha) = (Class.None, 1);

    private IEnumerator<Wait> Change()
    {
        // A quick second choice may find the group half faded. From 0.5 the way out takes 0.5 / 3,
        // about 0.17 seconds, instead of 0.33, so the speed stays the same and nothing jumps.
        float from = _group.Alpha;
        yield return this.Move(from / InfoPanelFadeSpeed, Ease.Linear, passed => _group.Alpha = from * (1 - passed)).End;
        Write();
        yield return Wait.RealSeconds(InfoPanelFadeInDelay);
        this.Move(1 / InfoPanelFadeSpeed, Ease.Linear, passed => _group.Alpha = passed);
    }

    private void Write()
    {
        _sign.Sign = Signs.Of(_shown);
        (_name.TextID, _text.TextID) = (_calling, ClassDescriptions.Get(_shown).Description);
        // Counts from 0, while the text IDs count from 1: attribute 0 gets the sign of Strength
        // and the text attribute_1.
        int attribute = (int)Character.GetMainAttribute(_shown);
        _attribute.Text = $"<color=#{HZRichTextHelper.InfoColor}>{LocaProvider.Localize("main_attribute")}</color> – "
            + $"{Artwork.InText(Sign.Strength + attribute)} {LocaProvider.Localize($"attribute_{attribute + 1}")}";
    }
}
