using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The barn of the good or of the evil: four animals over their name plates, the groom in his loft, and the pets' door.</summary>
internal sealed class StableAnimalOverlay
{
    private const int ArmFrames = 3;
    private const float PlateTop = 1058, PlateWidth = 350, HatSize = 150, DoorLeft = 2006, DoorTop = 230, DoorSize = 220;

    private static readonly SKColorF AtNight = new(0.8f, 0.74f, 0.86f);
    // Upright, one stall fills the page. What is on the wall hangs lower then, and the groom looks out over the animal that is shown.
    // So far is his hatch moved to the right; where there is a window, it hides that.
    private const float UprightDrop = 120, DoorUprightDrop = 210;
    private static readonly float[] Hatches = [-585, -145, 105, 505];

    private static readonly string[] Mounts = ["mount/0", "mount/1", "mount/2", "mount/3"];
    private static readonly float[] Stalls = [560, 1010, 1500, 1990];
    // The tops of the heads of the good animals, and of the evil ones.
    private static readonly (float X, float Y)[][] Heads =
    [
        [(436, 812), (916, 696), (1336, 786), (1916, 682)],
        [(436, 812), (890, 774), (1402, 696), (1918, 676)]
    ];

    private readonly PaintedPlace[] _animals;
    private readonly SmallButton[] _plates;
    private readonly Image[] _animalEventOverlays = [.. Stalls.Select(_ => new Image())];
    private readonly Image _chosen = new() { Material = PaintedPlace.Light }, _mark = Artwork.Frame("focus");
    private readonly PaintedPlace _petsDoor;
    private readonly StableGuy _groom = new();
    private Attitude _attitude;
    private Daytime _daytime;

    /// <param name="choose">Gets the number of a mount, from 1.</param>
    public StableAnimalOverlay(Action<int> choose, Action toPets)
    {
        _animals = [.. Stalls.Select((_, i) => new PaintedPlace("", () => choose(i + 1)) { IsOnlyLight = true })];
        _plates = [.. Stalls.Select((_, i) => new SmallButton { WorksWhenTooDear = true }.OnClick(() => choose(i + 1)))];
        _petsDoor = new PaintedPlace("stable_pets_door", toPets)
            .At(DoorLeft, DoorTop + (ScreenManager.IsPortrait ? DoorUprightDrop : 0), DoorSize, DoorSize);
        Scene = new Backdrop([_groom, _petsDoor, _chosen, .. _animals.Select(animal => animal.Node),
            .. _animalEventOverlays.Select(hat => hat.Node)]);
        Scroller = new HZScreenScroller(Scene) { Pages = 2.3f, Nearness = 1.35f };
        // Upright, the board hides the floor, and its arrows lead from stall to stall.
        if (ScreenManager.IsPortrait) return;
        foreach (var (plate, x) in _plates.Zip(Stalls))
            Scene.Picture.With(new SideBySide(plate.Wide(PlateWidth)).At(x - PlateWidth, PlateTop, 2 * PlateWidth, plate.Rect.Height));
    }

    public Backdrop Scene { get; }
    public HZScreenScroller Scroller { get; }
    public Sprite? Chosen => _chosen.Sprite;

    /// <summary>At nightfall the groom lights his lamps.</summary>
    public Daytime CurrentDaytime
    {
        set
        {
            if (_daytime == value) return;
            _daytime = value;
            ContentManager.LoadContent(RoomOf(_attitude, value), ShowRoom);
        }
    }

    public static IEnumerable<ContentIdentifier> GetPictures(GameModel model, Attitude attitude)
    {
        var barn = Mounts.Select(mount => PartOf(attitude, mount)).Prepend(RoomOf(attitude, model.Server.GetDaytime(eventOverride: false)));
        return model.Tavern.IsPetEvent ? barn.Append(ContentIdentifierHelper.GetStableEventOverlays(attitude == Attitude.Evil)) : barn;
    }

