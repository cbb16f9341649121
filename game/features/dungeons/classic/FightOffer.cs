namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The foot of a dungeon's panel: how far the player has come, when the next fight is free, and the button.</summary>
internal sealed class FightOffer : Component
{
    public const float Height = 120, ButtonInBar = 662;

    private const float ButtonWidth = 390;

    private readonly SmallBar _progress = new(Dye.Leaf) { FollowsAtOnce = true };
    private readonly Label _coolDownText = new Label("", 30).Centered();
    private readonly float _width;
    private long _shownRest = -1;

    public FightOffer(float width)
    {
        _width = width;
        this.With(_progress, _coolDownText, OkButton.At(width - ButtonWidth, 0, ButtonWidth, Height).WideOnly()).Sized(width, Height);
        ShowNotice(false);
    }

    public MainButton OkButton { get; } = new("fight_free") { IsRare = true };

    public void ShowProgress(int beaten, int all, string text) => (_progress.Max, _progress.Value, _progress.Text.Text) = (all, beaten, text);

    /// <summary>Free, or a mushroom and the time until it is free again. It may be called in every frame.</summary>
    public void ShowPrice(bool isFree, double secondsLeft)
    {
        OkButton.Price = isFree ? Price.Free : Price.OneMushroom;
        long rest = isFree ? 0 : Math.Max(1, (long)secondsLeft);
        if (rest == _shownRest) return;
        _shownRest = rest;
        ShowNotice(!isFree);
        _coolDownText.Values = [[TimeLocaHelper.LocalizeDuration(rest)]];
        _coolDownText.TextID = "dungeon_cooldown_notice";
    }

    /// <summary>Takes the place of the countdown; without words there is neither.</summary>
    public void ShowWarning(string text)
    {
        (OkButton.Price, _shownRest) = (Price.Free, -1);
        (_coolDownText.TextID, _coolDownText.Text) = ("", text.MakeRed());
        ShowNotice(text.Length > 0);
    }

    /// <summary>Upright the button is under the thumb, beside the way back.</summary>
    public void FillBar(FramePanel bar, Action back)
    {
        bar.AddBottomButton(Artwork.Of(Sign.Back), back);
        bar.AddBottomObject(OkButton, ButtonInBar);
    }

    private void ShowNotice(bool isShown)
    {
        float width = ScreenManager.IsPortrait ? _width : Math.Min(560, _width - ButtonWidth - Gap.Group);
        _progress.At(0, isShown ? 8 : 34, width, 52);
        _coolDownText.At(0, 68, width, 46).Shown = isShown;
    }
}
