using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a fight takes place.</summary>
public static class FightScreenContentHelper
{
    private const int AnyMonster = 1;

    /// <summary>Has painted what most fights show, while the player still reads about his foe.</summary>
    public static void PaintNext(AScreen screen) => NextPictures.Behind(screen, static () => ContentManager.LoadContent(
    [
        FightSprites.FightSpritesID, ContentManager.IdentifierHelper(typeof(CompanionSprites)), MonsterBackgroundSprites.GetIdentifier(AnyMonster)
    ]));

    public static ContentIdentifier GetBackgroundIdentifier(Fight fight, GameModel model)
    {
        var place = fight.Kind.Place;
        if (place == BackgroundType.ArenaDay && model.Server.GetDaytime(eventOverride: true) == Daytime.Night) place = BackgroundType.ArenaNight;
        int monster = Math.Abs(fight.RightCombatant.Portrait.Mouth);
        return ContentIdentifierHelper.GetIdentifier(place, place switch
        {
            BackgroundType.Portal => (monster - Portals.FirstDemonOfGuild) / Portals.LevelsOfAct,
            BackgroundType.Pets => (monster - MonsterSprites.PetStartIndex) / Pets.OfElement,
            BackgroundType.GuildTournament => Math.Max(1, fight.PicIndex),
            BackgroundType.Quest => fight.PicIndex - 1,
            _ => 0
        });
    }

    /// <summary>A background, and what moves on it if it brings anything along.</summary>
    public static ContentIdentifier[] WithOverlay(ContentIdentifier place) =>
        BgOverlayProvider.HasBundledOverlay(place) ? [place, BgOverlayProvider.GetOverlayIdentifier(place)] : [place];
}
