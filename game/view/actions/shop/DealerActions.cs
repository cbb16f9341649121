namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Sells mushrooms for money.</summary>
public sealed class OpenDealerCommand : AUIAction
{
    /// <summary>Since the player came; his button need not call any more.</summary>
    public static bool HasBeenExecutedThisSession { get; set; }

    protected override void DoExecute()
    {
        if (GameModel.Server.IsPublicBeta)
        {
            var texts = new DialogScreenProperties { Title = GameModel.Config?.beta_no_dealer_title, Message = GameModel.Config?.beta_no_dealer };
            new OpenDialogAction(texts, PopupType.Automatic).Execute();
            return;
        }
        HasBeenExecutedThisSession = true;
        Open(ScreenType.InAppPurchase, NullScreenProperties.Properties, ScreenPosition.Left);
    }
}
