using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A row of a hall of fame. Until its place is known it says so in dots.</summary>
public sealed class RankView : Row
{
    /// <summary>Height with the gap to the next. Eleven of them make a list, so that the one in the middle has whole ones around it.</summary>
    public const float Height = 82;
    // Columns of a row of this width, from the left edge. Wider rows give all of them more room.
    public const float Width = 852;
    public const float Rank = 22, Flag = 118, Other = 474, Number = 650, Honour = 734, End = 832;
    private const string Unknown = "...";

    private readonly Label _rank = new("", 30), _name = new("", 30), _number = new Label("", 30).ToRight(), _honour = new Label("", 30).ToRight();
    private readonly Label _other = new("", Sizes.Note);
    private readonly Image _flag = new() { PreserveAspect = true };
    private readonly Icon _class = new(View.Sign.Warrior, 42);

    private bool _hasSigns;

    public RankView() : base(Height - 4) => this.With(_rank, _flag, _class, _name, _other, _number, _honour);

    /// <summary>Puts a text where its column is; the headings stand the same way.</summary>
    public static void Put(Component text, float rowWidth, float from, float to, float top, float height) =>
        text.At(from * rowWidth / Width, top, (to - from) * rowWidth / Width - 10, height);

    /// <param name="line">Nothing until the server has told.</param>
    public void Show(long rank, RankLine? line)
    {
        _rank.Text = rank.ToNumberString();
        _name.Text = line?.Name ?? Unknown;
        _other.Text = line == null ? Unknown : line.Other.Length > 0 ? line.Other : LocaProvider.Localize("arena_no_guild");
        _number.Text = line?.Number.ToNumberString() ?? Unknown;
        _honour.Text = line?.Honour.ToNumberString() ?? Unknown;
        _class.Shown = line?.Class is { } character && character != Class.None;
        if (line?.Class is { } shown) _class.Sign = Signs.Of(shown);
        var flag = line is { Country.Length: > 0 }
            ? ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(line.Country, noFallback: true)
            : null;
        _flag.Sprite = flag;
        _flag.Shown = flag != null;
        _hasSigns = line is not { Class: null };
        PlaceColumns();
        var color = ColorOf(line?.Tie ?? RankTie.None);
        foreach (var text in (Label[])[_rank, _name, _other, _number, _honour]) text.Color = color;
        _other.Color = color.WithAlpha(line is { Other.Length: 0 } ? 0.45f : 0.7f);
    }

    protected override void OnResized() => PlaceColumns();

    /// <summary>Without signs before it, the name begins where they would be.</summary>
    private void PlaceColumns()
    {
        const float Text = Height - 6;
        float width = Rect.Width;
        Put(_rank, width, Rank, Flag, 0, Text);
        // Not everybody has a flag, so it stands behind the name, where nobody misses it.
        float start = Flag * width / Width + 10, end = Number * width / Width - 10, sign = _hasSigns ? 50 : 0, flag = _flag.Node.ActiveSelf ? 50 : 0;
        _class.At(start, 17);
        _name.At(start + sign, 0, end - start - sign - flag, 44);
        _flag.At(end - 42, 22, 42, 32);
        _other.At(start + sign, 36, end - start - sign - flag, 38);
        Put(_number, width, Number, Honour, 0, Text);
        Put(_honour, width, Honour, End + 10, 0, Text);
    }

    private static SKColorF ColorOf(RankTie tie) => tie switch
    {
        RankTie.Own => Roles.OnWood[Role.Link],
        RankTie.OwnGuild => Roles.OnWood[Role.Good],
        RankTie.Attacked => Roles.OnWood[Role.Disabled],
        _ => Roles.OnWood[Role.Text]
    };
}
