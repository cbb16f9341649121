/*
 * Builds the dialog with the list of regions beside the list of its worlds, the name of the chosen
 * world above them and two buttons below. Selecting in either list calls the handlers in the other
 * half of the class, which also sets the height through FitLists.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WorldSelectScreen
{
    private const int MostRows = 5;

    private readonly RowList<PictureRow> _regionList = new(makesRoomForRail: true), _worldList = new(makesRoomForRail: true);
    private readonly Line _regionRows = new(), _worldRows = new();
    private readonly Caption _name = new Caption("", Sizes.Ribbon).ToLeft();
    private readonly Paragraph _opening = new();

    protected override Node BuildLayout()
    {
        _regionList.OnItemSelected.Bind(OnCountryChanged);
        _worldList.OnItemSelected.Bind(OnServerChanged);
        return Dialog.Middle("world_select_title",
            [
                new Column(_name.High(60), _opening).Apart(Gap.Sign),
                new Columns(
                    new Section("world_select_region", new Tray().Holding(_regionRows.With(_regionList.Grows()))),
                    new Section("game_world", new Tray().Holding(_worldRows.With(_worldList.Grows()))))
            ],
            new WoodButton("cancel").OnClick(OnCloseClicked),
            new MainButton("world_select_ok").OnClick(OnOkClicked)).About(new Showcase(Sign.Town));
    }

    private void FitLists(int rows)
    {
        // Both lists get the same height, so the two columns match: 0 rows still take the room of
        // 1, 3 take 3, and 8 take 5.
        float height = Math.Clamp(rows, 1, MostRows) * PictureRow.Pitch;
        _regionRows.High(height);
        _worldRows.High(height);
    }
}
