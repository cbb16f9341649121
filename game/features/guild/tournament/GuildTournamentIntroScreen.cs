using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hall at the top of the shaft, for those who have not joined yet.</summary>
public sealed partial class GuildTournamentIntroScreen : AHZScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.GuildTournamentIntro;

    protected override NavigationSection NavigationSection => NavigationSection.Town;
    protected override string AmbientSound => "dot_base_02";
    protected override float AmbientVolumeFactor => 0.75f;

    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> pictures = [];
            EventIntroBackground.AddGtBackgroundIdentifiers(pictures, GameModel.GuildTournament.Type);
            return pictures;
        }
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        EventIntroBackground.SetupGtBackground(GameModel.GuildTournament.Type, _scene.Picture);
        _infoText.Text = IngameEventLocaHelper.RemovePortalSentence(
            LocaProvider.Localize("event_description_gt", IngameEventLocaHelper.GetGuildTournamentEventValues(useBold: true)));
        OnAskingChanged();
    }

    public override void OnCloseScreen() => _scene.Picture.Sprite = SpriteProvider.DefaultSprite;

    public void OnStartClicked() => Ask(new GroupTournamentJoinRequest(), _ =>
    {
        if (GameModel.GuildTournament.Joined) new StartGuildTournamentCommand().Execute();
        else OnOpenScreen();
    });

    protected override void OnAskingChanged() => _enterButton.Interactable = !IsAsking;

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnStartClicked();
    }
}
