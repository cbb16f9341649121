namespace VantorGames.World.Features;

/// <summary>What a guild fights beside its wars: the demon behind its portal, and the hydra against the pet of the guild.</summary>
internal static class GuildMonsterRules
{
    private const int HydraRests = 10 * Minute;

    public static RequestTable Requests { get; } = new()
    {
        ["GroupPortalBattle"] = FightDemon,
        ["GroupSetPetId"] = ChoosePet,
        ["GroupPetBattle"] = FightHydra,
    };

    public static void BeginDay(Hero hero) => hero.HydraFights = 1;

    private static void FightDemon(Call call)
    {
        var (hero, guild) = (call.Hero, call.Guild);
        int place = Math.Max(0, guild.FindMember(hero.PlayerID));
        call.Need(hero.Level >= OpensAt.Portal && guild.PortalLevel < Portals.Levels && call.Now / Day > guild.MemberPortalDate[place] / Day);
        guild.MemberPortalDate[place] = call.Now;
        var battle = new BattleReport(FightType.GuildPortal);
        var (demon, kind, more) = FightDemon(guild, hero, battle, call.Chance);
        GuildNews.Tell(call, kind, more);
        bool won = kind == GuildNewsKind.BeatDemon;
        new Reward(Exp: won ? Growth.ExpOfQuest(hero.Level) : 0).Give(call, battle, won, $"{-demon.Face[0]}");
    }

    /// <summary>
    /// What the guild has beaten on its raids and at its portal hangs in the hall, for the albums of all members: hardly anything of it comes back.
    /// </summary>
    public static void ShowTrophies(Hero hero, GuildRecord guild)
    {
        for (int raid = 0; raid < Math.Min(guild.RaidLevel, GuildFights.RaidsOfRound); raid++)
            AlbumRules.NoteMonster(hero, GuildFights.GetRaidMonster(raid));
        for (int demon = 0; demon < guild.PortalLevel; demon++) AlbumRules.NoteMonster(hero, Portals.FirstDemonOfGuild + demon);
    }

    /// <summary>He keeps his wounds. What comes of it is news.</summary>
    public static (Duelist Demon, string Kind, object[] More) FightDemon(GuildRecord guild, Hero hero, BattleReport battle, Random chance)
    {
        var demon = Demons.For(hero, Portals.FirstDemonOfGuild, guild.PortalLevel);
        long life = demon.Life = Math.Max(1, demon.MaxLife * guild.PortalEnemyLife / 100);
        var me = Duelist.Of(hero);
        bool won = battle.Fight(me, demon, chance) == me;
        guild.PortalEnemyLife = won ? 100 : Math.Max(1, demon.Life * 100 / demon.MaxLife);
        if (won) guild.PortalLevel++;
        return won ? (demon, GuildNewsKind.BeatDemon, [])
            : (demon, GuildNewsKind.HurtDemon, [guild.PortalLevel + 1, life - demon.Life, guild.PortalEnemyLife]);
    }

    private static void ChoosePet(Call call)
    {
        call.NeedRank(GuildRankType.Leader);
        int pet = call.Number(0, 1, 100);
        call.Need(call.Hero.Pets.PetLevel[pet - 1] >= PetLevels.Grown);
        call.Need(GuildPets.CanHaveOne(call.Hero.Level, call.Guild.Members.Count()));
        Adopt(call.Guild, pet, call.Hero.Pets.PetLevel[pet - 1]);
    }

    /// <summary>The hydra comes with the first pet.</summary>
    public static void Adopt(GuildRecord guild, long pet, long level)
    {
        (guild.PetID, guild.PetLevel) = (pet, Math.Max(guild.PetLevel, level));
        guild.PetAttributes.Fill(5 * guild.PetLevel);
        if (guild.HydraLife == 0) guild.HydraLife = guild.HydraLifeMax = GetHydra(guild).MaxLife;
    }

    private static Duelist GetHydra(GuildRecord guild) =>
        Monsters.Of(GuildFights.FirstHydra + guild.HydraLevel, PetLevels.Grown + 20 * guild.HydraLevel, Monsters.Wild);

    /// <summary>The pet of the guild fights for the hero, as well as he has trained it.</summary>
    private static void FightHydra(Call call)
    {
        var (hero, guild) = (call.Hero, call.Guild);
        bool isPaid = call.Flag(0);
        call.Need(guild.PetID > 0 && hero.HydraFights > 0);
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(call.Now >= hero.NextHydraFight);
        hero.HydraFights--;
        if (!isPaid) hero.NextHydraFight = call.Now + HydraRests;
        var hydra = GetHydra(guild);
        if (guild.HydraLife > 0) hydra.Life = Math.Min(hydra.MaxLife, guild.HydraLife);
        var pet = Monsters.Of(Pet.FirstMonster - 1 + guild.PetID, Math.Clamp(hero.GuildPetSkill, 1, Math.Max(1, guild.PetLevel)), 1);
        var battle = new BattleReport(FightType.GuildPet);
        bool won = battle.Fight(pet, hydra, call.Chance) == pet;
        if (won) GuildNews.Tell(call, GuildNewsKind.BeatHydra, guild.HydraLevel + 1);
        // The last one comes back again and again.
        if (won) (guild.HydraMaxLevel, guild.HydraLevel) =
            (Math.Max(guild.HydraMaxLevel, guild.HydraLevel + 1), Math.Min(guild.HydraLevel + 1, GuildFights.Hydras - 1));
        var next = won ? GetHydra(guild) : hydra;
        (guild.HydraLife, guild.HydraLifeMax) = (next.Life, next.MaxLife);
        new Reward(Exp: Growth.ExpOfQuest(hero.Level) / 2).Give(call, battle, won, $"{-hydra.Face[0]}");
    }
}
