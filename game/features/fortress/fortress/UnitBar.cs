/*
 * Shows one kind of troops with its count, the training under way and a way to order more. Show
 * redraws the whole bar from the model and then calls Follow, which is cheap enough to be called
 * over and over: it makes the face pulse, counts down and polls the server when a unit is due.
 * _secondsLeft remembers the countdown last written, so that the text changes only when needed.
 * The poll clock is shared by all bars.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The troops of one kind: how many there are, who is being trained, and the way to more of them.</summary>
internal sealed class UnitBar : Component, IGround
{
    private const int SecondsBetweenPolls = 2;

    // All three wait for the same answer.
    private static double _lastPoll;

    private readonly UnitType _type;
    private readonly Image _face = new() { PreserveAspect = true };
    private readonly Label _name = new("", Sizes.Note);
    private readonly SmallBar _green = new(Dye.Leaf), _yellow = new(Dye.Ochre), _red = new(Dye.Brick);
    private readonly Tool _train = new(Sign.Plus, 72);
    /// <summary>
    /// The countdown last written: 0 or more while training, -2 when idle, and -1 when the text has
    /// to be written anew.
    /// </summary>
    private long _secondsLeft = -1;

    public UnitBar(UnitType type)
    {
        _type = type;
        // The three bars lie on the same spot, and Show makes just one of them visible.
        this.With(_face.At(-4, -6, 116, 116), _name.At(120, 4, 300, 40), _green.At(118, 50, 232, 48), _yellow.At(118, 50, 232, 48),
            _red.At(118, 50, 232, 48), _train.OnClick(Train).At(360, 34)).Sized(440, 108);
        // The tip receives Describe as a function, so its durations can be worked out when the tip
        // asks for them.
        var tip = Node.GetOrAdd<ToolTip>();
        (tip.Updateable, tip.GetText) = (true, Describe);
    }

    public Roles Roles => Roles.OnWood;

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static OwnFortress Fortress => Model.Fortresses.Own;
    private int Queue =>
        _type switch { UnitType.Soldier => Fortress.SoldiersInQueue, UnitType.Mage => Fortress.MagesInQueue, _ => Fortress.ArchersInQueue };
    /// <summary>
    /// Falls below zero once the unit is due, which Follow takes as the sign to poll.
    /// </summary>
    private double SecondsLeft => Fortress.UnitsBuildFinishTime.ElementAtOrDefault((int)_type - 1) - Model.Server.EstimatedServerTime;
    private FortressPrice Price => Fortress.UnitPrices.ElementAtOrDefault((int)_type - 1);
    private string UnitName => LocaProvider.Localize($"unit_name_{(int)_type}");

    public void Train() => new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog,
        new FortressTrainUnitsScreenProperties(_type)).Execute();

    /// <summary>Narrow enough for three in a row; the whole of it is the button.</summary>
    public void StandUpright()
    {
        // The separate button goes, and a hotspot over the whole bar takes over its click.
        _train.Hidden();
        _name.At(110, 4, 186, 40).MinSize = 20;
        foreach (var bar in (SmallBar[])[_green, _yellow, _red]) bar.At(108, 50, 188, 48);
        this.Sized(300, 108).With(new Hotspot().Fill().OnClick(Train));
    }

    public void Show()
    {
        // A kind with no places at all is hidden, and Follow then does nothing for it.
        Node.SetActive(Fortress.MaxUnits(_type) > 0);
        _face.Sprite = ContentManager.GetContent<FortressSprites>()?.GetUnit(_type, (int)Fortress.GetUnitLevel(_type));
        var (count, max) = (Fortress.Units(_type), Fortress.MaxUnits(_type));
        var own = Model.Ressources;
        // Green means full, red means one more could be trained and paid for now, and yellow means
        // neither. With 4 of 10, room and enough material give red, and too little wood gives
        // yellow.
        var shown = count >= max ? _green : Fortress.TrainableUnits(_type) > 0 && own.Wood >= Price.Wood && own.Stone >= Price.Stone ? _red : _yellow;
        foreach (var bar in (ReadOnlySpan<SmallBar>)[_green, _yellow, _red])
        {
            bar.Shown = bar == shown;
            (bar.Max, bar.Value) = (Math.Max(1, max), Math.Min(count, max));
        }
        // The text shows the true count while the bar's fill is capped: 12 of 10 reads "12 / 10"
        // on a full bar.
        shown.Text.Text = $"{count.ToNumberString()} / {max.ToNumberString()}";
        // Follow never computes -1, so this forces it to rewrite the name, even if the seconds are
        // the same.
        _secondsLeft = -1;
        Follow();
    }

    /// <summary>Counts down to the next one, and asks for him when he is due.</summary>
    public void Follow()
    {
        if (!Node.ActiveSelf) return;
        bool isTraining = Queue > 0;
        float light = isTraining ? Wave.Between(0.65f, 0.95f, speed: 5) : 1;
        _face.Tint = new SKColorF(light, light, light);
        // Cut to whole seconds and held at 0 when overdue, so 12.7 is shown as 12.
        long seconds = isTraining ? Math.Max(0, (long)SecondsLeft) : -2;
        // Tests the raw SecondsLeft, since the clamped value can't tell due from overdue.
        if (isTraining && SecondsLeft < 0 && Clock.RealTime - _lastPoll > SecondsBetweenPolls)
        {
            _lastPoll = Clock.RealTime;
            new PollRequest().Execute();
        }
        // On most frames the whole second is the same, and the text need not be localized again.
        if (seconds == _secondsLeft) return;
        _secondsLeft = seconds;
        _name.Text = isTraining ? LocaProvider.Localize("fort_units_next", UnitName, TimeLocaHelper.LocalizeDuration(seconds)) : UnitName;
    }

    private string Describe()
    {
        string level = Fortress.GetUnitLevel(_type).ToNumberString();
        if (Queue == 0) return LocaProvider.Localize("unit_create_button_popup_idle", UnitName, level);
        // The unit in training needs only its remaining time, the others the full time each: with
        // 30 seconds left, 60 per unit and 3 in the queue, that makes 30 + 60 * 2 = 150.
        long left = Math.Max(0, (long)SecondsLeft), all = left + Price.Time * Math.Max(0, Queue - 1);
        return LocaProvider.Localize("unit_create_button_popup_creating", UnitName, level, Queue.ToNumberString(),
            TimeLocaHelper.LocalizeDuration(left), TimeLocaHelper.LocalizeDuration(all), TimeLocaHelper.LocalizeDuration(Price.Time));
    }
}
