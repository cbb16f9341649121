/*
 * Celebrates the feature named by type and index in Properties, and leads to it afterwards.
 * FeatureNews.Of supplies the words, the picture and the command; OnOpenScreen puts them into the
 * layout, where either the framed place or the free thing is shown. OnCloseClicked closes first
 * and then calls UnlockFeature, which tells the server and runs the command once the answer is
 * there. UnlockFeature and SendUnlock are static and keep nothing of the screen, so they work
 * without one.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells of a new feature, and leads there.</summary>
public sealed class FeatureUnlockScreen : ASpecialScreen
{
    private const int PlaceWidth = 740, PlaceHeight = 442, ThingSize = 420;

    private readonly Caption _title = new("", NameSize) { Settings = LocaSettings.FirstPart };
    private readonly Paragraph _text = new("", TextSize);
    private readonly Image _place = new(), _thing = new() { PreserveAspect = true };
    private readonly PictureFrame _frame;

    /// <summary>
    /// A field initializer may not use another instance field, so the frame around _place has to be
    /// made here.
    /// </summary>
    public FeatureUnlockScreen() => _frame = new PictureFrame(_place);

    public override ScreenType Type => ScreenType.FeatureUnlock;
    public override bool OutlastsScreens => true;
    /// <summary>
    /// News that shows an item has no Asset, and then nothing is preloaded.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => News?.Asset is { } asset ? [asset] : [];

    /// <summary>
    /// Built anew from Properties at each access, so it follows whatever they hold at that moment.
    /// OnCloseClicked therefore reads it before closing.
    /// </summary>
    private FeatureNews? News => FeatureNews.Of(Properties.UnlockedFeature, Properties.UnlockIndex);

    /// <summary>
    /// Both pictures share the same middle; OnOpenScreen hides one of them.
    /// </summary>
    protected override Node BuildLayout() =>
        Celebrate("feature_unlock_title", Flow.InMiddle(PlaceWidth, PlaceHeight, _frame, _thing), _title, _text);

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        if (Properties.UnlockedFeature == UnlockType.HolyGrail) new PlayerPollScrapbookRequest().Execute();
        // An unlock without a case in Of still gets a screen that can be closed: both pictures are
        // hidden, the title is the general one, and there is no command to run.
        if (News is not { } news)
        {
            _frame.Shown = _thing.Shown = false;
            (_title.TextID, _text.TextID) = ("feature_unlock_title", "");
            Log.Error($"FeatureUnlockScreen: Unhandled feature '{Properties.UnlockedFeature}'");
            return;
        }
        (_title.TextID, _text.TextID) = (news.TitleID, news.TextID);
        (_frame.Shown, _thing.Shown) = (news.IsPlace, !news.IsPlace);
        (news.IsPlace ? _place : _thing).Sprite = news.Thing is { } thing ? ItemSprites.Large(thing, ThingSize) : news.Picture?.Invoke();
    }

    /// <summary>The underworld has a sound of its own.</summary>
    protected override void PlayJingle()
    {
        // Replaces the usual jingle for the underworld. An unlock without news stays silent.
        if (Properties.UnlockedFeature == UnlockType.Underworld) SoundPlayer.LoadAndPlay(SoundPaths.UseHeart, SoundType.Effect);
        else if (News != null) base.PlayJingle();
    }

    public override void OnCloseClicked()
    {
        // Whatever waits behind it may open here at once.
        var (model, feature, index, way) = (GameModel, Properties.UnlockedFeature, Properties.UnlockIndex, News?.ClosingAction);
        Close();
        // On the hero's own page, closing has set off the shard to its place, and the world hears of it from there.
        if (ScreenManager.CurrentDialog is ElementUnlockScreen { Properties.Unlock: var next } && next == new Unlock(feature, index)) return;
        // The command is optional, hence the null check inside the action. With an index of zero
        // or more it waits for the server's answer, with a negative one it runs at once.
        UnlockFeature(model, feature, index, new ExecuteActionAction(() => way?.Execute()).UnlessLate().Execute);
    }

    /// <summary>The world hears that the player knows of it; what comes with a level it knows already.</summary>
    public static void UnlockFeature(GameModel model, UnlockType type, int index, Action? postUnlockAction)
    {
        var unlock = new Unlock(type, index);
        // True for mirror shards of any index, but for the two dungeon types only with index 1:
        // dungeon 1 is added to the session's unlocks, dungeon 15 is not.
        bool isBrought = type == UnlockType.MirrorShards || (type is UnlockType.Dungeon or UnlockType.ShadowDungeon && index == 1);
        // After a lost answer the news comes twice.
        if (isBrought && !model.Players.Own.IncompleteSessionUnlocks.Contains(unlock)) model.Players.Own.IncompleteSessionUnlocks.Add(unlock);
        // LevelUpScreen uses -1 for features that come with a level. Nothing is sent for them.
        if (index < 0) postUnlockAction?.Invoke();
        else SendUnlock(model, unlock, postUnlockAction);
    }

    /// <summary>
    /// The follow-up action runs inside ResponseAction, after the analytics event, and not when
    /// this method returns.
    /// </summary>
    internal static void SendUnlock(GameModel model, Unlock unlock, Action? postUnlockAction)
    {
        var (type, index) = (unlock.Type, unlock.ID);
        new UnlockFeatureRequest(unlock)
        {
            ResponseAction = _ =>
            {
                // Portals are reported under the dungeon prefix as well. For types other than the
                // three below the prefix is not used.
                string report = type == UnlockType.ShadowDungeon ? GAConstants.shadowdungeon_unlock : GAConstants.dungeon_unlock;
                if (type is UnlockType.Dungeon or UnlockType.SinglePortal or UnlockType.ShadowDungeon)
                    HZAnalytics.NewDesignEvent($"{report}{index}", model.Players.Own.Character.Level);
                postUnlockAction?.Invoke();
            }
        }.Execute();
    }
}
