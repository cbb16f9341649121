/*
 * Shows a row of icons for a player: rank, album, mount, hourglass or creator mark, and three
 * potions. The owner calls one update method per icon, each of which picks a short text and a
 * function for the longer explanation, or shows the icon empty. Whether the player is an OwnPlayer
 * decides what is told and whether the icon can be clicked. The click handlers always work on the
 * own player, so updates must keep the icons of others from reacting.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What else there is to say about a player: his rank, album and mount, and the potions that work in him.</summary>
internal sealed class PlayerIconBar : Component
{
    /// <summary>
    /// Distance from one icon to the next. The seventh and last starts at 6 * 124 = 744.
    /// </summary>
    private const float Pitch = 124;
    private const int LongestDays = 1000;

    private readonly StatusIcon _rank = new(Sign.HallOfFame), _album = new(Sign.Album), _mount = new(Sign.Stable), _hourglass = new(Sign.Hourglass);
    /// <summary>
    /// The place in this array is also the index into the player's potions, for showing, for
    /// messages and for removal.
    /// </summary>
    private readonly StatusIcon[] _potions = [.. Enumerable.Range(0, 3).Select(_ => new StatusIcon(Sign.MagicShop) { Rim = Rarity.Quest })];

    public PlayerIconBar()
    {
        StatusIcon[] all = [_rank.OnClick(OnRankClicked), _album.OnClick(OnAlbumClicked), _mount.OnClick(OnMountClicked), _hourglass, .. _potions];
        for (int i = 0; i < all.Length; i++) this.With(all[i].At(i * Pitch, 0));
        // The hourglass has no click handler; it only informs.
        _hourglass.Interactable = false;
        for (int i = 0; i < _potions.Length; i++)
        {
            // The lambda needs a copy of its own, since all closures in a for loop share i and
            // would pass 3 after the loop.
            int index = i;
            _potions[i].OnClick(() => OnPotionKillClicked(index));
        }
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static PlayerIconSprites? Icons => ContentManager.GetContent<PlayerIconSprites>();

    /// <summary>The potion for an attribute, over which a message can rise.</summary>
    public Node? GetPotionTransform(Player player, AttributeType type) =>
        Array.FindIndex(player.Potions, potion => potion?.Type == type) is >= 0 and var index ? _potions[index].Node : null;

    public Node HourGlassTransform => _hourglass.Node;
    public Node AlbumTransform => _album.Node;

    public void UpdateRank(Player player)
    {
        // Set before the early return, so that an icon used for another player before does not
        // keep the old state.
        _rank.Interactable = player is OwnPlayer;
        // A rank below 1 means there is none to show.
        if (player.HeroRank < 1)
        {
            _rank.ShowEmpty();
            return;
        }
        _rank.Picture.Sprite = Icons?.RankSprite;
        _rank.Show(player.HeroRank.ToNumberString(), () => DescribeRank(player));
    }

    public void UpdateAlbum(Player player)
    {
        bool isOwn = player is OwnPlayer;
        _album.Interactable = isOwn && player.HasAlbum;
        if (!player.HasAlbum)
        {
            _album.ShowEmpty(isOwn ? () => LocaProvider.Localize("stats_no_album") : null);
            return;
        }
        var (album, done) = (Model.Album, Model.Achievements.Completed);
        _album.Picture.Sprite = Icons?.AlbumSprite;
        // The own percentage comes from the album itself, that of others from the player. It is
        // the icon's text only for others; the own icon counts achievements instead.
        float percent = isOwn ? album.ScrapbookPercent : player.ScrapbookPercent;
        string text = isOwn
            ? LocaProvider.Localize("unit_create_button", done.ToNumberString(), Model.Achievements.AmountOfAchievements.ToNumberString())
            : $"+{percent.ToNumberStringOptionalDecimals("n2")}%";
        _album.Show(text, () => LocaProvider.Localize(isOwn ? "stats_album_popup" : "stats_album_popup_other_player",
            (isOwn ? album.AlbumCount : player.AlbumCount).ToNumberString(), album.AlbumItems.ToNumberString(), percent.ToDecimalString(),
            done.ToNumberString(), Model.Achievements.AmountOfAchievements.ToNumberString(), (done * Achievements.Worth).ToNumberString()));
    }

    public void UpdateMountIcon(Player player)
    {
        bool isOwn = _mount.Interactable = player is OwnPlayer;
        var attitude = CharacterHelper.GetAttitude(player.Character);
        // Any attitude other than Good is looked up as Evil, as in the text keys below. No mount
        // found leaves the icon empty, with an explanation only for the own player.
        if (MountData.GetMount(player.MountType, attitude == Attitude.Good ? Attitude.Good : Attitude.Evil) is not { } mount)
        {
            _mount.ShowEmpty(isOwn ? () => LocaProvider.Localize("stats_no_mount") : null);
            return;
        }
        string kind = $"{(attitude == Attitude.Good ? "good" : "evil")}_{player.Mount}";
        // Mounts count from 1 and sprites from 0, so mount 1 takes sprite 0.
        _mount.Picture.Sprite = Icons?.GetMountSprite(attitude, player.Mount - 1);
        // The own mount shows how long it lasts, that of another player its effect on travel time,
        // with the sign kept. The explanation below drops the sign.
        string text = !isOwn ? $"{mount.TravelDurationModfier.ToNumberString()}%"
            : player.MountDurationTo == Mounts.ForEver ? LocaProvider.Localize("forever")
            : LocalizeTimeLeft(player.MountDaysLeft, player.MountHoursLeft);
        _mount.Show(text, () =>
        {
            // For others the end is empty, and TrimEnd removes the blank space that this may leave
            // in the text.
            string end = !isOwn ? "" : LocaProvider.Localize(player.MountDurationTo == Mounts.ForEver ? "mount_forever" : "mount_duration",
                TimeLocaHelper.LocalizeListsTime(TimeOf(player.MountDurationTo)));
            return LocaProvider.Localize("stats_mount_popup", LocaProvider.Localize("mount_name_" + kind),
                LocaProvider.Localize("mount_text_" + kind),
                Math.Abs(mount.TravelDurationModfier).ToNumberString(), end).TrimEnd();
        });
    }

    public void UpdateCreator()
    {
        _hourglass.Picture.Sprite = Icons?.CreatorSprite;
        _hourglass.Show(LocaProvider.Localize("character_creator"), () => LocaProvider.Localize("character_verification_tooltip"));
    }

    public void UpdateHourglass(Player player)
    {
        _hourglass.Picture.Sprite = Icons?.HourglasSprite;
        // This is the own player's stock, so it is shown only for him; others get the empty icon
        // without an explanation.
        long count = Model.Ressources.HourGlassCount;
        if (player is not OwnPlayer) _hourglass.ShowEmpty();
        else if (count < 1) _hourglass.ShowEmpty(Explain);
        else _hourglass.Show(count.ToNumberString(), Explain);

        // Reads the count anew when called, so the explanation does not depend on the number
        // captured at the update.
        static string Explain() => LocaProvider.Localize("hourglass_skip_button_hint", Model.Ressources.HourGlassCount.ToNumberString());
    }

    public void UpdatePotions(Player player)
    {
        // The player's array must have an entry for each of the three icons; an empty slot is null
        // or a potion of type None.
        for (int i = 0; i < _potions.Length; i++) ShowPotion(_potions[i], player.Potions[i], player is OwnPlayer);
    }

    /// <summary>How many heroes there are is known only once a list of the hall of fame has come.</summary>
    private static string DescribeRank(Player player)
    {
        var (honor, rank, players) = (player.Honor.ToNumberString(), player.HeroRank.ToNumberString(), Model.Ranking.Hero.MaxRank);
        // The known number of heroes can be smaller than the rank, 0 for instance. The text then
        // goes without a share, which also keeps the division below from having a zero divisor, as
        // the rank is at least 1 here.
        if (players < player.HeroRank) return LocaProvider.Localize("stats_rank_popup_alone", honor, rank);
        // Share of heroes not ranked above this one, in percent with two decimals. Rank 1 gives
        // 100; rank 2 of 3 gives 10,000 - 3,333.33, rounded to 6,667 and so 66.67.
        float share = MathF.Round(10_000 - (player.HeroRank - 1f) / players * 10_000) / 100;
        return LocaProvider.Localize("stats_rank_popup", honor, rank, players.ToNumberString(), share.ToNumberString(makeLong: false));
    }

    private static void ShowPotion(StatusIcon icon, Potion? potion, bool isOwn)
    {
        // Matches both null and type None, so potion is surely set after this block.
        if (potion is not { Type: not AttributeType.None })
        {
            icon.ShowEmpty(isOwn ? () => LocaProvider.Localize("stats_no_potion") : null);
            icon.Interactable = false;
            return;
        }
        icon.Interactable = isOwn;
        ItemSprites.LoadItem(icon.Picture, new ItemIdentifier(ItemType.Potion, potion.RawType));
        // The own potion shows the time left, that of another player its strength.
        string text = isOwn
            ? LocalizeTimeLeft(ServerHelper.DaysLeft(Model.Server, potion.Time), ServerHelper.HoursLeft(Model.Server, potion.Time))
            : $"+{potion.Power.ToPercentString()}";
        icon.Show(text, () => LocaProvider.Localize(isOwn ? "stats_potion_popup" : "stats_potion_popup_other_player", Describe(potion)));
    }

    /// <summary>Name, attribute, power and end.</summary>
    internal static string[] Describe(Potion potion) =>
    [
        LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(new ItemIdentifier(ItemType.Potion, potion.RawType)), LocaSettings.FirstPart),
        LocaProvider.Localize(ItemLocaHelper.GetPotionAttributeNameTextID(potion.Type), "").RemoveTags("sprite").Trim().CutOffAtSpecialChar(),
        potion.Power.ToNumberString(), TimeLocaHelper.LocalizePotionTime(TimeOf(potion.Time))
    ];

    private static DateTime TimeOf(long serverTime) => Model.Server.ToWallClock(serverTime);

    /// <summary>
    /// Days count from 2 on, and 1000 or more become 999+. Below that only the hours are written: 1
    /// day and 30 hours passed in give 30 hours, and 0 hours gives &lt; 1.
    /// </summary>
    private static string LocalizeTimeLeft(int days, int hours) => days >= 2
        ? LocaProvider.Localize("span_days", days >= LongestDays ? "999+" : days.ToNumberString())
        : LocaProvider.Localize("span_hours", hours < 1 ? "< 1" : hours.ToNumberString());

    private static void OnRankClicked() => new OpenRankingCommand(RankingType.Heroes, Model.Players.Own.HeroRank).Execute();
    private static void OnAlbumClicked() => new OpenAlbumCommand().Execute();
    private static void OnMountClicked() => new OpenStableCommand(forceStable: true).Execute();

    private static void OnPotionKillClicked(int index)
    {
        // Looks the potion up at the click, not at the last update. An index out of range or an
        // empty slot gives null, and no dialog opens.
        if (Model.Players.Own.Potions.ElementAtOrDefault(index) is { } potion)
            new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new RemovePotionDialogProperties(index, potion))
                .Execute();
    }
}
