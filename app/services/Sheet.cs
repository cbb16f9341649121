using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.LocalServices;

/// <summary>
/// What a local service shows. It lies over the whole game, as the window of a real service would, so it is no dialog of the game:
/// the game's own stays open below it. Escape leaves it, and so does a logout: it may speak of whoever was playing.
/// </summary>
internal sealed class Sheet : Component, IFrameStep
{
    // Over the game's loading veil, and below its tooltips.
    private const int Order = 38;
    private const int ChecksWithoutKeys = 3;

    private Action? _onLeft;
    // The game's own dialog, whose title would look out above this one.
    private Group? _below;

    /// <param name="onLeft">Runs when it ends in any other way than by <see cref="End"/>.</param>
    public Sheet(Action? onLeft = null) => _onLeft = onLeft;

    public void Show(Dialog dialog)
    {
        Node.Add(new CanvasOrder { Order = Order });
        ScreenManager.ScreenContainer.AddChild(this.Fill().With(new Veil(), dialog.OnClose(Leave)));
        _below = ScreenManager.Instance?.CurrentDialog?.Node.GetOrAdd<Group>();
        _below?.Alpha = 0;
        EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;
        GameLoop.Current.Focus.Select(null);
        GameLoop.Current.Focus.Area = Node;
        InputHandler.BlockKeyInputs = true;
        LoadingScreen.Instance?.IsCovered = true;
    }

    public void Leave() => End(_onLeft);

    public void End(Action? then)
    {
        if (!Node.ActiveSelf) return;
        _onLeft = null;
        Shown = false;
        _below?.Alpha = 1;
        Node.Destroy();
        (InputHandler.BlockKeyInputs, InputHandler.IgnoreKeysTimer) = (false, ChecksWithoutKeys);
        LoadingScreen.Instance?.IsCovered = false;
        then?.Invoke();
    }

    public void Frame()
    {
        if (!GameLoop.Current.Input.WentUp(Key.Escape)) return;
        GameLoop.Current.Input.Take(Key.Escape);
        Leave();
    }

    /// <summary>A name and its value, for a table on a tray.</summary>
    public static Line Row(string name, string value) =>
        new Line(new Label { Text = name, Role = Role.Quiet }.Wide(280), new Label { Text = PlainText.From(value) }.ToRight().Grows()).High(50);

    private void OnPreLogout(Player player) => Leave();

    protected override void OnDestroyed()
    {
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
        if (!Node.ActiveSelf) return;
        _below?.Alpha = 1;
        InputHandler.BlockKeyInputs = false;
        LoadingScreen.Instance?.IsCovered = false;
    }
}
