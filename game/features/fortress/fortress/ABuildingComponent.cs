using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building that can be clicked. Where nothing stands yet, the plan of it appears under the pointer.</summary>
public abstract class ABuildingComponent : PaintedPlace
{
    private const float PlanAlpha = 0.5f, FootOfPicture = 30;

    private static readonly SKColorF Night = new(0.6f, 0.6f, 0.92f);

    protected ABuildingComponent(string nameID) : base(nameID)
    {
        OnClick(OnBuildingClicked);
        Describe(GetToolTip);
    }

    public abstract int Level { get; }
    /// <summary>It is being built or enlarged.</summary>
    public abstract bool IsBuilding { get; }

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    private bool IsSite => Level == 0 && !IsBuilding;

    protected abstract void OnBuildingClicked();
    protected abstract string GetToolTip();

    /// <summary>Stands with the middle of its foot at a place of the painting.</summary>
    public void Stand(Sprite? picture, float x, float foot, float scale)
    {
        Sprite = picture;
        if (picture == null) return;
        var size = picture.Size * scale;
        this.At(x - size.X / 2, foot - size.Y + FootOfPicture * scale, size.X, size.Y);
    }

    public void Refresh(Daytime daytime)
    {
        Color = daytime == Daytime.Night ? Night : SKColors.White;
        HideImage = IsSite && !Highlighted;
        if (IsSite) Color = Color.WithAlpha(PlanAlpha);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        HideImage = false;
        base.OnPointerEnter(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        HideImage = IsSite;
    }

    protected void Float(string text) => FloatingTextManager.Create(Node, text);
}
