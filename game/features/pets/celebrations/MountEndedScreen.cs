namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The mount has gone home.</summary>
public sealed class MountEndedScreen : AHZScreen<NullScreenProperties>
{
    public override ScreenType Type => ScreenType.MountEnded;
    protected override NavigationSection NavigationSection => NavigationSection.Stable;

    protected override Node BuildLayout() => Dialog.Small(new Parchment(
        new Ribbon("mount_ended_title").At(154, -44, 640, 104),
        new Tool(Sign.Close).At(874, -30).OnClick(OnCloseClicked),
        new Icon(Sign.Stable, 190).At(90, 130), new Paragraph("mount_ended_text", 36).At(320, 128, 540, 230),
        new MainButton("mount_ended_to_stable", Sign.Stable).At(264, 390, 420, 120).OnClick(OnGoToStableClicked)));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }
    public override void OnOpenScreen() { }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnGoToStableClicked();
    }

    private static void OnGoToStableClicked() => new OpenStableCommand(forceStable: true).Execute();
}
