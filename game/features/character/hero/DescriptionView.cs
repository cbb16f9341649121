namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a player says about himself, on whatever paper it is laid. The own words can be written on.</summary>
internal sealed class DescriptionView : Component
{
    private const int LongestDescription = 1500;
    private const float Indent = 24;

    private readonly Caption _heading = new Caption("character_about").ToLeft();
    private readonly Field _input = new("character_about_hint") { IsMultiLine = true, MaxLength = LongestDescription };
    private readonly Paragraph _text = new();
    private readonly Scroller _reading;
    private readonly Tool _write;
    private (Player? Player, string Words) _shown;

    public DescriptionView()
    {
        float tool = ScreenManager.IsPortrait ? 88 : 72;
        _write = new Tool(Sign.Write, tool).Tip("character_about_write").OnClick(_input.FocusInstantly);
        _write.Rect.AnchorMin = _write.Rect.AnchorMax = _write.Rect.Pivot = new(1);
        _input.BackgroundImage!.Enabled = false;
        _input.EndedEdit.Bind(OnDescriptionEndEdit);
        _reading = new Scroller(_text);
        this.With(_heading.At(Indent, 0, 700, 48), _input.Fill(0, 42, tool - 16, 0), _reading.Fill(Indent, 56, Indent, 8), _write);
    }

    private static OwnPlayer Own => GameModelManager.CurrentGameModel.Players.Own;

    public void Show(Player player)
    {
        string words = TagStripper.StripBadTags(player.Description);
        // Other news of the player must not wipe out what he is writing.
        if (_shown == (player, words)) return;
        _shown = (player, words);
        bool isOwn = player == Own, isEmpty = words.Trim().Length == 0;
        (_input.Shown, _write.Shown, _reading.Shown) = (isOwn, isOwn, !isOwn);
        _heading.TextID = isOwn ? "character_about" : "character_about_other";
        _input.SetSilently(isOwn ? words : "");
        (_text.Text, _text.Role) = isEmpty ? (LocaProvider.Localize("description_placeholder_view"), Role.Quiet) : (words, Role.Text);
        _reading.ScrollToTop();
    }

    protected override void OnHidden() => _shown = default;

    private static void OnDescriptionEndEdit(string text)
    {
        if (PlainText.From(text) != TagStripper.StripBadTags(Own.Description)) new PlayerSaveDescription(text).Execute();
    }
}
