namespace VantorGames.Core.UI.Screens;

/// <summary>Something that the player wanted to see, as a screen or at one side of it.</summary>
public readonly struct Choice(ScreenChoices choices, ScreenPosition side, object subject)
{
    /// <summary>He has not chosen anything else for that place since.</summary>
    public bool Stands => choices.SubjectAt(side).Equals(subject);
}

/// <summary>What the player has chosen last. An answer that comes for anything else must not open it any more.</summary>
public sealed class ScreenChoices
{
    private readonly object[] _subjects = [new(), new(), new(), new()];
    // The screens that cycling buttons have opened, the latest last.
    private readonly List<ScreenType> _cycled = [];
    private ScreenType _offered;

    /// <summary>Stands until another screen is chosen or opened.</summary>
    public Choice Latest => new(this, ScreenPosition.Default, SubjectAt(ScreenPosition.Default));

    /// <param name="subject">Equal subjects are one choice, so that the answer to the first click also serves the second.</param>
    /// <param name="side">Where it will be shown; a choice of a whole screen ends those for its sides.</param>
    public Choice Choose(object subject, ScreenPosition side = ScreenPosition.Default)
    {
        if (ScreenManager.IsPortrait) side = ScreenPosition.Default;
        Drop(side);
        _subjects[(int)side] = subject;
        return new(this, side, subject);
    }

    /// <summary>For a button that leads through related screens: the next one, or the one that it opened last.</summary>
    public ScreenType Cycle(IReadOnlyList<ScreenType> screens, bool includeDialogs = false) =>
        _offered = ScreenHelper.GetNextScreen(ScreenManager.Instance!, screens, _cycled.FindLast(screens.Contains), includeDialogs);

    internal object SubjectAt(ScreenPosition side) => _subjects[(int)side];

    internal void Drop(ScreenPosition side)
    {
        if (side == ScreenPosition.Default) Array.Fill(_subjects, new object());
        else _subjects[(int)side] = new object();
    }

    internal void OnShown(ScreenType screen)
    {
        if (screen != _offered) return;
        _offered = ScreenType.None;
        _cycled.Remove(screen);
        _cycled.Add(screen);
    }

    /// <summary>For a logout. The cycling buttons keep their places.</summary>
    internal void Clear()
    {
        Drop(ScreenPosition.Default);
        _offered = ScreenType.None;
    }
}
