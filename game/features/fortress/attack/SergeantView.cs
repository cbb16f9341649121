/*
 * Turns the advice that the enemy fortress gives for a number of soldiers into a face, a verdict
 * and up to three remarks. Show does the work and sets the view anew at each call: without a grade
 * it puts a question and leaves, with one it fills the remarks.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sergeant and what he thinks of an attack. While no soldier is chosen, he only asks for some.</summary>
internal sealed class SergeantView : Line
{
    /// <summary>
    /// The middle grade. Lower is better: 0 and 1 are shown as good, 2 as plain text, 3 and above
    /// as bad.
    /// </summary>
    private const int EvenChance = 2;

    private readonly Image _face = new();
    private readonly Caption _verdict = new Caption("", Sizes.Ribbon).ToLeft();
    private readonly Paragraph _question = new();
    private readonly Remark _chance = new(Sign.Arena), _loot = new(Sign.Chest), _surplus = new(Sign.Warning);

    public SergeantView(float faceSize)
    {
        var card = new Card().Holding(new Edges(28, 12, 28, 12),
            new Column(_verdict.High(54), _question, _chance, _loot, _surplus)
            { Spacing = 0, Along = Engine.Layout.Align.Center }.Grows());
        (Spacing, Stretch) = (Gap.Group, true);
        this.With(new PictureFrame(_face).Wide(faceSize), card.Grows());
    }

    public void Show(OtherFortress? enemy, OwnFortress own, int soldiers)
    {
        // -1 stands for no grade, for want of an enemy or of soldiers. A negative answer from the
        // fortress is treated the same way.
        int grade = enemy != null && soldiers > 0 ? enemy.GetStrategyAdvice(own, soldiers, 0) : -1;
        _chance.Shown = _loot.Shown = _surplus.Shown = grade >= 0;
        _question.Shown = grade < 0;
        if (enemy == null || grade < 0)
        {
            _face.Sprite = Artwork.Get("fortress/attack", "sergeant");
            (_verdict.TextID, _question.TextID) = enemy == null ? ("fort_no_target", "fort_no_target_hint")
                : soldiers == 0 ? ("fort_choose_soldiers", "fort_choose_soldiers_hint") : ("fort_no_advice", "fort_no_advice_hint");
            return;
        }
        // The last argument picks the kind of advice: 0 the grade, 1 the loot, 2 the surplus. The
        // loot is asked for with -1 in place of the chosen number.
        int loot = enemy.GetStrategyAdvice(own, -1, 1), surplus = enemy.GetStrategyAdvice(own, soldiers, 2);
        _face.Sprite = ContentManager.GetContent<FortressSprites>()?.GetSmileySprite(grade);
        _verdict.TextID = $"strategy_advice_popup_{grade}";
        _chance.Say($"strategy_advice_winning_chance_{grade}", grade < EvenChance ? Role.Good : grade > EvenChance ? Role.Bad : Role.Text);
        _loot.Say($"strategy_advice_possible_loot_{loot}", Role.Text);
        // Narrows what was switched on above: a surplus of 0 gets no remark.
        _surplus.Shown = surplus > 0;
        if (surplus > 0) _surplus.Say($"strategy_advice_soldier_loss_{surplus}", Role.Bad);
    }

    private sealed class Remark : Line
    {
        private readonly Label _words = new();

        public Remark(Sign sign) => this.With(new Icon(sign, 42), _words.Grows()).High(44);

        public void Say(string textID, Role role) => (_words.TextID, _words.Role) = (textID, role);
    }
}
