/*
 * Heads a set of numbers with a face, name, class and level. The two public Show methods choose
 * between player and companion, fill the matching portrait and pass the rest to the private one,
 * which shows that portrait and hides the other. Both portraits lie in the same place, so only one
 * may be visible.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Says whose numbers these are: a face with name, calling and level beside it, or below it where two stand side by side.</summary>
internal sealed class HeroHead : Component
{
    private readonly PortraitComponent _portrait = new();
    private readonly CompanionPortrait _companion = new(PortraitFrame.Rim);
    private readonly Icon _calling = new(Sign.Warrior, 72);
    private readonly Caption _name = new("", Sizes.Ribbon);
    private readonly Label _level = new() { Role = Role.Quiet };

    public HeroHead(bool isNarrow)
    {
        // The narrow face is centered over the name: 92 + 240 / 2 = 212, half of 424.
        var (left, size) = isNarrow ? (92, 240) : (0, 140);
        this.With(_portrait.At(left, 0, size, size), _companion.At(left, 0, size, size));
        if (isNarrow) this.With(_calling.At(288, -8), _name.At(0, 244, 424, 60), _level.Centered().At(0, 302, 424, 44));
        else this.With(_name.ToLeft().At(164, 14, 600, 64), _level.At(164, 78, 600, 48), _calling.At(772, 34));
    }

    public void Show(Player player, ScreenType screen)
    {
        _portrait.SetPlayer(player, screen);
        Show(player.Name, player.Character.Class, player.Character.Level, isPlayer: true);
    }

    public void Show(CompanionType companion, Class calling, int level)
    {
        _companion.CurrentCompanion = companion;
        Show(CompanionPortrait.NameOf(companion), calling, level, isPlayer: false);
    }

    private void Show(string name, Class calling, int level, bool isPlayer)
    {
        (_portrait.Shown, _companion.Shown) = (isPlayer, !isPlayer);
        (_name.Text, _calling.Sign, _calling.Shown) = (name, Signs.Of(calling), calling != Class.None);
        // A level below 1 leaves the line blank, and Class.None likewise hides the class icon.
        _level.Text = level < 1 ? "" : LocaProvider.Localize("level", level.ToNumberString());
    }
}
