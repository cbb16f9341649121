/*
 * Draws one reward in a frame with a tooltip, and moves it while it can be claimed. Show sets all
 * that depends on the reward and its state and stores canClaim; Frame reads only that flag to hop
 * and to animate the stars. Only the last box of the way has stars, and for the others the star
 * code runs over an empty array. No click is handled here.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A present on the way of a season. It hops while it can be taken.</summary>
internal sealed class RewardContainer : Component, IFrameStep
{
    private const int SmallGold = 24, SeasonGem = 36;

    private readonly SlotFrame _frame;
    private readonly ToolTip _tip = new() { UseText = true };
    private readonly Image[] _stars = [];
    private bool _canClaim;

    /// <param name="isLast">The great prize glints among stars when it can be taken.</param>
    public RewardContainer(float size, bool isLast = false)
    {
        _frame = new SlotFrame(size);
        this.With(_frame).Sized(size, size);
        // The offsets push the stars over the edges of the frame: at size 84 the second starts at
        // 54 and, being 44 wide, ends at 98. They stay hidden until Show finds the prize
        // claimable.
        if (isLast) _stars = [Star(0, -8, -14), Star(1, size - 30, 8), Star(2, -14, size - 48), Star(0, size - 36, size - 30)];
        Node.Add(_tip);
    }

    public void Show(RewardTrackReward reward, OwnPlayer own, bool canClaim, bool isClaimed)
    {
        _canClaim = canClaim;
        _frame.Rarity = canClaim ? Rarity.Epic : Rarity.Plain;
        _frame.IsFaded = isClaimed;
        // Having stars doubles as the sign of the last box, so no extra flag is stored.
        _frame.Picture.SetGlint(canClaim && _stars.Length > 0);
        foreach (var star in _stars) star.Shown = canClaim;
        _tip.Enabled = !isClaimed;
        // The first line names the points needed, the second what the reward brings; for a type
        // unknown to Describe the second stays empty.
        _tip.ToolTipTextID =
            $"{LocaProvider.Localize("rt_reward_tooltip", ((long)reward.RequiredPoints).ToNumberString().MakeWhite())}\n{Describe(reward, own)}";
        switch (reward.Type)
        {
            case RewardTrackRewardType.LegendaryGem:
                // The gem picture arrives through a callback, while the other types set theirs at
                // once.
                ItemSprites.LoadItem(picture => _frame.Thing = picture,
                new ItemIdentifier(ItemType.Gem, SeasonGem)); break;
            case RewardTrackRewardType.PetEgg: _frame.Thing = Artwork.Of(Sign.Egg); break;
            default:
                // The picture hints at the size of a gold reward: an Identifier of 24 still shows
                // coins, 25 shows the chest.
                _frame.Thing = Artwork.Of(reward.Type switch
                {
                    RewardTrackRewardType.Gold => reward.Identifier > SmallGold ? Sign.Chest : Sign.Gold,
                    RewardTrackRewardType.Hourglass => Sign.Hourglass,
                    RewardTrackRewardType.PetMixedFruits => Sign.Fruit,
                    _ => Sign.Help
                });
                break;
        }
    }

    public void Frame()
    {
        // Without a claim the position is set to 0 in each step, so a box that was claimed in
        // mid-hop comes back to rest.
        _frame.Rect.Position = new(0, _canClaim ? 10 * Wave.Hop(4) : 0);
        if (_canClaim) ImageExtensions.AnimateStars(_stars, 0.75f * (float)Clock.GameTime);
    }

    private Image Star(int kind, float left, float top)
    {
        var star = new Image(Artwork.Particle($"star/{kind}")).At(left, top, 44, 44).Hidden();
        this.With(star);
        return star;
    }

    /// <summary>
    /// Identifier changes its meaning with the type: a factor for gold, an amount for hourglasses,
    /// a monster number for the egg. Gold is three fifths of the level's curve times that factor,
    /// rounded up: a curve value of 101 and a factor of 1 give 60.6, shown as 61.
    /// </summary>
    private static string Describe(RewardTrackReward reward, OwnPlayer own) => reward.Type switch
    {
        RewardTrackRewardType.Gold =>
            ResourceLocaHelper.LocalizeCoinsIconFirst(
                (long)Math.Ceiling(PriceCalculations.GoldCurve(own.Character.Level) * 3.0 / 5 * reward.Identifier), showSilver: true),
        RewardTrackRewardType.Hourglass => ResourceLocaHelper.LocalizeHourglassIconFirst(reward.Identifier),
        RewardTrackRewardType.LegendaryGem => LocaProvider.Localize("item_type_15_pic_036", LocaSettings.FirstPart),
        RewardTrackRewardType.PetEgg => LocaProvider.Localize($"monster_name_{reward.Identifier}", LocaSettings.FirstPart),
        RewardTrackRewardType.PetMixedFruits => ResourceLocaHelper.LocalizeFruitBasket(reward.Identifier, ", "),
        _ => ""
    };
}
