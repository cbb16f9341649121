namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildActionView
{
    private const float Between = 12, VisitorRow = 188;

    private readonly GuildActionButton _attack = new(Sign.Attack), _defense = new(Sign.Defend), _raid = new(Sign.Raid),
        _catapult = new(Sign.Catapult), _about = new(Sign.Guild);
    private readonly MainButton _join = new("guild_join", Sign.Guild);
    private readonly Badge _mushrooms = new();

    public GuildActionView()
    {
        Node.Add(new MaterialPool(MaterialProvider.Glint));
        this.With(_join.OnClick(OnJoinGuildClicked), _attack.OnClick(OnAttackClicked), _defense.OnClick(OnDefenseClicked),
            _raid.OnClick(OnRaidClicked), _catapult.OnClick(OnCatapultClicked).With(_mushrooms), _about.OnClick(OnGuildDetailClicked));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    private void Place()
    {
        float width = (Rect.Width - Between) / 2, right = width + Between;
        if (_catapult.Shown) PlaceForMember(width, right);
        else PlaceForVisitor(width, right);
    }

    private void PlaceForMember(float width, float right)
    {
        float height = (Rect.Height - Between) / 2;
        _attack.At(0, 0, width, height);
        _defense.At(right, 0, width, height);
        _raid.At(0, height + Between, width, height);
        _catapult.At(right, height + Between, width, height);
        _mushrooms.At(width - 48, -8);
    }

    /// <summary>The upper left corner stays free for the coat of arms.</summary>
    private void PlaceForVisitor(float width, float right)
    {
        float foot = Rect.Height - VisitorRow, middle = foot - Between - VisitorRow;
        _about.At(right, 0, width, middle - Between);
        _raid.At(right, middle, width, VisitorRow);
        _attack.At(0, foot, width, VisitorRow);
        _defense.At(right, foot, width, VisitorRow);
        _join.At(Rect.Width / 2 - 280, foot + 32, 560, 120);
    }
}
