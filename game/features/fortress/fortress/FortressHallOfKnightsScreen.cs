namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The knights of the fortress, who make the whole guild stronger.</summary>
public sealed class FortressHallOfKnightsScreen : AHZScreen<NullScreenProperties>
{
    private readonly Paragraph _text = new("", 36);
    private readonly Caption _level = new("", 96);
    private readonly MainButton _upgrade = new("improve"), _close = new("ok");

    public override ScreenType Type => ScreenType.HallOfKnightsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override Node BuildLayout() => Dialog.Middle(new Panel(
        new Ribbon("fort_open_hall", Dye.Royal).At(205, -44, 700, 104), new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        new Tray(new Icon(Sign.Soldier, 300).At(50, 40), _level.At(50, 350, 300, 110)).At(50, 84, 400, 488),
        new Scroller(_text).At(490, 96, 550, 470),
        _upgrade.OnClick(OnHallOfKnightsUpgradeClicked).At(560, 594, 500, 120), _close.OnClick(OnCloseClicked).At(560, 594, 500, 120))).OfScene();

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
        var (price, own) = (Fortress.HallOfKnightsUpgradePrice, GameModel.Ressources);
        string level = Fortress.HallOfKnightsLevel.ToNumberString();
        string guild = GameModel.Guilds is { HasOwnGuild: true, Own: { } ours }
            ? LocaProvider.Localize("knights_guild_level", ours.HallOfKnightsLevel.ToNumberString())
            : LocaProvider.Localize("knights_no_guild_hint");
        _level.Text = level;
        _upgrade.Show("improve", "");
        _upgrade.Shown = Fortress.CanUpgradeHallOfKnights;
        _close.Shown = !Fortress.CanUpgradeHallOfKnights;
        _upgrade.Interactable = !IsAsking;
        _text.Text = !Fortress.CanImproveHall && !Fortress.HallOfKnightsUpgradeAvailable
            ? LocaProvider.Localize("knights_text_maxed_out", level, guild)
            : LocaProvider.Localize(Fortress.CanImproveHall ? "knights_text_can_improve" : "knights_text_fort_level_too_low",
                ResourceLocaHelper.ToCostNumberString(price.Wood, own.Wood >= price.Wood),
                ResourceLocaHelper.ToCostNumberString(price.Stone, own.Stone >= price.Stone),
                level, guild, (Fortress.HallOfKnightsLevel + 1).ToNumberString());
    }

    private void OnHallOfKnightsUpgradeClicked() => Ask(new FortressHallOfKnightUpgradeCommand());
}
