/*
 * Answers a client's request to look at another player. LookAt has ArenaRules find the hero by the
 * first text of the call and hands him to Show, which adds one answer after another to the call.
 * Pets and fortress are told of only where the hero has any.
 */
namespace VantorGames.World.Features;

/// <summary>A look at other players.</summary>
internal static class LookUpRules
{
    public static RequestTable Requests { get; } = new() { ["PlayerLookAt"] = LookAt };

    /// <summary>Tells all that others may know.</summary>
    public static void Show(Call call, Hero hero)
    {
        // The potions of the crowd never run out, but the client wants to know when.
        for (int i = 0; i < PotionEffects.AtOnce; i++)
            if (hero.PotionTyp[i] > 0 && hero.PotionTime[i] == 0) hero.PotionTime[i] = Days.GetEnd(call.Now);
        // Comes after the loop, so that the record is made from a hero whose running potions
        // already have an end.
        call.Say("otherplayer.playerlookat", new LookAtRecord(hero, viewer: call.Hero));
        call.Say("otherplayername.s", hero.Name.EscapeString());
        call.Say("otherplayergroupname.s", call.Realm.Guilds.GetName(hero.GroupID).EscapeString());
        call.Say("otherdescription.s", hero.Description.EscapeString());
        call.Say("otherplayerfriendstatus", (int)FriendRules.GetStatus(call.Hero, hero.PlayerID));
        call.Say("otherplayerfortressrank", hero.FortressRank);
        if (hero.Pets.PetCount > 0)
            call.Say("otherplayerpetbonus.petbonus", $"{hero.PlayerID}/{string.Join('/', hero.Pets.PetBonus.ToArray())}");
        // Level 0 means that no fortress stands, so neither advice on soldiers nor unit levels are
        // sent.
        if (hero.GetBuilding(BuildingType.Fortress) == 0) return;
        call.Say("soldieradvice", FortressAttackRules.GetAdvice(call.Hero, hero));
        call.Say("otherplayerunitlevel", string.Join('/', FortressRules.GetUnitLevels(hero)));
    }

    private static void LookAt(Call call)
    {
        var other = ArenaRules.Meet(call.Hero, call.Text(0), call.Realm);
        call.Need(other != null, "player not found");
        // Asked again although Need has just tested it, because Show reads from the hero at once
        // and would fail on null.
        if (other != null) Show(call, other);
    }
}
