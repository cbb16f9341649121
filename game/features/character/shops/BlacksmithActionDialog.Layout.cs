/*
 * Builds the parts of the dialog that confirms the smith's work and arranges them in one column
 * beneath the title. Most texts are left blank here, because OnOpenScreen and ShowPrice fill them
 * in for the work at hand.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BlacksmithActionDialog
{
    private readonly Ribbon _title = new();
    private readonly Slot _thing = new(ScreenManager.IsPortrait ? Dialog.SmallPicture : Dialog.MiddlePicture) { CanDrop = false };
    private readonly Caption _name = new Caption().ToLeft();
    private readonly Paragraph _text = new(), _toilet = new("blacksmith_upgrade_toilet_flush_weapon_info") { Role = Role.Quiet };
    private readonly Label _counter = new() { Role = Role.Link }, _warning = new("smith_is_worn") { Role = Role.Bad };
    private readonly AmountSlider _count = new();
    private readonly Stepper _stepper;
    private readonly CostTrays _costs = new();
    private readonly Section _bill;
    private readonly WoodButton _payMushrooms = new("smith_pay");
    private readonly MainButton _go = new("", Sign.Hammer);

    /// <summary>
    /// Both parts depend on other members of this instance, which field initializers cannot reach.
    /// A change of the slider recalculates the price through ShowPrice.
    /// </summary>
    public BlacksmithActionDialog() => (_stepper, _bill) = (new Stepper(_count.OnChange(_ => ShowPrice())), new Section("", _costs));

    protected override Node BuildLayout() => Dialog.Middle(_title,
        [new Column(_name, _text, _counter).Apart(Gap.Sign), _stepper, _bill, _warning, _toilet],
        _payMushrooms.OnClick(GoForMushrooms), _go.OnClick(Go)).About(_thing).OfScene();
}
