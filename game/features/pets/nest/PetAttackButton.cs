/*
 * A button in two sizes for attacking with the pets of one element. Its owner sets the total
 * level, the status and the rival's element from outside, and the button keeps the level for its
 * tooltip and for deciding whether it can be pressed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sends all pets of one element against the rival. It shows their levels, over a stripe in the colours of both sides.</summary>
internal sealed class PetAttackButton : FramedButton
{
    private const float StripeHeight = 6, StripeInset = 18;

    private readonly Caption _totalLevelText = new("", Sizes.SmallButton);
    private readonly Icon _checkMark = new(Sign.Check, 48);
    private readonly Image _defenceStripe = new() { IsPlate = true };
    private int _totalLevel;

    public PetAttackButton(PetType type, bool isLarge) : base(isLarge ? "tile" : "small", isLarge ? 116 : 96)
    {
        Type = type;
        // Each stripe covers half the width less the inset, so the two meet in the middle. The
        // large button has 160 / 2 - 18 = 62 for each, from 18 to 80 and from 80 to 142.
        float width = isLarge ? 160 : 126, height = Rect.Height, sign = isLarge ? 64 : 46, stripe = width / 2 - StripeInset, foot = height * 0.7f;
        Face.AddChild(Icon = new Image(PetLook.SignOf(type)).At(8, foot / 2 - sign / 2 + 6, sign, sign));
        Face.AddChild(_totalLevelText.At(sign + 2, 10, width - sign - 8, foot - 10));
        Face.AddChild(new Image { Color = PetLook.ColorOf(type) }.At(StripeInset, foot, stripe, StripeHeight));
        Face.AddChild(_defenceStripe.At(width / 2, foot, stripe, StripeHeight));
        this.With(_checkMark.At(width - 42, -14)).Sized(width, height);
        // The method itself is handed over, so the tooltip reads the level and the check mark when
        // it is asked for.
        Node.Add(new ToolTip { GetText = Describe });
    }

    public PetType Type { get; }

    /// <summary>
    /// Has to come before SetStatus, which reads the stored level: at level 0 the button stays
    /// locked even if it has not fought yet.
    /// </summary>
    public void SetPetsTotalLevel(int totalLevel) => _totalLevelText.Text = (_totalLevel = totalLevel).ToString(LocaProvider.CurrentCultureInfo);

    /// <param name="isDone">It has fought today.</param>
    public void SetStatus(bool isDone) => (_checkMark.Shown, Interactable) = (isDone, !isDone && _totalLevel > 0);

    public void SetDefenseType(PetType defenseType) => _defenceStripe.Color = PetLook.ColorOf(defenseType);

    private string Describe() => LocaProvider.Localize(_checkMark.Shown ? "pets_attack_done" : "pets_attack_popup",
        PetsLocaHelper.GetPetTabName(Type), _totalLevel.ToNumberString());
}
