namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MemberItem
{
    public const float Height = 88;

    private const float NameLeft = 70, PotionSize = 53, PotionStep = 47, FightSize = 48, FightStep = 43;

    private readonly Group _canvasGroup = new(), _slot = new(), _member = new();
    private readonly Label _slotText = new("guild_join_slot", 30), _nameText = new();
    private readonly Image _slotFlagIcon = NewIcon(), _rankIcon = NewIcon();
    private readonly Tool _removeSlotButton = new(Sign.Close, ScreenManager.IsPortrait ? 88 : 64);
    private readonly Note _activityText = new(), _knightsText = new();
    private readonly Icon _knightsIcon = new(Sign.Soldier, 38);
    private readonly Image[] _potionIcons = [NewIcon(), NewIcon(), NewIcon()];
    private readonly Image _attackIcon = NewIcon(), _defenseIcon = NewIcon(), _portalIcon = NewIcon();
    private readonly ToolTip _tooltip = new() { Enabled = false };

    public MemberItem() : base(Height)
    {
        Node.Add(_tooltip);
        _slot.With(_slotFlagIcon.At(14, 26, 54, 40), _slotText, _removeSlotButton.Tip("guild_close_place").OnClick(OnRemoveClicked));
        _member.With(_rankIcon.At(14, 20, 52, 52), _nameText, _activityText, _knightsIcon, _knightsText, _attackIcon, _defenseIcon, _portalIcon);
        foreach (var potion in _potionIcons) _member.With(potion);
        this.With(_canvasGroup.Fill().With(_slot.Fill(), _member.Fill()));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    private static Image NewIcon() => new() { PreserveAspect = true };

    private void Place()
    {
        float end = Rect.Width, fights = end - 3 * FightStep - 8, potions = fights - 3 * PotionStep - 6, tool = _removeSlotButton.Rect.Width;
        _slotText.At(NameLeft, 0, end - 180, Height);
        _removeSlotButton.At(end - tool - 12, (Height - tool) / 2);
        // A name without a line below it stands in the middle.
        _nameText.At(NameLeft, _activityText.Shown ? 4 : 22, potions - NameLeft - 4, 44);
        _activityText.At(NameLeft, 44, potions - NameLeft - 104, 38);
        _knightsIcon.At(potions - 94, 46);
        _knightsText.At(potions - 52, 44, 50, 38);
        foreach (var (i, potion) in _potionIcons.Index()) potion.At(potions + i * PotionStep, (Height - PotionSize) / 2, PotionSize, PotionSize);
        foreach (var (i, fight) in ((Image[])[_attackIcon, _defenseIcon, _portalIcon]).Index())
            fight.At(fights + i * FightStep, (Height - FightSize) / 2, FightSize, FightSize);
    }
}
