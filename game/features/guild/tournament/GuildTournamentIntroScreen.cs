/*
 * Invites a player to join the guild tournament and leaves when there is nothing left to join.
 * OnOpenScreen sets picture and text for the current type of event; OnStartClicked sends the
 * request and goes on to the tournament once the game model says that the player has joined.
 * Meanwhile Frame watches for the end of the event and calls LeaveAtTheEnd once per opening.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hall at the top of the shaft, for those who have not joined yet.</summary>
public sealed partial class GuildTournamentIntroScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// Keeps Frame from leaving a second time while the screen is still open; reset on each
    /// opening.
    /// </summary>
    private bool _isOver;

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
        _isOver = false;
        EventIntroBackground.SetupGtBackground(GameModel.GuildTournament.Type, _scene.Picture);
        _infoText.Text = IngameEventLocaHelper.RemovePortalSentence(
            LocaProvider.Localize("event_description_gt", IngameEventLocaHelper.GetGuildTournamentEventValues(useBold: true)));
        // Brings the enter button in line with whether a request is pending.
        OnAskingChanged();
    }

    /// <summary>
    /// Lets go of the event's picture; OnOpenScreen sets it anew.
    /// </summary>
    public override void OnCloseScreen() => _scene.Picture.Sprite = SpriteProvider.DefaultSprite;

    public override void Frame()
    {
        base.Frame();
        if (!_isOver && !GameModel.GuildTournament.IsActive && !IsBeingLeft) LeaveAtTheEnd();
    }

    /// <summary>
    /// The answer alone does not prove that the player has joined, so the model is asked. If not,
    /// the screen is set up again from the current data.
    /// </summary>
    public void OnStartClicked() => Ask(new GroupTournamentJoinRequest(), _ =>
    {
        if (GameModel.GuildTournament.Joined) new StartGuildTournamentCommand().Execute();
        else OnOpenScreen();
    });

    /// <summary>Nobody can join any more, but everybody can see how it has ended.</summary>
    private void LeaveAtTheEnd()
    {
        // Set before leaving, so that the following frames do not repeat it.
        _isOver = true;
        // In the claim phase the tournament is opened to show the result; after that the screen
        // just closes.
        if (GameModel.GuildTournament.IsInClaimPhase) new StartGuildTournamentCommand().Execute();
        else Close();
    }

    protected override void OnAskingChanged() => _enterButton.Interactable = !IsAsking;

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnStartClicked();
    }
}
