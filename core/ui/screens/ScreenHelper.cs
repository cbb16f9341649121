using VantorGames.Core.UI.Components;

namespace VantorGames.Core.UI.Screens;

/// <summary>The steps that every screen goes through when it opens and closes.</summary>
public static class ScreenHelper
{
    private const float TransitionSeconds = 0.5f;

    private static ScreenManager Manager => ScreenManager.Instance!;

    internal static void PrepareScreen(AScreen screen)
    {
        screen.OnClose = Manager.CloseAction;
        if (Manager.GetModelFunc != null) screen.Model = Manager.GetModelFunc();
    }

    /// <summary>Data first, then pictures, then the screen itself. It may take several frames.</summary>
    internal static void SetUpScreen(AScreen screen, ScreenPosition position)
    {
        screen.IsArriving = false;
        screen.LoadData(() => screen.PreloadAssets(() => OnPreloaded(screen, position)));
    }

    /// <summary>For buttons that lead through related screens: the one after the open one, else the one that was chosen last.</summary>
    public static ScreenType GetNextScreen(ScreenManager manager, IReadOnlyList<ScreenType> screens, ScreenType initial, bool includeDialogs = false)
    {
        for (int i = 0; i < screens.Count; i++)
        {
            bool isOpen = manager.IsOpen(screens[i]) || (includeDialogs && manager.CurrentDialogType == screens[i]);
            if (isOpen) return screens[(i + 1) % screens.Count];
        }
        return initial != ScreenType.None && screens.Contains(initial) ? initial : screens[0];
    }

    /// <summary>Floating texts on the same canvas stay.</summary>
    public static void RemoveTooltips(Node canvas)
    {
        foreach (var window in ToolTip.VisibleTooltips.FindAll(window => window.Node.Parent == canvas))
        {
            ToolTip.VisibleTooltips.Remove(window);
            window.Node.Destroy();
        }
    }

    /// <summary>The screen or pane that holds this pane.</summary>
    internal static AScreen? GetParentScreen(AScreen screen)
    {
        if (Manager.CurrentScreen is not { HasSubscreens: true } current) return null;
        if (current.Subscreens.Contains(screen)) return current;
        return current.Subscreens.FirstOrDefault(pane => pane.Subscreens.Contains(screen));
    }

    public static void CloseScreen(AScreen? screen)
    {
        if (screen == null || screen.ClosePopupscreen()) return;
        if (screen.Type != ScreenType.Dialog) screen.CloseSubscreens();
        screen.CancelLoading();
        if (screen.HasSubscreens || !screen.Visible) return;
        screen.Visible = false;
        if (!screen.DontSkipFloatingTextOnClose) Manager.HideFloatingTexts?.Invoke();
        screen.OnCloseScreen();
        Manager.CancelDrag?.Invoke();
    }

    public static void RefocusScreen(AScreen? screen)
    {
        if (screen == null) return;
        screen.SetKeyMappings();
        screen.OnRefocusScreen();
        screen.UpdateNavigation();
        Manager.IsLoading = false;
    }

    private static void OnPreloaded(AScreen screen, ScreenPosition position)
    {
        bool isFullScreen = screen is { IsSubscreen: false, IsDialog: false, IsPopup: false };
        if (IsGivenUp(screen)) return;
        if (!screen.IsSubscreen) Manager.Transition.Finish();
        // A screen that fades in covers the old one first; the transition closes it then.
        if (isFullScreen && screen.Transition == ScreenTransition.None
            && Manager.PreviousScreen is { } previous && previous != Manager.CurrentScreen) CloseScreen(previous);

        screen.SetKeyMappings();
        SetHierachyPosition(screen);
        screen.OnStartScreen();
        screen.OnOpenScreen();
        if (IsGivenUp(screen)) return;
        screen.Localize();
        screen.Position = position;
        screen.IsArriving = true;
        if (screen.IsSubscreen)
        {
            if (GetParentScreen(screen) is { Visible: true } parent) ShowPanes(parent);
        }
        else
        {
            screen.Visible = true;
            ShowPanes(screen);
            Manager.Choices.OnShown(screen.Type);
            ScreenManager.ScreenPool.CheckIntegrity(Manager);
            Manager.Transition.Setup(screen.Transition, screen, Manager.PreviousScreen, 0, TransitionSeconds);
        }
        Log.Info($"Shown: {screen.Type}");
        Arrive(screen);
        if (ToolTipManager.Instance is { } layers)
            foreach (var canvas in (Node[])[layers.LeftScreenToolTipCanvas, layers.RightScreenToolTipCanvas, layers.ScreenToolTipCanvas])
                RemoveTooltips(canvas);
        if (!screen.IsSubscreen) Manager.IsLoading = false;
    }

    /// <summary>A pane that was ready before its screen has waited for it, and comes after it.</summary>
    private static void Arrive(AScreen screen)
    {
        if (!screen.IsArriving || !screen.Visible) return;
        screen.IsArriving = false;
        screen.OnAfterOpenedScreen();
        screen.UpdateNavigation();
        foreach (var pane in screen.Subscreens.ToArray()) Arrive(pane);
    }

    /// <summary>The player has gone elsewhere in the meantime, or the screen has closed itself while it opened.</summary>
    private static bool IsGivenUp(AScreen screen) => screen switch
    {
        { IsSubscreen: true } or { IsPopup: true } => false,
        { IsDialog: true } => screen != Manager.CurrentDialog,
        _ => screen != Manager.CurrentScreen
    };

    /// <summary>In the order in which they were opened, whichever had its pictures first.</summary>
    private static void ShowPanes(AScreen parent)
    {
        foreach (var pane in parent.Subscreens.Where(pane => pane.IsLoaded).ToArray())
        {
            SetHierachyPosition(pane);
            pane.Visible = true;
            ShowPanes(pane);
        }
    }

    /// <summary>Dialogs lie over everything, also over what stays around the screens; screens lie below the first dialog.</summary>
    private static void SetHierachyPosition(AScreen screen)
    {
        screen.Node.GetOrAdd<CanvasOrder>().Order = screen.IsDialog ? ScreenManager.DialogOrder : 0;
        screen.Node.ToFront();
        if (screen.IsDialog || Manager.CurrentDialog == null) return;
        var siblings = screen.Node.Parent!.Children;
        for (int i = 0; i < siblings.Count; i++)
            if (siblings[i].Get<AScreen>() is { IsDialog: true, Visible: true })
            {
                screen.Node.SiblingIndex = i;
                return;
            }
    }
}
