/*
 * Shows a potion with its name and a warning, and on a click or a confirming key executes the
 * command that removes it and closes; OnOpenScreen fills the layout from Properties.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks before a potion is poured away that still works.</summary>
public sealed class RemovePotionDialog : AHZScreen<RemovePotionDialogProperties>
{
    private readonly Showcase _potion = new();
    private readonly Ribbon _name = new();
    private readonly Paragraph _text = new();
    private readonly MainButton _pourAway = new("potion_pour_away") { Destroys = true };

    public override ScreenType Type => ScreenType.RemovePotionDialog;

    protected override Node BuildLayout() => Dialog.Small(_name, [_text],
        new WoodButton("cancel").OnClick(OnCloseClicked), _pourAway.OnClick(OnRemoveClicked)).About(_potion);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        string[] values = PlayerIconBar.Describe(Properties.Potion);
        _name.Text.Text = values[0];
        ItemSprites.LoadItem(_potion.Thing, new ItemIdentifier(ItemType.Potion, Properties.Potion.RawType));
        // The described values, name included, come first among the arguments, and the warning
        // follows as the last.
        _text.Text = LocaProvider.Localize("potion_pour_away_text", [.. values, LocaProvider.Localize("kill_potion_text")]);
        // A second quick Return was meant for the potion.
        if (GameLoop.Current.Focus.IsVisible) _pourAway.HoldKeys();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_pourAway)) OnRemoveClicked();
    }

    private void OnRemoveClicked()
    {
        // Properties.Index counts from 0 and the command from 1, so the first potion is sent as 1.
        // The dialog closes without looking at a result.
        new PlayerRemovePotionCommand(Properties.Index + 1).Execute();
        OnCloseClicked();
    }
}
