/*
 * Shows one page of achievements in the album, five lines to a page. SetPage only stores the
 * model, page number and sprites; FillPage then reads the achievement for each slot and fills the
 * existing lines anew. Filling also takes the shown achievements off the model's list of new ones,
 * so it changes state and is more than drawing. In each line, Finished has to be set before
 * SetProgress, which reads it.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Five achievements with their medals.</summary>
public sealed class AchievementPage : AlbumPage
{
    private const int AchievementsPerPage = 5;
    private const float Margin = 36;

    private readonly Achievement[] _achievements = [.. Enumerable.Range(0, AchievementsPerPage).Select(row => new Achievement(hasRule: row > 0))];
    private readonly Group _keepsake = Keepsake();
    private GameModel? _model;
    private SmallAchievementSprites? _sprites;

    public AchievementPage()
    {
        // Lines follow each other without a gap, at 22, 205, 388 and so on. The rule that each
        // line but the first draws at its top edge parts them.
        foreach (var (row, entry) in _achievements.Index())
            Content.With(entry.At(Margin, 22 + row * Achievement.Height, InnerWidth - 2 * Margin, Achievement.Height));
        Content.With(_keepsake);
    }

    public AchievementPage SetPage(GameModel model, int pageNumber, SmallAchievementSprites? sprites)
    {
        (_model, PageNumber, _sprites) = (model, pageNumber, sprites);
        return this;
    }

    /// <summary>Only the medals: a new achievement stays new until it has been seen.</summary>
    public override void Prepare()
    {
        // Slots without an achievement are asked for as well, so a missing sprite is simply passed
        // over.
        for (int slot = 0; slot < AchievementsPerPage; slot++) _sprites?.GetSprite((int)TypeIn(slot))?.Texture.Prepare();
    }

    protected override void FillPage()
    {
        if (_model?.Achievements is not { } all) return;
        bool hasNew = false;
        // An empty first slot stands for an empty page: the keepsake takes the place of all five
        // lines. On a page that is only partly filled, the empty slots show the unknown
        // achievement instead.
        _keepsake.Shown = TypeIn(0) == AchievementType.None;
        foreach (var (slot, entry) in _achievements.Index())
        {
            var type = TypeIn(slot);
            entry.Shown = !_keepsake.Shown;
            if (type == AchievementType.None)
            {
                SetUnkownAchievement(entry);
                continue;
            }
            int id = (int)type;
            (entry.Icon.Sprite, entry.Finished) = (_sprites?.GetSprite(id), all.IsFinished(id));
            entry.SetProgress(all.GetStatus(id), Achievements.GetMax(id));
            entry.Title.Text = Marked(id, LocaProvider.Localize($"album_ach_{id.ToLeadingZeroesString(3)}_title"));
            entry.Description.Values = AchievementLocaHelper.GetAchievementValues(type) is { } values ? [values] : null;
            entry.Description.TextID = $"album_ach_{id.ToLeadingZeroesString(3)}_text";
            // Remove has to run for each achievement, and |= does not cut it short as || would
            // once hasNew is true. The jingle then sounds once, however many were new.
            hasNew |= all.NewAchievements.Remove(id);
        }
        if (hasNew) SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
    }

    private static void SetUnkownAchievement(Achievement achievement)
    {
        // Comes before SetUnknownAchievement, because the setter of Finished sets the icon's alpha
        // too and would undo the fainter one.
        achievement.Finished = false;
        achievement.SetUnknownAchievement();
        achievement.Title.Text = achievement.Description.TextID = "";
        achievement.SetProgress(0, 0);
    }

    /// <summary>
    /// Pages count from 1 and slots from 0, so slot 2 of page 3 is index 12. Without a model each
    /// slot counts as empty.
    /// </summary>
    private AchievementType TypeIn(int slot) =>
        _model?.Achievements.GetAchievementFromIndex((PageNumber - 1) * AchievementsPerPage + slot) ?? AchievementType.None;
}

/// <summary>One line of an <see cref="AchievementPage"/>. The medal has no colour until it is earned.</summary>
public sealed class Achievement : Component
{
    public const float Height = 183;

    private const float TextLeft = 164, TextWidth = 488;

    private readonly Image _star = new(AlbumPage.Sprites?.Star);
    private readonly SmallBar _progress = new(Dye.Ochre) { FollowsAtOnce = true };

    public Achievement(bool hasRule)
    {
        if (hasRule) this.With(new Image { Color = Dye.Wine.WithAlpha(60) }.At(0, -2, TextLeft + TextWidth, 2));
        this.With(Icon.At(0, 17, 148, 148), _star.At(100, 111, 56, 56), Title, Description, _progress.At(TextLeft, 125, TextWidth - 24, 46));
    }

    public GrayscaleImage Icon { get; } = new() { PreserveAspect = true };

    public Caption Title { get; } = new Caption("", 34).ToLeft();

    public Paragraph Description { get; } = new("", Sizes.Note) { LineSpacing = 0.88f };

    /// <summary>
    /// Setting it repaints the whole line: star, medal, text and bar. The progress is left as it
    /// was and needs its own call afterwards.
    /// </summary>
    public bool Finished
    {
        get;
        set
        {
            field = _star.Shown = value;
            (Icon.IsGrayscale, Description.Role) = (!value, value ? Role.Text : Role.Quiet);
            Icon.SetAlpha(value ? 1 : 0.85f);
            _progress.Liquid = value ? Dye.Leaf : Dye.Ochre;
        }
    }

    /// <param name="max">0 for what is done at once.</param>
    public void SetProgress(long value, long max)
    {
        // A finished achievement shows its full count even if the stored value is lower. Otherwise
        // 12 of 10 is cut to 10. max must not be negative, as Clamp would throw.
        long shown = Finished ? max : Math.Clamp(value, 0, max);
        _progress.Shown = max > 0;
        // The divisor is at least 1, so a max of 0 gives an empty, hidden bar and no division by
        // zero.
        _progress.Value = (float)shown / Math.Max(1, max);
        _progress.Text.Text = LocaProvider.Localize("album_progress", shown.ToNumberString(), max.ToNumberString());
        // Without a bar the title moves down by 31 and the description gets 100 of height in place
        // of 80, to use the room left free.
        float top = max > 0 ? 1 : 32;
        Title.At(TextLeft, top, TextWidth, 46);
        Description.At(TextLeft, top + 43, TextWidth, max > 0 ? 80 : 100);
    }

    /// <summary>A place that is kept for a deed that nobody has thought of yet.</summary>
    public void SetUnknownAchievement()
    {
        Icon.Sprite = Artwork.Of(Sign.Help);
        Icon.SetAlpha(0.25f);
    }
}
