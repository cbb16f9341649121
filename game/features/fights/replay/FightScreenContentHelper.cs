using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a fight takes place.</summary>
public static class FightScreenContentHelper
{
    private const int FirstPortalEnemy = 500, EnemiesPerPortal = 10, PetsPerHabitat = 20;

    public static ContentIdentifier GetBackgroundIdentifier(Fight fight, GameModel model)
    {
        int monster = Math.Abs(fight.RightCombatant.Portrait.Mouth);
        var (place, index) = fight.FightType switch
        {
            FightType.PVP => (model.Server.GetDaytime(eventOverride: true) == Daytime.Night ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0),
            FightType.Battle => (BackgroundType.GuildBattle, 0),
            FightType.Raid => (BackgroundType.GuildRaid, 0),
            FightType.Tower => (BackgroundType.Tower, 0),
            FightType.PlayerPortal or FightType.GuildPortal => (BackgroundType.Portal, (monster - FirstPortalEnemy) / EnemiesPerPortal),
            FightType.FortAttack or FightType.FortDefend or FightType.FortDefendNoRevenge => (BackgroundType.FortressBattle, 0),
            FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend =>
                (BackgroundType.Pets, (monster - MonsterSprites.PetStartIndex) / PetsPerHabitat),
            FightType.Underworld => (BackgroundType.Underworld, 0),
            FightType.GuildPet => (BackgroundType.Hydra, 0),
            FightType.GuildTournament => (BackgroundType.GuildTournament, Math.Max(1, fight.PicIndex)),
            _ => (BackgroundType.Quest, fight.PicIndex - 1)
        };
        return ContentIdentifierHelper.GetIdentifier(place, index);
    }

    /// <summary>A background, and what moves on it if it brings anything along.</summary>
    public static ContentIdentifier[] WithOverlay(ContentIdentifier place) =>
        BgOverlayProvider.HasBundledOverlay(place) ? [place, BgOverlayProvider.GetOverlayIdentifier(place)] : [place];
}
