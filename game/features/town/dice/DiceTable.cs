/*
 * Shows the cup, the throw and the dice that are kept, for results that are known beforehand. Lay
 * puts dice down at once, while Throw runs Roll, which shakes the cup, moves the dice along their
 * paths and then calls back. Both use Aim, which gives each die its side and a path to a free
 * place. A click on a die goes through Take, which moves it into the row or back to where it
 * landed. Positions are reckoned in edges of a die on the table and turned into layout units by
 * DiePicture.See.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The table with five dice and the cup they come from. Dice that the player keeps lie in the row below.</summary>
internal sealed class DiceTable : Component, IGround, IFrameStep
{
    public const float Width = 1150, Height = 490;

    /// <summary>
    /// RowHeight and CupSize are layout units. Apart and KeptSize are measured in edges of a die: a
    /// lying die is about 1.41 across its diagonal, so centres 1.7 apart leave a gap however the
    /// dice are turned.
    /// </summary>
    private const float RowHeight = 112, CupSize = 210, ShakeSeconds = 1.9f, RollSeconds = 1.7f, MoveSeconds = 0.18f, Apart = 1.7f, KeptSize = 0.78f;
    private const int Tries = 60;

    // What the lengths of the dice are measured from.
    private static readonly Vector2 Origin = new(Width / 2 - 20, 205), Home = new(5, 0.3f);

    private readonly Image _cup = new() { PreserveAspect = true };
    private readonly Hotspot _cloth = new() { PlayClickSound = false };
    private readonly Die[] _dice = [.. Enumerable.Range(0, DiceDataUtils.Dice).Select(_ => new Die())];
    private bool _isSkipped;

    public DiceTable()
    {
        this.With(Artwork.Frame("card", Dye.Fir).Fill(),
            _cloth.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill()).Fill().OnClick(Skip),
            Artwork.Frame("tray").At(270, Height - RowHeight - 12, 610, RowHeight),
            new Note("dice_keep").ToRight().At(18, Height - RowHeight + 14, 236, 60),
            _cup.At(Width - CupSize - 30, 90, CupSize, CupSize));
        foreach (var die in _dice) this.With(die.Hidden().OnClick(() => Take(die)));
        this.Sized(Width, Height);
    }

    public Roles Roles => Roles.OnWood;
    /// <summary>The player has kept a die or given it back.</summary>
    public Action OnChange { get; set; } = () => { };
    public bool IsPlaying { get; private set; }
    /// <summary>
    /// In the order of _dice, not in the order in which they were chosen.
    /// </summary>
    public long[] Kept => [.. _dice.Where(die => die.IsKept).Select(die => (long)die.Side)];
    public bool IsEpic { set => Array.ForEach(_dice, die => die.Picture.IsEpic = value); }

    /// <summary>Dice can be taken from the table.</summary>
    public bool CanChoose
    {
        get;
        set
        {
            field = value;
            // Kept dice stay clickable too, so that they can be given back.
            foreach (var die in _dice) die.Interactable = value;
        }
    }

    private static Random Chance => GameLoop.Current.Chance;

    public void Paint(TavernSubScreenSprites pictures) => _cup.Sprite = pictures.Cup;

    /// <summary>All dice are back in the cup.</summary>
    public void Clear()
    {
        Stop();
        foreach (var die in _dice)
        {
            die.IsKept = false;
            die.Shown = false;
        }
    }

    /// <summary>Without a throw: the dice lie there.</summary>
    public void Lay(long[] sides)
    {
        // Clear has to come first, as Aim passes over dice that are still kept. Rest then shows
        // the dice that Clear has hidden.
        Clear();
        Aim(sides);
        foreach (var die in _dice) die.Rest();
    }

    /// <summary>Throws all dice that are not kept.</summary>
    /// <param name="sides">What they will show.</param>
    public void Throw(long[] sides, Action finished)
    {
        // Ends a throw that is still running, without calling its callback. It also resets
        // IsPlaying, so it must come before that is set.
        Stop();
        // Nothing in this class allows choosing again; the caller has to do so when the dice may
        // be taken.
        CanChoose = false;
        var thrown = Aim(sides);
        IsPlaying = true;
        Run(Roll(thrown, finished));
    }

    /// <summary>
    /// Has no effect while nothing is played, so an idle click does not cut the next throw short.
    /// </summary>
    public void Skip() => _isSkipped = IsPlaying;

    public void Frame()
    {
        // Whoever may choose sees it.
        float light = CanChoose ? Wave.Between(0.8f, 1, speed: 7) : 1;
        foreach (var die in _dice) die.Picture.Color = new(light, light, light);
    }

    private void Stop()
    {
        StopRoutines();
        (IsPlaying, _isSkipped) = (false, false);
        ShowCup(0);
    }

    /// <summary>
    /// Gives the sides in turn to the dice that are not kept. With the second of five kept, the
    /// third side goes to the fourth die. Surplus sides are ignored, and dice without a side are
    /// left alone.
    /// </summary>
    private Die[] Aim(long[] sides)
    {
        Die[] thrown = [.. _dice.Where(die => !die.IsKept).Take(sides.Length)];
        var places = Scatter(thrown.Length);
        for (int i = 0; i < thrown.Length; i++)
        {
            // A value outside the die, such as 0, is shown as the nearest side instead of failing
            // later.
            thrown[i].Side = (int)Math.Clamp(sides[i], 1, DiceDataUtils.Sides);
            // Home lies under the cup: 1150 / 2 - 20 + 5 * 92 = 1015, which is the cup's middle.
            // The last value varies from -0.4 to 0.4.
            thrown[i].Path = new DieRoll(Home + new Vector2(0, i * 0.2f), places[i], thrown[i].Side, (Chance.NextSingle() - 0.5f) * 0.8f);
        }
        return thrown;
    }

    /// <summary>Places that do not touch each other; in a row, when chance finds none. The farthest is first, so that nearer dice cover it.</summary>
    private static Vector2[] Scatter(int count)
    {
        List<Vector2> places = [];
        // Draws places at random and drops those too near to another, at most 60 draws per die, so
        // that the search ends.
        for (int i = 0; i < Tries * count && places.Count < count; i++)
        {
            var place = new Vector2(Chance.NextSingle() * 7.4f - 4.9f, Chance.NextSingle() * 2.7f - 1.4f);
            if (places.TrueForAll(other => Vector2.Distance(place, other) >= Apart)) places.Add(place);
        }
        // Five dice then lie at -4.4, -2.7, -1, 0.7 and 2.4.
        if (places.Count < count) places = [.. Enumerable.Range(0, count).Select(i => new Vector2(i * Apart - 4.4f, 0))];
        return [.. places.OrderByDescending(place => place.Y)];
    }

    private IEnumerator<Wait> Roll(Die[] thrown, Action finished)
    {
        foreach (var die in thrown) die.Shown = false;
        SoundPlayer.LoadAndPlay(SoundPaths.CupMove, SoundType.Effect);
        // The skip flag is cleared only after both loops, so a single click ends the shaking and
        // the rolling.
        for (float passed = 0; passed < ShakeSeconds && !_isSkipped; passed += Clock.Delta)
        {
            ShowCup(passed);
            yield return Wait.Frame;
        }
        _cup.Shown = false;
        int hits = 0;
        for (float passed = 0; passed < RollSeconds && !_isSkipped; passed += Clock.Delta)
        {
            // The dice come to rest one after another. Of five, the first lies after 1.7 - 4 *
            // 0.12 = 1.22 seconds and the last after 1.7. At therefore gets values above 1 for
            // dice that lie already.
            for (int i = 0; i < thrown.Length; i++) thrown[i].Show(thrown[i].Path.At(passed / (RollSeconds - (thrown.Length - 1 - i) * 0.12f)));
            if (DieRoll.HitsAt(passed / RollSeconds) is var now && now != hits) Knock(hits = now);
            yield return Wait.Frame;
        }
        // Puts the dice exactly at their ends, also after a skip or a long last frame.
        foreach (var die in thrown) die.Rest();
        (IsPlaying, _isSkipped) = (false, false);
        ShowCup(0);
        // Comes last, so that the callback finds the table no longer playing.
        finished();
    }

    /// <summary>
    /// At 0 the cup stands upright in its place. Above 0 it is upside down, swings 30 degrees to
    /// either side and moves up and down by 34 units.
    /// </summary>
    private void ShowCup(float shaken)
    {
        _cup.Shown = true;
        _cup.Rect.Turn = shaken > 0 ? 180 + 30 * MathF.Sin(shaken * 15) : 0;
        _cup.At(Width - CupSize - 30, 90 + (shaken > 0 ? 34 * MathF.Sin(shaken * 20) : 0), CupSize, CupSize);
    }

    private static void Knock(int number) => SoundPlayer.LoadAndPlay(SoundPaths.DiceImpact(number), SoundType.Effect);

    private void Take(Die chosen)
    {
        if (!CanChoose) return;
        chosen.IsKept = !chosen.IsKept;
        Knock(chosen.IsKept ? 1 : 0);
        int place = 0;
        foreach (var die in _dice)
        {
            // All kept dice are placed anew, so that no gap remains. When the first of two is
            // given back, the second moves from place 1 to place 0.
            if (die.IsKept) Glide(die, InRow(place++, die.Side));
            else if (die == chosen) Glide(die, die.Path.At(1));
        }
        OnChange();
    }

    /// <summary>
    /// Reverses DiePicture.See: the spot in the layout and the height of the die are known, and the
    /// depth on the table is solved from them. The row lies 422 - 205 = 217 units below Origin, or
    /// 2.36 edges, which gives a depth of about -3.
    /// </summary>
    private static DiePose InRow(int place, int side)
    {
        var spot = (new Vector2(270 + 65 + place * 120, Height - 12 - RowHeight / 2) - Origin) / DiePicture.Edge;
        // The row lies flat on the table, and the eye looks down on it.
        float height = KeptSize / 2,
            away = (-spot.Y - DiePicture.See(new(0, -height, 0)).Y / DiePicture.Edge) / -DiePicture.See(new(0, 0, 1)).Y * DiePicture.Edge;
        return new(new(spot.X, height, away), DieRoll.Lying(side), KeptSize);
    }

    private void Glide(Die die, DiePose to)
    {
        var from = die.Picture.Pose;
        // The last step uses the target itself, so no rounding remains.
        this.Move(MoveSeconds, Ease.Linear, passed => die.Show(passed < 1 ? DiePose.Between(from, to, passed) : to));
    }

    private sealed class Die : VantorButton
    {
        private const float Room = 128;

        public Die()
        {
            (Transition, PlayClickSound, Interactable) = (Transition.None, false, false);
            Picture.TakesHits = true;
            this.With(Picture.Fill());
        }

        public DiePicture Picture { get; } = new();
        public int Side { get; set; } = 1;
        public bool IsKept { get; set; }
        /// <summary>
        /// Set by Aim. Its end, At(1), is also where a die returns to when it is given back.
        /// </summary>
        public DieRoll Path { get; set; }

        public void Rest() => Show(Path.At(1));

        /// <summary>
        /// Moves the whole button, so that the place to click travels with the picture, and makes
        /// it visible again.
        /// </summary>
        public void Show(DiePose pose)
        {
            Picture.Pose = pose;
            var middle = Origin + DiePicture.See(pose.Centre);
            this.At(middle.X - Room / 2, middle.Y - Room / 2, Room, Room);
            Node.SetActive(true);
        }

        protected override void OnStateChanged(WidgetState state, bool atOnce)
        {
            base.OnStateChanged(state, atOnce);
            Picture.IsLit = state is WidgetState.Highlighted or WidgetState.Pressed;
        }
    }
}
