/*
 * Asks the player before the guild goes to war or on a raid, and before he leaves it. Each command
 * fills a DialogScreenProperties with texts and a sign, and puts the request to the server into
 * its OKAction, so nothing is sent until he agrees. Declaring war first needs the other guild's
 * data for its name and price. Leaving also takes the guild out of the model and goes back to the
 * town.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Declares war on another guild, once the player has agreed to the price. Whoever joins such a war pays nothing.</summary>
public sealed class DeclareAttackCommand(long guildID) : AUIAction
{
    protected override void DoExecute()
    {
        // If the guild is known, the question comes at once. Otherwise Ask waits as the callback
        // of the lookup.
        if (GameModel.Guilds.TryGetGuild(guildID, WhileChosen<Guild>(this, Ask), out var guild)) Ask(guild!);
    }

    private void Ask(Guild guild)
    {
        // When the own guild already has guild 42 as its target and 42 is chosen again, the dialog
        // offers to join, for free. Without an own guild the comparison is false, and the dialog
        // shows the price of a declaration.
        bool isDeclared = GameModel.Guilds.Own?.AttackTarget == guildID;
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "guild_attack_confirmation_title",
            ContentTextID = isDeclared ? "guild_attack_join_text" : "guild_attack_confirmation_text",
            ContentTextValues = [guild.Name],
            OkTextID = isDeclared ? "guild_attack_join" : "guild_declare_war",
            Price = isDeclared ? Price.Free : Price.Coins(guild.FightCost),
            Sign = Sign.Attack,
            ForceShowCancelButton = true,
            OKAction = () => Fetch(new GroupAttackDeclareRequest(guildID), _ => new OpenOwnGuildCommand().Execute()),
        }).Execute();
    }
}

public sealed class DeclareRaidCommand : AUIAction
{
    /// <summary>Who waits there, as far as his picture is known.</summary>
    public Sprite? Foe { get; init; }

    /// <summary>
    /// The dialog reads the own guild without a further check, so this condition must stay.
    /// </summary>
    public override bool CanExecute => base.CanExecute && GameModel.Guilds.Own != null;

    /// <summary>
    /// The title names the raid after the last one: at RaidLevel 4 it is that of raid 5.
    /// </summary>
    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "guild_raid_confirmation_title",
        ContentTextID = "guild_raid_confirmation_text",
        ContentTextValues = [LocaProvider.Localize(RaidLocaHelper.RaidTitleTextID(GameModel.Guilds.Own!.RaidLevel + 1))],
        OkTextID = "guild_declare_raid",
        Price = Price.Coins(PriceCalculations.GuildRaidPrice),
        Sign = Sign.Raid,
        Picture = Foe,
        ForceShowCancelButton = true,
        OKAction = () => new GroupRaidDeclareRequest().Execute(),
    }).Execute();
}

/// <summary>During a tournament it costs points, and the player is told how many.</summary>
public sealed class LeaveGuildCommand : AUIAction
{
    protected override void DoExecute()
    {
        var tournament = GameModel.GuildTournament;
        // Both must hold: the tournament is running and the player has joined. A missing
        // tournament gives false, so its points are read only when there is one.
        bool costsPoints = tournament is { IsActive: true, Joined: true };
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "guild_leave_confirmation_title", Destroys = true,
            Sign = Sign.Guild,
            ContentTextID = costsPoints ? "gt_leave_dialog_text" : "guild_leave_confirmation_text",
            ContentTextValues = costsPoints
                ?
                [
                    GuildTournament.PointReductionPercentOnLeave.ToNumberString(), GuildPartings.GetLostPoints(tournament.Points).ToNumberString(),
                    GuildTournament.NoContributionTimeLeave.ToNumberString(),
                ]
                : null,
            ForceShowCancelButton = true,
            OKAction = Leave,
        }).Execute();
    }

    private void Leave()
    {
        // The id is kept before the request, because after leaving, the model may no longer name
        // this guild as the own one.
        long guildID = GameModel.Guilds.OwnGuildID;
        // Made before the request as well, so that it belongs to the moment of leaving and not to
        // that of the reply.
        var toTown = new OpenTownCommand().UnlessLate();
        // Leaving is the removal of a member, with the player's own id.
        new GroupRemoveMemberRequest(GameModel.Players.Own.ID)
        {
            ResponseAction = response =>
            {
                // After a refusal the guild stays in the model and the player stays where he is.
                if (!response.Success) return;
                GameModel.Guilds.RemoveGuild(guildID);
                toTown.Execute();
            },
        }.Execute();
    }
}