    public void Show(GameModel model, Attitude attitude, bool hasPets)
    {
        (_attitude, _daytime) = (attitude, model.Server.GetDaytime(eventOverride: false));
        ShowRoom();
        if (ContentManager.GetContent<StableSprites>() is { } sprites)
        {
            _petsDoor.Sprite = sprites.DoorSprite;
            _groom.Show([.. sprites.StableGuyArms.Skip((int)attitude * ArmFrames).Take(ArmFrames)]);
        }
        _petsDoor.Open(hasPets);
        var hats = model.Tavern.IsPetEvent
            ? ContentManager.GetContent<StableEventSprites>(ContentIdentifierHelper.GetStableEventOverlays(attitude == Attitude.Evil))
            : null;
        for (int i = 0; i < Stalls.Length; i++)
        {
            var (x, y) = Heads[(int)attitude][i];
            _animals[i].Show(ContentManager.GetContent<Sprite>(PartOf(attitude, Mounts[i])));
            _plates[i].TextID = _animals[i].Name = StablesScreen.GetMountTextID("name", attitude, i + 1);
            _plates[i].Price = StablesScreen.PriceOf(MountData.GetMount((MountType)(i + 1), attitude)!);
            _animalEventOverlays[i].At(x - HatSize / 2, y - HatSize, HatSize, HatSize).Sprite = hats?.AnimalOverlays.ElementAtOrDefault(i);
        }
    }

    /// <summary>The mount that a finger has pushed to the middle, from 1; nothing while the scene stands where a choice has brought it.</summary>
    public int? Pushed => Scroller.IsPushed ? Array.IndexOf(_animals, _animals.MinBy(Scroller.WayTo)) + 1 : null;

    /// <param name="mount">From 1.</param>
    public void Select(int mount)
    {
        Mark(mount);
        Scroller.FocusChild(_animals[mount - 1]);
    }

    public void Mark(int mount)
    {
        _chosen.Sprite = _animals[mount - 1].Sprite;
        _chosen.AsPainted();
        _plates[mount - 1].With(_mark.Fill(-6));
        if (ScreenManager.IsPortrait) _groom.LookOut(new(Hatches[mount - 1], -UprightDrop));
    }

    private void ShowRoom()
    {
        Scene.Picture.Sprite = ContentManager.GetContent<Sprite>(RoomOf(_attitude, _daytime)) ?? Scene.Picture.Sprite;
        foreach (var part in (Image[])[_groom, _petsDoor, _chosen, .. _animals, .. _animalEventOverlays])
            part.Tint = _daytime == Daytime.Night ? AtNight : SKColors.White;
    }

    private static ContentIdentifier RoomOf(Attitude attitude, Daytime daytime) =>
        PartOf(attitude, daytime == Daytime.Night ? "dealer_night" : "background");

    private static ContentIdentifier PartOf(Attitude attitude, string part) =>
        new(typeof(Sprite), attitude == Attitude.Evil ? "stable/stableevil" : "stable/stablegood", part);

    /// <summary>He shakes his bucket, never twice the same way.</summary>
    private sealed class StableGuy : Image, IFrameStep
    {
        private const double ShortestRest = 0.2, LongestRest = 0.55;

        private Sprite[] _arms = [];
        private int _frame;
        private double _nextChange;

        public void Show(Sprite[] arms)
        {
            (_arms, _frame, _nextChange, Sprite) = (arms, 0, 0, arms.FirstOrDefault());
            this.AsPainted();
        }

        /// <summary>He comes to another place of the wall.</summary>
        public void LookOut(Vector2 place)
        {
            if (Rect.Position == place) return;
            Rect.Position = place;
            this.Move(0.25f, Ease.OutCubic, passed => Color = new(1, 1, 1, passed));
        }

        public void Frame()
        {
            if (_arms.Length < 2 || Clock.GameTime < _nextChange) return;
            var chance = GameLoop.Current.Chance;
            _nextChange = Clock.GameTime + double.Lerp(ShortestRest, LongestRest, chance.NextDouble());
            _frame = (_frame + chance.Next(1, _arms.Length)) % _arms.Length;
            Sprite = _arms[_frame];
        }
    }
}
