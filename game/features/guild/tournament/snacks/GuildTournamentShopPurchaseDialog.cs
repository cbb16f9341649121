/*
 * Fills the dialog that asks before a tournament snack is bought. BuildBody arranges the parts,
 * and OnOpenScreen writes the snack from Properties into them, so each opening shows its own
 * snack. Whether the warning appears is decided by whoever opens the dialog; it is not worked out
 * here.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed class GuildTournamentShopPurchaseDialogProperties : DialogScreenProperties
{
    /// <summary>
    /// OnOpenScreen reads the snack from this straight away, so it has to be set by whoever opens
    /// the dialog.
    /// </summary>
    public GuildTournamentSnackPurchaseData PurchaseData { get; init; }
    /// <summary>Another snack is still being eaten.</summary>
    public bool ShowWarningText { get; init; }
}

/// <summary>Asks before a snack is bought, and warns when another one is still being eaten.</summary>
public sealed class GuildTournamentShopPurchaseDialog : ADialogScreen<GuildTournamentShopPurchaseDialogProperties>
{
    private const float SlotSize = 140;

    private readonly SlotFrame _snackImage = new(SlotSize);
    private readonly ToolTip _snackToolTip = new();
    private readonly Note _snackAmount = new();
    private readonly Paragraph _effect = new("", Sizes.Note);
    private readonly Hindrance _warningText = new();

    public override ScreenType Type => ScreenType.GuildTournamentShopPurchaseDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        var snack = Properties.PurchaseData.Snack;
        // If the snack sprites are not loaded, the slot gets null and the rest is still filled in.
        _snackImage.Thing = ContentManager.GetContent<GTSnackSprites>()?.GetSprite(snack.Type);
        _snackImage.Rarity = snack.IsEpic ? Rarity.Epic : Rarity.Plain;
        GuildTournamentTools.UpdateSnackMaterial(snack, _snackImage.Picture);
        _snackAmount.Text = GuildTournamentLocaHelper.LocalizeFights(snack.Amount);
        _effect.Text = GuildTournamentSnackTooltipHelper.GetDescriptionText(
            snack, GameModel.Players.Own, GuildTournamentSnackTooltipHelper.GetConversionValues(snack));
        // Built when the tooltip is asked for, from the snack of this opening.
        _snackToolTip.GetText = () => GuildTournamentSnackTooltipHelper.GetSnackTooltip(snack, isInActiveSnackSlot: false);
        // Written in both cases, so that a warning from an earlier opening does not remain.
        _warningText.Text = Properties.ShowWarningText ? LocaProvider.Localize("gt_shop_purchase_dialog_warning_text") : "";
    }

    protected override Node[] BuildBody(Scroller words)
    {
        _snackImage.Node.Add(_snackToolTip);
        var snack = new Line(_snackImage.Wide(SlotSize).High(SlotSize), new Column(words, _snackAmount).Apart(0).Grows());
        return [new Column(snack, _effect), _warningText];
    }
}
