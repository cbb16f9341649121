namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The knights of the fortress, who make the whole guild stronger.</summary>
public sealed class FortressHallOfKnightsScreen : AHZScreen<NullScreenProperties>
{
    // Knights wear the armour of soldiers who have learnt this much.
    private const int KnightLevel = 240;

    private readonly Showcase _knight = new(Dye.Royal);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Paragraph _text = new();
    private readonly CostTrays _costs = new();
    private readonly Section _bill;
    private readonly MainButton _upgrade = new("improve"), _close = new("ok");

    public FortressHallOfKnightsScreen() => _bill = new Section("", _costs);

    public override ScreenType Type => ScreenType.HallOfKnightsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override Node BuildLayout() => Dialog.Middle("fort_open_hall", [_text, _bill],
        _upgrade.OnClick(OnHallOfKnightsUpgradeClicked), _close.OnClick(OnCloseClicked)).About(_knight.With(_level.At(20, 20))).OfScene();

    protected override void RegisterEvents()
    {
        Fortress.Register(UpdateUI);
        GameModel.Ressources.Register(UpdateUI);
    }

    protected override void UnregisterEvents()
    {
        Fortress.Unregister(UpdateUI);
        GameModel.Ressources.Unregister(UpdateUI);
    }

    public override void OnOpenScreen() => UpdateUI();

    protected override void OnAskingChanged() => UpdateUI();

    private void UpdateUI()
    {
        var price = Fortress.HallOfKnightsUpgradePrice;
        string level = Fortress.HallOfKnightsLevel.ToNumberString();
        string guild = GameModel.Guilds is { HasOwnGuild: true, Own: { } ours }
            ? LocaProvider.Localize("knights_guild_level", ours.HallOfKnightsLevel.ToNumberString())
            : LocaProvider.Localize("knights_no_guild_hint");
        _level.Text = level;
        _upgrade.Show("improve", "");
        _upgrade.Shown = Fortress.CanUpgradeHallOfKnights;
        _close.Shown = !Fortress.CanUpgradeHallOfKnights;
        _upgrade.Interactable = !IsAsking;
        _bill.Shown = Fortress.CanImproveHall || Fortress.HallOfKnightsUpgradeAvailable;
        _bill.Heading.Text = LocaProvider.Localize("knights_next_costs", (Fortress.HallOfKnightsLevel + 1).ToNumberString());
        _costs.Price = Price.Wood(price.Wood) + Price.Stone(price.Stone);
        _text.Text = LocaProvider.Localize(!_bill.Shown ? "knights_text_maxed_out"
            : Fortress.CanImproveHall ? "knights_text_can_improve" : "knights_text_fort_level_too_low", level, guild);
        MonsterSprites.Load(_knight.Thing, UnitPictures.Of(UnitType.Soldier, KnightLevel));
    }

    private void OnHallOfKnightsUpgradeClicked() => Ask(new FortressHallOfKnightUpgradeCommand());
}
