/*
 * Shows a row of seven icons for one player: rank, album, mount, hourglasses and three potions.
 * Show sets all of them on each call, first who may click and then the content, and the single
 * methods may take the click away again where there is nothing to open. Own and foreign players
 * differ in both text and source: the own values come partly from the game model, the others from
 * the player object. Tooltips are passed as functions beside the short text.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What else there is to say about a player: his rank, album and mount, and the potions that work in him.</summary>
internal sealed class PlayerIconBar : Component
{
    private const float Pitch = 124;
    private const int LongestDays = 1000;
    /// <summary>
    /// A mount whose MountDurationTo is exactly this value has no end; its text then says so
    /// instead of counting days.
    /// </summary>
    private const long ForEver = 2_100_000_000;
    /// <summary>
    /// The album tooltip multiplies the completed achievements by this, so 12 of them are given as
    /// 60.
    /// </summary>
    private const int WorthOfAchievement = 5;

    private readonly StatusIcon _rank = new(Sign.HallOfFame), _album = new(Sign.Album), _mount = new(Sign.Stable), _hourglass = new(Sign.Hourglass);
    private readonly StatusIcon[] _all, _potions = [new(Sign.MagicShop), new(Sign.MagicShop), new(Sign.MagicShop)];

    public PlayerIconBar()
    {
        // The order here is the order on screen. At a pitch of 124 the hourglasses stand at 372
        // and the potions begin at 496.
        _all = [_rank, _album, _mount, _hourglass, .. _potions];
        for (int i = 0; i < _all.Length; i++) this.With(_all[i].At(i * Pitch, 0));
        _rank.OnClick(() => new OpenRankingCommand(RankingType.Heroes, Model.Players.Own.HeroRank).Execute());
        _album.OnClick(() => new OpenAlbumCommand().Execute());
        _mount.OnClick(() => new OpenStableCommand().Execute());
        for (int i = 0; i < _potions.Length; i++)
        {
            // A for loop has a single variable that all lambdas would share, and each click would
            // then ask for index 3. The copy keeps the icon's own index.
            int index = i;
            _potions[i].Rim = Rarity.Quest;
            _potions[i].OnClick(() => AskToPourAway(index));
        }
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static PlayerIconSprites? Icons => ContentManager.GetContent<PlayerIconSprites>();

    public void Show(Player player)
    {
        bool isOwn = player == Model.Players.Own;
        // Has to come before the Show methods below, because ShowAlbum and ShowPotion switch off
        // icons that have nothing behind them.
        foreach (var icon in _all) icon.Interactable = isOwn;
        // Has no click action, even for the own player.
        _hourglass.Interactable = false;
        ShowRank(player);
        ShowAlbum(player, isOwn);
        ShowMount(player, isOwn);
        // The creator's badge and the hourglasses share one icon. The own player sees his
        // hourglasses even if he has the flag; a foreign player without it gets an empty icon
        // through the count of 0.
        if (!isOwn && player.SpecialFlags.HasFlag(PlayerSpecialFlags.OfficalCreator)) ShowCreator();
        else ShowHourglasses(isOwn ? Model.Ressources.HourGlassCount : 0);
        // Reads three entries by index, so player.Potions must be at least that long; an entry
        // itself may be null.
        for (int i = 0; i < _potions.Length; i++) ShowPotion(_potions[i], player.Potions[i], isOwn);
    }

    /// <summary>The potion for an attribute, over which a message can rise.</summary>
    public Node? GetPotion(Player player, AttributeType type) =>
        Array.FindIndex(player.Potions, potion => potion?.Type == type) is >= 0 and var index ? _potions[index].Node : null;

    public Node Hourglass => _hourglass.Node;
    public Node Album => _album.Node;

    private void ShowRank(Player player)
    {
        // A rank below one means that there is none to show.
        if (player.HeroRank < 1)
        {
            _rank.ShowEmpty();
            return;
        }
        _rank.Picture.Sprite = Icons?.RankSprite;
        // Used to tell what share of the players stands no higher. Rank 251 of 1000 gives 10,000 -
        // 0.25 * 10,000 = 7,500, divided by 100 that is 75 percent; rank 1 gives 100. The detour
        // over 10,000 keeps two decimals when rounding.
        long players = Model.Ranking.Hero.MaxRank;
        // Before the first list is there, nobody knows how many there are.
        double share = players < 1 ? 100 : Math.Round(10_000 - Math.Clamp((player.HeroRank - 1f) / players, 0, 1) * 10_000) / 100;
        _rank.Show(player.HeroRank.ToNumberString(),
            () => LocaProvider.Localize("stats_rank_popup", player.Honor.ToNumberString(), player.HeroRank.ToNumberString(),
            players.ToNumberString(), ((float)share).ToNumberStringOptionalDecimals()));
    }

    private void ShowAlbum(Player player, bool isOwn)
    {
        if (!player.HasAlbum)
        {
            // Takes back what Show has set, so that an album which doesn't exist can't be opened.
            _album.Interactable = false;
            _album.ShowEmpty(isOwn ? "stats_no_album" : "");
            return;
        }
        var (album, done) = (Model.Album, Model.Achievements.Completed);
        _album.Picture.Sprite = Icons?.AlbumSprite;
        float percent = isOwn ? album.ScrapbookPercent : player.ScrapbookPercent;
        _album.Show($"{percent.ToNumberStringOptionalDecimals("0")}%",
            () => LocaProvider.Localize(isOwn ? "stats_album_popup" : "stats_album_popup_other_player",
            (isOwn ? album.AlbumCount : player.AlbumCount).ToNumberString(), album.AlbumItems.ToNumberString(), percent.ToDecimalString(),
            done.ToNumberString(),
            Model.Achievements.AmountOfAchievements.ToNumberString(), (done * WorthOfAchievement).ToNumberString()));
    }

    private void ShowMount(Player player, bool isOwn)
    {
        var attitude = CharacterHelper.GetAttitude(player.Character);
        // Mounts are looked up under Good or Evil only, so whatever attitude is not Good counts as
        // Evil. No entry means no mount.
        if (MountData.GetMount(player.MountType, attitude == Attitude.Good ? Attitude.Good : Attitude.Evil) is not { } mount)
        {
            _mount.ShowEmpty(isOwn ? "stats_no_mount" : "");
            return;
        }
        // Completes the text keys for name and description: mount 3 of a player who is not good
        // gives evil_3.
        string kind = $"{(attitude == Attitude.Good ? "good" : "evil")}_{player.Mount}";
        _mount.Picture.Sprite = Icons?.GetMountSprite(attitude, player.Mount - 1);
        // For the own player the time left matters, for others the change in travel time that the
        // mount brings.
        string text = !isOwn ? $"{mount.TravelDurationModfier.ToNumberString()}%"
            : player.MountDurationTo == ForEver ? LocaProvider.Localize("forever") : LocalizeTimeLeft(player.MountDaysLeft, player.MountHoursLeft);
        _mount.Show(text, () =>
        {
            // The end of the rental is told to its owner alone. For others it is empty, and
            // TrimEnd below removes the space that it leaves at the end.
            string end = !isOwn ? "" : LocaProvider.Localize(player.MountDurationTo == ForEver ? "mount_forever" : "mount_duration",
                TimeLocaHelper.LocalizeListsTime(TimeOf(player.MountDurationTo)));
            return LocaProvider.Localize("stats_mount_popup", LocaProvider.Localize("mount_name_" + kind),
                LocaProvider.Localize("mount_text_" + kind),
                Math.Abs(mount.TravelDurationModfier).ToNumberString(), end).TrimEnd();
        });
    }

    private void ShowCreator()
    {
        _hourglass.Picture.Sprite = Icons?.CreatorSprite;
        _hourglass.Show(LocaProvider.Localize("character_creator"), () => LocaProvider.Localize("character_verification_tooltip"));
    }

    private void ShowHourglasses(long count)
    {
        if (count < 1)
        {
            _hourglass.ShowEmpty();
            return;
        }
        _hourglass.Picture.Sprite = Icons?.HourglasSprite;
        // The tooltip reads the number from the model when it is asked for, so it can be newer
        // than the count on the icon.
        _hourglass.Show(count.ToNumberString(),
            () => LocaProvider.Localize("hourglass_skip_button_hint", Model.Ressources.HourGlassCount.ToNumberString()));
    }

    private static void ShowPotion(StatusIcon icon, Potion? potion, bool isOwn)
    {
        // Catches both a missing potion and one whose type is None.
        if (potion is not { Type: not AttributeType.None })
        {
            icon.ShowEmpty(isOwn ? "stats_no_potion" : "");
            icon.Interactable = false;
            return;
        }
        ItemSprites.LoadItem(icon.Picture, new ItemIdentifier(ItemType.Potion, potion.RawType));
        // The own potion shows how long it still works, a foreign one how strong it is; the
        // tooltip has the same details for both.
        string text = isOwn
            ? LocalizeTimeLeft(ServerHelper.DaysLeft(Model.Server, potion.Time), ServerHelper.HoursLeft(Model.Server, potion.Time))
            : $"+{potion.Power.ToPercentString()}";
        icon.Show(text, () => LocaProvider.Localize(isOwn ? "stats_potion_popup" : "stats_potion_popup_other_player", Describe(potion)));
    }

    /// <summary>Name, attribute, power and end.</summary>
    internal static string[] Describe(Potion potion) =>
    [
        LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(new ItemIdentifier(ItemType.Potion, potion.RawType)), LocaSettings.FirstPart),
        LocaProvider.Localize(potion.Type == AttributeType.Life ? "life" : AttributeLocaHelper.GetAttributeTextID(potion.Type)),
        potion.Power.ToNumberString(), TimeLocaHelper.LocalizePotionTime(TimeOf(potion.Time))
    ];

    /// <summary>
    /// Times of the server are moved by the difference between its clock and the local one before
    /// they become a date.
    /// </summary>
    private static DateTime TimeOf(long serverTime) => Server.UnixTimeStampToDateTime(Model.Server.ServerTimeDelta + serverTime);

    private static string LocalizeTimeLeft(int days, int hours)
    {
        // Below two days the hours are shown, as one day would be too coarse. 1000 days or more
        // become 999+, and less than one hour becomes < 1.
        if (days >= 2) return LocaProvider.Localize("span_days", days >= LongestDays ? "999+" : days.ToNumberString());
        return LocaProvider.Localize("stats_hours", hours < 1 ? "< 1" : hours.ToNumberString());
    }

    private static void AskToPourAway(int index)
    {
        // The potion may be gone by the time of the click, in which case no dialog opens. The
        // dialog receives the index too, for it names the place to be emptied.
        if (Model.Players.Own.Potions.ElementAtOrDefault(index) is { } potion)
            new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new RemovePotionDialogProperties(index, potion))
                .Execute();
    }
}
