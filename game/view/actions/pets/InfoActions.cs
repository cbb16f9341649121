/*
 * Opens the dialog that explains a game mode or a class. OpenInfoCommand takes an InfoType, or a
 * class that is converted to one, and does not run for None. OpenCharacterTutorialAction uses the
 * same conversion to learn whether a hero's class has a text, then opens the dialog and marks him
 * as told.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

public enum InfoType { None = 0, Druid = 1, Bard = 2, Dot = 3, GuildTournament = 4, Battlemage = 5 }

/// <param name="Player">Whose numbers the texts show.</param>
public sealed record InfoScreenProperties(InfoType Type, Player Player, AccordionState AccordionState) : IScreenProperties;

/// <summary>Explains a game mode or a calling.</summary>
public sealed class OpenInfoCommand(InfoType infoType, PopupType popupType, AccordionState accordionState, Player player)
    : OpenDialogAction<InfoScreenProperties>(ScreenType.Info, new(infoType, player, accordionState), popupType, hideChat: false)
{
    public OpenInfoCommand(Player player, Class calling, PopupType popupType, AccordionState accordionState)
        : this(ConvertClassToInfoType(calling), popupType, accordionState, player) { }

    public override bool CanExecute => base.CanExecute && infoType != InfoType.None;

    /// <summary>
    /// Warlock gets the Battlemage text. A class without a case becomes None, which CanExecute
    /// turns down.
    /// </summary>
    public static InfoType ConvertClassToInfoType(Class calling) => calling switch
    {
        Class.Warlock => InfoType.Battlemage,
        Class.Druid => InfoType.Druid,
        Class.Bard => InfoType.Bard,
        _ => InfoType.None
    };
}

/// <summary>Explains his calling to a new hero, once, if it needs explaining.</summary>
public sealed class OpenCharacterTutorialAction : AUIAction
{
    // Heroes of a public beta begin 500 levels higher.
    private const int LastLevel = 10, LastLevelOfBeta = 510;

    /// <summary>
    /// Both limits are inclusive: level 10 still qualifies and 11 does not, or 510 and 511 on a
    /// public beta.
    /// </summary>
    public override bool CanExecute => base.CanExecute && !Own.CharTutorialDisplayed
        && OpenInfoCommand.ConvertClassToInfoType(Own.Character.Class) != InfoType.None
        && Own.Character.Level <= (GameModel.Server.IsPublicBeta ? LastLevelOfBeta : LastLevel);

    private OwnPlayer Own => GameModel.Players.Own;

    protected override void DoExecute()
    {
        new OpenInfoCommand(Own, Own.Character.Class, PopupType.Automatic, AccordionState.FirstOpen).Execute();
        // Set without asking whether the dialog came up. CanExecute reads it, and so refuses a
        // second run.
        Own.CharTutorialDisplayed = true;
    }
}
