/*
 * Draws one kind of troops as a bar with portrait, amount and training progress, and opens the
 * training dialog on a click. Show reads the whole state from the current game model and ends with
 * Follow, which moves only what changes with time: the pulse, the countdown and the fill. The two
 * share _secondsLeft, by which Follow knows whether the text on display is still right.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The troops of one kind: how many there are, who is being trained, and the way to more of them.</summary>
internal sealed class UnitBar : Component, IGround
{
    private readonly UnitType _type;
    private readonly Image _face = new(), _progress = new() { Kind = ImageKind.Filled, FillDirection = FillDirection.FromBottom };
    private readonly Label _name = new("", Sizes.Note), _countdown = new Label("", Sizes.Note) { Role = Role.Link }.ToRight();
    private readonly SmallBar _amount = new(Dye.Leaf);
    private readonly Tool _train = new(Sign.Plus, 72);
    /// <summary>
    /// The second the countdown shows now; null makes the next Follow write it anew while someone
    /// is in training.
    /// </summary>
    private long? _secondsLeft;

    public UnitBar(UnitType type)
    {
        _type = type;
        var portrait = new Stage(Artwork.Frame("slot", Rarity.Plain).Fill(), _face.Fill(8), _progress.Fill(8));
        this.With(new DyedWood("tray").Fill(), portrait.At(-2, -4, 112, 112), _name.At(124, 8, 140, 40), _countdown.At(264, 8, 114, 40),
            _amount.At(120, 48, 262, 46), _train.OnClick(Train).At(392, 16)).Sized(476, 104);
        Explain(this, DescribeBar);
        Explain(_train, () => Queue > 0 ? DescribeQueue() : LocaProvider.Localize("unit_create_button_popup_idle", UnitName, Level));
    }

    public Roles Roles => Roles.OnWood;
    /// <summary>One is trained, and the server has not said so yet.</summary>
    public bool IsOverdue => Queue > 0 && SecondsLeft < 0;

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static OwnFortress Fortress => Model.Fortresses.Own;
    private int Queue =>
        _type switch { UnitType.Soldier => Fortress.SoldiersInQueue, UnitType.Mage => Fortress.MagesInQueue, _ => Fortress.ArchersInQueue };
    /// <summary>
    /// The kinds are numbered from 1 and the list from 0, hence the minus one. A list that is too
    /// short yields 0.
    /// </summary>
    private long FinishTime => Fortress.UnitsBuildFinishTime.ElementAtOrDefault((int)_type - 1);
    /// <summary>
    /// Keeps the fraction and goes below zero once the finish time has passed. At -0.5 the
    /// countdown already reads 0 and IsOverdue is true.
    /// </summary>
    private double SecondsLeft => FinishTime - Model.Server.EstimatedServerTime;
    private FortressPrice Price => Fortress.UnitPrices.ElementAtOrDefault((int)_type - 1);
    private string UnitName => LocaProvider.Localize($"unit_name_{(int)_type}");
    private string Level => Fortress.GetUnitLevel(_type).ToNumberString();
    private string Amount => $"{Fortress.Units(_type).ToNumberString()} / {Fortress.MaxUnits(_type).ToNumberString()}";

    /// <summary>Narrow enough for three in a row; the whole of it is the button, and the countdown takes the place of the name.</summary>
    public void StandUpright()
    {
        _train.Hidden();
        _name.At(118, 8, 166, 40);
        // The same place as the name. They don't collide, because Show hides the name while
        // someone is in training, unless the screen is landscape.
        _countdown.ToLeft().At(118, 8, 166, 40);
        _amount.At(114, 48, 172, 46);
        this.Sized(294, 104).With(new Hotspot().Fill().OnClick(Train));
    }

    public void Show()
    {
        var (count, max) = (Fortress.Units(_type), Fortress.MaxUnits(_type));
        Shown = max > 0;
        var sprites = ContentManager.GetContent<FortressSprites>();
        var faces = _type switch { UnitType.Soldier => sprites?.SoldierSprites, UnitType.Mage => sprites?.MageSprites, _ => sprites?.ArcherSprites };
        // Both images get the same face: the tinted one below, the one that fills up above it.
        // Without loaded sprites both stay empty.
        _face.Sprite = _progress.Sprite = faces?[FortressContentHelper.GetLevelImageIndex(Model, _type)];
        bool canTrain = Fortress.TrainableUnits(_type) > 0 && Model.Ressources.Wood >= Price.Wood && Model.Ressources.Stone >= Price.Stone;
        // Leaf means full, Brick means that at least one more can be trained and paid for now, and
        // Ochre that there is room but something is lacking.
        _amount.Liquid = count >= max ? Dye.Leaf : canTrain ? Dye.Brick : Dye.Ochre;
        (_amount.Max, _amount.Value, _amount.Text.Text) = (Math.Max(1, max), Math.Min(count, max), Amount);
        (_name.Text, _name.Shown) = (UnitName, Queue == 0 || ScreenManager.IsLandscape);
        _countdown.Shown = _progress.Shown = Queue > 0;
        // Gets Follow past its early return, so that text and fill are renewed even when the
        // second is the same but the start or finish time has changed.
        _secondsLeft = null;
        Follow();
    }

    /// <summary>The face of the one in training pulses in grey, and takes colour from below as he gets on.</summary>
    public void Follow()
    {
        float light = Queue > 0 ? Wave.Between(0.5f, 0.7f, speed: 5) : 1;
        _face.Tint = new SKColorF(light, light, light);
        long seconds = Math.Max(0, (long)SecondsLeft);
        // The pulse above needs every call; the text and the fill are only worth the work when the
        // whole second has changed.
        if (Queue == 0 || seconds == _secondsLeft) return;
        _secondsLeft = seconds;
        _countdown.Text = TimeLocaHelper.LocalizeDuration(seconds);
        // With a start at 1000, a finish at 1600 and 150 seconds left, this is 1 - 150 / 600 =
        // 0.75. The lower bound of 1 prevents a division by zero when both times are equal.
        _progress.FillAmount = 1 - (float)seconds / Math.Max(1, FinishTime - Fortress.UnitsBuildStartTime.ElementAtOrDefault((int)_type - 1));
    }

    private static void Explain(Component part, Func<string> describe)
    {
        var tip = part.Node.GetOrAdd<ToolTip>();
        (tip.Updateable, tip.GetText) = (true, describe);
    }

    private void Train() =>
        new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new(_type)).Execute();

    private string DescribeBar() => Queue > 0 ? DescribeQueue() : $"{UnitName.MakeWhite()}\n{Amount}, {LocaProvider.Localize("level", Level)}";

    private string DescribeQueue()
    {
        // The one in training counts with his remaining time, those behind him with the full time.
        // With 40 seconds left, 60 for each and 3 in the queue, all is 40 + 60 * 2 = 160. Callers
        // check first that the queue isn't empty.
        long left = Math.Max(0, (long)SecondsLeft), all = left + Price.Time * (Queue - 1);
        return LocaProvider.Localize("unit_create_button_popup_creating", UnitName, Level, Queue.ToNumberString(),
            TimeLocaHelper.LocalizeDuration(left), TimeLocaHelper.LocalizeDuration(all), TimeLocaHelper.LocalizeDuration(Price.Time));
    }
}
