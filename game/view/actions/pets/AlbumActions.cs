/*
 * Toggles the album. If it is open, the current screen is closed; otherwise the scrapbook is
 * fetched first, and the screen opens only on a successful answer, with the wished AlbumType in
 * its properties.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

public sealed class OpenAlbumCommand(AlbumType albumType = AlbumType.None) : AUIAction
{
    protected override void DoExecute()
    {
        if (IsOpen(ScreenType.Album)) ScreenManager.CurrentScreen!.Close();
        else
            Fetch(new PlayerPollScrapbookRequest(), response =>
            {
                if (response.Success) Open(ScreenType.Album, new AlbumScreenProperties(albumType));
            });
    }
}

public enum AlbumType { None = 0, Achievement = 1, Monster = 2, Item = 3, Warrior = 4, Mage = 5, Scout = 6, Legendary = 7 }

public sealed record AlbumScreenProperties(AlbumType AlbumType) : IScreenProperties;
