/*
 * Shows a class as a wooden sign whose brightness and size follow pointing and choosing. State
 * changes of the button and IsSelected both lead to ShowState, which picks a target light of 0,
 * 0.6 or 1 and moves _light towards it; Shine turns this one number into tint and scale. The rim
 * is faded separately and depends on IsSelected alone.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sign of a class. It lies in the shadow until it is pointed at or chosen.</summary>
internal sealed class SelectClassButton : VantorButton
{
    private const float Size = 126, SelectScale = 1.15f, HoverFxSpeed = 5, Shadow = 0.88f, RimSeconds = 0.3f;

    private static readonly SKColor Unlit = SKColors.White.WithAlpha(0);

    private readonly Image _wood = Artwork.Frame("slot", Rarity.Plain), _rim = Artwork.Frame("focus");
    private readonly Icon _sign;
    private readonly Group _group = new();
    private float _light;

    public SelectClassButton(Class character)
    {
        (Class, Transition) = (character, Transition.None);
        _sign = new Icon(Signs.Of(character), 84);
        Node.Add(_group);
        this.With(_wood.Fill(), _sign, _rim.Fill(-6)).Sized(Size, Size).Tip(CharacterLocaHelper.GetClassNameTextID(character));
        _rim.Tint = Unlit;
        // Sets the dark look directly, as ShowState would return at once with the light at 0
        // already.
        Shine(0);
    }

    public Class Class { get; }

    public bool IsSelected
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _rim.FadeTint(value ? SKColors.White : Unlit, RimSeconds);
            if (value) Node.ToFront();
            ShowState();
        }
    }

    public float Alpha
    {
        set
        {
            _group.Alpha = value;
            // At 0.3 or less the sign is too faint to be clicked and takes no hits.
            _group.TakesHits = value > 0.3f;
        }
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce) => ShowState();

    private void ShowState()
    {
        // Starts from the light reached so far, so a change in the middle of a movement goes on
        // without a jump.
        float from = _light, to = IsSelected ? 1 : State is WidgetState.Highlighted or WidgetState.Pressed ? 0.6f : 0;
        if (from == to) return;
        StopRoutines();
        this.Move(1 / HoverFxSpeed, Ease.OutQuad, passed => Shine(float.Lerp(from, to, passed)));
    }

    /// <summary>
    /// Brightness comes first and size after it. Light 0 gives tint 0.88 and scale 1; at 0.6 the
    /// tint is already full (0.6 * 1.7 is above 1) while the scale is still 1; at 0.8 the scale is
    /// 1.075, and at 1 it is 1.15.
    /// </summary>
    private void Shine(float light)
    {
        _light = light;
        float tint = float.Lerp(Shadow, 1, Math.Min(1, light * 1.7f));
        _wood.Tint = _sign.Tint = new SKColorF(tint, tint, tint);
        Rect.Scale = new(float.Lerp(1, SelectScale, Math.Max(0, light - 0.6f) / 0.4f));
    }
}
