/*
 * Lets the player look through four mounts and hire, extend or upgrade one. The choice lives in
 * CurrentSelectedMount, which SetMount changes for clicks, arrows and keys, and Follow for a scene
 * pushed by hand. Both end in Refresh, which rewrites the description, the offer and the board of
 * the player's own mount. Refresh also runs when the player's data or the asking state changes and
 * when the screen regains focus, so the page needs no other update.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// None stands for a chosen mount that is lesser than the player's own. ShowOffer then hides the
/// button and shows the note in its place.
/// </summary>
public enum StableButtonState { None = 0, Buy = 1, Upgrade = 2, Extend = 3 }

/// <summary>Mounts for hire. The dearer the animal, the shorter the quests.</summary>
public sealed partial class StablesScreen : AHZScreen<NullScreenProperties>
{
    public const int MountCount = 4;

    /// <summary>
    /// The sounds lie in one row counted from 0: good mounts 1 to 4 take 0 to 3, evil ones 4 to 7.
    /// With a fifth mount, good 5 would land on evil 1 unless the second offset grew too.
    /// </summary>
    private const int GoodSoundsOffset = -1, EvilSoundsOffset = 3;

    public override ScreenType Type => ScreenType.Stable;
    protected override NavigationSection NavigationSection => NavigationSection.Stable;
    protected override string AmbientSound => "stable";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        .. StableAnimalOverlay.GetPictures(GameModel, PlayerAttitude), ContentManager.IdentifierHelper(typeof(PlayerIconSprites)),
        ContentManager.IdentifierHelper(typeof(StableSprites)), ContentManager.IdentifierHelper(typeof(MountSounds))
    ];

    /// <summary>From 1 to 4.</summary>
    public int CurrentSelectedMount { get; private set; } = 1;

    /// <summary>A better mount is never given back for a lesser one.</summary>
    public StableButtonState CurrentButtonState => Own.Mount == 0 ? StableButtonState.Buy
        : Own.Mount == CurrentSelectedMount ? StableButtonState.Extend
        : Own.Mount < CurrentSelectedMount ? StableButtonState.Upgrade
        : StableButtonState.None;

    private OwnPlayer Own => GameModel.Players.Own;
    private bool HasPets => Restrictions.HasPets(GameModel) || Restrictions.HasPetNest(GameModel);
    /// <summary>
    /// Whatever is not Evil counts as Good, so pictures, texts and sounds have only two sets to
    /// choose from.
    /// </summary>
    private Attitude PlayerAttitude => CharacterHelper.GetAttitude(Own.Character) == Attitude.Evil ? Attitude.Evil : Attitude.Good;

    /// <param name="kind">"name" or "text".</param>
    public static string GetMountTextID(string kind, Attitude attitude, long mount) =>
        $"mount_{kind}_{(attitude == Attitude.Good ? "good" : "evil")}_{mount}";

    public static Price PriceOf(Mount mount) => Price.Coins(mount.PriceCoins) + Price.Mushrooms(mount.PriceMushrooms);

    protected override void RegisterEvents() => Listen(Own, Refresh);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // The overlay must have its pictures before SetMount, since marking a mount copies the
        // sprite of its animal.
        _overlay.Show(GameModel, PlayerAttitude, HasPets);
        // Without a mount Own.Mount is 0, and the clamp makes that 1, so the first animal is on
        // offer. Nobody has chosen yet, so it stays silent.
        SetMount(Math.Clamp((int)Own.Mount, 1, MountCount), isSilent: true);
    }

    public override void OnRefocusScreen() => Refresh();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        AfterDialogs(Welcome);
    }

    private void Welcome()
    {
        // When a tutorial starts, the greeting and the celebration of the nest are left out this
        // time.
        if (new ShowTutorialAction(TutorialCategory.Stable).TryExecute()) return;
        new PlayGreetingVoiceAction("stableguy", "stableguy").Execute();
        if (OpenFeatureUnlockedCommand.TryCreate(Own.FeatureUnlocks, GameModel, out var celebration, UnlockType.PetNest)) celebration.Execute();
    }

    public override void Frame()
    {
        // Set in every frame, but the setter returns at once unless the daytime has changed.
        _overlay.CurrentDaytime = GameModel.Server.GetDaytime(eventOverride: false);
        // Pushed is null while the scene stands where a choice has brought it, so this does not
        // overrule SetMount.
        if (_overlay.Pushed is { } mount && mount != CurrentSelectedMount) Follow(mount);
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnPurchaseButtonClicked();
        else if (Keys.WentUp(Key.Left)) OnPrevMountClicked();
        else if (Keys.WentUp(Key.Right)) OnNextMountClicked();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (HasPets) framePanel.AddBottomSwitch(IconProvider.StableIcon, IconProvider.PetIcon, DualButton.Side.Left, null, OnPetsDoorClicked);
    }

    protected override void OnAskingChanged() => Refresh();

    private static void OnPetsDoorClicked() => new OpenPetsCommand().Execute();
    /// <summary>
    /// Steps back within 1 to 4: from 3, 5 % 4 + 1 gives 2; from 1, 3 % 4 + 1 gives 4. The 2 is
    /// MountCount - 2 and has to change with it.
    /// </summary>
    private void OnPrevMountClicked() => SetMount((CurrentSelectedMount + 2) % MountCount + 1);
    /// <summary>
    /// From 3 this gives 4, and from 4 it wraps to 1.
    /// </summary>
    private void OnNextMountClicked() => SetMount(CurrentSelectedMount % MountCount + 1);

    private void SetMount(int mount, bool isSilent = false)
    {
        // Set before Refresh, which reads the number from here.
        CurrentSelectedMount = mount;
        _overlay.Select(mount);
        int sound = mount + (PlayerAttitude == Attitude.Good ? GoodSoundsOffset : EvilSoundsOffset);
        if (!isSilent && ContentManager.GetContent<MountSounds>()?.GetMountSound(sound) is { } call) SoundPlayer.Play(call, SoundType.Effect);
        Refresh();
    }

    /// <summary>What is for hire is what the player sees.</summary>
    private void Follow(int mount)
    {
        CurrentSelectedMount = mount;
        // Mark and not Select, which would also focus the animal and so move the scene against the
        // finger.
        _overlay.Mark(mount);
        Refresh();
    }

    private void Refresh()
    {
        // Relies on a choice from 1 to 4. DescribeOwnMount, whose number can be 0, checks for null
        // instead.
        var mount = MountData.GetMount((MountType)CurrentSelectedMount, PlayerAttitude)!;
        SetMountInfoText(mount);
        ShowOffer(mount);
        UpdateMountIcon();
    }

    private void SetMountInfoText(Mount mount)
    {
        _name.TextID = GetMountTextID("name", PlayerAttitude, CurrentSelectedMount);
        string story = LocaProvider.Localize(GetMountTextID("text", PlayerAttitude, CurrentSelectedMount));
        if (mount.HasEnvironmentReward)
            story += " " + LocaProvider.Localize("stable_mount_offer_premium",
                ResourceLocaHelper.LocalizeCoinsIconFirst(Own.EnvironmentReward, showSilver: true).Bold().DontBreak());
        // Line breaks become spaces, so that the story flows on in the little room it has.
        _story.Text = story.Replace('\n', ' ');
        _travel.Value = mount.TravelDurationModfier.ToPercentString(signed: true);
        _duration.Value = LocaProvider.Localize("days_plural", Mounts.LeaseDays.ToNumberString());
    }

    private void ShowOffer(Mount mount)
    {
        var state = CurrentButtonState;
        (_buy.Shown, _better.Shown) = (state != StableButtonState.None, state == StableButtonState.None);
        _buy.TextID = state switch
        {
            StableButtonState.Extend => "stable_prolong_mount",
            StableButtonState.Upgrade => "stable_upgrade_mount",
            _ => "stable_purchase_mount"
        };
        _buy.Price = PriceOf(mount);
        // Extending a mount that is owned for ever is hindered, except for the last one, mount 4.
        // OnPurchaseButtonClicked stops at any hindrance that is not empty.
        bool isForEver = state == StableButtonState.Extend && Own.MountDurationTo == Mounts.ForEver && CurrentSelectedMount < MountCount;
        _buy.Hindrance = isForEver ? LocaProvider.Localize("mount_forever") : "";
        // No second request while one is under way; OnAskingChanged calls Refresh, which frees the
        // button again.
        _buy.Interactable = !IsAsking;
    }

    private void UpdateMountIcon()
    {
        _current.Shown = Own.Mount > 0;
        // Leaving here keeps Own.Mount - 1, the sprite's index from 0, from becoming -1.
        if (Own.Mount == 0) return;
        _currentPicture.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(PlayerAttitude, Own.Mount - 1);
        // For ever is checked before any counting. Then 1 day takes the singular, 1000 days or
        // more read "999+", and less than a day is told in hours, at least 1 even when none are
        // left.
        _currentTime.Text = Own.MountDurationTo == Mounts.ForEver ? LocaProvider.Localize("forever")
            : Own.MountDaysLeft >= 1 ? LocaProvider.Localize(Own.MountDaysLeft == 1 ? "days_singular" : "days_plural",
                Own.MountDaysLeft >= 1000 ? "999+" : Own.MountDaysLeft.ToNumberString())
            : LocaProvider.Localize("stats_hours", Math.Max(1, Own.MountHoursLeft).ToNumberString());
    }

    private string DescribeOwnMount()
    {
        // Without a mount there is nothing to describe, and the text is empty.
        if (MountData.GetMount((MountType)Own.Mount, PlayerAttitude) is not { } mount) return "";
        var end = GameModel.Server.ToWallClock(Own.MountDurationTo);
        return LocaProvider.Localize("stats_mount_popup", LocaProvider.Localize(GetMountTextID("name", PlayerAttitude, Own.Mount)),
            LocaProvider.Localize(GetMountTextID("text", PlayerAttitude, Own.Mount)), Math.Abs(mount.TravelDurationModfier).ToNumberString(),
            LocaProvider.Localize(Own.MountDurationTo == Mounts.ForEver ? "mount_forever" : "mount_duration", TimeLocaHelper.LocalizeListsTime(end)));
    }
}
