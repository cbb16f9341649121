/*
 * Carries out what a player does in and for a guild: its description and coat of arms, chat,
 * joining, members, ranks, battles and the catapult. Commands on AGuildFaceCommand write the model
 * first and take the change back if the server refuses. The others go through ARequestCommand and
 * leave the model to the reply. AJoinGuildCommand is the shared path for founding, joining and
 * accepting an invitation, and it also reports the first guild a player enters.
 */
namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Changes what the guild shows of itself. When the server refuses, the old state is back.</summary>
public abstract class AGuildFaceCommand : AGameAction
{
    /// <summary>
    /// The null check is waived here, so read this only after the base CanExecute has confirmed
    /// that the model has the guild.
    /// </summary>
    protected Guild Guild => GameModel.Guilds.GetGuild(GameModel.Players.Own.GuildID)!;

    public override bool CanExecute => base.CanExecute && GameModel.Guilds.HasGuild(GameModel.Players.Own.GuildID);

    /// <summary>
    /// Shows the new state at once and sends both values together, so a caller that changes one has
    /// to pass the current value of the other.
    /// </summary>
    protected void Set(COA? coatOfArms, string description)
    {
        var guild = Guild;
        // Must be read before the guild is overwritten, as the callback below restores from these
        // two copies.
        var (oldCoatOfArms, oldDescription) = (guild.COA, guild.Description);
        (guild.COA, guild.Description) = (coatOfArms, description);
        // A guild without a coat of arms sends an empty text in its place.
        new GroupSetDescriptionRequest(coatOfArms?.ToString() ?? "", description)
        {
            ResponseAction = response =>
            {
                if (response.Success) return;
                (guild.COA, guild.Description) = (oldCoatOfArms, oldDescription);
                // Tells listeners that the values have gone back, since the refusal comes after
                // the new ones may have been shown.
                guild.Changed();
            },
        }.Execute();
    }
}

public sealed class GuildChangeDescriptionCommand(string description) : AGuildFaceCommand
{
    /// <summary>
    /// Cleaned once, so that the comparison in CanExecute and the request use the same text. An
    /// edit that cleaning undoes counts as no change.
    /// </summary>
    private readonly string _description = PlayerTexts.Clean(description);

    /// <summary>
    /// The order matters: the base check comes first and stops the evaluation when there is no
    /// guild, so Guild is not null on the right-hand side.
    /// </summary>
    public override bool CanExecute => base.CanExecute && _description != Guild.Description;

    protected override void DoExecute() => Set(Guild.COA, _description);
}

public sealed class GuildChangeCOACommand(COA coa) : AGuildFaceCommand
{
    public override bool CanExecute => base.CanExecute && coa != Guild.COA;

    protected override void DoExecute() => Set(coa, Guild.Description);
}

/// <summary>Shows a coat of arms to the guild, in its chat.</summary>
public sealed class GuildSuggestCOACommand(COA coa) : ARequestCommand(_ => new GroupChatRequest($"#?{coa}"));

/// <param name="onLost">Runs when nobody may have heard it.</param>
public sealed class SendGuildChatMessageCommand(string text, Action? onLost = null)
    : ARequestCommand(_ => new GroupChatRequest(TagStripper.StripBadTags(text)))
{
    /// <summary>
    /// Tests the text as it will be sent. A message that has nothing left after the tags are
    /// stripped is not sent, though the typed text was not blank.
    /// </summary>
    public override bool CanExecute => base.CanExecute && !string.IsNullOrWhiteSpace(TagStripper.StripBadTags(text));

    /// <summary>
    /// Replaces the base method, which would have nothing to call here, since no onResponse is
    /// passed to it.
    /// </summary>
    protected override void OnResponse(Response response) => ChatErrors.Show(response, "message_send_error_", onLost);
}

/// <summary>Brings the player into a guild.</summary>
/// <param name="onRefused">Hears when the player stays where he is.</param>
public abstract class AJoinGuildCommand(Func<GameModel, ARequest> getRequest, ACommand? followCommand, Action<Response>? onRefused = null)
    : ARequestCommand(getRequest, Then(followCommand))
{
    /// <summary>
    /// Kept from the time the command is made, because the reply may already have written a join
    /// date when OnResponse runs. A date of 0 counts as never having joined.
    /// </summary>
    private readonly bool _isFirstGuild = GameModelManager.CurrentGameModel.Players.Own.GuildJoinDate == 0;

    protected override void OnResponse(Response response)
    {
        if (response.Success && _isFirstGuild) new TrackAttributionCommand(TrackAttributionCommand.GuildFirstJoin).Execute();
        // Runs followCommand after success. After a refusal it does nothing, because Then was
        // given no second command, and onRefused is called below instead.
        base.OnResponse(response);
        if (!response.Success) onRefused?.Invoke(response);
    }
}

public sealed class GuildFoundCommand(string guildName, ACommand? followCommand, Action<Response>? onRefused = null)
    : AJoinGuildCommand(_ => new GroupFoundRequest(guildName), followCommand, onRefused);
public sealed class GuildJoinCommand(Guild guild, ACommand? followCommand, Action<Response>? onRefused = null)
    : AJoinGuildCommand(model => new GroupJoinRequest(guild.Name, model.Players.Own.GuildLanguage), followCommand, onRefused);
public sealed class AcceptGuildInvitationCommand(string groupID, long messageID, ACommand? followCommand)
    : AJoinGuildCommand(_ => new GroupInviteAcceptRequest(groupID, messageID), followCommand);

public sealed class InviteToGuildCommand(long playerID) : ARequestCommand(_ => new GroupInviteMemberRequest(playerID));
public sealed class RemoveGuildMemberCommand(long playerID, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new GroupRemoveMemberRequest(playerID), onResponse);
public sealed class SetGuildLeaderCommand(long playerID) : ARequestCommand(_ => new GroupSetLeaderRequest(playerID));
public sealed class SetGuildOfficerCommand(long playerID) : ARequestCommand(_ => new GroupSetOfficerRequest(playerID));
public sealed class RemoveGuildCommand(long guildID) : ARequestCommand(_ => new GroupDestroyRequest(guildID));
public sealed class SetGuildPetCommand(int petID, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new GroupSetPetIdRequest(petID), onResponse);
public sealed class GuildJoinAttackCommand(Action<Response>? onResponse = null) : ARequestCommand(_ => new GroupReadyAttackRequest(), onResponse);
public sealed class GuildJoinDefenseCommand(Action<Response>? onResponse = null) : ARequestCommand(_ => new GroupReadyDefenseRequest(), onResponse);

/// <param name="followCommand">Runs when the model knows how the catapult stands, also after a refusal.</param>
public sealed class GuildLoadCatapultCommand(ACommand? followCommand)
    : ARequestCommand(_ => new GroupIncreaseBuildingRequest(GuildBuildingType.Catapult), Then(followCommand, new PollAction(followCommand)))
{
    protected override void OnResponse(Response response)
    {
        // Somebody else was faster.
        if (response.ErrorMessage == "building maxed") response.ErrorHandled = true;
        // Comes after the error is marked as handled. On success followCommand runs directly;
        // after a refusal PollAction runs and is handed followCommand, so that the model is
        // brought up to date first.
        base.OnResponse(response);
    }
}
