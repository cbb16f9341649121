namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All numbers of a fighter. The player can buy points of his own attributes here.</summary>
internal sealed class StatsView : Component
{
    private readonly PlayerStatsComponent _primary;
    private readonly PlayerSecondaryStatsComponent _secondary = new();

    public StatsView()
    {
        _primary = new PlayerStatsComponent(IncreaseAttribute);
        this.With(new Tray(_primary.Fill(0, 4, 0, 4)).At(0, 0, 424, 320), new Tray(_secondary.Fill(0, 4, 0, 4)).At(432, 0, 424, 320)).Sized(856, 320);
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <param name="canBuy">The player looks at himself.</param>
    public void SetStats(Player player, bool canBuy)
    {
        OfferPoints(canBuy && player == Model.Players.Own);
        _primary.SetStats(player);
        _primary.SetTotalArmor(player.Character.Class, player.Stats.Armor);
        _secondary.SetSecondaryStats(player);
    }

    public void SetStats(Companion companion)
    {
        OfferPoints(false);
        _primary.SetStats(companion);
        _primary.SetTotalArmor(Class.None, companion.Stats.Armor);
        _secondary.SetSecondaryStats(companion);
    }

    public void SetStats(Pet pet)
    {
        OfferPoints(false);
        _primary.SetStats(pet);
        _primary.SetTotalArmor(Class.None, pet.Armor);
        _secondary.SetSecondaryStats(pet);
    }

    public void SetStatsDoll(Doll doll, Player player)
    {
        OfferPoints(false);
        _primary.SetStats(doll, player);
        _primary.SetTotalArmor(player.Character.Class, doll.GetArmorValue);
        _secondary.SetDollSecondaryStats(doll, player);
    }

    /// <summary>Every point costs more than the last.</summary>
    public void OfferPoints(bool isOffered)
    {
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++)
        {
            int price = PriceCalculations.CalculateAttributeBoostPrice(Model.Players.Own.AttributeBought[(int)type]);
            bool canPay = Model.Ressources.HasEnoughMoney(price, 0);
            _primary[type].Offer(isOffered, canPay,
                LocaProvider.Localize("character_buy_point", ResourceLocaHelper.ToGoldCostNumberString(price, canPay)));
        }
    }

    private void IncreaseAttribute(AttributeType type) => new PlayerIncreaseAttributeCommand(type, () => Celebrate(_primary[type].Plus), response =>
    {
        if (response.ErrorMessage != "need more gold") return;
        response.ErrorHandled = true;
        FloatingTextManager.CreateLocalized(this, "floating_error_need_more_gold")?.Text.Color = ColorProvider.FontColors.Red;
    }).Execute();

    private static void Celebrate(Tool button)
    {
        for (int i = 0; i < 2; i++)
            UIParticleManager.SpawnRisingSparkle(button, button.Rect.WorldPosition + Scatter.Around(0.2f, 0.2f) * UIParticleManager.World);
    }
}
