/*
 * Presents the granted rewards one by one. OnOpenScreen parses Properties.RewardData and shows the
 * first; each OnContinueClicked sends the current picture flying and shows the next, or closes
 * after the last. The same nodes serve all rewards, so ShowReward first resets them and then lets
 * the type fill in its own. The picture is either in _slot or, for an item from the inventory, in
 * _item, and only one of the two is visible.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the server grants, one thing after the other. Each flies to its place when the player has seen it.</summary>
public sealed class RewardScreen : ASpecialScreen
{
    private const int DaysOfMount = 14, BestMount = 3, Handful = 7, SlotSize = 340, WordsHeight = 240, BesideCard = 490;

    private readonly SlotFrame _slot = new(SlotSize);
    private readonly RewardItemUI _item = new RewardItemUI(SlotSize).ExplainedAside(BesideCard);
    private readonly Caption _name = new("", NameSize), _count = new("", 76);
    private readonly Paragraph _details = new("", TextSize);
    private readonly Note _number = new();
    private readonly GiftDisplay _gift;
    private readonly Column _words;

    private IReadOnlyList<Reward> _rewards = [];
    /// <summary>
    /// Index into _rewards of the one on show; OnContinueClicked relies on it being valid.
    /// </summary>
    private int _shown;

    public override ScreenType Type => ScreenType.Reward;
    public override bool OutlastsScreens => true;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];

    public RewardScreen()
    {
        // Slot and item UI lie in the same place within the gift, so switching between them moves
        // nothing.
        _gift = new GiftDisplay(SlotSize, _slot, _item);
        _words = new Column(_count, _name, _details.Centered(), _number.Centered()) { Spacing = 0, Along = Align.Center };
    }

    protected override Node BuildLayout() => CelebrateWithHero("reward_title", new SideBySide(_gift), _words);

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _rewards = Reward.ParseRewardData(Properties.RewardData);
        // Of several all are as high as the highest, so that the button stays under the pointer.
        _words.High(_rewards.Count > 1 ? WordsHeight : -1);
        if (_rewards.Count > 0) ShowReward(0);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // With no rewards ShowReward was not called and there is nothing for OnContinueClicked to
        // index, so the screen closes itself.
        if (_rewards.Count == 0) OnCloseClicked();
    }

    protected override void OnContinueClicked()
    {
        // Taken before ShowReward puts the next reward into the same nodes.
        var (picture, from) = _item.Shown ? (_item.Picture, _item.Rect) : (_slot.Picture.Sprite, _slot.Rect);
        var counted = _rewards[_shown].Sign;
        // Counted things fly as seven pieces to their own sign, a single thing as one piece to the
        // backpack. Without a picture nothing flies, but the screen still goes on.
        if (picture != null) Flight.Reward(picture, counted ?? Sign.Backpack, from.WorldCenter, counted == null ? 1 : Handful);
        if (_shown + 1 >= _rewards.Count)
        {
            OnCloseClicked();
            return;
        }
        Begin();
        ShowReward(_shown + 1);
    }

    /// <summary>
    /// The index must lie within _rewards. Whatever a type sets below has to be reset here at the
    /// top, or it would linger on the next reward.
    /// </summary>
    private void ShowReward(int index)
    {
        _shown = index;
        var reward = _rewards[index];
        (_name.TextID, _details.TextID) = ("", "");
        (_name.Text, _count.Text, _details.Text, _slot.Rarity) = (reward.Name, reward.Count, "", Rarity.Epic);
        (_slot.Shown, _item.Shown) = (true, false);
        // A pet that is still being painted must not turn up on the next reward.
        _slot.Picture.Expect();
        // Already the final picture for most counted rewards. Without a sign the slot is emptied,
        // and the switch below fills it.
        _slot.Thing = reward.Sign is { } sign ? Artwork.Of(sign, SlotSize) : null;
        // A fruit basket has a sign but no count, so it is shown as a single thing with rays and
        // no heap.
        _gift.Show(reward.Count.Length > 0 ? reward.Sign : null, reward.Pieces);
        _number.Text = _rewards.Count > 1 ? $"{index + 1}/{_rewards.Count}" : "";
        switch (reward.Type)
        {
            case RewardType.PetFruitBasket: _details.Text = ResourceLocaHelper.LocalizeFruitBasket(reward.Amount, ", "); break;
            case RewardType.PetEgg:
                (_slot.IsFilled, _details.TextID) = (true, "reward_pet");
                // The egg's amount says which pet it is, not how many.
                MonsterSprites.Load(_slot.Picture, (int)reward.Amount);
                break;
            case RewardType.Mount4: ShowMount(reward.Amount); break;
            case RewardType.ItemRewardBackpack: ShowItem(GameModel.Players.Own.OwnInventory.Backpack, reward.Amount); break;
            case RewardType.ItemRewardFortressChest: ShowItem(GameModel.Players.Own.OwnInventory.BackpackExtension, reward.Amount); break;
            default:
                // Counted rewards land here too and need nothing more; only a type with neither
                // item nor sign is logged.
                if (reward.Item is { } item) _slot.Thing = ItemSprites.Large(item, SlotSize);
                else if (reward.Sign == null) Log.Error($"unhandled reward type: {reward.Type}");
                break;
        }
        // Comes last because the cases above may still change the texts. Lines left empty are
        // hidden.
        foreach (var line in (LocaText[])[_count, _details, _number]) line.Shown = line.Text.Length > 0;
    }

    /// <summary>
    /// An amount of 2 is shown as 28 days. Picture and name both depend on the attitude of the
    /// player's character.
    /// </summary>
    private void ShowMount(long halfMonths)
    {
        var attitude = CharacterHelper.GetAttitude(GameModel.Players.Own.Character);
        _slot.Thing = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(attitude, BestMount);
        _count.Text = LocaProvider.Localize("days_plural", (halfMonths * DaysOfMount).ToNumberString());
        _name.TextID = attitude == Attitude.Good ? "mount_name_good_4" : "mount_name_evil_4";
    }

    /// <summary>
    /// The amount is a place in the given array, counted from 0. A place outside it yields null
    /// instead of an exception.
    /// </summary>
    private void ShowItem(Item[] from, long place)
    {
        var item = place >= 0 && place < from.Length ? from[place] : null;
        // When the item UI does not take the item, the slot stays visible with what ShowReward has
        // set.
        if (!_item.SetItem(GameModel, item)) return;
        (_slot.Shown, _name.Text, _details.Text) = (false, ItemLocaHelper.GetName(item), ItemLocaHelper.GetQuote(item));
    }
}
