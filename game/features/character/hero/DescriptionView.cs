/*
 * Shows a player's description, as an input field for the own player and as scrollable text for
 * others. Show does the switching and remembers what it showed last, so that repeated calls with
 * the same content leave the field alone. Text typed by the player goes the other way: the end of
 * an edit calls OnDescriptionEndEdit, which sends it if it differs from the stored one.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a player says about himself, on whatever paper it is laid. The own words can be written on.</summary>
internal sealed class DescriptionView : Component
{
    private const float Indent = 24, WordsTop = 42, LineHeight = Sizes.Body * 1.36f;

    private readonly Caption _heading = new Caption("character_about").ToLeft();
    private readonly Field _input = new("character_about_hint")
    {
        IsMultiLine = true, MaxLength = Writing.LongestText, Margins = new(Indent, 10, Indent, 10)
    };
    /// <summary>Ruled paper, as long as nothing is written on it.</summary>
    private readonly Column _lines = new Column().Apart(LineHeight - 3);
    private readonly Paragraph _text = new();
    private readonly Scroller _reading;
    private readonly Tool _write;
    /// <summary>
    /// What the last Show put in, compared as a pair so that two players with the same words still
    /// count as different. The default value matches no player.
    /// </summary>
    private (Player? Player, string Words) _shown;

    public DescriptionView()
    {
        float tool = ScreenManager.IsPortrait ? 88 : 72;
        _write = new Tool(Sign.Write, tool).Tip("character_about_write").OnClick(_input.FocusInstantly);
        _write.Rect.AnchorMin = _write.Rect.AnchorMax = _write.Rect.Pivot = new(1);
        _input.BackgroundImage!.Enabled = false;
        _input.EndedEdit.Bind(OnDescriptionEndEdit);
        _reading = new Scroller(_text);
        int lines = ScreenManager.IsPortrait ? 7 : 3;
        // A rule is 3 high and the column leaves LineHeight - 3 between two, so they repeat at the
        // distance of one line of text.
        for (int i = 0; i < lines; i++) _lines.With(new Image { Color = Dye.Brass.WithAlpha(120) }.High(3));
        this.With(_heading.At(Indent, 0, 700, 48), _lines.Fill(Indent, WordsTop + 10 + LineHeight, tool + Gap.Row, 0),
            _input.Fill(0, WordsTop, tool - 16, 0), _reading.Fill(Indent, 56, Indent, 8), _write);
    }

    private static OwnPlayer Own => GameModelManager.CurrentGameModel.Players.Own;

    /// <summary>
    /// May be called at any news of the player. The field is refilled only if the player or the
    /// cleaned words have changed.
    /// </summary>
    public void Show(Player player)
    {
        string words = TagStripper.StripBadTags(player.Description);
        // Other news of the player must not wipe out what he is writing.
        if (_shown == (player, words)) return;
        _shown = (player, words);
        bool isOwn = player == Own, isEmpty = words.Trim().Length == 0;
        (_input.Shown, _write.Shown, _reading.Shown) = (isOwn, isOwn, !isOwn);
        // Rules appear only under an empty own text; for others an empty text becomes a quiet
        // placeholder instead.
        _lines.Shown = isOwn && isEmpty;
        _heading.TextID = isOwn ? "character_about" : "character_about_other";
        _input.SetSilently(isOwn ? words : "");
        (_text.Text, _text.Role) = isEmpty ? (LocaProvider.Localize("description_placeholder_view"), Role.Quiet) : (words, Role.Text);
        _reading.ScrollToTop();
    }

    /// <summary>
    /// Forgets the last content, so the next Show fills everything again even if the words are the
    /// same.
    /// </summary>
    protected override void OnHidden() => _shown = default;

    private static void OnDescriptionEndEdit(string text)
    {
        // Both sides are brought to plain form before they are compared, so leaving the field
        // without a change sends no request. The text itself is passed on as typed.
        if (PlainText.From(text) != TagStripper.StripBadTags(Own.Description)) new PlayerSaveDescription(text).Execute();
    }
}
