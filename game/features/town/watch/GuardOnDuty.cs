/*
 * Stacks one picture per look and makes just one of them visible. Show must supply the hero's
 * figures first; Frame then picks the look from the game clock and IsOnDuty.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero stands guard: he breathes, and now and then his eyes fall shut.</summary>
internal sealed class GuardOnDuty : Component, IFrameStep
{
    private const double Breath = 1.1, Nap = 9, NapLength = 2.2;

    private static readonly string[] Looks = ["stand", "breathe", "stand+shut", "cheer"];
    private static readonly SKColorF Unseen = new(1, 1, 1, 0);

    private readonly HeroPicture[] _looks = [.. Looks.Select(_ => new HeroPicture { PreserveAspect = true })];
    private int _look = -1;

    public GuardOnDuty(float height)
    {
        foreach (var look in _looks) this.With(look.Fill());
        this.Sized(height * 4 / 3, height);
    }

    public bool IsOnDuty { get; set; } = true;

    public void Show(Player hero)
    {
        for (int i = 0; i < Looks.Length; i++) _looks[i].Subject = HeroPicture.FigureOf(hero, Looks[i] + "+right");
        // Matches no look, so the next Frame sets the tints again.
        _look = -1;
    }

    public void Frame()
    {
        double now = Clock.GameTime;
        // Off duty he cheers. On duty a nap goes before breathing: at 10 s, 10 % 9 = 1 is below
        // 2.2, so his eyes are shut; at 5 s, (int)(5 / 1.1) % 2 = 0, so he stands.
        int look = !IsOnDuty ? 3 : now % Nap < NapLength ? 2 : (int)(now / Breath) % 2;
        if (look == _look) return;
        _look = look;
        for (int i = 0; i < _looks.Length; i++) _looks[i].Tint = i == look ? SKColors.White : Unseen;
    }
}
