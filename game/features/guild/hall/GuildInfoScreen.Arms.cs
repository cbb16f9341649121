/*
 * Switches the guild page between its action buttons and the editor for the coat of arms, and
 * sends off what was painted. The draft lives in _coaView, which the editor shares: Apply and
 * Suggest read it from there, and Discard overwrites it with the guild's arms.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The coat of arms: everybody may try one and propose it, and the leader decides.</summary>
public sealed partial class GuildInfoScreen
{
    public void OnCOAClicked()
    {
        if (IsOwn) ShowEditor();
    }

    public bool TryEditCoatOfArms(COA coa)
    {
        // On false nothing has been touched, neither the draft nor what is shown.
        if (!Visible || !IsOwn) return false;
        ShowEditor();
        ShowArms(coa);
        return true;
    }

    private void SetCOA(Guild guild)
    {
        _coaView.SetGuildName(guild.Name);
        // Suggested arms win over those of the guild. They are displayed for any guild, but open
        // the editor only in the own one.
        ShowArms(Properties?.SuggestedCOA ?? guild.COA);
        if (IsOwn && Properties?.SuggestedCOA != null) ShowEditor();
        else ShowActions();
    }

    private void ShowArms(COA? coa)
    {
        _coaView.SetCOA(coa);
        // The label must follow SetCOA, because the editor works on the view that has just
        // changed.
        _coaEditor.UpdateDesignLabel();
    }

    /// <summary>
    /// The easel and the actions share one place, so they are switched together. While the easel is
    /// shown, changes to the guild leave the draft alone and Return starts no fight.
    /// </summary>
    private void ShowEditor() => (_easel.Shown, _editButton.Shown, _guildActionView.Shown) = (true, false, false);

    private void ShowActions() => (_easel.Shown, _editButton.Shown, _guildActionView.Shown) = (false, IsOwn, true);

    private void Apply()
    {
        // Without a guild or an own member the pattern fails too and the dialog appears. The
        // editor then stays open and the draft is kept.
        if (Guild?.OwnMember is { Rank: GuildRankType.Leader })
        {
            new GuildChangeCOACommand(_coaView.GetCOA()).Execute();
            ShowActions();
        }
        else new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "can_not_set_coa_title", ContentTextID = "can_not_set_coa_text", Sign = Sign.Brush
        }, PopupType.Automatic).Execute();
    }

    private void Suggest()
    {
        // The arms must be read before Discard puts the old ones back.
        new GuildSuggestCOACommand(_coaView.GetCOA()).Execute();
        Discard();
    }

    private void Discard()
    {
        ShowArms(Guild?.COA);
        ShowActions();
    }

    /// <summary>Some things are only for heroes whose players can be found again.</summary>
    private static void ShowValidationError(GameModel model, Response response) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "error_must_be_valided_title", ContentTextID = "error_must_be_valided_text", ForceShowCancelButton = true,
        OKAction = () =>
        {
            // Saving the account comes first. After that either a validated email or a validated
            // SSO is enough; with one of them OK opens nothing.
            if (PlayerPrefHandling.IsUnsaved(model)) new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
            else if (model.Server.EmailValid != EmailValidationState.Validated && model.Server.SSOValidated != ValidationState.Validated)
                new OpenOptionsCommand(OptionScreenTab.Settings).Execute();
        }
    }, PopupType.Automatic).Execute();
}
