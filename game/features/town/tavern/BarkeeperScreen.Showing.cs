/*
 * Fills the barkeeper's dialog from the model. ShowBeer redraws price, mugs and words and can be
 * called at any change, while ShowEvent switches the news half between general news, a described
 * event and the reward track.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BarkeeperScreen
{
    private void ShowFace() => _face.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.BarkeeperPortraitSprite;

    private void Arrange(bool hasNews)
    {
        (_news.Shown, _dialog.Width) = (hasNews, hasNews ? Dialog.LargeWidth : Dialog.SmallWidth);
        // Starts with the general news; an event may be chosen once the screen is open.
        ShowEvent(EventIconType.None);
    }

    private void ShowBeer()
    {
        // The first two conditions belong together: with a MaxBeer of 11 the first beer is free
        // and the second costs a mushroom. During the free beer event the count does not matter.
        bool canDrink = Tavern.CanDrink, isFree = Tavern.MaxBeer >= MostBeers && Tavern.BeerBought == 0 || Tavern.IsFreeBeerEvent;
        _drink.TextID = isFree ? "buy_beer_ok_free" : "buy_beer_ok_paid";
        _drink.Price = isFree ? Price.Free : Price.OneMushroom;
        // Off while an order awaits its answer, which keeps a second click from ordering again.
        _drink.Interactable = !IsAsking;
        _drink.Shown = canDrink;
        _ok.Shown = !canDrink;
        _count.Values = [[$"{Tavern.BeerBought}", $"{Tavern.MaxBeer}", $"{Math.Max(0, Tavern.MaxBeer - Tavern.BeerBought)}"]];
        _count.TextID = "beer_offer_bottom_line";
        for (int i = 0; i < MostBeers; i++)
        {
            _beers[i].Shown = i < Tavern.MaxBeer;
            // What has been drunk is gone.
            _beers[i].IsFaded = i < Tavern.BeerBought;
        }
        _title.Text.TextID = _line.TitleID(GameModel, State);
        _words.Text = _line.Words(GameModel, State, Hint);
    }

    /// <summary>
    /// Drunk up comes before the dungeon's status, so that hint shows even while a dungeon is under
    /// way.
    /// </summary>
    private string Hint => !CanEnterSpecialDungeon ? ""
        : Tavern.BeerBought >= Tavern.MaxBeer ? LocaProvider.Localize("barkeeper_dot_hint_depleted")
        : GameModel.Dungeons.Status is DungeonStatus.None or DungeonStatus.DungeonCompleted
            && State != BarkeeperState.Busy ? LocaProvider.Localize("barkeeper_dot_hint") : "";

    private void ShowEvent(EventIconType type)
    {
        bool isNone = type == EventIconType.None;
        // Without pets the Easter track is replaced by the text, which then holds only the
        // warning.
        bool isTrack = type is EventIconType.RewardTrackSummer || type is EventIconType.RewardTrackEaster && Restrictions.HasPets(GameModel);
        _eventName.TextID = isNone ? "barkeeper_news" : IngameEventLocaHelper.GetEventNameKey(type);
        _eventText.Text = isNone ? LocaProvider.Localize("barkeeper_news_text") : DescribeEvent(type);
        _eventText.Shown = !isTrack;
        _track.Shown = isTrack;
        ShowTrack();
    }

    private void ShowTrack()
    {
        // The model may report changes while the track is hidden, and these are skipped. ShowEvent
        // calls this after showing the track, so it catches up then.
        if (_track.Node.ActiveSelf) _track.Setup(GameModel.RewardTrack, GameModel.Players.Own);
    }
}
