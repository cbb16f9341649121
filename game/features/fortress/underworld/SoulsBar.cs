namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The souls of the player. It turns red when there is no room for more.</summary>
internal sealed class SoulsBar() : ResourceBar(Sign.Soul, Dye.Teal)
{
    private bool IsFull => Amount >= Max;

    protected override SKColor? GetLiquid() => IsFull ? Dye.Brick : null;

    protected override string GetToolTipText() =>
        $"{Artwork.InText(Sign.Soul)} {LocaProvider.Localize("item_type_12_pic_019").MakeWhite()}\n"
        + (IsFull ? GetAmountText().MakeRed() : GetAmountText());
}
