/*
 * Holds the widgets of the building dialog and ties the buttons to their click handlers.
 * BuildLayout gives them to the sheet, which arranges them; their words, and which of them are
 * shown, are left to SetText and Follow.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ABuildingInfoScreen<T>
{
    private readonly BuildingSheet _sheet = new();
    private readonly EffectsTray _effects = new();
    private readonly Label _maxedOut = new Label("maximum_level_reached", Sizes.Heading) { Role = Role.Link }.Centered();
    private readonly WoodButton _cancelButton = new("fort_stop_building") { Destroys = true };
    private readonly MainButton _buildButton = new(), _finishButton = new(), _closeButton = new("building_close");
    private readonly Section _capabilities;

    /// <summary>
    /// Set here because a field initializer cannot read _effects, another instance field.
    /// </summary>
    protected ABuildingInfoScreen() => _capabilities = new Section("building_capabilities", _effects);

    /// <summary>What this one building offers besides growing. It is hidden unless <see cref="SetOwnButton"/> shows it.</summary>
    protected WoodButton OwnButton { get; } = new();

    /// <summary>
    /// The first button goes under the picture, the others into one row in this order, where each
    /// MainButton among them gets flexible width.
    /// </summary>
    protected override Node BuildLayout() => _sheet.Build(new Column(_capabilities, _maxedOut).Apart(Gap.Section),
        OwnButton.OnClick(OnOwnButtonClicked), _cancelButton.OnClick(OnStopBuildClicked), _buildButton.OnClick(OnBuildClicked),
        _finishButton.OnClick(OnFinishBuildClicked), _closeButton.OnClick(OnCloseClicked));
}
