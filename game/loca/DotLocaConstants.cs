namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The ids of the texts that the screens of the legendary dungeon show. <see cref="DotLocaHelper"/> knows those of gems and buffs.</summary>
public static class DotLocaConstants
{
    public const string ADVANTAGE_LOCA = "advantage";
    public const string DISADVANTAGE_LOCA = "disadvantage";
    public const string GOF_SELECT_LOCA = "gof_select";
    public const string DOT_DEBUFF_MONSTER_LOCA = "dot_debuff_monster";
    public const string DOT_SHOP_NAME_LOCA = "dot_shop_name";
    public const string DOT_MODE_SELECTION_TEXT = "dot_mode_selection_text";
    public const string ULTIMATE_MODE_NAME = "ultimate_mode_name";
    public const string DOT_REWARD_TEXT = "dot_reward_text";
    public const string DOT_MULTI_REWARD_TEXT = "dot_multi_reward_text";
    public const string DOT_ENTER = "dot_enter";
}
