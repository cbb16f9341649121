/*
 * Lists the things whose runes can be swapped with the given one, and orders the swap between the
 * two places. Opening needs no request, as the partners come straight from the game model.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Swaps the runes of two things.</summary>
public sealed class BlacksmithRuneDialog() : ASmithChoiceDialog("smith_rune_title", "smith_rune_text", Blacksmith.SwitchRunesMushroomPrice)
{
    private KeyValuePair<ItemPosition, Item>[] _partners = [];

    public override ScreenType Type => ScreenType.BlacksmithRuneDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // Stored before Show, because GetResult and Order look the choice up in this array by its
        // index.
        _partners = [.. Blacksmith.FindRuneItems(GameModel, Properties.Item)];
        Show([.. _partners.Select(partner => partner.Value)], "smith_no_runes");
    }

    protected override Item GetResult(int choice) => _partners[choice].Value;
    protected override ARequest Order(int choice) =>
        new PlayerSmithSwapRunesRequest(Properties.SourceArea, Properties.SourceSlot, _partners[choice].Key.Area, _partners[choice].Key.Index);
}
