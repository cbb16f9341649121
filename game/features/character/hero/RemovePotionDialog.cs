namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks before a potion is poured away that still works.</summary>
public sealed class RemovePotionDialog : AHZScreen<RemovePotionDialogProperties>
{
    private readonly Image _potion = new() { PreserveAspect = true };
    private readonly Ribbon _name = new();
    private readonly Paragraph _text = new("", 36);

    public override ScreenType Type => ScreenType.RemovePotionDialog;

    protected override Node BuildLayout() => Dialog.Small(new Parchment(
        _name.At(154, -44, 640, 104), new Tool(Sign.Close).At(874, -30).OnClick(OnCloseClicked),
        _potion.At(80, 120, 200, 200), _text.At(310, 120, 560, 240),
        new WoodButton("cancel").At(74, 396, 370, 100).OnClick(OnCloseClicked),
        new MainButton("potion_pour_away").At(494, 384, 380, 120).OnClick(PourAway)));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        string[] values = PlayerIconBar.Describe(Properties.Potion);
        _name.Text.Text = values[0];
        ItemSprites.LoadItem(_potion, new ItemIdentifier(ItemType.Potion, Properties.Potion.RawType));
        _text.Text = LocaProvider.Localize("potion_pour_away_text", [.. values, LocaProvider.Localize("kill_potion_text")]);
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) PourAway();
    }

    private void PourAway()
    {
        new PlayerRemovePotionCommand(Properties.Index + 1).Execute();
        OnCloseClicked();
    }
}
