/*
 * Fills a start overlay with pictures, a localized title, a countdown and a list of points, all
 * pushed in by its owner. The two click methods turn presses into events, so whoever subscribes
 * decides what follows. No values are kept here: each setter writes straight to the widgets.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;

namespace VantorGames.Core.UI;

/// <summary>Tells when a world opens and why one should be there, and leads to the login or to a new character.</summary>
public sealed class ServerStartOverlay(LocaText titleText, Countdown countdown, LocaText bulletPointsText) : Component
{
    public event Action? LoginClicked;
    public event Action? CreateCharacterClicked;

    public required Image BackgroundImage { get; init; }
    public required Image MachineImage { get; init; }
    public required Image LightsImage { get; init; }
    public Image? HarnockImage { get; init; }
    public Image? ZindleImage { get; init; }
    public Image? FrameLeftImage { get; init; }
    public Image? FrameRightImage { get; init; }

    public void SetAssets(Sprite harnock, Sprite zindle, Sprite background, Sprite machine, Sprite lights, Sprite frameLeft, Sprite frameRight)
    {
        (BackgroundImage.Sprite, MachineImage.Sprite, LightsImage.Sprite) = (background, machine, lights);
        // Harnock, Zindle and the frame sides are optional, and for an image that is null the
        // assignment is skipped.
        HarnockImage?.Sprite = harnock;
        ZindleImage?.Sprite = zindle;
        FrameLeftImage?.Sprite = frameLeft;
        FrameRightImage?.Sprite = frameRight;
    }

    public void SetTitleTextValues(string server, string date, string time)
    {
        // Values takes one group of three, in the order server, date, time, filled before Localize
        // is called.
        titleText.Values = [[server, date, time]];
        titleText.Localize();
    }

    public void SetBulletPoints(string[]? texts)
    {
        // Null or an empty array leaves the previous text standing. The points are joined without
        // a separator.
        if (texts is { Length: > 0 }) bulletPointsText.Text = string.Concat(texts.Select(HZRichTextHelper.ToBulletPoint));
    }

    public void UpdateTimer(int sec) => countdown.UpdateValue(sec);
    public void OnLoginClicked() => LoginClicked?.Invoke();
    public void OnCreateCharacterClicked() => CreateCharacterClicked?.Invoke();
}
