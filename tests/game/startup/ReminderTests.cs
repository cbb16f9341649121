using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.Startup;

public sealed class ReminderTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly HeadlessWindow _window = (HeadlessWindow)GameLoop.Current.Window;

    private GameModel Model => _world.Model;

    [Fact]
    public void Whoever_looks_elsewhere_is_told_when_his_quest_is_over()
    {
        _world.Stage.Show(new NotificationManager());
        (Model.Server.IsConnected, Model.Players.Own.ID, Model.Settings.PushNotificationsActive) = (true, 7, true);
        (Model.GameStateMachine.ActionStatus, Model.GameStateMachine.ActionEndTime) = (ActionStatus.Questing, 1060);

        _window.HasFocus = false;
        _world.Pass(30);
        _window.HasFocus = true;
        _world.Pass(40);
        Assert.Empty(_window.Reminders);

        Model.GameStateMachine.ActionEndTime = 1130;
        _window.HasFocus = false;
        _world.Pass(59);
        Assert.Empty(_window.Reminders);
        _world.Pass(2);
        Assert.Single(_window.Reminders);
    }

    [Fact]
    public void A_store_is_announced_for_when_it_will_be_full()
    {
        var fortress = Model.Fortresses.Own;
        (fortress.BuildingLevel, fortress.ResourceTimestamp) = ([1, 1, 1], 1000);
        (fortress.StoneInStore, fortress.StoneInStoreMax, fortress.StonePerHour, fortress.StoneMax) = (100, 400, 60, 1000);
        Assert.Equal([(NotificationType.StoneFinished, 19000L)], ReminderPlan.Make(Model).Select(reminder => (reminder.Type, reminder.Time)));
        Model.Ressources.Stone = 1000;
        Assert.Empty(ReminderPlan.Make(Model));
    }

    public void Dispose() => _world.Dispose();
}
