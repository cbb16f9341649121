/*
 * Arranges the offer card and moves its ornaments. The constructor adds the parts once; after each
 * refill Arrange decides which of them show and hands over to LieWide or StandUpright, depending
 * on the window. Both derive the card's height from the number of content rows and share
 * PlaceContents and PlaceStars. The tiles must already be in _offerContent by then, because
 * PlaceContents walks that list. Shine animates rays, stars and finger on its own pace, apart from
 * the card's Frame, which runs the countdown.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class SpecialOfferItem
{
    private const float Inset = 46, SideWidth = 340, ContentPitch = 174, UprightPitch = 182, RowHeight = 240, Foot = 46;
    private const int InRow = 4, StepsPerSecond = 10;

    private readonly Image _background = new() { Kind = ImageKind.Sliced, TakesHits = true }, _dealer = new(), _finger = new();
    private readonly Image _rays = new(Artwork.Particle("rays")) { Color = Rarity.Epic.WithAlpha(110) };
    private readonly DealerEyes _eyes = new();
    private readonly PictureFrame _portrait;
    private readonly Caption _header = new Caption("", Sizes.Sign).ToLeft();
    private readonly Stage _contents = new();
    private readonly Label _restriction = new() { Role = Role.Link }, _available = new("dealer_available", Sizes.Note);
    private readonly MainButton _firstBuy = new();
    private readonly WoodButton _buy = new();
    private readonly Image[] _stars = [.. Enumerable.Range(0, 4).Select(_ => new Image(Artwork.Particle("sparkle/5")) { Color = Rarity.Epic })];

    public SpecialOfferItem(Action<PaymentModel.SpecialOffer> onClick)
    {
        _onOfferItemClicked = onClick;
        _portrait = new PictureFrame(_dealer.With(_eyes));
        // The rays are 1100 square and reach beyond the card at negative offsets, so they sit in a
        // mask that is inset by 24.
        this.With(_background.Fill(), new Mask().Fill(24).With(_rays));
        foreach (var star in _stars) this.With(star);
        this.With(_portrait, _header, _contents, _restriction, _available, _firstBuy.OnClick(OnOfferClicked), _buy.OnClick(OnOfferClicked), _finger);
        Pace.Add(Node, StepsPerSecond, new Shine(this));
    }

    /// <summary>
    /// The array is made on first use and then kept. Price and state go to both buttons, although
    /// Arrange shows only one of them.
    /// </summary>
    private WordButton[] Buttons => field ??= [_firstBuy, _buy];

    private void Arrange(int contents, SpecialOfferSprites sprites, bool isFirst)
    {
        _rays.Shown = _firstBuy.Shown = isFirst;
        _buy.Shown = !isFirst;
        // LieWide gives neither portrait nor finger a place, so both must be hidden in a wide
        // window.
        _portrait.Shown = _finger.Shown = isFirst && ScreenManager.IsPortrait;
        // Whole-number division rounds the rows up before the height is applied: 4 contents give 7
        // / 4 = 1 row and 240, 5 give 8 / 4 = 2 rows and 480, none give 0.
        float rows = (contents + InRow - 1) / InRow * RowHeight;
        if (ScreenManager.IsPortrait) StandUpright(rows, sprites, isFirst);
        else LieWide(rows);
    }

    /// <summary>What is in it at the left, and how to get it at the right.</summary>
    private void LieWide(float rows)
    {
        const float top = 114;
        _header.At(56, 38, 680, 70);
        PlaceContents(top, ContentPitch);
        _restriction.Centered().AtRight(Inset, top, SideWidth, 46);
        _available.Centered().AtRight(Inset, 162, SideWidth, 40);
        _firstBuy.Text!.Size = Sizes.Button;
        _firstBuy.AtRight(Inset, 218, SideWidth, 120);
        _buy.AtRight(Inset, 228, SideWidth, 100);
        _rays.AtRight(-336, -296, 1100, 1100);
        PlaceStars(top: 44);
        // One row of contents makes a card of 114 + 240 + 46 = 400.
        this.High(top + rows + Foot);
    }

    /// <summary>The dealer beside the title, then what is in it, then the button that he points at.</summary>
    private void StandUpright(float rows, SpecialOfferSprites sprites, bool hasDealer)
    {
        // With the dealer, the texts start to the right of his picture and the contents below him,
        // at 330. Without him the texts move to the left edge and the contents up to 180.
        float left = hasDealer ? Inset + sprites.DealerSize.X + Gap.Section : Inset + Gap.Sign, top = hasDealer ? 330 : 180;
        _portrait.At(Inset, Inset, sprites.DealerSize.X + 24, sprites.DealerSize.Y + 24);
        _eyes.At(sprites.EyePosition.X, sprites.EyePosition.Y, sprites.EyeSize.X, sprites.EyeSize.Y);
        _header.Wraps = hasDealer;
        _header.At(left, hasDealer ? 56 : 40, 770 - left, hasDealer ? 150 : 70);
        _restriction.At(left, hasDealer ? 212 : 112, 350, 46);
        _available.At(hasDealer ? left : 430, hasDealer ? 262 : 115, 340, 40);
        PlaceContents(top, UprightPitch);
        // The two buttons differ in height but share a centre line: 120 / 2 and 10 + 100 / 2 both
        // end 60 below the contents. LieWide keeps the same rule with 218 and 228.
        _firstBuy.At(190, top + rows, 440, 120);
        _buy.At(190, top + rows + 10, 440, 100);
        _finger.At(620, top + rows - 44, 170, 170);
        _rays.At(-140, top + rows - 490, 1100, 1100);
        PlaceStars(top: hasDealer ? 200 : 36);
        this.High(top + rows + 120 + Foot);
    }

    private void PlaceContents(float top, float pitch)
    {
        // The remainder gives the column and the whole-number quotient the row. Tile 5 at a pitch
        // of 174 stands in column 1 of row 1, at 46 + 174 = 220 and top + 240.
        foreach (var (i, content) in _offerContent.Index())
            content.At(Inset + i % InRow * pitch, top + i / InRow * RowHeight, SpecialOfferContent.Size, RowHeight);
    }

    private void PlaceStars(float top)
    {
        // The remainder scatters the stars in height: the four get 0, 23, 6 and 29 below top,
        // while each stands 34 further from the right edge.
        foreach (var (i, star) in _stars.Index()) star.AtRight(Inset + i * 34, top + i * 23 % 40, 44, 44);
    }

    /// <summary>The rays turn, the stars twinkle and the finger taps.</summary>
    private sealed class Shine(SpecialOfferItem card) : Component, IFrameStep
    {
        private const float DegreesPerSecond = 5, StarSpeed = 0.75f, Tap = 0.08f;

        public void Frame()
        {
            float time = (float)Clock.GameTime;
            // At 5 degrees a second a full turn takes 72 seconds.
            card._rays.Rect.Turn = time * DegreesPerSecond;
            card._finger.Rect.Scale = new(1 + Tap * Wave.Hop(3));
            ImageExtensions.AnimateStars(card._stars, time * StarSpeed);
        }
    }
}
