using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the context menu of something.</summary>
public abstract class AContextMenuAction : AUIAction
{
    protected abstract IEnumerable<ContextEntry> Entries { get; }

    // What the menu is about, for the head of its page in an upright window.
    protected virtual Item? Item => null;
    protected virtual Sprite? Picture => null;
    protected virtual string Title => "";

    protected override void DoExecute()
    {
        if (Entries.ToArray() is { Length: > 0 } entries) VantorContextMenu.OpenContextMenu(entries, Item, Picture, Title);
    }

    protected static ContextEntry Entry(Sign sign, string textID, Action? action, params string[] values) =>
        new(LocaProvider.Localize(textID, values), action) { Sign = sign };

    protected static ContextEntry Entry(Sign sign, string textID, ACommand command, params string[] values) =>
        Entry(sign, textID, command.Execute, values);

    /// <summary>Something that the player should not do by mistake.</summary>
    protected static ContextEntry Warning(Sign sign, string textID, ACommand command) =>
        Entry(sign, textID, command) with { ButtonColor = ColorProvider.FontColors.Red, NeedsConfirmation = true };
}
