/*
 * Collects the reasons why a quest pays more or takes less time, as texts for tooltips. HasGold
 * and HasExperience tell whether there is anything to explain, while OfGold and OfExperience
 * deliver the texts themselves. OfTime does both at once, since its result is empty without a
 * reason. Everything is read from the model on each call, and no state is kept.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What makes the reward of a quest larger and its way shorter. The numbers of the server hold all of it but the enchantments.</summary>
internal static class QuestBonuses
{
    public static bool HasGold(GameModel model) => model.Tavern.RewardGuildGoldBonus > 0 || model.Towers.Own.CompletedLevels > 0
        || Runes(model, model.Players.Own.RuneQuestGoldBonus) > 0 || model.Tavern.IsGoldEvent
        || model.Players.Own.Inventory.IsEnchanted(ItemType.Ring);

    public static bool HasExperience(GameModel model) => model.Tavern.RewardGuildXPBonus > 0 || model.Players.Own.ScrapbookPercent > 0
        || Runes(model, model.Players.Own.RuneQuestXPBonus) > 0 || model.Tavern.IsXPEvent || model.Players.Own.Inventory.IsEnchanted(ItemType.Helmet);

    /// <summary>
    /// Returns four entries in a fixed order: guild, tower, runes, then event and ring together. A
    /// missing bonus leaves an empty string, so the others keep their places.
    /// </summary>
    public static string[] OfGold(GameModel model)
    {
        var own = model.Players.Own;
        return
        [
            Line("guild", own.GuildID == 0 ? 0 : model.Tavern.RewardGuildGoldBonus), Line("tower", model.Towers.Own.CompletedLevels),
            Line("runes", Runes(model, own.RuneQuestGoldBonus)),
            Event(model.Tavern.IsGoldEvent, SpecialSubEvent.Gold) + Enchanted(own.Inventory.IsEnchanted(ItemType.Ring), "item_type_14_pic_091")
        ];

        // Runes share one text with experience, so their key isn't built from the source. The
        // tower gives quest_offer_gold_bonus_popup_tower.
        static string Line(string source, long bonus) =>
            bonus > 0 ? Localize(source == "runes" ? "quest_offer_bonus_popup_runes" : $"quest_offer_gold_bonus_popup_{source}", bonus) : "";
    }

    public static string[] OfExperience(GameModel model)
    {
        var own = model.Players.Own;
        long guild = own.GuildID == 0 ? 0 : model.Tavern.RewardGuildXPBonus, runes = Runes(model, own.RuneQuestXPBonus);
        return
        [
            guild > 0 ? Localize("quest_offer_exp_bonus_popup_guild", guild) : "",
            model.Album.ScrapbookPercent > 0
                ? LocaProvider.Localize("quest_offer_exp_bonus_popup_album", model.Album.ScrapbookPercent.ToDecimalString())
                : "",
            runes > 0 ? Localize("quest_offer_bonus_popup_runes", runes) : "",
            Event(model.Tavern.IsXPEvent, SpecialSubEvent.XP) + Enchanted(own.Inventory.IsEnchanted(ItemType.Helmet), "item_type_14_pic_061")
        ];
    }

    /// <summary>Empty when nothing shortens the way.</summary>
    public static string OfTime(GameModel model)
    {
        var own = model.Players.Own;
        // Any value but zero gets a line, and the minus sign is put in front here.
        int enchantment = CalculatedStats.GetTravelDurationBonus(own);
        List<string> lines = [];
        if (enchantment != 0) lines.Add($"-{Duration(enchantment)} ({LocaProvider.Localize("item_type_14_pic_041", LocaSettings.FirstPart)})");
        if (IsPetDay(model))
            lines.Add(LocaProvider.Localize("event_quest_petday", Duration(SpecialEventProvider.GetMountQuestTimeReduction(own.Mount))));
        return string.Join('\n', lines);

        static string Duration(int seconds) => TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true);
    }

    /// <summary>
    /// The event alone isn't enough: a player on foot, or with mount number 1, gets neither the
    /// line nor the event colour.
    /// </summary>
    public static bool IsPetDay(GameModel model) => model.Tavern.IsPetEvent && model.Players.Own.Mount > 1;

    /// <summary>
    /// Without the idle game the bonus counts as 0, so the callers' tests for more than zero drop
    /// the runes.
    /// </summary>
    private static long Runes(GameModel model, long bonus) => Restrictions.HasIdleGame(model) ? bonus : 0;

    /// <summary>
    /// Turns a multiplier into a surplus: 2 becomes (2 - 1) * 100, so 100%. The leading line break
    /// sets it below whatever stands before it in the same entry.
    /// </summary>
    private static string Event(bool runs, SpecialSubEvent which) => runs
        ? "\n" + HZRichTextHelper.CorrectRichText("<tab:10>")
            + LocaProvider.Localize("event_bonus", $"{(SpecialEventProvider.GetSubEventMultiplicator(which) - 1) * 100}%") : "";

    /// <summary>
    /// The 10 percent is plain text and isn't read from the item, so a change in the strength of
    /// enchantments has to be made here as well.
    /// </summary>
    private static string Enchanted(bool isEnchanted, string textID) =>
        isEnchanted ? $"\n{HZRichTextHelper.CorrectRichText("<tab:10>")}10% {LocaProvider.Localize(textID, LocaSettings.FirstPart)}" : "";

    private static string Localize(string textID, long bonus) => LocaProvider.Localize(textID, bonus.ToNumberString());
}
