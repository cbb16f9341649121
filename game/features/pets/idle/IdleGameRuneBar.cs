namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The runes that the player owns. The bar fills once up to the first thousand, and then by the number of digits.</summary>
/// <param name="locaRuneInfo1">The tooltip below a thousand; the other one follows.</param>
public sealed class IdleGameRuneBar(string locaRuneInfo1, string locaRuneInfo2) : Component
{
    private readonly Bar _progressBar = new(Dye.Denim);

    public bool IsAboveStartThreshold => RunesAmount >= ArenaManager.EnchantmentStartThreshold;

    public bool IsAboveEndgameThreshold => RunesAmount >= ArenaManager.EndgameThreshold;

    public double CurrentBarMax => IsAboveStartThreshold ? ArenaManager.RunesAbsoluteMax : ArenaManager.EnchantmentStartThreshold;

    public float Share => (float)(IsAboveStartThreshold ? Math.Log10(RunesAmount) / Math.Log10(CurrentBarMax) : RunesAmount / CurrentBarMax);

    public double RunesAmount
    {
        get;
        set
        {
            field = value;
            this.Tip(IsAboveStartThreshold ? locaRuneInfo2 : locaRuneInfo1);
            (_progressBar.Value, _progressBar.Liquid) = (Share, IsAboveEndgameThreshold ? Dye.Plum : Dye.Denim);
            _progressBar.Text.Text = ResourceLocaHelper.LocalizeHugeNumber(value);
        }
    }

    protected override void OnCreated()
    {
        this.With(_progressBar.Fill(30, 12, 0, 12), new Image(BandSprites.Rune).At(-8, 2, 84, 84));
        _progressBar.Text.Fill(60, 0, 44, 2);
    }
}
