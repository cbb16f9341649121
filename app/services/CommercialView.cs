/*
 * Shows a playing commercial in a dialog, with a bar that fills as it runs and a button that calls
 * abort. Around is the way in, as the constructor is private: it builds the view, sizes it for the
 * screen and places the bar below it. Frame then moves the bar.
 */
using VantorGames.Art.Cinema;
using VantorGames.Core.UI;
using VantorGames.Engine.Video;
using VantorGames.Engine.Window;

namespace VantorGames.App.LocalServices;

/// <summary>A running commercial in its frame, and how much of it is left.</summary>
internal sealed class CommercialView : Component, IFrameStep
{
    private const float Width = 1360, UprightWidth = 816, Rim = 12;

    private readonly VideoPlayer _player;
    private readonly Bar _progress = new(Dye.Ochre) { TextVisible = false, FollowsAtOnce = true };

    private CommercialView(VideoPlayer player)
    {
        _player = player;
        Node.Add(new FullFrameRate());
        // Later children lie over earlier ones: black, then the film, then the rim around both.
        this.With(player, new Image { Color = SKColors.Black }.Fill(Rim), new RawImage { Texture = player.Texture }.Fill(Rim),
            Artwork.Frame("rim").Fill());
    }

    public static Dialog Around(VideoPlayer player, Action abort)
    {
        var view = new CommercialView(player);
        // Read once, so turning the screen later does not resize an open dialog.
        float width = ScreenManager.IsPortrait ? UprightWidth : Width;
        var dialog = Dialog.Large("commercial_title",
            [Flow.InMiddle(width, width * Reel.Height / Reel.Width, view), view._progress.High(58), new Paragraph("commercial_note")
                .Centered()],
            new WoodButton("commercial_abort").OnClick(abort));
        dialog.Width = Width + 132;
        return dialog;
    }

    /// <summary>
    /// Held at 1, in case the player runs past the set length.
    /// </summary>
    public void Frame() => _progress.Value = (float)Math.Min(1, _player.Time / Commercials.Seconds);
}
