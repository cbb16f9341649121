/*
 * Shows the running events as a grid of signs, of which at most one kind is chosen. Fill puts the
 * current events on a pool of signs and clears the choice; clicks and ChooseFirst then go through
 * Choose, which moves the mark and reports the result to OnChoice. Call Fill before ChooseFirst,
 * which does nothing without signs or while the grid is hidden.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The events of the world as rows of signs. The chosen one is told about.</summary>
internal sealed class IngameEventPanel : Grid
{
    /// <summary>
    /// The pool grows to the largest number of events seen and does not shrink; surplus signs are
    /// hidden.
    /// </summary>
    private readonly List<EventSign> _signs = [];

    public IngameEventPanel() => (CellSize, Spacing) = (new(ScreenManager.IsPortrait ? 88 : 104), new(Gap.Row));

    /// <summary>None, when nothing is chosen.</summary>
    public EventIconType Chosen { get; private set; }
    public Action<EventIconType> OnChoice { get; set; } = _ => { };

    /// <summary>Tells whether there is anything to show.</summary>
    public bool Fill(GameModel model)
    {
        var running = ContentManager.GetContent<EventIconSprites>() is { } pictures ? RunningEvents.Of(model, pictures).ToArray() : [];
        while (_signs.Count < running.Length)
        {
            var sign = new EventSign();
            // The type is read at the click and not captured here, so a reused sign chooses the
            // event it shows now.
            sign.OnClick(() => Choose(sign.Type));
            _signs.Add(sign);
            this.With(sign);
        }
        for (int i = 0; i < _signs.Count; i++)
        {
            // With five signs and three events, signs 0 to 2 are refilled and 3 and 4 hidden. The
            // index check must also guard Show, as running is shorter than the pool.
            _signs[i].Shown = i < running.Length;
            if (i < running.Length) _signs[i].Show(running[i].Type, running[i].Picture);
        }
        // Mark does not call OnChoice, so whoever calls Fill has to bring its own description of
        // the chosen event up to date.
        Mark(EventIconType.None);
        Node.SetActive(running.Length > 0);
        return running.Length > 0;
    }

    /// <summary>Choosing the same again lets go of it.</summary>
    public void Choose(EventIconType type)
    {
        if (!_signs.Exists(sign => sign.Type == type)) return;
        // OnChoice hears None when the choice is let go, so listeners must handle that value.
        Mark(type == Chosen ? EventIconType.None : type);
        OnChoice(Chosen);
    }

    public void ChooseFirst()
    {
        // This goes through the toggle, so it chooses the first event only if that one is not
        // chosen yet; right after Fill that holds.
        if (Node.ActiveSelf && _signs is [var first, ..]) Choose(first.Type);
    }

    private void Mark(EventIconType type)
    {
        Chosen = type;
        foreach (var sign in _signs) sign.IsChosen = sign.Type == type;
    }

    private sealed class EventSign : VantorButton
    {
        private readonly Image _picture = new() { PreserveAspect = true }, _ring = Artwork.Frame("focus").Hidden();
        private readonly ToolTip _tip = new();

        public EventSign()
        {
            (Transition, _picture.TakesHits) = (Transition.None, true);
            Node.Add(_tip);
            this.With(_picture.Fill(4), _ring.Fill(-10));
        }

        public EventIconType Type { get; private set; }

        public bool IsChosen
        {
            set
            {
                _ring.Shown = value;
                _picture.SetGlint(value);
            }
        }

        public void Show(EventIconType type, Sprite? picture)
        {
            (Type, _picture.Sprite) = (type, picture);
            _tip.ToolTipTextID = $"{IngameEventLocaHelper.GetEventNameKey(type)} more_infos_line";
        }
    }
}
