/*
 * Creates the plates and the join button, connects their clicks and lays them out in four rows.
 * Place runs when the view is shown or resized, and SetGuild calls it after changing which plates
 * are visible, since the order of the rows depends on that.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildActionView
{
    private const int Places = 4;
    private const float Between = 8, MoreForAbout = 36;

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

    /// <summary>One below the other. Who may join the guild finds that in the place of its wars.</summary>
    private void Place()
    {
        // Adds one gap before dividing, as four rows have only three gaps: a height of 432 gives
        // 440 / 4 - 8 = 102.
        float width = Rect.Width, height = (Rect.Height + Between) / Places - Between;
        GuildActionButton[] plates = _catapult.Shown ? [_attack, _defense, _raid, _catapult] : [_about, _raid, _attack, _defense];
        // There is one line more to say about a guild than about what it does.
        float more = _about.Shown ? MoreForAbout : 0, less = more / (Places - 1);
        plates[0].At(0, 0, width, height + more);
        // What the first row gains, the other three give up. At height 432 with _about shown, the
        // first row is 138 high and the others 90, starting at 146, 244 and 342, so the last still
        // ends at 432.
        for (int i = 1; i < Places; i++) plates[i].At(0, i * (height + Between) + more - (i - 1) * less, width, height - less);
        _join.At(0, Rect.Height - height - 120 / 2 - Between / 2, width, 120);
        _mushrooms.At(width - 48, -8);
    }
}
