/*
 * Lays out the dialog that asks before the blacksmith strikes, and makes its warning pulse. One
 * layout serves all the works: each part is placed once, and OnOpenScreen shows or hides what the
 * work at hand needs, such as the outcome and stepper for an upgrade or the bill for the others.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BlacksmithActionDialog
{
    private readonly Ribbon _titleText = new();
    /// <summary>
    /// The size is settled when the dialog is made, after the orientation at that moment.
    /// </summary>
    private readonly ItemView _itemView = new(ScreenManager.IsPortrait ? Dialog.SmallPicture : Dialog.MiddlePicture);
    private readonly Caption _itemName = new Caption { Wraps = true }.ToLeft();
    private readonly Paragraph _contentText = new(), _toiletInfo = new("blacksmith_upgrade_toilet_flush_weapon_info") { Role = Role.Quiet };
    private readonly Label _leftToday = new("smith_left_today") { Role = Role.Link }, _itemEquippedWarning = new("smith_is_worn") { Role = Role.Bad };
    private readonly AmountSlider _upgradeSlider = new();
    private readonly Amount _level = new(Sign.Hammer, "smith_level"), _attributes = new(Sign.Level, "smith_attributes");
    private readonly CostTrays _costs = new();
    private readonly Stepper _stepper;
    private readonly Columns _outcome;
    private readonly Section _bill;
    private readonly WoodButton _paidButton = new("smith_pay");
    private readonly MainButton _actionButton = new("");

    /// <summary>
    /// These parts need other fields or a method of this object, which field initialisers cannot
    /// use.
    /// </summary>
    public BlacksmithActionDialog()
    {
        _stepper = new Stepper(_upgradeSlider.OnChange(OnUpgradeSliderChanged));
        _outcome = new Columns(_level, _attributes);
        _bill = new Section("", _costs);
    }

    protected override Node BuildLayout() => Dialog.Middle(_titleText,
        [new Column(_itemName, _contentText, _leftToday, _itemEquippedWarning).Apart(Gap.Sign), _outcome, _stepper, _bill, _toiletInfo],
        _paidButton.OnClick(OnOkPayedClicked), _actionButton.OnClick(OnOkClicked)).About(_itemView).OfScene();

    /// <summary>An item that is worn pulses red together with its warning.</summary>
    public override void Frame()
    {
        // Without a warning the value is 1, which makes both tints plain white and so clears the
        // red of an item shown before. With one, the label fades as a whole, while the picture
        // loses only green and blue: at 0.2 its tint is (1, 0.2, 0.2).
        float pulse = _itemEquippedWarning.Shown ? Wave.Between(0.2f, 1, speed: 8) : 1;
        _itemEquippedWarning.Tint = new(1, 1, 1, pulse);
        _itemView.Frame.Picture.Tint = new(1, pulse, pulse);
        base.Frame();
    }
}
