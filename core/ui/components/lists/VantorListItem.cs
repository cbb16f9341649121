using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A row of a list. It shows one entry after the other while the list is scrolled.</summary>
public class VantorListItem : Component
{
    /// <summary>Shown while the row is selected.</summary>
    public Node? SelectedOverlay { get; set; }

    /// <summary>What selects the row when it is clicked.</summary>
    public Button? Button
    {
        get;
        set
        {
            field = value;
            value?.Clicked.Bind(OnClick);
        }
    }

    /// <summary>The entry that it shows; -1 for none.</summary>
    public int Index { get; set; } = -1;
    public VantorScrollList? ParentList { get; set; }

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            SelectedOverlay?.SetActive(value);
            OnSelectionStateChanged(value);
        }
    }

    protected virtual void OnSelectionStateChanged(bool isSelected) { }

    public virtual void OnClick()
    {
        if (ParentList != null) ParentList.SelectedIndex = Index;
    }
}

public class VantorImageItem : VantorListItem
{
    public Image? Image { get; set; }
}

public class VantorImageLocaTextItem : VantorImageItem
{
    public LocaText? LocaText { get; set; }
}

/// <summary>A row with one text. Only the gallery uses it.</summary>
public class VantorLocaTextItem : VantorListItem
{
    public LocaText? LocaText { get; set; }
}

public class VantorMultiTextItem : VantorListItem
{
    public VantorText[] Texts { get; set; } = [];
}
