namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The attributes beside what follows from them, above it on a whole page, or above it on half a page.</summary>
internal enum StatsShape { Block, Page, Column }

/// <summary>All numbers of a fighter. The player can buy points of his own attributes here.</summary>
internal sealed class StatsView : Component
{
    // Beside each other, the attributes need more of the width, for their prices.
    private const float Half = 424, Wider = 466, Whole = 856, Rim = 4, Between = 8, LowTray = 6 * StatRow.Low + 2 * Rim;

    private readonly PlayerStatsComponent _primary;
    private readonly PlayerSecondaryStatsComponent _secondary;

    public StatsView(StatsShape shape = StatsShape.Block)
    {
        var (width, rowHeight) = shape switch { StatsShape.Page => (Whole, 94), StatsShape.Column => (Half, 78), _ => (Wider, StatRow.Low) };
        float armorHeight = shape == StatsShape.Column ? rowHeight : StatRow.Low, height = 5 * rowHeight + armorHeight + 2 * Rim;
        var (left, top) = shape == StatsShape.Block ? (width + Between, 0f) : (0, height + Between);
        _primary = new PlayerStatsComponent(width, rowHeight, armorHeight, IncreaseAttribute);
        float secondWidth = shape == StatsShape.Block ? Whole - left : width;
        _secondary = new PlayerSecondaryStatsComponent(secondWidth);
        this.Sized(left + secondWidth, top + LowTray).With(
            new Tray(_primary.Fill(0, Rim, 0, Rim)).At(0, 0, width, height),
            new Tray(_secondary.Fill(0, Rim, 0, Rim)).At(left, top, secondWidth, LowTray));
    }

    /// <summary>Only the own hero in the own mode can buy.</summary>
    public CharacterScreenMode Mode { get; set; }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    private IEnumerable<StatRow> Rows => _primary.Rows.Concat(_secondary.Rows);

    /// <summary>Lights what is better here than there. Heroes of other callings have other rows.</summary>
    public void CompareWith(StatsView other)
    {
        foreach (var row in Rows) row.IsBetter = other.Rows.Any(rival => rival.TextID == row.TextID && row.Number > rival.Number);
    }

    /// <param name="companion">Shown in his place, if he has that one.</param>
    public void SetStats(Player player, CompanionType companion = CompanionType.None)
    {
        if (PlayerHelper.GetCompanion(Model, companion) is { } helper) SetStats(helper);
        else if (companion == CompanionType.Doll && PlayerHelper.GetDoll(Model) is { } doll) SetStatsDoll(doll, player);
        else
        {
            SetAttributeButtons(Mode == CharacterScreenMode.Own && player == Model.Players.Own);
            _primary.SetStats(player);
            _primary.SetTotalArmor(player.Character.Class, player.Stats.Armor);
            _secondary.SetSecondaryStats(player);
        }
    }

    public void SetStats(Companion companion)
    {
        SetAttributeButtons(false);
        _primary.SetStats(companion);
        _primary.SetTotalArmor(Class.None, companion.Stats.Armor);
        _secondary.SetSecondaryStats(companion);
    }

    public void SetStats(Pet pet)
    {
        SetAttributeButtons(false);
        _primary.SetStats(pet);
        _primary.SetTotalArmor(Class.None, pet.Armor);
        _secondary.SetSecondaryStats(pet);
    }

    public void SetStatsDoll(Doll doll, Player player)
    {
        SetAttributeButtons(false);
        _primary.SetStats(doll, player);
        _primary.SetTotalArmor(player.Character.Class, doll.GetArmorValue);
        _secondary.SetDollSecondaryStats(doll, player);
    }

    /// <summary>Every point costs more than the last.</summary>
    private void SetAttributeButtons(bool isOffered)
    {
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++)
        {
            int price = PriceCalculations.CalculateAttributeBoostPrice(Model.Players.Own.AttributeBought[(int)type]);
            bool canPay = Model.Ressources.HasEnoughMoney(price, 0);
            _primary[type].Offer(isOffered, canPay, price);
        }
    }

    private void IncreaseAttribute(AttributeType type) =>
        new PlayerIncreaseAttributeCommand(type, () => Celebrate(_primary[type].Plus), OnError).Execute();

    private void OnError(Response response)
    {
        if (response.ErrorMessage != "need more gold") return;
        response.ErrorHandled = true;
        var place = ScreenManager.IsPortrait ? FloatingTextManager.Center : Node;
        FloatingTextManager.CreateLocalized(place, "floating_error_need_more_gold")?.Text.Color = ColorProvider.FontColors.Red;
    }

    private static void Celebrate(Tool button)
    {
        for (int i = 0; i < 2; i++)
            UIParticleManager.SpawnRisingSparkle(button, button.Rect.WorldPosition + Scatter.Around(0.2f, 0.2f) * UIParticleManager.World);
    }
}
