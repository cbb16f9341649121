namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>A bet on the cups.</summary>
public abstract class AGambleCommand : AGameAction
{
    /// <summary>What the bet has brought, or nothing when it was refused or lost on the way.</summary>
    protected static long? GetResult(Response response) =>
        response.TryGetMessage("gamblecoinvalue", out var result) || response.TryGetMessage("gamblegoldvalue", out result) ? result.AsLong() : null;
}

/// <param name="value">Tenths of the player's coins, or whole gold.</param>
public sealed class TavernGambleCoinsCommand(long value, bool useAbsoluteGoldValue) : AGambleCommand
{
    public event Action<long?>? GotGambleResultEvent;

    public override bool CanExecute => base.CanExecute && Stake > 0 && Stake <= GameModel.Ressources.Coins;

    private long Stake => useAbsoluteGoldValue
        ? value * Money.SilverOfGold
        : PriceCalculations.SilverCoinDonateAmount(GameModel.Ressources.Coins, value);

    protected override void DoExecute() =>
        new PlayerGambleGoldRequest(Stake) { ResponseAction = response => GotGambleResultEvent?.Invoke(GetResult(response)) }.Execute();
}

/// <param name="mushrooms">Whoever has fewer bets all that he has.</param>
public sealed class TavernGambleMushroomsCommand(long mushrooms, bool allowMoreThanTen) : AGambleCommand
{
    private const int SafeStake = 10;

    public event Action<long?>? GotResultEvent;

    public override bool CanExecute => base.CanExecute && Stake > 0 && (Stake <= SafeStake || allowMoreThanTen);

    private long Stake => Math.Min(mushrooms, GameModel.Ressources.Mushrooms);

    protected override void DoExecute() =>
        new PlayerGambleCoinsRequest(Stake) { ResponseAction = response => GotResultEvent?.Invoke(GetResult(response)) }.Execute();
}
