/*
 * Builds the node tree in which a video plays and fits the picture to the window. Make creates the
 * buttons and layers, gives them to a VideoPlayerUI and shows that player's texture through a
 * VideoPicture. Screen decides how much room the pictures get, and VideoPicture scales itself into
 * that room frame by frame.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What videos look like: as large as the window allows, with three buttons below. Upright they run in a painted theatre.</summary>
internal static class VideoOverlay
{
    public static VideoPlayerUI Make()
    {
        var (whole, video, controls) = (new Group(), new Group(), new Group());
        var still = new Image { PreserveAspect = true, Color = SKColors.Transparent };
        var (skip, play, pause) = (new WoodButton("video_skip", Sign.Skip), new MainButton("video_play",
            Sign.Video), new WoodButton("video_pause", Sign.Clock));
        var overlay = new VideoPlayerUI(whole, still.Node, video, controls, skip, play, pause) { FadeDuration = 0.5f };
        // Play and pause get the same place, so one must be moved with the other. The centres are
        // 480 apart and the buttons 420 wide, which leaves a gap of 60 beside skip.
        foreach (var (button, side) in new (VantorButton, float)[] { (skip, 240), (play, -240), (pause, -240) })
        {
            (button.Rect.AnchorMin, button.Rect.AnchorMax) = (new(0.5f, 0), new(0.5f, 0));
            (button.Rect.SizeDelta, button.Rect.Position) = (new(420, 110), new(side, 130));
        }
        // From back to front: black, the pictures, an invisible sheet that takes clicks, and the
        // buttons. The buttons come after the sheet so that it does not lie over them.
        whole.With(
            new Image { Color = SKColors.Black, TakesHits = true }.Fill(),
            new Screen(still.Fill(), video.With(new VideoPicture { Texture = overlay.Player.Texture }).Fill()),
            new Hotspot { PlayClickSound = false }.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill()).Fill()
                .OnClick(overlay.ToggleButtons),
            controls.With(skip, play, pause).Fill());
        return overlay.With(overlay.Player, whole.Fill()).Fill();
    }

    /// <summary>The room that a video has: the whole window, or the opening of the stage.</summary>
    private sealed class Screen : Component
    {
        private static readonly ContentIdentifier House = new(typeof(Sprite), "cinema", "picture_house");

        private readonly Image _house = new Image().Sized(1400, 2400).Hidden();
        private readonly Group _opening = new();

        public Screen(params ReadOnlySpan<Node> pictures) => this.With(_house, _opening.With(pictures)).Fill();

        protected override void OnShown()
        {
            if (!ScreenManager.IsPortrait)
            {
                _opening.Fill();
                return;
            }
            // The opening is 16:9, and must be changed together with the painted house around it.
            _opening.Sized(928, 522);
            // The house stays hidden until its sprite is there, so no empty image shows meanwhile.
            ContentManager.LoadContent(House, () => (_house.Sprite, _house.Shown) = (ContentManager.GetContent<Sprite>(House), true));
        }
    }

    private sealed class VideoPicture : RawImage, IFrameStep
    {
        /// <summary>
        /// The smaller of the two ratios keeps the whole picture visible and its shape intact: 1280
        /// by 720 in a room of 1000 by 1000 is scaled by 0.78125 to 1000 by 562.5. Doing it each
        /// frame follows a resized window.
        /// </summary>
        public void Frame()
        {
            if (Texture is not { } picture || Node.Parent is not { } room) return;
            Rect.SizeDelta = new System.Numerics.Vector2(picture.Width, picture.Height)
                * Math.Min(room.Rect.Width / picture.Width, room.Rect.Height / picture.Height);
        }
    }
}
