/*
 * Base of help dialogs that are read page by page. A subclass sets MaxPages and fills each page in
 * ShowPageContent, with the help of TitleText, DialogText, SetupIcon and SetupGlow. Page changes
 * go through TurnTo, which updates buttons and counter before it asks for the content. Opening
 * starts the clock at page 1, and closing reports the time spent under TrackingID.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <param name="OpenedFromInteraction">The player has asked for help. Otherwise the game shows it once.</param>
public sealed record HelpScreenProperties(bool OpenedFromInteraction) : IScreenProperties;

/// <summary>Explains something on a few pages.</summary>
public abstract class HelpScreen : AHZScreen<HelpScreenProperties>
{
    protected static readonly Vector2 DefaultIconSize = new(180, 180), DefaultIconPosition = Vector2.Zero;

    private readonly Image _icon = new() { PreserveAspect = true }, _glow = new();
    private readonly Note _pageText = new Note().Centered();
    private readonly Ribbon _title = new();
    private readonly WoodButton _backButton = new("help_back"), _continueButton = new("continue");

    /// <summary>
    /// Set by BuildLayout, which has to run before OnOpenScreen uses it.
    /// </summary>
    private Dialog _dialog = null!;
    private int _page;
    private double _openTime;

    public override ScreenType Type => ScreenType.None;

    protected virtual int MaxPages => 1;
    /// <summary>The name under which it is reported how long the player has read.</summary>
    protected virtual string TrackingID => "";
    /// <summary>From 1.</summary>
    protected int Page => _page;
    protected Caption TitleText => _title.Text;
    protected Paragraph DialogText { get; } = new Paragraph().Centered();

    private bool IsLastPage => _page >= MaxPages;

    protected virtual void ShowPageContent() { }

    protected override Node BuildLayout() => _dialog = Dialog.Middle(_title,
        [new Stage(_glow.Sized(300, 300).Hidden(), _icon.Sized(DefaultIconSize.X, DefaultIconSize.Y)).High(300), new Scroller(DialogText), _pageText],
        _backButton.OnClick(OnBackButton), _continueButton.OnClick(OnContinueButton));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Help that the game shows by itself is not closable through the dialog; the continue
        // button on the last page still leads out.
        _dialog.CanClose = Properties.OpenedFromInteraction;
        _openTime = GameLoop.Current.Clock.RealTime;
        TurnTo(1);
    }

    public override void OnCloseClicked()
    {
        Close();
        // Help that was asked for counts as complete only when closed on its last page: leaving on
        // page 2 of 3 is a cancel. Help shown by the game is reported under one name, whichever
        // page was reached.
        string end = !Properties.OpenedFromInteraction ? GAConstants.tut_duration_first_time
            : IsLastPage ? GAConstants.tut_duration_complete : GAConstants.tut_duration_cancel;
        HZAnalytics.NewDesignEvent(TrackingID + end, (float)(GameLoop.Current.Clock.RealTime - _openTime));
    }

    protected void SetupIcon(Sprite sprite, Vector2 position, Vector2 size)
    {
        _icon.Sprite = sprite;
        (_icon.Rect.Position, _icon.Rect.SizeDelta) = (position, size);
    }

    protected void SetupGlow(SKColor color, Vector2 position, Vector2 size)
    {
        // The layout starts with the glow hidden, so pages of a subclass that never calls this
        // have none.
        _glow.Shown = true;
        (_glow.Sprite, _glow.Color) = (SpriteProvider.PortraitGlowSprite, color);
        (_glow.Rect.Position, _glow.Rect.SizeDelta) = (position, size);
    }

    private void OnContinueButton()
    {
        if (IsLastPage) OnCloseClicked();
        else TurnTo(_page + 1);
    }

    /// <summary>
    /// Has no lower limit of its own and relies on TurnTo, which disables the button on page 1.
    /// </summary>
    private void OnBackButton() => TurnTo(_page - 1);

    private void TurnTo(int page)
    {
        // Has to be set first, because IsLastPage below and Page in the subclass read it.
        _page = page;
        _backButton.Interactable = page > 1;
        // Three pages give "continue", "continue", "ok". A single page keeps "continue", although
        // it is the last one too.
        _continueButton.TextID = page > 1 && IsLastPage ? "ok" : "continue";
        _pageText.Text = $"{page}/{MaxPages}";
        ShowPageContent();
    }
}
