/*
 * Shows the level of the hall of knights, the guild's total and the price of the next level, and
 * sends the upgrade. OnOpenScreen sets title, picture and button caption once; UpdateUI fills in
 * the rest and runs again after each change of fortress or resources and whenever a request starts
 * or ends.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The knights of the fortress, who make the whole guild stronger.</summary>
public sealed class FortressHallOfKnightsScreen : AHZScreen<NullScreenProperties>
{
    private readonly BuildingSheet _sheet = new();
    private readonly EffectsTray _knights = new();
    private readonly MainButton _upgradeButton = new(), _closeButton = new("building_close");

    public override ScreenType Type => ScreenType.HallOfKnightsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [FortressContentHelper.HallOfKnights];

    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override Node BuildLayout() =>
        _sheet.Build(_knights, null, _upgradeButton.OnClick(OnHallOfKnightsUpgradeClicked), _closeButton.OnClick(OnCloseClicked));

    protected override void RegisterEvents()
    {
        Listen(Fortress, UpdateUI);
        // Whether the price is too dear depends on the resources, so their changes count as well.
        Listen(GameModel.Ressources, UpdateUI);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _sheet.Title.Text.TextID = "fort_open_hall";
        _sheet.Picture.Show(FortressContentHelper.HallOfKnights);
        _upgradeButton.Show("improve", "");
        UpdateUI();
    }

    /// <summary>
    /// UpdateUI locks the upgrade button while a request is under way, which keeps a second click
    /// from sending another.
    /// </summary>
    protected override void OnAskingChanged() => UpdateUI();

    private void UpdateUI()
    {
        // The hall counts as finished only when both flags are false. If an upgrade is available
        // but CanImproveHall is false, the hall is merely held up, and the hindrance below says
        // so.
        bool isMaxedOut = !Fortress.CanImproveHall && !Fortress.HallOfKnightsUpgradeAvailable;
        string next = (Fortress.HallOfKnightsLevel + 1).ToNumberString();
        string guild = GameModel.Guilds is { HasOwnGuild: true, Own: { } ours }
            ? LocaProvider.Localize("knights_guild_level", ours.HallOfKnightsLevel.ToNumberString())
            : LocaProvider.Localize("knights_no_guild_hint");
        var price = Price.Wood(Fortress.HallOfKnightsUpgradePrice.Wood) + Price.Stone(Fortress.HallOfKnightsUpgradePrice.Stone);
        _sheet.Description.TextID = isMaxedOut ? "knights_text_maxed_out" : "knights_text_can_improve";
        _knights.Show(Sign.Soldier, LocaProvider.Localize("knights_level", Fortress.HallOfKnightsLevel.ToNumberString(), guild));
        _sheet.ShowBill(LocaProvider.Localize("fort_level_costs", next), price);
        // The level is named before the cost, since more wood or stone would not help while the
        // level is too low.
        _sheet.Hindrance.Text = isMaxedOut ? ""
            : !Fortress.CanImproveHall ? LocaProvider.Localize("knights_text_fort_level_too_low", next)
            : price.IsTooDear ? LocaProvider.Localize("fort_building_hindrance_cost_too_high") : "";
        (_upgradeButton.Shown, _upgradeButton.Interactable) = (Fortress.CanUpgradeHallOfKnights, !IsAsking);
        _upgradeButton.Promise = string.Join(' ', price.Costs);
        // The close button is offered only when there is nothing left to upgrade.
        _closeButton.Shown = isMaxedOut;
    }

    private void OnHallOfKnightsUpgradeClicked() => Ask(new FortressHallOfKnightUpgradeCommand());
}
