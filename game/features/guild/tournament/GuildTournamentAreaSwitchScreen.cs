/*
 * Tells the story of the tournament area that belongs to the current level and then leads on to
 * the tournament. OnOpenScreen picks background, host and texts from the level and locks the
 * continue button. A timer started after opening unlocks it, and both the button and the confirm
 * key end in OnContinueClicked.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The story of the area that a won fight has led to.</summary>
public sealed partial class GuildTournamentAreaSwitchScreen : AHZScreen<NullScreenProperties>
{
    private const float ReadingSeconds = 2, CalmReadingSeconds = 1;

    public override ScreenType Type => ScreenType.GuildTournamentAreaSwitch;

    protected override IReadOnlyList<ContentIdentifier> PreloadList => [GuildTournamentTools.GetBackground(Level), Host];

    private long Level => GameModel.GuildTournament.Level;
    /// <summary>
    /// One picture per area, so floors of the same area share a host.
    /// </summary>
    private ContentIdentifier Host => new(typeof(Sprite), "gt/gthosts", $"host{GuildTournamentTools.GetArea(Level)}");

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(GuildTournamentTools.GetBackground(Level));
        _host.Sprite = ContentManager.GetContent<Sprite>(Host);
        PlaceHost(GuildTournamentTools.GetArea(Level));
        // Below the last floor there is no area to tell of.
        bool isInShaft = Level <= GuildTournament.MaxLevels;
        string story = GuildTournamentTools.GetTextIDPrefix(Level);
        _title.Text.TextID = isInShaft ? story + "_title" : "gt_bottom_title";
        _descriptionText.TextID = isInShaft ? story + "_desc" : "gt_no_monster";
        // The level can be one past the last floor; the number shown is then held at MaxLevels.
        _floor.Text.Text = LocaProvider.Localize("gt_floor",
            Math.Min(Level, GuildTournament.MaxLevels).ToNumberString(), GuildTournament.MaxLevels.ToNumberString());
        // Locked until the delay in OnAfterOpenedScreen has passed: 2 seconds, or 1 with fewer
        // animations.
        _continueButton.Interactable = false;
    }

    /// <summary>The sound that is heard goes on.</summary>
    public override void OnAfterOpenedScreen() => new Sequence()
        .Call(GameModel.Settings.GTLessAnimations ? CalmReadingSeconds : ReadingSeconds, () => _continueButton.Interactable = true).Play(this);

    public void OnContinueClicked()
    {
        // The confirm key calls this method directly, so the lock has to be tested here as well as
        // on the button.
        if (_continueButton.Interactable) new StartGuildTournamentCommand(reachedNewLevel: true).Execute();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnContinueClicked();
    }
}
