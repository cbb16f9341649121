/*
 * Builds the two faces of a guild row, an open place and a member, and puts their parts into
 * columns. Both faces fill the same group and UpdateItem shows at most one of them. Place reads
 * the row's width and which icons and texts are shown, so it runs after UpdateItem has set them,
 * and again when the row is shown or resized. The public measures are shared with the headers of
 * the list screen; a change here moves both.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MemberItem
{
    /// <summary>Its columns, the last two by how far from the right edge they begin.</summary>
    public const float Height = 96, NameLeft = 88, PotionsWidth = 202, FightsWidth = 168, FightsRight = FightsWidth + Gap.Sign,
        PotionsRight = FightsRight + Gap.Group + PotionsWidth;

    private const float NameSize = 34, NameAloneSize = 40, RankWidth = 200, RankSize = 58, PotionSize = 70, FightSize = 60,
        KnightsLeft = NameLeft + 190;

    private readonly Group _canvasGroup = new(), _slot = new(), _member = new();
    private readonly Label _slotText = new("guild_join_slot"), _nameText = new("", NameSize);
    private readonly Image _slotFlagIcon = NewIcon(), _rankIcon = NewIcon();
    private readonly Tool _removeSlotButton = new(Sign.Close, 88);
    private readonly Note _activityText = new(), _knightsText = new(), _rankText = new();
    private readonly Icon _knightsIcon = new(Sign.Soldier, 38);
    private readonly Image[] _potionIcons = [NewIcon(), NewIcon(), NewIcon()];
    private readonly Image _attackIcon = NewIcon(), _defenseIcon = NewIcon(), _portalIcon = NewIcon();
    /// <summary>
    /// Stays off until UpdateItem finds a member of the own guild to describe.
    /// </summary>
    private readonly ToolTip _tooltip = new() { Enabled = false };

    public MemberItem() : base(Height)
    {
        Node.Add(_tooltip);
        _slot.With(_slotFlagIcon.At(14, 26, RankSize, 44), _slotText, _removeSlotButton.Tip("guild_close_place").OnClick(OnRemoveClicked));
        _member.With(_rankIcon.At(14, (Height - RankSize) / 2, RankSize, RankSize), _nameText, _activityText, _knightsIcon, _knightsText,
            _rankText.ToRight(), _attackIcon, _defenseIcon, _portalIcon);
        foreach (var potion in _potionIcons) _member.With(potion);
        this.With(_canvasGroup.Fill().With(_slot.Fill(), _member.Fill()));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    private static Image NewIcon() => new() { PreserveAspect = true };

    private void Place()
    {
        float end = Rect.Width, fights = end - FightsRight, potions = end - PotionsRight, tool = _removeSlotButton.Rect.Width;
        // Ends before the close button, whose width is reserved even when the button is hidden.
        _slotText.At(NameLeft, 0, end - NameLeft - tool - Gap.Group, Height);
        _removeSlotButton.At(end - tool - 12, (Height - tool) / 2);
        // The portal icon needs no test of its own: it appears only for the own guild, where the
        // attack icon is shown as well.
        bool hasPotions = Array.Exists(_potionIcons, icon => icon.Shown), hasFights = _attackIcon.Shown || _defenseIcon.Shown;
        // The texts run up to the first column in use: potions, else fights, else the edge. A
        // shown rank takes another 200 from the name.
        float textsEnd = hasPotions ? potions : hasFights ? fights : end - Gap.Group, nameEnd = textsEnd - (_rankText.Shown ? RankWidth : 0);
        // A name without a line below it is larger, and stands in the middle.
        _nameText.Size = _activityText.Shown ? NameSize : NameAloneSize;
        // Alone, the name has 24 above and 24 below its 48 in a row of 96. With an activity line
        // it moves up to 6, and that line begins at 50.
        _nameText.At(NameLeft, _activityText.Shown ? 6 : 24, nameEnd - NameLeft - Gap.Sign, 48);
        _rankText.At(textsEnd - RankWidth, 24, RankWidth, 48);
        _activityText.At(NameLeft, 50, KnightsLeft - NameLeft - Gap.Sign, 38);
        _knightsIcon.At(KnightsLeft, 51);
        _knightsText.At(KnightsLeft + 44, 50, 60, 38);
        PlaceInColumn(_potionIcons, potions, PotionsWidth, PotionSize);
        PlaceInColumn([_attackIcon, _defenseIcon, _portalIcon], fights, FightsWidth, FightSize);
    }

    private static void PlaceInColumn(Image[] icons, float left, float width, float size)
    {
        // Each icon gets an equal share and stands in its middle. Three icons in 168 get 56 each,
        // with centres at 28, 84 and 140. Hidden icons keep their share, so the others stay in
        // line from row to row.
        float step = width / icons.Length;
        foreach (var (i, icon) in icons.Index()) icon.Around(left + (i + 0.5f) * step, Height / 2, size);
    }
}
