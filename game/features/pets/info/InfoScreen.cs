/*
 * Fills the dialog anew each time it opens, from the configuration that belongs to the requested
 * type. The header comes first, then one accordion tab for each chapter, whose elements go through
 * an InfoPage. Texts are looked up by their place, so the indexes of tabs and elements are passed
 * along with the text IDs.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Explains a calling or a game mode in chapters that fold open. What it says is in <see cref="InfoScreenConfigList"/>.</summary>
public sealed partial class InfoScreen : AHZScreen<InfoScreenProperties>
{
    public override ScreenType Type => ScreenType.Info;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Tabs are only ever added below, so those of the last opening have to go first.
        _accordionMenu.ReleaseAll();
        _scrollRect.ScrollToTop();
        if (InfoScreenConfigList.GetConfig(Properties.Type) is not { } config)
        {
            Log.Error($"No info screen config found for type {Properties.Type}. Add one to {nameof(InfoScreenConfigList)}.");
            Close();
            return;
        }
        _headerTitle.Text.Text = Read(-1, 0, new(InfoElementType.Text, config.TitleID)).Text;
        _headerText.Text = Read(-1, 1, new(InfoElementType.Text, config.TextID)).Text;
        PlaceFigure(config.Type);
        InfoScreenHelper.SetSprite(config.HeaderImage, _headerImage);
        InfoScreenHelper.SetSprite(config.HeaderBackground, _headerBackground);
        foreach (var (i, chapter) in config.Tabs.Index()) AddTab(i, chapter);
        // The state can only be applied once the tabs exist.
        _accordionMenu.SetAccordionState(Properties.AccordionState);
    }

    public override void Frame()
    {
        base.Frame();
        // Scrolling and folding both change what lies beyond the edges, so the gradients are set
        // again on each frame.
        FadeEdges();
    }

    private InfoText Read(int tab, int element, InfoTabContent content) =>
        InfoScreenHelper.GetText(new(Properties.Type, tab, element), content, GameModel, Properties.Player);

    private void AddTab(int index, InfoTab chapter)
    {
        var tab = _accordionMenu.CreateTab();
        tab.Title.Text = Read(index, -1, new(InfoElementType.Text, chapter.TabNameID)).Text;
        InfoScreenHelper.SetSprite(chapter.Icon, tab.Icon);
        var page = new InfoPage(tab);
        foreach (var (element, content) in chapter.Contents.Index())
        {
            // A table is made afresh and gets its values before it joins the page. It still uses
            // up an element index, so the texts after it keep their places.
            if (content.ComplexContent?.Invoke() is { } table)
            {
                table.UpdateValues(GameModel, Properties.Player);
                page.Add(table);
            }
            else page.Add(content, Read(index, element, content));
        }
    }
}
