using static VantorGames.Art.Frames.Look;

namespace VantorGames.Art.Frames;

internal enum Look { Normal, Hover, Pressed, Disabled }

/// <summary>A part of the interface: the size it is painted at, how much of each side keeps its size when it is stretched, and its painter.</summary>
internal sealed record Part(int Width, int Height, int SideX, int SideY, Action<Board> Paint)
{
    /// <summary>The ink line round the whole; parts that lie inside others have none.</summary>
    public float Outline { get; init; } = 3.5f;
    public bool Glows { get; init; }
    /// <summary>Fields that are stretched far carry none, since it would blur: lay the tile "grain" over them.</summary>
    public bool Grain { get; init; } = true;
}

/// <summary>What a part is painted on.</summary>
internal readonly record struct Board(Ink Ink, float W, float H, SKColor? Tint);

/// <summary>
/// The bundle "ui": everything that screens are built from. A colour may follow the name where the table says so ("slot#F2B632").
/// Heights are those at which the part looks best; widths are free.
/// </summary>
internal static class InterfaceParts
{
    public static readonly IReadOnlyDictionary<string, Part> All = new Dictionary<string, Part>
    {
        // Grounds, from 300 high. Panel, board and tray are of pale wood that is coloured where it is used. Their brass, or the parchment, lies
        // over them, and over that, 14 inside, the tile "grain".
        ["panel"] = new(280, 280, 104, 104, Panels.Panel) { Grain = false },
        ["panel_brass"] = new(280, 280, 104, 104, Panels.Rim) { Outline = 0, Grain = false },
        ["panel_head"] = new(280, 104, 104, 0, b => Panels.Corners(b, isLower: false)) { Outline = 0, Grain = false },
        ["panel_foot"] = new(280, 104, 104, 0, b => Panels.Corners(b, isLower: true)) { Outline = 0, Grain = false },
        ["parchment"] = new(280, 280, 104, 104, Panels.Parchment) { Outline = 0, Grain = false },
        ["picture"] = new(280, 280, 104, 104, Panels.Picture) { Grain = false }, // a frame with nothing in it
        // round a face; colour: the rim
        ["rim"] = new(160, 160, 46, 46, PortraitFrames.Rim), ["gold_frame"] = new(200, 200, 84, 84, PortraitFrames.Gold),
        ["board"] = new(160, 160, 50, 50, Panels.Board) { Grain = false }, // 112 to 300 high
        ["board_brass"] = new(160, 160, 50, 50, Panels.BoardBrass) { Outline = 0, Grain = false },
        ["card"] = new(96, 96, 34, 34, Panels.Card) { Grain = false }, // parchment inside a panel; colour: the paper
        ["tray"] = new(96, 96, 34, 34, Panels.Tray) { Outline = 0, Grain = false },
        ["tooltip"] = new(160, 160, 44, 44, Panels.Tooltip),
        ["speech"] = new(180, 130, 60, 50, Panels.Speech), // a bubble whose tail hangs from its lower left
        ["shadow"] = new(160, 160, 70, 70, Panels.Shadow) { Outline = 0, Grain = false }, // lies 40 outside of what it belongs to
        // Shapes that are coloured where they are used
        ["default"] = new(8, 8, 0, 0, _ => { }) { Outline = 0, Grain = false }, // stands for what has no picture
        ["pixel"] = new(8, 8, 0, 0, b => b.Ink.Fill(Form.Box(0, 0, 8, 8), SKColors.White)) { Outline = 0, Grain = false },
        ["portrait_glow"] = new(256, 256, 0, 0, Panels.Halo) { Outline = 0, Grain = false },
        ["gradient_bottom"] = new(32, 256, 0, 0, b => Panels.Fading(b, 0, 1)) { Outline = 0, Grain = false },
        ["gradient_top"] = new(32, 256, 0, 0, b => Panels.Fading(b, 1, 0)) { Outline = 0, Grain = false },
        ["gradient_both"] = new(32, 256, 0, 0, b => Panels.Fading(b, 0, 1, 0)) { Outline = 0, Grain = false },
        ["border"] = new(160, 160, 60, 60, Panels.SceneBorder) { Outline = 0 }, // round a scene, 14 wide
        ["rope"] = new(96, 24, 20, 11, Panels.Rope), // pulls up what lies below

        // Names
        ["ribbon"] = new(360, 104, 120, 46, Panels.Ribbon), // colour: the cloth
        ["sign"] = new(220, 108, 76, 50, Panels.Sign), // the name of the screen; "chain" hangs above, 48 from each end
        ["chain"] = new(16, 96, 0, 0, Panels.Chain) { Outline = 0 },
        ["label"] = new(64, 44, 22, 20, Panels.Label), // colour: the paper
        ["badge"] = new(52, 52, 24, 24, Panels.Badge), // colour: the enamel
        ["plate"] = new(84, 60, 30, 28, Panels.Plate) { Grain = false }, // what one owns; colour: the hollow

        // Buttons, each with _hover, _pressed and _disabled; colour: the face
        ["main"] = new(260, 120, 72, 54, b => Buttons.Main(b, Normal)),
        ["main_hover"] = new(260, 120, 72, 54, b => Buttons.Main(b, Hover)) { Glows = true },
        ["main_pressed"] = new(260, 120, 72, 54, b => Buttons.Main(b, Pressed)),
        ["main_disabled"] = new(260, 120, 72, 54, b => Buttons.Main(b, Disabled)),
        ["button"] = new(240, 100, 66, 44, b => Buttons.Wide(b, Normal)),
        ["button_hover"] = new(240, 100, 66, 44, b => Buttons.Wide(b, Hover)) { Glows = true },
        ["button_pressed"] = new(240, 100, 66, 44, b => Buttons.Wide(b, Pressed)),
        ["button_disabled"] = new(240, 100, 66, 44, b => Buttons.Wide(b, Disabled)),
        // Both for the bar at the foot of an upright window
        ["tall_main"] = new(260, 150, 72, 69, b => Buttons.Main(b, Normal)),
        ["tall_main_hover"] = new(260, 150, 72, 69, b => Buttons.Main(b, Hover)) { Glows = true },
        ["tall_main_pressed"] = new(260, 150, 72, 69, b => Buttons.Main(b, Pressed)),
        ["tall_main_disabled"] = new(260, 150, 72, 69, b => Buttons.Main(b, Disabled)),
        ["tall_button"] = new(240, 150, 66, 69, b => Buttons.Wide(b, Normal)),
        ["tall_button_hover"] = new(240, 150, 66, 69, b => Buttons.Wide(b, Hover)) { Glows = true },
        ["tall_button_pressed"] = new(240, 150, 66, 69, b => Buttons.Wide(b, Pressed)),
        ["tall_button_disabled"] = new(240, 150, 66, 69, b => Buttons.Wide(b, Disabled)),
        ["small"] = new(120, 72, 40, 33, b => Buttons.Small(b, Normal)),
        ["small_hover"] = new(120, 72, 40, 33, b => Buttons.Small(b, Hover)) { Glows = true },
        ["small_pressed"] = new(120, 72, 40, 33, b => Buttons.Small(b, Pressed)),
        ["small_disabled"] = new(120, 72, 40, 33, b => Buttons.Small(b, Disabled)),
        // The same for a sign above its word
        ["tile"] = new(120, 122, 40, 58, b => Buttons.Small(b, Normal)),
        ["tile_hover"] = new(120, 122, 40, 58, b => Buttons.Small(b, Hover)) { Glows = true },
        ["tile_pressed"] = new(120, 122, 40, 58, b => Buttons.Small(b, Pressed)),
        ["tile_disabled"] = new(120, 122, 40, 58, b => Buttons.Small(b, Disabled)),
        // An entry of a list on parchment
        ["line"] = new(96, 96, 40, 40, b => Buttons.Line(b, Normal)) { Outline = 0, Grain = false },
        ["line_hover"] = new(96, 96, 40, 40, b => Buttons.Line(b, Hover)) { Outline = 0, Grain = false },
        ["line_pressed"] = new(96, 96, 40, 40, b => Buttons.Line(b, Pressed)) { Outline = 0, Grain = false },
        ["line_disabled"] = new(96, 96, 40, 40, b => Buttons.Line(b, Disabled)) { Outline = 0, Grain = false },
        ["focus"] = new(96, 96, 34, 34, Buttons.Focus) { Outline = 0, Glows = true }, // lies 8 outside of what has the keyboard

        // Drawers of the cabinet
        ["drawer"] = new(160, 140, 60, 60, b => Buttons.Drawer(b, DrawerLook.Closed)) { Grain = false },
        ["drawer_hover"] = new(160, 140, 60, 60, b => Buttons.Drawer(b, DrawerLook.Hover)) { Grain = false },
        ["drawer_open"] = new(160, 140, 60, 60, b => Buttons.Drawer(b, DrawerLook.Open)) { Grain = false },
        ["drawer_disabled"] = new(160, 140, 60, 60, b => Buttons.Drawer(b, DrawerLook.Disabled)) { Grain = false },

        // Choosing and typing
        ["tab"] = new(200, 92, 48, 44, b => Controls.Tab(b, false)), ["tab_active"] = new(200, 92, 48, 44, b => Controls.Tab(b, true)),
        ["choice"] = new(96, 84, 36, 36, Controls.Choice), ["choice_on"] = new(96, 84, 36, 36, Controls.ChoiceOn),
        ["field"] = new(96, 72, 26, 26, b => Controls.Field(b, false)) { Grain = false },
        ["field_focus"] = new(96, 72, 26, 26, b => Controls.Field(b, true)) { Grain = false },
        ["switch_off"] = new(112, 60, 50, 28, b => Controls.Switch(b, false)), ["switch_on"] = new(112, 60, 50, 28, b => Controls.Switch(b, true)),
        ["checkbox"] = new(60, 60, 24, 24, Controls.Checkbox), // the sign "check" goes into it
        ["rail"] = new(96, 32, 24, 14, Controls.Rail), ["knob"] = new(56, 60, 20, 20, Controls.Knob),
        ["tick_on"] = new(16, 16, 0, 0, b => Controls.Tick(b, true)) { Outline = 0 },
        ["tick_off"] = new(16, 16, 0, 0, b => Controls.Tick(b, false)) { Outline = 0 },
        ["pace_1"] = new(128, 128, 0, 0, b => Controls.Pace(b, 1)), ["pace_2"] = new(128, 128, 0, 0, b => Controls.Pace(b, 2)),
        ["pace_3"] = new(128, 128, 0, 0, b => Controls.Pace(b, 3)),
        ["scrollbar"] = new(28, 96, 12, 30, Controls.ScrollRail), ["scrollbar_thumb"] = new(28, 72, 12, 26, Controls.ScrollThumb),

        // Rows, slots and bars
        ["socket"] = new(56, 56, 0, 0, Controls.Socket), // waits for a gem, on the picture of a thing
        ["seal"] = new(84, 84, 0, 0, Controls.Seal), // lies under a sign; colour: the wax
        ["eddy"] = new(112, 112, 0, 0, Controls.Eddy) { Outline = 6 }, // the stones of a portal and the water in it
        ["row"] = new(96, 72, 34, 30, b => Controls.Row(b, Normal)) { Outline = 0 },
        ["row_hover"] = new(96, 72, 34, 30, b => Controls.Row(b, Hover)) { Outline = 0 },
        ["row_selected"] = new(96, 72, 34, 30, Controls.RowSelected),
        ["slot_empty"] = new(160, 160, 46, 46, Controls.EmptySlot) { Outline = 0, Grain = false },
        // colour: rarity
        ["slot"] = new(160, 160, 46, 46, b => Controls.Slot(b, false)),
        ["slot_hover"] = new(160, 160, 46, 46, b => Controls.Slot(b, true)) { Glows = true },
        ["bar"] = new(200, 56, 40, 26, Controls.Trough), // its filling lies 19 inside left and right, 15 below the top, 28 high
        ["bar_fill"] = new(72, 32, 14, 14, Controls.Liquid) { Outline = 0 }, // colour: the liquid
        ["bar_ghost"] = new(88, 28, 0, 0, Controls.Stripes) { Outline = 0 }, // tile of stripes over what an action will use up
        ["small_bar"] = new(96, 36, 30, 16, Controls.SmallBar), // its filling lies 10 inside left and right, 9 above and below
        ["small_fill"] = new(48, 20, 12, 9, Controls.SmallLiquid) { Outline = 0 } // colour: the liquid
    };
}
