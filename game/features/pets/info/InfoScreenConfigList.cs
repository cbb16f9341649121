/*
 * Holds the fixed description of each subject as static data, and GetConfig picks one by its type.
 * Small factory methods keep the entries short and derive many of the text IDs from subject, tab
 * and element. The screen turns the positions in these arrays into the places by which helpers
 * find texts, so inserting or moving an entry shifts the places of those behind it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All that the info dialog can explain. The info helpers know the texts by their places, so the order matters.</summary>
internal static class InfoScreenConfigList
{
    /// <summary>
    /// Shared by the three callings, where it has to stay the third tab, index 2, to agree with its
    /// text IDs. It must also stand above Configs: static fields are initialized in the order they
    /// are written, and Configs would otherwise take in null.
    /// </summary>
    private static readonly InfoTab Values = new("info_class_tab_2", Sign.Statistics,
        Value(0, Sign.WeaponShop), Value(1, Sign.Damage), Value(2, Sign.Hero), Value(3, Sign.Armour), Value(4, Sign.Life), Value(5, Sign.Defend));

    /// <summary>
    /// In the callings' own chapters the last number of a text ID is the element's index:
    /// info_druid_1_5 is the sixth element of tab 1. A table counts as an element too. Chapter
    /// follows the same pattern, so "dot", tab 1 with two texts gives info_dot_1_0 for the title
    /// and info_dot_1_1 and info_dot_1_2 for the texts.
    /// </summary>
    private static readonly InfoScreenConfig[] Configs =
    [
        new(InfoType.Druid, "info_druid_title", "info_druid_text", Calling(Class.Druid), Home("earth"),
            Idea("druid", "druid", "intelligence"),
            new("info_class_tab_1", Sign.Druid,
                Title("info_druid_1_0", Picture("bear")), Text("info_druid_1_1"), Text("info_druid_1_2"),
                Number("info_druid_1_3", Sign.Critical), Number("info_druid_1_4", Sign.Damage),
                Title("info_druid_1_5", Picture("eagle")), Text("info_druid_1_6"), Number("info_druid_1_7", Sign.Dice),
                Number("info_druid_1_8", Sign.Plus), Number("info_druid_1_9", Sign.Speed), Number("info_druid_1_10", Sign.Damage)),
            Values),
        new(InfoType.Bard, "info_bard_title", "info_bard_text", Calling(Class.Bard), Home("light"),
            Idea("bard", "bard", "constitution"),
            new("info_class_tab_1", Sign.Bard, Title("info_bard_1_0"), Table(() => new BardInstrumentTable())),
            Values),
        new(InfoType.Battlemage, "info_battlemage_title", "info_battlemage_text", Calling(Class.Warlock), Home("fire"),
            Idea("battlemage", "battle_mage", "strength"),
            new("info_class_tab_1", Sign.BattleMage,
                Title("info_battlemage_1_0", Picture("fireball")), Text("info_battlemage_1_1"), Text("info_battlemage_1_2"),
                Table(() => new BattlemageFireballTable())),
            Values),
        new(InfoType.Dot, "info_dot_title", "info_dot_text", Picture("mimic"), Home("shadow_boss1"),
            new("info_dot_tab_0", Sign.Dungeons,
                Title("info_dot_0_0", Picture("dungeons")), Text("info_dot_0_1"), Title("info_dot_0_2", Picture("chest")), Text("info_dot_0_3")),
            Chapter("dot", 1, Sign.Key, "key", texts: 2), Chapter("dot", 2, Sign.Life, "ghost")),
        new(InfoType.GuildTournament, "info_gt_title", "info_gt_text", Picture("imp"), Home("fire_boss2"),
            Chapter("gt", 0, Sign.Portal, "portal"), Chapter("gt", 1, Sign.Ticket, "ticket"), Chapter("gt", 2, Sign.Constitution, "constitution"),
            Chapter("gt", 3, Sign.Guild, "guild"), Chapter("gt", 4, Sign.Chest, "chest"), Chapter("gt", 5, Sign.Leave, "leave"),
            Chapter("gt", 6, Sign.HallOfFame, "hall_of_fame"))
    ];

    /// <summary>
    /// Gives null for a type without an entry, which the screen answers by logging an error and
    /// closing.
    /// </summary>
    public static InfoScreenConfig? GetConfig(InfoType type) => Array.Find(Configs, config => config.Type == type);

    private static ImageDefinition Picture(string name) => new("info", name);
    /// <summary>
    /// The assets count from one less than the enum: a class with the value 4 takes character/3.
    /// </summary>
    private static ImageDefinition Calling(Class calling) => new("registration/registrationclasssprites", $"character/{(int)calling - 1}");
    /// <summary>At its full size, as it is nowhere shown larger.</summary>
    private static ImageDefinition Home(string name) => new("monsters/backgrounds/petsbackgrounds", $"pet_bg_{name}@560");

    private static InfoTabContent Title(string textID, ImageDefinition? picture = null) => new(InfoElementType.Title, textID, picture);
    private static InfoTabContent Text(string textID) => new(InfoElementType.Text, textID);
    /// <summary>
    /// The sign becomes an ImageDefinition through the implicit conversion, so it is drawn from the
    /// artwork and no bundle is loaded for it.
    /// </summary>
    private static InfoTabContent Number(string textID, Sign sign) => new(InfoElementType.TooltipText, textID, sign);
    /// <summary>
    /// The element must equal the position in Values: 3 gives info_class_2_3.
    /// </summary>
    private static InfoTabContent Value(int element, Sign sign) => Number($"info_class_2_{element}", sign);
    /// <summary>
    /// Takes a function and not a table, because this list lives as long as the program while each
    /// opening needs new components with the values of its player.
    /// </summary>
    private static InfoTabContent Table(Func<AComplexInfoScreenContent> make) => new(InfoElementType.Complex, "") { ComplexContent = make };

    /// <summary>How a calling fights, and what to spend the gold on.</summary>
    private static InfoTab Idea(string calling, string picture, string attribute) => new("info_class_tab_0", Sign.Info,
        Title($"info_{calling}_0_0", Picture(picture)), Text($"info_{calling}_0_1"), Text($"info_{calling}_0_2"),
        Title("info_class_0_3", Picture(attribute)), Text($"info_{calling}_0_4"));

    /// <summary>A title beside a picture, and some paragraphs.</summary>
    private static InfoTab Chapter(string subject, int tab, Sign icon, string picture, int texts = 1) => new($"info_{subject}_tab_{tab}", icon,
        [Title($"info_{subject}_{tab}_0", Picture(picture)), .. Enumerable.Range(1, texts).Select(i => Text($"info_{subject}_{tab}_{i}"))]);
}
