/*
 * Creates the guild's buttons, ties them to their click handlers and lays them out in two rows of
 * two. Place works from the current size, so it runs when the view is shown and again whenever it
 * is resized.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildActionView
{
    private const float Gap = 12;

    private readonly GuildActionButton _attack = new(Sign.Attack), _defense = new(Sign.Defend), _raid = new(Sign.Raid),
        _catapult = new(Sign.Catapult), _about = new(Sign.Guild);
    private readonly MainButton _join = new("guild_join");
    private readonly Badge _mushrooms = new();

    public GuildActionView()
    {
        // GuildActionButton.SetState looks upwards for this pool; without it a calling button
        // would have no glint.
        Node.Add(new MaterialPool(MaterialProvider.Glint));
        this.With(_join.OnClick(OnJoinGuildClicked), _attack.OnClick(OnAttackClicked), _defense.OnClick(OnDefenseClicked),
            _raid.OnClick(OnRaidClicked), _catapult.OnClick(OnCatapultClicked).With(_mushrooms.At(-8, -8)), _about.OnClick(OnGuildDetailClicked));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    /// <summary>Two in a row.</summary>
    private void Place()
    {
        // A width of 412 gives two columns of 200, the second starting at 212.
        float width = (Rect.Width - Gap) / 2, height = (Rect.Height - Gap) / 2;
        _attack.At(0, 0, width, height);
        _defense.At(width + Gap, 0, width, height);
        // This lies across the cells of attack and defence, just as about shares the catapult's
        // cell below, so showing both of a pair would make them overlap.
        _join.At(0, (height - 120) / 2, Rect.Width, 120);
        _raid.At(0, height + Gap, width, height);
        _catapult.At(width + Gap, height + Gap, width, height);
        _about.At(width + Gap, height + Gap, width, height);
    }
}
