namespace VantorGames.HarnockAndZindle.View;

public static class PetViewExtensions
{
    /// <summary>A value that the pack raises has the colour of one that equipment raises.</summary>
    public static SKColorF GetAttributeColor(int packBonus) =>
        packBonus != 0 ? ColorProvider.FontColors.EquipmentBoost : ColorProvider.FontColors.Default;
}
