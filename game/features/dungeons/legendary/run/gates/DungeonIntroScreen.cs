/*
 * Introduces the current dungeon theme with a picture, a text and a spoken line, and then leads to
 * the choice of mode. OnOpenScreen sets up what every theme has, and looks the theme up in Intros
 * for the rest. The start button and the confirm key share OnStartClicked.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells whoever has never been in the legendary dungeon what it is this time.</summary>
public sealed partial class DungeonIntroScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// The text and the voice for each theme that has an intro of its own. A theme without an entry
    /// opens with neither.
    /// </summary>
    private static readonly Dictionary<IADungeonType, (string TextID, string Voice)> Intros = new()
    {
        [IADungeonType.Treat] = ("dot_intro_treat", "dottreat/intro"),
        [IADungeonType.Gloria] = ("dot_intro_gloria", "dotgloria/intro"),
        [IADungeonType.Wizard] = ("dot_intro_easter", "dotwizard/intro"),
        [IADungeonType.Birthday] = ("dot_intro_bd", "dotbd/intro"),
    };

    public DungeonIntroScreen() => AutoStartAmbientSound = false;

    public override ScreenType Type => ScreenType.DungeonIntro;
    protected override NavigationSection NavigationSection => NavigationSection.Town;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => DotEntrance.Preloads(Theme, typeof(DotModeSprites), typeof(DotBuffSprites));

    private IADungeonType Theme => GameModel.Dungeons.DungeonType;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // In portrait the tool in the head is hidden, and the video is reached through the button
        // that SetBottomContent adds.
        _playVideo.Shown = !ScreenManager.IsPortrait && DotVideo.HasVideo(Theme);
        _banner.Show(ultimate: false);
        DotTools.SetupSubtitle(GameModel, _subTitleText);
        _background.Show(Theme);
        // Everything that doesn't need an entry has to be set up above this line, because a theme
        // without one stops here.
        if (!Intros.TryGetValue(Theme, out var intro)) return;
        SetupIntroText(intro.TextID);
        new PlayVoiceAction(intro.Voice, "intro").Execute();
    }

    public override void OnCloseScreen() => _background.Clear();

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (DotVideo.HasVideo(Theme)) framePanel.AddBottomButton(IconProvider.Video, OnPlayVideoClicked);
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnStartClicked();
    }

    /// <summary>
    /// The first text belongs to the theme. The second is the event description shared by all
    /// themes, filled with the event's values and with its portal sentence taken out.
    /// </summary>
    private void SetupIntroText(string introLocaKey)
    {
        _introText.TextID = introLocaKey;
        _infoText.Text = IngameEventLocaHelper.RemovePortalSentence(
            LocaProvider.Localize("event_description_dot", IngameEventLocaHelper.GetLegendaryDungeonEventValues(useBold: true)));
    }

    private void OnStartClicked()
    {
        // The previous stats are reset before the mode selection opens, so they are gone by the
        // time it is shown.
        GameModel.Dungeons.ResetDungeonPrevStats();
        new OpenDotModeSelectCommand(openedFromEndScreen: false).Execute();
    }

    private void OnPlayVideoClicked() => DotVideo.Play(Type);
}
