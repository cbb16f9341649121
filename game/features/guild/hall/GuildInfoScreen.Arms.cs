using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The coat of arms: everybody may try one and propose it, and the leader decides.</summary>
public sealed partial class GuildInfoScreen
{
    public void OnCOAClicked()
    {
        if (IsOwn) ShowEditor(isOn: true);
    }

    private static bool EditCoatOfArms(COA coa)
    {
        if (Current is not { IsOwn: true } screen) return false;
        screen.OnCOAClicked();
        screen.ShowArms(coa);
        return true;
    }

    private void SetCOA(Guild guild)
    {
        ShowArms(Properties?.SuggestedCOA ?? guild.COA ?? new COA((int)guild.ID));
        ShowEditor(Properties?.SuggestedCOA != null);
    }

    private void ShowArms(COA? coa)
    {
        _coaView.SetCOA(coa);
        _editor.UpdateDesignLabel();
    }

    private void ShowEditor(bool isOn)
    {
        _editor.Shown = isOn;
        _edit.Shown = !isOn && IsOwn;
        _actions.Shown = !isOn;
    }

    private void Apply()
    {
        if (Guild?.OwnMember is { Rank: GuildRankType.Leader })
        {
            new GuildChangeCOACommand(_coaView.GetCOA()).Execute();
            ShowEditor(isOn: false);
        }
        else new OpenDialogAction("can_not_set_coa_title", "can_not_set_coa_text", PopupType.Automatic).Execute();
    }

    private void Suggest()
    {
        new GuildSuggestCOACommand(_coaView.GetCOA()).Execute();
        ShowEditor(isOn: false);
        ShowArms(Guild?.COA);
    }

    private void Discard()
    {
        ShowArms(Guild?.COA);
        ShowEditor(isOn: false);
    }

    /// <summary>Some things are only for heroes whose players can be found again.</summary>
    private static void ShowValidationError(GameModel model, Response response) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "error_must_be_valided_title", ContentTextID = "error_must_be_valided_text", ForceShowCancelButton = true,
        OKAction = () =>
        {
            if (PlayerPrefHandling.IsUnsaved(model)) new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
            else if (model.Server.EmailValid != EmailValidationState.Validated && model.Server.SSOValidated != ValidationState.Validated)
                new OpenOptionsCommand(OptionScreenTab.Settings).Execute();
        }
    }, PopupType.Automatic).Execute();
}
