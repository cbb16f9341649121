namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How full the backpack is, and the way to it for whoever must make room. Upright, it is a button of the bar.</summary>
/// <param name="source">The screen that the way back leads to.</param>
internal sealed class BackpackButton(ScreenType source)
{
    public WoodButton Button => field ??= new WoodButton("", Sign.Backpack) { Shown = !ScreenManager.IsPortrait }.OnClick(OnBackpackClicked);

    private static string Label
    {
        get
        {
            var inventory = GameModelManager.CurrentGameModel.Players.Own.OwnInventory;
            string places = $"{inventory.UsedStorageSlots}/{inventory.StorageSize}";
            return inventory.InventoryFull ? places.Colorize(ColorProvider.FontColors.Red) : places;
        }
    }

    public void Refresh() => Button.Show("dot_backpack", Label);

    public void AddTo(FramePanel frame) => frame.AddBottomButton(IconProvider.BackpackIcon, OnBackpackClicked, Label);

    private void OnBackpackClicked() =>
        new OpenCharacterCommand
        {
            ForceCharacter = true, OpenPortraitBackpack = true, SourceScreenInfo = new() { SourceScreenType = source }
        }.Execute();
}
