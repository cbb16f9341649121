using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Mounts for hire. The dearer the animal, the shorter the quests.</summary>
public sealed partial class StablesScreen : AHZScreen<NullScreenProperties>
{
    private const int MountCount = 4, RentDays = 14;
    private const long ForEver = 2_100_000_000;

    private static readonly string[] Parts = ["background", "mount/0", "mount/1", "mount/2", "mount/3", "stable_guy", "dealer_night"];

    private int _selected = 1;

    public override ScreenType Type => ScreenType.Stable;
    protected override NavigationSection NavigationSection => NavigationSection.Stable;
    protected override string AmbientSound => "stable";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [.. Parts.Select(PartOf), ContentManager.IdentifierHelper(typeof(PlayerIconSprites))];

    private OwnPlayer Own => GameModel.Players.Own;
    private static bool IsEvil => CharacterHelper.GetAttitude(GameModelManager.CurrentGameModel.Players.Own.Character) == Attitude.Evil;
    private static Attitude Attitude => IsEvil ? Attitude.Evil : Attitude.Good;
    private Mount Selected => MountData.GetMount((MountType)_selected, Attitude)!;

    protected override void RegisterEvents()
    {
        Own.Register(Refresh);
        GameModel.Ressources.Register(Refresh);
    }

    protected override void UnregisterEvents()
    {
        Own.Unregister(Refresh);
        GameModel.Ressources.Unregister(Refresh);
    }

    public override void OnOpenScreen()
    {
        Paint();
        Select(Math.Clamp((int)Own.Mount, 1, MountCount));
    }

    public override void OnRefocusScreen() => Refresh();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (new ShowTutorialAction(TutorialCategory.Stable).TryExecute()) return;
        new PlayGreetingVoiceAction("stableguy", "stableguy").Execute();
        if (OpenFeatureUnlockedCommand.TryCreate(Own.FeatureUnlocks, GameModel, out var celebration, UnlockType.PetNest)) celebration.Execute();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) AskToBuy();
        else if (Keys.WentUp(Key.Left)) Select((_selected + 2) % MountCount + 1);
        else if (Keys.WentUp(Key.Right)) Select(_selected % MountCount + 1);
    }

    private ContentIdentifier PartOf(string part) => new(typeof(Sprite), IsEvil ? "stable/stableevil" : "stable/stablegood", part);

    private void Select(int mount)
    {
        _selected = mount;
        _scroller.FocusChild(_animals[mount - 1]);
        Refresh();
    }

    private void Refresh()
    {
        var mount = Selected;
        string kind = $"{(IsEvil ? "evil" : "good")}_{_selected}";
        _name.TextID = "mount_name_" + kind;
        string story = LocaProvider.Localize("mount_text_" + kind);
        if (mount.HasEnvironmentReward)
            story += " " + LocaProvider.Localize("stable_mount_offer_premium",
                ResourceLocaHelper.LocalizeCoinsIconFirst(Own.EnvironmentReward, showSilver: true).Bold());
        _story.Text = story.Replace('\n', ' ');
        _travel.Value = mount.TravelDurationModfier.ToPercentString(signed: true);
        _duration.Value = LocaProvider.Localize("days_plural", RentDays.ToNumberString());
        Put(_chosen, _animals[_selected - 1].Sprite);
        ShowOffer(mount);
        ShowCurrent();
    }

    private void ShowOffer(Mount mount)
    {
        // A better mount is never given back for a lesser one.
        _buy.Shown = Own.Mount <= _selected;
        _buy.TextID = Own.Mount == _selected ? "stable_prolong_mount" : Own.Mount == 0 ? "stable_purchase_mount" : "stable_upgrade_mount";
        _buy.Price = Price.Coins(mount.PriceCoins) + Price.Mushrooms(mount.PriceMushrooms);
        bool isForEver = Own.Mount == _selected && Own.MountDurationTo == ForEver && _selected < MountCount;
        _buy.Interactable = !IsAsking && !isForEver;
        _better.Shown = Own.Mount > _selected;
    }

    private void ShowCurrent()
    {
        _current.Shown = Own.Mount > 0;
        if (Own.Mount == 0) return;
        _currentPicture.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(Attitude, Own.Mount - 1);
        _currentTime.Text = Own.MountDurationTo == ForEver ? LocaProvider.Localize("forever")
            : Own.MountDaysLeft >= 1 ? LocaProvider.Localize(Own.MountDaysLeft == 1 ? "days_singular" : "days_plural",
                Own.MountDaysLeft >= 1000 ? "999+" : Own.MountDaysLeft.ToNumberString())
            : LocaProvider.Localize("stats_hours", Math.Max(1, Own.MountHoursLeft).ToNumberString());
    }

    private void AskToBuy()
    {
        if (!_buy.Node.ActiveSelf || !_buy.IsInteractable) return;
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "navigation_button_stable", ContentTextID = "stable_confirmation", ContentTextValues = [_name.Text],
            OkTextID = _buy.TextID, Price = _buy.Price, Picture = _chosen.Sprite, ForceShowCancelButton = true, OKAction = Buy
        }).Execute();
    }

    protected override void OnAskingChanged() => Refresh();

    private void Buy()
    {
        int mount = _selected;
        Ask(new PlayerMountBuyRequest(mount), response => OnAnswered(response, mount));
    }

    private void OnAnswered(Response response, int mount)
    {
        if (response.Success)
        {
            FloatingTextManager.CreateLocalized(_current, "floating_text_mount_prolonged");
            if (mount == MountCount && Own.Character.Level == 1)
                TrackAttributionCommand.ForEarlyPurchase("mount").Execute();
        }
        else if (response.ErrorMessage?.Contains("gold", StringComparison.OrdinalIgnoreCase) == true)
        {
            response.ErrorHandled = true;
            new OpenDialogAction("mount_buy_error_need_more_gold_title", "mount_buy_error_need_more_gold_text", PopupType.Automatic).Execute();
        }
    }
}
