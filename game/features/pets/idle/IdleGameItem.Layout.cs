/*
 * Lays out a player with his desk and holds the small drawing steps that his progress calls for.
 * The constructor builds either the figure alone or the figure with board, bars and button, and
 * UpdateProgress and UpdateEffects fill these in later. Frame passes the share of the running
 * piece to ShowCycleShare and moves the stripes of a speeded-up player; a newly begun piece
 * scatters notes over his head. The fields of the desk exist even for a player without one, so
 * code that sets them need not ask which kind it has.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

public partial class IdleGameItem
{
    /// <summary>How much of it stands on the floor; the desk hangs below.</summary>
    public const float AboveFloor = 300;

    private const float Figure = 316, Inset = 28, BarSteps = 200, StripeWidth = 48;

    private static readonly SKColor Platinum = new(0xFF9CB4C4);

    private readonly Musician _musician = new();
    private readonly Caption _name = new Caption("", Sizes.SmallButton) { OnlyFirstPart = true }.ToLeft();
    private readonly Group _hired = new();
    private readonly Note _availableFor = new Note("idle_game_not_hired").Centered();
    private readonly Badge _levelText = new(Dye.Denim);
    private readonly Image _levelProgress = new() { Color = Dye.Ochre, Kind = ImageKind.Filled };
    private readonly SmallBar _cycleProgress = new(Dye.Teal) { FollowsAtOnce = true };
    private readonly Caption _moneyRateText = new Caption("", Sizes.Number).ToLeft(), _timeText = new Caption("", Sizes.Number).ToRight();
    private readonly RawImage _speedOverlay = new() { Texture = Artwork.Part("bar_ghost").Texture, Color = SKColors.White.WithAlpha(110) };
    // A price that is too dear has to be read, too.
    private readonly DeskButton _increaseButton = new() { NoChildDisabledState = true };
    private readonly ToolTip _iconsTooltip = new(), _priceTooltip = new(), _levelTooltip = new() { ToolTipTextID = "idle_game_level_info" };

    public IdleGameItem() : this(hasDesk: true) { }

    protected IdleGameItem(bool hasDesk)
    {
        _musician.Node.Add(_iconsTooltip);
        // The figure's tooltip is added before this branch, so a player without a desk has it,
        // too.
        if (!hasDesk)
        {
            this.With(_musician.Fill());
            return;
        }
        var (width, buttonHeight) = ScreenManager.IsPortrait ? (420f, 92f) : (364f, 80f);
        // The 160 are what the button leaves free: 136 above it and 24 below. In a wide window the
        // desk is 160 + 80 = 240 high, and inner is 364 - 56 = 308.
        float inner = width - 2 * Inset, deskHeight = 160 + buttonHeight;
        // A function and not a text, so the price is worked out with the Index and Multiplier of
        // the moment when the tip asks.
        _priceTooltip.GetText = () => ResourceLocaHelper.LocalizeNotesIconFirst(Manager.Price(Index, Multiplier));
        _levelText.Rect.Pivot = new(1, 0.5f);
        _levelText.Node.Add(_levelTooltip);
        _increaseButton.Node.Add(_priceTooltip);
        // One texture to 48 units, so 308 / 48 gives about 6.4 stripes across. The 28 are the
        // hotspot's height of 48 less the margin of 10 on both sides.
        _speedOverlay.UvSize = new(inner / StripeWidth, 28 / StripeWidth);
        var cycle = new Hotspot { NoChildDisabledState = true }.At(Inset, 84, inner, 48).OnClick(OnTimeClicked).With(
            _cycleProgress.Fill(), _speedOverlay.Fill(10), _moneyRateText.Fill(14, 0, 100, 2), _timeText.Fill(inner - 130, 0, 16, 2));
        cycle.Node.Add(new ToolTip
        {
            GetText = () => LocaProvider.Localize("idle_game_cycle_info", ResourceLocaHelper.LocalizeNotesIconFirst(Of(Manager.MoneyPerCycle)))
        });
        // The figure's top lies at 300 - 316 + 4 = -12, so he stands out 12 above this box; his
        // lower edge is at 304, and the board begins at 308.
        this.Sized(width, AboveFloor + deskHeight).With(
            _musician.At((width - Figure) / 2, AboveFloor - Figure + 4, Figure, Figure),
            new Board(
                _name.At(Inset + 4, 24, inner - 76, 42),
                _hired.Fill().With(
                    new Image { Color = Veil.Color(0.7f) }.At(Inset + 4, 68, inner - 8, 8), _levelProgress.At(Inset + 4, 68, inner - 8, 8),
                    _levelText.At(width - Inset - 44, 10), cycle),
                _availableFor.At(Inset, 78, inner, 44),
                _increaseButton.Fill(Inset - 6, 136, Inset - 6, 24).OnClick(OnIncreaseClicked)).At(0, AboveFloor + 8, width, deskHeight));
    }

    private void SetBarStyle(Jacket jacket) => _cycleProgress.Liquid = jacket switch
    {
        Jacket.Gold => Dye.Ochre,
        Jacket.Platinum => Platinum,
        _ => Dye.Teal
    };

    /// <summary>In steps, so that a piece of an hour is not drawn anew in every frame.</summary>
    private void ShowCycleShare(float share)
    {
        // A share of 0.5037 becomes 101 / 200 = 0.505, and a piece of an hour moves the bar once
        // in 18 seconds. The clamp keeps the bar full when the time has run past the end.
        float stepped = MathF.Round(Math.Clamp(share, 0, 1) * BarSteps) / BarSteps;
        if (stepped != _cycleProgress.Value) _cycleProgress.Value = stepped;
    }

    /// <summary>
    /// Runs from 0 towards -1 twice a second. A whole texture measures 1, so the jump back to 0
    /// lands on the same pattern.
    /// </summary>
    private void MoveSpeedOverlay() => _speedOverlay.UvPosition = new(-(float)(Clock.GameTime * 2 % 1), 0);

    /// <summary>He has got through his piece.</summary>
    private void ScatterNotes()
    {
        if (!IsShown || ScreenManager.Instance?.CurrentDialog != null) return;
        var rect = _musician.Rect;
        var head = rect.LocalToWorld(rect.Center + new Vector2(0, rect.Height / 2));
        // Three notes fan out: i sends them -130, 0 and 130 sideways, with a spin of the opposite
        // sign.
        for (int i = -1; i <= 1; i++)
        {
            // If no particle is to be had, the remaining notes are given up as well.
            if (UIParticleManager.Instance?.CreateParticle(_musician.Node, head, BandSprites.Notes, false) is not { } note)
                return;
            (note.Velocity, note.RotationSpeed) = (new(i * 130 + Scatter.Around(30), Scatter.Between(110, 170)), i * -40);
            (note.Rect.SizeDelta, note.AlphaFadeoutSpeed, note.Color) = (new(54), 2.4f, SKColors.White);
            note.SetAlpha(2);
        }
    }

    /// <summary>Each desk has a main button of its own, a low one.</summary>
    private sealed class DeskButton() : WordButton("main", "", null, Sizes.SmallButton, height: 80, narrowest: 0);
}
