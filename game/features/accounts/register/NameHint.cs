/*
 * Turns a name and the answer about it into a sign, a role and a sentence. Show chooses the three,
 * and Say sets them together.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Says beside a field what is known of the name in it.</summary>
internal sealed class NameHint : Component
{
    private readonly Icon _sign = new(Sign.Check, 44);
    private readonly Label _text = new("", 30);

    public NameHint() => this.With(_sign.At(0, 3), _text.Fill(56, 0, 0, 0));

    /// <summary>
    /// The text ID is made from the answer in small letters, so WorldClosed needs the text
    /// name_worldclosed, and a new answer needs a text of its own.
    /// </summary>
    public void Show(string name, NameAnswer answer)
    {
        // Only a refused name is searched for a reason. If the rules find none, it gets the
        // general text name_refused below.
        string fault = answer == NameAnswer.Refused ? NameRules.FindFault(name) : "";
        if (fault.Length > 0) Say(Sign.Warning, Role.Bad, fault);
        else if (name.Length == 0) Say(Sign.Write, Role.Quiet, LocaProvider.Localize("name_empty"));
        else Say(
            answer switch { NameAnswer.None => Sign.Hourglass, NameAnswer.Free => Sign.Check, _ => Sign.Warning },
            answer switch { NameAnswer.None => Role.Quiet, NameAnswer.Free => Role.Good, _ => Role.Bad },
            LocaProvider.Localize($"name_{answer.ToString().ToLowerInvariant()}"));
    }

    private void Say(Sign sign, Role role, string text) => (_sign.Sign, _text.Role, _text.Text) = (sign, role, text);
}
