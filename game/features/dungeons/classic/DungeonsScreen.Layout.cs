namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsScreen
{
    private readonly Image _place = new();
    private readonly WorldMap _map = new();
    private readonly Signboard _name = new(Sign.Dungeons);
    private readonly DungeonConditionTooltip _conditionTooltip = new();
    private readonly Image _fog = new(Artwork.Part("gradient_both")) { Color = new SKColor(190, 190, 220, 120) };

    /// <summary>The map at the left; the dungeon that is chosen on it opens beside it.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        foreach (var button in _map.Buttons)
        {
            button.OnClick(() => OnDungeonClicked(button.Type));
            button.LockLookedAt += LookAtLock;
        }
        return new Stage(
            new Backdrop(_place.Fill()) { Shade = 0.45f },
            _map.OnColumns(0, 6), _fog.At(640, 192, 868, 1168).Hidden(), _name,
            new Tool(Sign.Town).Tip("dungeon_town_portal").OnClick(OnTownPortalClicked).At(2304, 40),
            new ExitButton().OnClick(OnCloseClicked),
            _conditionTooltip);
    }
}
