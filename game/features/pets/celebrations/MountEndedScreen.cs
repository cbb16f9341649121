/*
 * Tells the player in a small dialog that the hired mount is gone, and offers the way to the
 * stable; button and confirm key both end in OnGoToStableClicked, which closes the dialog before
 * opening the stable.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells that the time of the hired mount is over.</summary>
public sealed class MountEndedScreen : AHZScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.MountEnded;
    protected override NavigationSection NavigationSection => NavigationSection.Stable;

    protected override Node BuildLayout() => Dialog.Small("mount_ended_title", [new Paragraph("mount_ended_text")],
        new MainButton("mount_ended_to_stable", Sign.Stable).OnClick(OnGoToStableClicked)).About(Sign.Stable);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }
    public override void OnOpenScreen() { }

    /// <summary>
    /// Confirming by key therefore goes to the stable too, and does not merely close.
    /// </summary>
    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnGoToStableClicked();
    }

    /// <summary>It would stay in front of the stables.</summary>
    private void OnGoToStableClicked()
    {
        Close();
        new OpenStableCommand(forceStable: true).Execute();
    }
}
