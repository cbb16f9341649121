/*
 * Puts a still picture into the video overlay and leaves when the video ends, is skipped or is
 * closed. Each of these ways goes through EndScreen, which runs the follow action or, without one,
 * opens the town. The overlay outlives this screen, so what OnOpenScreen hooks up and blocks must
 * be undone in OnCloseScreen.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies below a video. It brings the picture that the video begins with, and leads on when the video is over.</summary>
public sealed class VideoPlayerScreen : AHZScreen<VideoPlayerProperties>
{
    private const float FadeSeconds = 0.3f;

    /// <summary>
    /// Holds one picture with its address as the key; a picture from another address replaces it.
    /// </summary>
    private (string Address, Sprite Picture)? _still;

    public override ScreenType Type => ScreenType.VideoPlayer;
    public override bool KeepsPopupsWaiting => true;

    private static VideoPlayerUI Overlay => ScreenManager.Instance!.VideoPlayerUI!;

    protected override Node BuildLayout() => new Stage();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // A video clip.mp4 gives clip.jpg plus month and day in four digits, so the address
        // changes daily and yesterday's still no longer matches.
        BringStill($"{Path.ChangeExtension(Properties.VideoAssetPath, ".jpg")}?date={Clock.UtcNow:MMdd}");
        Overlay.Player.Ended += EndScreen;
        Overlay.SkipButton.Clicked.Add(EndScreen);
        InputHandler.BlockKeyInputs = true;
    }

    public override void OnCloseScreen()
    {
        Overlay.Player.Ended -= EndScreen;
        Overlay.SkipButton.Clicked.Remove(EndScreen);
        InputHandler.BlockKeyInputs = false;
        // Another screen may have taken over before the video was at its end.
        Overlay.Player.Unload();
        Overlay.Skip();
    }

    public override void OnCloseClicked() => EndScreen();

    private void BringStill(string address)
    {
        var image = Overlay.PreviouslyImage!;
        // Hides whatever the image held before, until Show fades the new picture in.
        image.Color = SKColors.Transparent;
        if (_still is { } known && known.Address == address) Show(known.Picture);
        else
            new CustomRequestSprite("video image", address, picture =>
            {
                _still = (address, picture);
                // The answer may come after the screen was left. It is kept for the next time but
                // not shown.
                if (Visible) Show(picture);
            }).Send();

        void Show(Sprite picture)
        {
            image.Sprite = picture;
            this.Move(FadeSeconds, Ease.Linear, passed => image.Color = new(1, 1, 1, passed));
        }
    }

    /// <summary>Over, or skipped.</summary>
    private void EndScreen()
    {
        Overlay.Player.Stop();
        Overlay.Skip(() => (Properties.FollowAction ?? new OpenTownCommand()).Execute());
    }
}
