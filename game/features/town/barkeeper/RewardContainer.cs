/*
 * Draws one present and moves it while it can be taken. OwnPlayer and IsLast must be set before
 * Setup, because the tooltip reads the player's level and the effects depend on the last place.
 * Setup sets the picture, tooltip and effects, and leaves _isClaimable for Frame to read.
 * SetPosition places the whole along the way, and the static measures let the owner fit its bar to
 * the boxes.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A present on the way of a season: above the bar its box, on it a mark, below it the points. It hops while it can be taken.</summary>
internal sealed class RewardContainer : Component, IFrameStep
{
    private const float BelowBox = 10, BarAndPoints = 94;
    /// <summary>
    /// A gold reward with Identifier 24 still shows the Gold sign; with 25 it shows the chest.
    /// </summary>
    private const int SmallGold = 24, SeasonGem = 36;

    private readonly SlotFrame _container;
    private readonly Note _requiredPoints = new Note().Centered();
    private readonly Image _mark = new() { Color = Dye.Pale(Dye.Ochre) };
    private readonly ToolTip _rewardTooltip = new() { UseText = true };
    private readonly Image[] _stars;
    private bool _isClaimable;

    /// <param name="size">Of its box.</param>
    public RewardContainer(float size)
    {
        _container = new(size);
        _stars = [Star(0, -8, -4), Star(1, size - 30, 8), Star(2, -14, size - 48), Star(0, size - 36, size - 30)];
        var box = new Group().With(_container).With([.. _stars]).At(0, 10, size, size);
        box.Node.Add(_rewardTooltip);
        // For a size of 96 the mark stands at 46 and is 4 wide, so its middle is that of the box.
        // The points lie at 160, in the lowest 40 of a height of 200, and reach 10 past the box on
        // both sides.
        this.Sized(size, HeightOf(size))
            .With(_mark.At(size / 2 - 2, BarTop(size) + 15, 4, 28), box, _requiredPoints.At(-10, HeightOf(size) - 40, size + 20, 40));
    }

    public OwnPlayer? OwnPlayer { get; set; }
    /// <summary>The great prize glints among stars when it can be taken.</summary>
    public bool IsLast { get; set; }

    /// <summary>
    /// A size of 96 gives 106 here and 200 for HeightOf; 128 gives 138 and 232. The reward track
    /// panel places its bar and sets its height by the same two methods.
    /// </summary>
    public static float BarTop(float size) => size + BelowBox;
    public static float HeightOf(float size) => BarTop(size) + BarAndPoints;

    public void Setup(RewardTrackReward reward, bool claimable, bool claimed)
    {
        (_container.IsFaded, _rewardTooltip.Enabled) = (claimed, !claimed);
        // Must come before SetRewardTooltip, which puts this text into its first line.
        _requiredPoints.Text = ((long)reward.RequiredPoints).ToNumberString();
        SetRewardIcon(reward);
        SetRewardTooltip(reward);
        SetEffectsActive(claimable);
    }

    /// <param name="share">Of the whole way. At its end the bar's own cap is the mark.</param>
    public void SetPosition(float share)
    {
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Position) = (new(share, 0.5f), new(share, 0.5f), default);
        _mark.Shown = share < 1;
    }

    public void Frame()
    {
        // Written in each frame, also when nothing hops, so that a box taken in mid-hop comes back
        // to 0.
        _container.Rect.Position = new(0, _isClaimable ? 10 * Wave.Hop(4) : 0);
        if (_isClaimable && IsLast) ImageExtensions.AnimateStars(_stars, 0.75f * (float)Clock.GameTime);
    }

    private static Image Star(int kind, float left, float top) => new Image(Artwork.Particle($"star/{kind}")).At(left, top, 44, 44).Hidden();

    private void SetEffectsActive(bool active)
    {
        (_isClaimable, _container.Rarity) = (active, active ? Rarity.Epic : Rarity.Plain);
        _container.Picture.SetGlint(active && IsLast);
        // Set both ways at each Setup, so the stars vanish once the great prize has been taken or
        // the box is no longer the last.
        foreach (var star in _stars) star.Shown = active && IsLast;
    }

    private void SetRewardIcon(RewardTrackReward reward)
    {
        // The gem and the egg get their pictures in a callback, once these are loaded; the other
        // kinds are set at once.
        if (reward.Type == RewardTrackRewardType.LegendaryGem)
            ItemSprites.LoadItem(picture => _container.Thing = picture, new ItemIdentifier(ItemType.Gem, SeasonGem));
        else if (reward.Type == RewardTrackRewardType.PetEgg)
            ContentManager.LoadContent<PetMediumSprites>(() =>
            {
                // The shared instance is renewed first, because the next line reads the pet's
                // picture from it.
                PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
                _container.Thing = PetMediumSprites.MediumInstance?.GetPet(reward.Identifier);
            });
        else
            _container.Thing = reward.Type switch
            {
                RewardTrackRewardType.Gold => Artwork.Of(reward.Identifier > SmallGold ? Sign.Chest : Sign.Gold),
                RewardTrackRewardType.Hourglass => IconProvider.Hourglass,
                RewardTrackRewardType.PetMixedFruits => IconProvider.FruitBasket,
                _ => SpriteProvider.DefaultSprite
            };
    }

    private void SetRewardTooltip(RewardTrackReward reward)
    {
        // Without a player the silver is reckoned for level 1. An unknown type gives an empty
        // prize, and then the tooltip gets no text at all, not even the line with the points.
        string prize = reward.Type switch
        {
            RewardTrackRewardType.Gold => ResourceLocaHelper.LocalizeCoinsIconFirst(
                SeasonRewards.GetSilver(OwnPlayer?.Character.Level ?? 1, reward.Identifier), showSilver: true),
            RewardTrackRewardType.Hourglass => ResourceLocaHelper.LocalizeHourglassIconFirst(reward.Identifier),
            RewardTrackRewardType.LegendaryGem => LocaProvider.Localize("item_type_15_pic_036", LocaSettings.FirstPart).Colorize(Rarity.Legendary),
            RewardTrackRewardType.PetEgg => LocaProvider.Localize($"monster_name_{reward.Identifier}", LocaSettings.FirstPart),
            RewardTrackRewardType.PetMixedFruits => ResourceLocaHelper.LocalizeFruitBasket(reward.Identifier, ", "),
            _ => ""
        };
        _rewardTooltip.ToolTipTextID =
            prize.Length == 0 ? "" : $"{LocaProvider.Localize("rt_reward_tooltip", _requiredPoints.Text.MakeWhite())}\n{prize.MakeWhite()}";
    }
}
