/*
 * Draws one reward bracket as a row, lit when it is the own guild's. The constructor places the
 * parts for the orientation at that time, and in portrait LayOutUpright then moves them. Setup
 * fills the row and can be called again for another bracket, so it sets the lit and the plain
 * state alike. Frame animates the icon of a lit row.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One bracket: its cup, its places and its rewards.</summary>
public sealed class GuildTournamentRewardPreviewItem : Row, IFrameStep
{
    private readonly Image _highlightBg = Artwork.Frame("row_selected"), _icon = new(),
        _rays = new(Artwork.Particle("rays_small")) { Color = Rarity.Epic };
    private readonly Twinkles _stars = new(30);
    private readonly Note _word = new();
    private readonly Caption _ranks = new Caption("", 42).ToLeft();
    private readonly RewardRow _rewards = new(placeWidth: ScreenManager.IsPortrait ? 150 : 176) { Along = Engine.Layout.Align.Start };

    public GuildTournamentRewardPreviewItem() : base(ScreenManager.IsPortrait ? 190 : 140)
    {
        // The row is there to be read, so the button it gets from its base is switched off.
        Button!.Enabled = false;
        this.With(_highlightBg.SetGlint(rests: true).Fill(0, 0, 0, RowGap), _rays.At(-16, -20, 180, 180), _icon.At(18, 14, 112, 112).With(_stars),
            _rewards.Fill(340, 12, 12, 16));
        if (ScreenManager.IsPortrait) LayOutUpright();
        else this.With(_word.At(140, 24, 200, 40), _ranks.At(140, 60, 200, 56));
    }

    public void Setup(GuildTournamentBracket bracket, GTRankingSprites sprites, bool isHighlighted)
    {
        _highlightBg.Shown = _rays.Shown = _stars.Shown = isHighlighted;
        SetupBracket(bracket, sprites, isHighlighted);
        _rewards.Show(bracket.Rewards, isHighlighted ? Role.Link : Role.Text);
    }

    public void Frame()
    {
        // The visible highlight doubles as the mark of a lit row, so no separate flag is kept.
        if (_highlightBg.Shown) _icon.Rect.Scale = Vector3Helper.Wobble(0);
    }

    /// <summary>The rewards need the whole width, so the places stand above them.</summary>
    private void LayOutUpright()
    {
        // Rays and icon both move by 24 from where the constructor put them, as the row is 190
        // high here instead of 140. The rewards, below, start at 130 instead of 340 from the side.
        _rays.At(-16, 4);
        _icon.At(18, 38);
        this.With(new Line(_word, _ranks) { Spacing = Gap.Sign, Across = Engine.Layout.Align.Center }.At(164, 8, 560, 56));
        _rewards.Fill(130, 64, 12, 12);
    }

    /// <summary>
    /// The order counts: Describe gives word and places, then the own guild's word replaces the
    /// first and leaves the places. The icon's scale goes back to 1 because Frame may have left it
    /// in mid-wobble.
    /// </summary>
    private void SetupBracket(GuildTournamentBracket bracket, GTRankingSprites sprites, bool isHighlighted)
    {
        (_word.Text, _ranks.Text) = GuildTournamentBracketItem.Describe(bracket);
        if (isHighlighted) _word.Text = LocaProvider.Localize("gt_your_guild");
        _word.Role = isHighlighted ? Role.Link : Role.Quiet;
        (_icon.SetGlint(isHighlighted).Sprite, _icon.Rect.Scale) = (sprites.GetBracketIcon(bracket.Number), new(1));
    }
}
