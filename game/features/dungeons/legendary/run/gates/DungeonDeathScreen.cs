/*
 * Shows that the hero has died, with one of nine texts and the voice line that belongs to it.
 * OnOpenScreen clears what the fight left on the screen, draws the number and starts the sound.
 * OnAfterOpenedScreen then plays the arrival and the voice, using the number drawn before. The
 * button and the confirm key both lead to the dungeon overview in its Death mode.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero has died in the legendary dungeon, and the narrator has something to say about it.</summary>
public sealed partial class DungeonDeathScreen : AHZScreen<NullScreenProperties>
{
    private const int DeathSamples = 9;
    private const float VoiceDelay = 3;

    /// <summary>
    /// Counted from 1 as in the text IDs. It is drawn in OnOpenScreen and has to be set before
    /// OnAfterOpenedScreen reads it.
    /// </summary>
    private int _deathSampleIndex;

    public override ScreenType Type => ScreenType.DungeonDeath;
    public override bool ComesBack => true;
    public override ACommand AfterCloseClickedAction => new OpenTownCommand();
    protected override NavigationSection NavigationSection => NavigationSection.Town;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(DotDeathSprites))];

    protected override void RegisterEvents() { }

    protected override void UnregisterEvents()
    {
        // GameModel is touched only if there is a model, as this can't be taken for granted while
        // the screen is being torn down.
        if (Model != null) GameModel.PostponedResponses.Release("achievement");
    }

    public override void OnOpenScreen()
    {
        GameModel.PostponedResponses.Release(PostponedResponses.Numbers);
        GameModel.Dungeons.ResetUsedBuffs();
        FloatingTextManager.HideAll();
        PanelManager.Instance?.DungeonUIPanel.DungeonCursor.SetIcon(DotIconType.None);
        var sprites = ContentManager.GetContent<DotDeathSprites>()!;
        (_grave.Sprite, _soul.Sprite) = (sprites.Grave, sprites.Soul);
        // Next(9) gives 0 to 8, so the number runs from 1 to 9. A draw of 3 shows dot_death_4 and
        // later plays voice index 3.
        _deathSampleIndex = 1 + GameLoop.Current.Chance.Next(DeathSamples);
        _deathText.TextID = $"dot_death_{_deathSampleIndex}";
        SoundPlayer.LoadAndPlay(DotSounds.Death, SoundType.Effect);
        SoundPlayer.StopAmbient();
        SoundPlayer.Stop(DotSounds.WaterName);
    }

    public override void OnAfterOpenedScreen() =>
        Arrival().Call(VoiceDelay, new PlayVoiceAction("dot/death", "death", index: _deathSampleIndex - 1).Execute).Play(this);

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnContinueClicked();
    }

    private static void OnContinueClicked() => new OpenDotOverview(DotOverviewMode.Death).Execute();
}
