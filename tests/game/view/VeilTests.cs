/*
 * Several Veils are laid over each other on one stage, and the alpha of their images tells which
 * of them darken.
 */
namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class VeilTests : IDisposable
{
    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Only_the_topmost_veil_darkens_and_the_cabinet_stays_as_dark_as_the_lower_one_makes_it()
    {
        Veil scene = new() { SparesCabinet = true }, question = new(), second = new(), upper = new() { SparesCabinet = true };
        foreach (var veil in (Veil[])[scene, question, second]) _world.Stage.Show(veil);
        Assert.Equal([false, false, true], Dark(scene, question, second));
        // Hiding the top veil and destroying the next one must each hand the darkness down to the
        // veil below.
        second.Shown = false;
        Assert.Equal([false, true], Dark(scene, question));
        question.Node.Destroy();
        Assert.Equal([true], Dark(scene));
        _world.Stage.Show(second);
        second.Shown = true;
        _world.Stage.Show(upper);
        // The upper veil spares the cabinet, so the second, which covers it, has to stay dark as
        // well.
        Assert.Equal([false, true, true], Dark(scene, second, upper));
    }

    private static bool[] Dark(params Veil[] veils) => [.. veils.Select(veil => veil.Node.Get<Image>()!.Color.Alpha > 0)];
}
