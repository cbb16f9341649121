namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What videos look like: as large as the window allows, on black, with three buttons below.</summary>
internal static class VideoOverlay
{
    public static VideoPlayerUI Make()
    {
        var (whole, video, controls) = (new Group(), new Group(), new Group());
        var still = new Image { PreserveAspect = true, Color = SKColors.Transparent };
        var (skip, play, pause) = (new WoodButton("video_skip", Sign.Skip), new MainButton("video_play",
            Sign.Video), new WoodButton("video_pause", Sign.Clock));
        var overlay = new VideoPlayerUI(whole, still.Node, video, controls, skip, play, pause) { FadeDuration = 0.5f };
        foreach (var (button, side) in new (VantorButton, float)[] { (skip, 240), (play, -240), (pause, -240) })
        {
            (button.Rect.AnchorMin, button.Rect.AnchorMax) = (new(0.5f, 0), new(0.5f, 0));
            (button.Rect.SizeDelta, button.Rect.Position) = (new(420, 110), new(side, 130));
        }
        whole.With(
            new Image { Color = SKColors.Black, TakesHits = true }.Fill(), still.Fill(),
            video.With(new VideoPicture { Texture = overlay.Player.Texture }).Fill(),
            new Hotspot { PlayClickSound = false }.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill()).Fill()
                .OnClick(overlay.ToggleButtons),
            controls.With(skip, play, pause).Fill());
        return overlay.With(overlay.Player, whole.Fill()).Fill();
    }

    private sealed class VideoPicture : RawImage, IFrameStep
    {
        public void Frame()
        {
            if (Texture is not { } picture || Node.Parent is not { } room) return;
            Rect.SizeDelta = new System.Numerics.Vector2(picture.Width, picture.Height)
                * Math.Min(room.Rect.Width / picture.Width, room.Rect.Height / picture.Height);
        }
    }
}
