/*
 * Turns presses, drags and the keys that move the caret into changes of _editor. Places come from
 * Label for the pointer and for steps between lines, and from _editor for steps along the text.
 * Nearly all of them pass through PlaceCaret, which ends in ShowCaret, so that marks, scrolling
 * and blinking follow. OnBeginDrag settles once in _isPulled whether OnDrag scrolls or chooses.
 */
namespace VantorGames.Engine.Widgets;

public partial class TextInput : IPointerClick, IPointerDrag
{
    // Over short lines the caret keeps its place across in mind.
    private float? _column;
    private bool _isPulled;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != PointerButton.Left || !_isActive) return;
        var input = GameLoop.Current.Input;
        // One click places the caret, two choose a word, more choose everything. Behind the dots
        // of a password no word can be seen, so there two clicks already choose all.
        if (pointer.ClickCount == 1) PlaceCaret(LetterAt(pointer), extends: input.IsHeld(Key.LeftShift) || input.IsHeld(Key.RightShift));
        else if (pointer.ClickCount > 2 || Mode == InputMode.Password) ChooseAll();
        else
        {
            _editor.ChooseWord(LetterAt(pointer));
            ShowCaret();
        }
    }

    public virtual void OnPointerClick(PointerEvent pointer) { }
    /// <summary>
    /// A drag up or down is only wanted when the text is higher than its view; a single line has a
    /// MostScroll.Y of 0.
    /// </summary>
    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal || MostScroll.Y > 0;

    /// <summary>A finger that sets out up or down scrolls the text. Any other drag chooses letters.</summary>
    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        // Measured from the press, and a tie counts as scrolling: 10 across and 10 up pulls the
        // text. A mouse never pulls.
        _isPulled = pointer.IsTouch && way.Y >= way.X;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (_isPulled) ScrollTo(_scroll + new Vector2(0, pointer.Delta.Y));
        else PlaceCaret(LetterAt(pointer), extends: true);
    }

    public virtual void OnEndDrag(PointerEvent pointer) { }

    public void MoveCaretToEnd() => PlaceCaret(_editor.Text.Length);

    /// <summary>The player goes on at the place where something has interrupted him.</summary>
    public void Resume()
    {
        // Both are read before Select, because OnSelect resets _hasWritten and may choose
        // everything or move the caret to the end. What was chosen before is not restored.
        var (place, hasWritten) = (_editor.Caret, _hasWritten);
        GameLoop.Current.Focus.Select(this);
        _hasWritten = hasWritten;
        PlaceCaret(place);
    }

    public void ChooseAll()
    {
        _editor.Choose(0, _editor.Text.Length);
        ShowCaret();
    }

    private void PlaceCaret(int place, bool extends = false)
    {
        _editor.MoveTo(place, extends);
        // Any other move forgets the column, so the next step up or down starts from where the
        // caret then stands.
        _column = null;
        ShowCaret();
    }

    private bool Move(RawInput.KeyDown key, bool byWord)
    {
        // Left or Right alone closes a choice at its edge instead of stepping: with 2 to 5 chosen
        // they go to 2 or 5. With Shift or Control they step from the caret.
        bool extends = key.Modifiers.HasFlag(KeyModifiers.Shift), leavesChoice = _editor.HasChoice && !extends && !byWord;
        int caret = _editor.Caret, end = _editor.Text.Length;
        switch (key.Key)
        {
            case Key.Left:
                PlaceCaret(leavesChoice ? _editor.First : _editor.Previous(caret, byWord), extends);
                return true;
            case Key.Right:
                PlaceCaret(leavesChoice ? _editor.Last : _editor.Next(caret, byWord), extends);
                return true;
            case Key.Home:
                // Control makes byWord true, which here means the whole text instead of the line.
                PlaceCaret(byWord ? 0 : Label.LineOf(caret).First, extends);
                return true;
            case Key.End:
                PlaceCaret(byWord ? end : Label.LineOf(caret).Last, extends);
                return true;
            case Key.Up:
                MoveAcross(-1, extends);
                return true;
            case Key.Down:
                MoveAcross(1, extends);
                return true;
            case Key.PageUp:
                MoveAcross(-LinesInView, extends);
                return true;
            case Key.PageDown:
                MoveAcross(LinesInView, extends);
                return true;
            default: return false;
        }
    }

    private void MoveAcross(int lines, bool extends)
    {
        var edge = Label.EdgeOf(_editor.Caret);
        float column = _column ?? edge.Left;
        PlaceCaret(Label.NearestLetter(new(column, edge.MidY + lines * edge.Height)), extends);
        // Must follow PlaceCaret, which clears it. A caret that came from 120 across and stopped
        // at 40 on a short line so returns to 120 on the next long one.
        _column = column;
    }

    private int LetterAt(PointerEvent pointer) => Label.NearestLetter(Label.FromCorner(pointer.Position));
}
