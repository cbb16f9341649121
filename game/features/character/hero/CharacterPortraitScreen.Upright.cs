namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pane stays as it is. It brings its own sign, and where his numbers would be stand his own words.</summary>
public sealed partial class CharacterPortraitScreen
{
    private const float WordsTop = 768, WordsHeight = 430;

    private readonly Paragraph _about = new("", 34);

    protected override StagePage UprightPage => StagePage.Left;

    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        _previous.At(200, 290, 88, 88);
        _next.At(660, 290, 88, 88);
        _chest.At(218, 572, 88, 88);
        _swap.At(642, 572, 88, 88);
        stage.AddChild(new Signboard(Sign.Hero, "character_title"));
        _pane.With(new Card(
            new Caption("character_about").ToLeft().At(36, 36, 600, 56),
            new Tool(Sign.Write).At(732, 22),
            new Scroller(_about).Fill(36, 116, 44, 28)).At(50, WordsTop, 848, WordsHeight));
    }
}
