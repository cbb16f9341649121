using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The events of the world as a row of signs. The chosen one is told about.</summary>
internal sealed class IngameEventPanel : Component
{
    private const float Size = 104, Gap = 16;

    private readonly List<EventSign> _signs = [];
    private readonly Image _ring = Artwork.Frame("focus").Hidden();

    public IngameEventPanel() => this.With(_ring);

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
            sign.OnClick(() => Choose(sign.Type));
            _signs.Add(sign);
            this.With(sign.At((_signs.Count - 1) * (Size + Gap), 0, Size, Size));
        }
        for (int i = 0; i < _signs.Count; i++)
        {
            _signs[i].Shown = i < running.Length;
            if (i < running.Length) _signs[i].Show(running[i].Type, running[i].Picture);
        }
        Mark(EventIconType.None);
        Node.SetActive(running.Length > 0);
        return running.Length > 0;
    }

    /// <summary>Choosing the same again lets go of it.</summary>
    public void Choose(EventIconType type)
    {
        if (!_signs.Exists(sign => sign.Type == type)) return;
        Mark(type == Chosen ? EventIconType.None : type);
        OnChoice(Chosen);
    }

    public void ChooseFirst()
    {
        if (Node.ActiveSelf && _signs is [var first, ..]) Choose(first.Type);
    }

    private void Mark(EventIconType type)
    {
        Chosen = type;
        int at = type == EventIconType.None ? -1 : _signs.FindIndex(sign => sign.Type == type);
        _ring.Shown = at >= 0;
        for (int i = 0; i < _signs.Count; i++) _signs[i].Glints = i == at;
        _ring.At(at * (Size + Gap) - 10, -10, Size + 20, Size + 20);
    }

    private sealed class EventSign : VantorButton
    {
        private readonly Image _picture = new() { PreserveAspect = true };
        private readonly ToolTip _tip = new();

        public EventSign()
        {
            (Transition, _picture.TakesHits) = (Transition.None, true);
            Node.Add(_tip);
            this.With(_picture.Fill(4));
        }

        public EventIconType Type { get; private set; }
        public bool Glints { set => _picture.SetGlint(value); }

        public void Show(EventIconType type, Sprite? picture)
        {
            (Type, _picture.Sprite) = (type, picture);
            _tip.ToolTipTextID = $"{IngameEventLocaHelper.GetEventNameKey(type)} more_infos_line";
        }
    }
}
