using VantorGames.Core.Helper;
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building that can be clicked. Where nothing stands yet, its site appears under the pointer.</summary>
public abstract class ABuildingComponent : PaintedPlace
{
    // All pictures of buildings have the same free margin below the foot.
    private const float SiteAlpha = 0.5f, BelowFoot = 30;
    private const int Clouds = 14;

    // In shares of the picture. A site or a scaffold is mostly air, so the room above its ground takes the pointer too.
    private static readonly SKRect Core = new(0.28f, 0.45f, 0.72f, 0.95f);

    private bool _isPlaced, _isNight;

    protected ABuildingComponent(string nameID, BuildingPlace place) : base(nameID)
    {
        Place = place;
        OnClick(Click);
        Describe(GetToolTip);
    }

    public BuildingPlace Place { get; }
    /// <summary>The number of its type, from 1.</summary>
    public abstract int Number { get; }
    /// <summary>The level that its picture stands for; 0 is not built.</summary>
    public int Level { get; private set; }
    /// <summary>It is being built or improved.</summary>
    public abstract bool IsBuilding { get; }
    /// <summary>What the next level costs, a line for each good.</summary>
    public abstract string CostText { get; }

    /// <summary>Nothing stands there yet.</summary>
    public bool IsSite => Level == 0 && !IsBuilding;
    /// <summary>What is seen there until then.</summary>
    public abstract ContentIdentifier Plot { get; }

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>Opens its dialog, whatever lies in its store.</summary>
    public abstract void ShowInfo();

    protected abstract ContentIdentifier GetPicture(int level);
    protected abstract void OnBuildingClicked();
    protected abstract string GetToolTip();

    public void Click()
    {
        HZScreenScroller.Stop(this);
        OnBuildingClicked();
    }

    /// <summary>Takes the picture of a level, by day or by night.</summary>
    public void Show(int level, bool isNight = false)
    {
        if (!_isPlaced || level != Level || isNight != _isNight)
        {
            _isNight = isNight;
            Load(level);
        }
        ShowSite(isPointedAt: Highlighted);
    }

    public override bool IsHit(System.Numerics.Vector2 point) => Core.Contains(point.X / Rect.Width, point.Y / Rect.Height) || base.IsHit(point);

    public override void OnPointerEnter(PointerEvent pointer)
    {
        ShowSite(isPointedAt: true);
        base.OnPointerEnter(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        ShowSite(isPointedAt: false);
    }

    /// <summary>An event that the client does not know has a multiplier below 1, and multiplies nothing.</summary>
    protected static long WithEvent(long amount, bool isEvent, SpecialSubEvent subEvent) =>
        isEvent ? amount * Math.Max(1, SpecialEventProvider.GetSubEventMultiplicator(subEvent)) : amount;

    protected void Float(string text) => FloatingTextManager.Create(Node, text);
    protected void FloatStorageFull() => Float(LocaProvider.Localize("floating_text_storage_full").MakeRed());

    /// <summary>A text that takes the name and the level.</summary>
    protected string Tell(string textID) => LocaProvider.Localize(textID, LocaProvider.Localize(Name), Level.ToNumberString());

    protected string TellState() => Tell(IsBuilding ? Level < 1 ? "fort_building_popup_building" : "fort_building_popup_improving"
        : Level == 0 ? "fort_building_popup_not_built" : "fort_building_popup_built");

    protected string TellStore(string textID, Sign sign, long amount, long max) =>
        $"{Tell(textID)}\n{Artwork.InText(sign)} {amount.ToNumberString()} / {max.ToNumberString()}";

    private void ShowSite(bool isPointedAt)
    {
        HideImage = IsSite && !isPointedAt;
        Color = new(1, 1, 1, IsSite ? SiteAlpha : 1);
    }

    private void Load(int level)
    {
        bool hasGrown = _isPlaced && level > Level;
        (Level, _isPlaced) = (level, true);
        var (picture, isNight) = (GetPicture(level), _isNight);
        ContentManager.LoadContent(picture, () =>
        {
            if (IsGone || Level != level || _isNight != isNight) return;
            if (ContentManager.GetContent<Sprite>(picture) is not { } sprite)
            {
                Log.Warning($"Can't instantiate {Name}, level {level}: No asset found");
                return;
            }
            Stand(sprite);
            if (hasGrown && IsShown) RaiseDust();
        });
    }

    private void Stand(Sprite picture)
    {
        Sprite = picture;
        var size = picture.Size * Place.Scale;
        this.At(Place.X - size.X / 2, Place.Foot - size.Y + BelowFoot * Place.Scale, size.X, size.Y);
    }

    private void RaiseDust()
    {
        for (int i = 0; i < Clouds; i++)
        {
            var place = Rect.GetWorldPositionWithPivotOffset(new(Scatter.Between(0.15f, 0.85f), Scatter.Between(0, 0.3f)));
            UIParticleManager.SpawnDust(Node.Parent!, place);
            if (i % 3 == 0) UIParticleManager.SpawnRisingSparkle(Node.Parent!, place);
        }
    }
}
