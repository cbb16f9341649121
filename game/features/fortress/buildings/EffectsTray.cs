namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What something does, beside a sign of it: the first line large, the others below, and what an event adds today.</summary>
internal sealed class EffectsTray : Column
{
    private readonly Icon _sign = new(Sign.Info, 104);
    private readonly Caption _headline = new Caption("", Sizes.Heading).ToLeft();
    private readonly Paragraph _details = new() { Role = Role.Quiet }, _event = new() { Role = Role.Good };

    public EffectsTray()
    {
        var words = new Column(_headline, _details, _event) { Spacing = 0, Along = Engine.Layout.Align.Center };
        this.With(new Tray().Holding(new Line(_sign, words.Grows()).Apart(Gap.Group)));
    }

    public void Show(Sign sign, string text, string eventText = "")
    {
        string[] lines = text.Trim().Split('\n', 2);
        (_sign.Sign, _headline.Text) = (sign, lines[0]);
        (_details.Shown, _details.Text) = (lines.Length > 1, lines.ElementAtOrDefault(1) ?? "");
        (_event.Shown, _event.Text) = (eventText.Length > 0, eventText);
    }
}
