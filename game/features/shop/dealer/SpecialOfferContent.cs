/*
 * Builds one tile of an offer card: a clickable medallion with its picture and glow, a plate with
 * the amount, and a further payout figure underneath. The constructor lays out the parts and
 * registers the glow once. SetContent then only swaps pictures, colour and texts, so one tile can
 * be filled again for another offer.
 */
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of the things in a special offer, on a medallion with its amount.</summary>
internal sealed class SpecialOfferContent : Component
{
    public const float Size = 170;

    /// <summary>
    /// A tile's glow is offset by its index times 0.25, so tiles 0, 1 and 2 get 0, 0.25 and 0.5 and
    /// do not glow in step.
    /// </summary>
    private const float Swell = 0.03f, PhaseApart = 0.25f;
    private const int GlowStepsPerSecond = 10;

    private readonly Image _background = new() { TakesHits = true }, _picture = new(), _light = new(Artwork.Particle("glow"));
    private readonly ImageGlow _glow = new() { Factor = 0.5f, VerticalShift = 0.3f };
    private readonly Caption _amount = new("", 34);
    private readonly StruckAmount _noBonusPayout = new(Dye.Ochre);
    private readonly ToolTip _tooltip = new();

    public SpecialOfferContent(Action onClick)
    {
        var medallion = new Hotspot().OnClick(onClick);
        medallion.Node.Add(_tooltip);
        medallion.Node.Add(new Temptation(_picture, Swell));
        Pace.Add(_light.Node, GlowStepsPerSecond, _glow);
        this.With(
            medallion.At(0, 0, Size, Size).With(_background.Fill(), _light.Fill(14), _picture.At(21, 12, 128, 128)),
            Artwork.Frame("plate").At(2, 144, Size - 4, 56).With(_amount.Fill(12, 0, 12, 2)),
            _noBonusPayout.At(25, 202, 120, 36));
    }

    /// <param name="withoutBonus">What there would be of it without the sale.</param>
    public void SetContent(OfferContent content, int? withoutBonus, SKColorF glowColor, SpecialOfferIcons icons, int index)
    {
        (_background.Sprite, _picture.Sprite) = (icons.ContentBackground, icons.GetIcon(content.Type, content.Amount));
        (_light.Color, _glow.PhaseOffset) = (glowColor, index * PhaseApart);
        _amount.Text = IAPIconHelper.GetContentLabel(content);
        _noBonusPayout.Show(withoutBonus);
        // The text is made when the tooltip asks for it, from the content captured here, so each
        // refill must replace this function too.
        _tooltip.GetText = () => IAPLocaHelper.GetOfferContentTooltip(content.Type, content.Amount);
    }
}
