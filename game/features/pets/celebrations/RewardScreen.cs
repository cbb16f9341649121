using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the server grants, one thing after the other. Each flies to its place when the player has seen it.</summary>
public sealed class RewardScreen : ASpecialScreen
{
    private const int DaysOfMount = 14, BestMount = 3;

    private readonly SlotFrame _slot = new(300);
    private readonly ToolTip _tip = new() { Enabled = false };
    private readonly Caption _name = new("", 52), _count = new("", 76);
    private readonly Paragraph _details = new("", Sizes.Note);
    private readonly Note _number = new();

    private IReadOnlyList<Reward> _rewards = [];
    private int _shown;

    public override ScreenType Type => ScreenType.Reward;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];

    protected override Node BuildLayout()
    {
        _slot.Node.Add(_tip);
        return Celebrate("reward_title", 1020, hasHero: true,
            _slot.At(324, 118), _count.At(84, 432, PanelWidth - 168, 90), _name.At(84, 528, PanelWidth - 168, 66),
            _details.Centered().At(84, 604, PanelWidth - 168, 150), _number.Centered().At(84, 766, PanelWidth - 168, 44));
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _rewards = Reward.Parse(Properties.RewardData);
        if (_rewards.Count > 0) Show(0);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (_rewards.Count == 0) OnCloseClicked();
    }

    protected override void OnContinueClicked()
    {
        if (_slot.Picture.Sprite is { } picture)
            Flight.Reward(picture, _rewards[_shown].Sign ?? Sign.Backpack, _slot.Rect.WorldCenter,
                _rewards[_shown].Sign == null ? 1 : 7);
        if (_shown + 1 >= _rewards.Count)
        {
            OnCloseClicked();
            return;
        }
        Begin();
        Show(_shown + 1);
    }

    private void Show(int index)
    {
        _shown = index;
        var reward = _rewards[index];
        (_name.Text, _count.Text, _details.Text, _tip.Enabled, _slot.Rarity) = (reward.Name, reward.Count, "", false, Rarity.Epic);
        _slot.Thing = reward.Sign is { } sign ? Artwork.Of(sign) : null;
        _number.Text = _rewards.Count > 1 ? $"{index + 1} / {_rewards.Count}" : "";
        switch (reward.Type)
        {
            case RewardType.PetFruitBasket: _details.Text = ResourceLocaHelper.LocalizeFruitBasket(reward.Amount, ", "); break;
            case RewardType.Mount4: ShowMount(reward.Amount); break;
            case RewardType.ItemRewardBackpack: ShowItem(GameModel.Players.Own.OwnInventory.Backpack, reward.Amount); break;
            case RewardType.ItemRewardFortressChest: ShowItem(GameModel.Players.Own.OwnInventory.BackpackExtension, reward.Amount); break;
            default:
                if (reward.Item is { } item) ItemSprites.LoadItem(picture => _slot.Thing = picture, item);
                else if (reward.Sign == null) Log.Error($"unhandled reward type: {reward.Type}");
                break;
        }
    }

    private void ShowMount(long halfMonths)
    {
        var attitude = CharacterHelper.GetAttitude(GameModel.Players.Own.Character);
        _slot.Thing = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(attitude, BestMount);
        _count.Text = LocaProvider.Localize("days_plural", (halfMonths * DaysOfMount).ToNumberString());
        _name.TextID = attitude == Attitude.Good ? "mount_name_good_4" : "mount_name_evil_4";
    }

    private void ShowItem(Item[] from, long place)
    {
        if (from.ElementAtOrDefault((int)place) is not { Type: not ItemType.None } item) return;
        ItemSprites.LoadItem(picture => _slot.Thing = picture, item.Identifier);
        (_name.Text, _details.Text, _tip.Enabled) = (ItemLocaHelper.GetName(item), ItemLocaHelper.GetQuote(item), true);
        ItemToolTipHelper.SetItemToolTip(_tip, GameModel, item, compare: !ScreenManager.IsPortrait);
    }
}
