namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The server has refused a price in mushrooms, and the dealer is one click away.</summary>
public sealed class NotEnoughMushroomsDialogScreen : AHZScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.NEMDialog;

    protected override Node BuildLayout() => Dialog.Small("error_need_more_coins_title", [new Paragraph("stable_no_mushrooms")],
        new WoodButton("cancel").OnClick(OnCloseClicked), new MainButton("stable_to_dealer", Sign.Dealer).OnClick(ToDealer)).About(Sign.Mushroom);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }
    public override void OnOpenScreen() { }

    private void ToDealer()
    {
        Close();
        new OpenDealerCommand().Execute();
    }
}
