/*
 * Runs the guild finder, where a player picks a guild from the joinable ones, searches for one by
 * rank or name, or founds a new one. List clicks, search answers and the first guild shown in
 * landscape all end in ShowGuild, which aligns the list's selection and then opens the guild's
 * info. Rank lookups may answer at once or later, so the later answers check that the screen is
 * still visible. Founding goes through Ask, and OnAskingChanged keeps the button in step with the
 * running request.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>For heroes without a guild: found one, or look for one with an open place. Whichever is chosen is shown beside the list.</summary>
public sealed partial class GuildFoundScreen : AHZScreen<NullScreenProperties>
{
    private const string AnyLanguage = "int";

    /// <summary>
    /// Whether the player was already a member on opening. OnOwnChanged needs it to tell a guild
    /// gained here from one he had before.
    /// </summary>
    private bool _hadGuild;

    public override ScreenType Type => ScreenType.GuildFound;
    protected override NavigationSection NavigationSection => NavigationSection.Guild;
    protected override string AmbientSound => "guild";
    protected override TutorialCategory Tip => TutorialCategory.Guild;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(GuildSprites)), Background, ContentManager.IdentifierHelper(typeof(FlagSprites))];

    /// <summary>The members of a guild, who cover the list, leave first, and the guild itself comes back.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            // Without an open member list, closing follows the base rule.
            if (GetSubScreen<GuildMemberListScreen>(ScreenType.GuildMemberList) is not { } members) return base.StopScreenClosing;
            ClosePanesAt(ScreenPosition.Left);
            // The member list was fetched before the panes closed, so its guild is still at hand.
            // The guild is shown again only if its info is not open already.
            if (!HasSubscreen(ScreenType.GuildInfo) && members.Properties.Guild is { } guild) ShowGuild(guild.ID, "");
            // This attempt to close is spent on the member list; leaving the screen takes another.
            return true;
        }
    }

    /// <summary>Of the guilds in the list.</summary>
    public string CurrentGuildLanguage { get => _language.Language; set => _language.Language = value; }

    /// <summary>Why the player cannot join or found a guild; empty when that is possible.</summary>
    internal static string JoiningHindrance =>
        GameModelManager.CurrentGameModel.Guilds.HasOwnGuild ? LocaProvider.Localize("guild_found_member") : "";

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Guild, 1);
    private List<Guild> Joinable => GameModel.Guilds.JoinableGuilds;

    protected override void RegisterEvents() => Listen(GameModel.Players.Own, OnOwnChanged);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _hadGuild = GameModel.Guilds.HasOwnGuild;
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        _noMatchingGuildInfo.Shown = Joinable.Count == 0;
        _guildSearchInput.SetSilently("");
        // Emptied silently, so the founding button has to be locked by hand on the next line, as
        // an empty name would do in OnGuildNameChanged.
        _guildNameInput.SetSilently("");
        _okButton.Interactable = false;
        _okButton.Hindrance = JoiningHindrance;
        _guildList.Deselect(silently: true);
        _guildList.ScrollToTop();
        // The count is fixed here, while the callback looks the guild up in Joinable on each call.
        // If that list changes, Show must be called again so that both agree.
        _guildList.Show(Joinable.Count, (row, index) => row.Show(Joinable[index]));
        CurrentGuildLanguage = GameModel.Players.Own.GuildLanguage;
        _language.Close();
        if (ScreenManager.IsLandscape) ShowFirst();
    }

    protected override void HandleKeyInput()
    {
        // With the picker open, the arrow keys must not move the guild list.
        if (_language.IsOpen) return;
        if (Keys.WentUp(Key.Up)) _guildList.SelectPrevious(clickOnEntry: true);
        else if (Keys.WentUp(Key.Down)) _guildList.SelectNext(clickOnEntry: true);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(IconProvider.SearchIcon, StartMobileSearch);
        framePanel.AddBottomButton(LanguagePicker.FlagOf(CurrentGuildLanguage, noFallback: false), _language.Toggle).PreserveAspect = true;
    }

    /// <summary>He may have founded it although the answer was lost. A member may look for another guild as long as he likes.</summary>
    private void OnOwnChanged()
    {
        _okButton.Hindrance = JoiningHindrance;
        // Opens the new guild only if there was none on opening. During a request it holds back,
        // because the founding command carries its own step to the guild, and the two would
        // otherwise both open it.
        if (!_hadGuild && GameModel.Guilds.HasOwnGuild && !IsAsking && !IsBeingLeft) new OpenOwnGuildCommand().Execute();
    }

    private void StartMobileSearch()
    {
        _guildSearchInput.SetSilently("");
        _guildSearchInput.FocusInstantly();
    }

    /// <summary>Where no guild has an open place, the best guild shows what one misses.</summary>
    private void ShowFirst()
    {
        // Passes over entries without a positive ID, because ShowGuild reads an ID of 0 as a
        // request to go by name.
        if (Joinable.Find(guild => guild.ID > 0) is { } first) ShowGuild(first.ID, "");
        else if (GameModel.Ranking.Guild.TryGetRank(1, OnEntryFound, out var best)) ShowEntry(best);
    }

    /// <summary>The player may have left since he asked.</summary>
    private void OnEntryFound(GuildRank? entry)
    {
        if (Visible) ShowEntry(entry);
    }

    private void ShowEntry(GuildRank? entry)
    {
        // A ranking entry is looked up by its name, hence the ID 0. A missing entry or an empty
        // name shows nothing and leaves the present guild in place.
        if (entry is { GuildName.Length: > 0 }) ShowGuild(0, entry.GuildName);
    }

    /// <summary>
    /// A positive ID wins over the name. Callers with only one of the two pass 0 or an empty text
    /// for the other, and one must be usable.
    /// </summary>
    private void ShowGuild(long id, string name)
    {
        SyncListWithDisplayedGuild(id, name);
        var source = new HZSourceScreenInfo { GuildFound = true };
        (id > 0 ? new ShowGuildCommand(id, source) : new ShowGuildCommand(name, source)).Execute();
    }

    private void SyncListWithDisplayedGuild(long id, string name)
    {
        // Each half counts only if its value is given: (7, "") compares IDs alone, (0, "Owls")
        // names alone. A guild that is not in the list gives -1.
        int index = Joinable.FindIndex(guild => id > 0 && guild.ID == id || name.Length > 0 && guild.Name == name);
        // Must stay silent, because a selection that reported itself would reach OnGuildClicked
        // and from there ShowGuild and this method again. With -1 no row remains selected.
        _guildList.SelectIndexSilently(index);
        if (index < 0) _guildList.ScrollToTop();
        else _guildList.ScrollToSelection();
    }

    private void OnGuildClicked()
    {
        // An index of -1 or one past the end gives null, so a cleared selection does nothing.
        if (Joinable.ElementAtOrDefault(_guildList.SelectedIndex) is { } guild) ShowGuild(guild.ID, guild.Name);
    }

    /// <summary>A number is a rank, everything else a name.</summary>
    private void OnSearchClicked()
    {
        string wanted = _guildSearchInput.Value.Trim();
        if (wanted.Length == 0)
        {
            _guildSearchInput.Focus();
            return;
        }
        var ranking = GameModel.Ranking.Guild;
        // "12" is asked for as rank 12, and its result comes through the callback. "12 Owls" does
        // not parse, so it is looked up as a name, and a known entry is handled at once.
        if (long.TryParse(wanted, out long rank)) ranking.Renew(rank, OnSearched);
        else if (ranking.TryGetRank(wanted, OnSearched, out var entry)) OnSearched(entry);
    }

    private void OnSearched(GuildRank? entry)
    {
        // The answer may arrive after the player has left, when neither the field nor a guild
        // should change any more.
        if (!Visible) return;
        if (entry is { GuildName.Length: > 0 })
        {
            _guildSearchInput.Found();
            ShowEntry(entry);
        }
        else
        {
            // The complaint claims that no such guild exists, which a lost answer does not prove.
            // NotFound runs in both cases.
            if (!GameModel.Ranking.Guild.IsAnswerLost) _guildSearchInput.Complain("error_group_not_found_text");
            _guildSearchInput.NotFound();
        }
    }

    private void OnFoundClicked()
    {
        if (_okButton.IsInteractable)
            Ask(new GuildFoundCommand(_guildNameInput.Value, new OpenOwnGuildCommand().UnlessLate(), _ => _guildNameInput.Focus()));
    }

    /// <summary>
    /// Passes the unchanged name through the same rule again, which locks the button during a
    /// request and frees it afterwards if a name is there.
    /// </summary>
    protected override void OnAskingChanged() => OnGuildNameChanged(_guildNameInput.Value);

    private void OnGuildNameChanged(string name) => _okButton.Interactable = name.Length > 0 && !IsAsking;

    private void OnLanguageSelected()
    {
        // Stored with the own player, because OnOpenScreen takes the language from there and would
        // otherwise return to the old one.
        GameModel.Players.Own.GuildLanguage = CurrentGuildLanguage;
        // What was asked for another language does not count.
        GameModel.Guilds.JoinableGuildsLastUpdate = 0;
        new OpenGuildFinderCommand(CurrentGuildLanguage).Execute();
    }
}
