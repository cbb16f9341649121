/*
 * Shows one type of daily chest with its name, a count badge and a tooltip, and dulls it when none
 * is waiting. ShowAll takes the index in the array as the chest type, so the place of a chest
 * decides its picture and name. Setup sets these, and then the ClaimableCount setter turns the
 * number into badge, rays, stars and colours. The tooltip is built when it is asked for, so it
 * uses the type and count of that moment.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One kind of the daily chests, and how many of it wait.</summary>
public sealed class GuildTournamentDailyChest : Component, IGround
{
    public const float Width = 256, Height = 224;

    private static readonly string[] ChestTypes = ["gold", "fortress", "blacksmith"];
    private static readonly SKColorF Dull = new(0.95f, 0.95f, 0.95f);

    private readonly Image _chestImage = new(), _rays = new(Artwork.Particle("rays_small")) { Color = Rarity.Epic };
    private readonly Twinkles _stars = new(34);
    private readonly Badge _countText = new();
    private readonly Label _name = new Label("", Sizes.Note).Centered();
    private int _type;

    public GuildTournamentDailyChest()
    {
        Node.Add(new ToolTip { GetText = GetTooltip });
        (_countText.Rect.AnchorMin, _countText.Rect.AnchorMax, _countText.Rect.Position) = (new(1, 1), new(1, 1), new(-36, -36));
        this.Sized(Width, Height).With(new DyedWood("tray").Fill(), _rays.AtUpperEdge(20, 240, 240),
            _chestImage.AtUpperEdge(-4, 204, 175).With(_stars), _name.Fill(8, 174, 8, 10), _countText);
    }

    public Roles Roles => Roles.OnWood;

    public int ClaimableCount
    {
        get;
        set
        {
            field = value;
            bool waits = value > 0;
            _countText.Count = value;
            _stars.Shown = _rays.Shown = waits;
            _chestImage.SetGlint(waits).Color = waits ? SKColors.White : Dull;
            // Set for a count of 0 or less and after SetGlint, so that the inactive material is
            // the last one applied.
            if (!waits) _chestImage.Material = MaterialProvider.InactiveBlue;
            _name.Role = waits ? Role.Text : Role.Disabled;
        }
    }

    /// <summary>
    /// The order of ChestTypes is the numbering of the types. Numbers outside it are clamped: -1
    /// gives gt_chest_gold and 7 gives gt_chest_blacksmith.
    /// </summary>
    public static string GetNameLocaKey(int type) => "gt_chest_" + ChestTypes[Math.Clamp(type, 0, ChestTypes.Length - 1)];

    /// <summary>Shows those kinds of which a reward has any.</summary>
    public static void ShowAll(GuildTournamentDailyChest[] chests, GuildTournamentDailyReward reward, GTDailyRewardSprites sprites)
    {
        for (int type = 0; type < chests.Length; type++)
        {
            chests[type].Setup(type, sprites);
            chests[type].ClaimableCount = (int)reward.GetChestCount(type);
            chests[type].Shown = chests[type].ClaimableCount > 0;
        }
    }

    public void Setup(int type, GTDailyRewardSprites sprites) =>
        (_type, _chestImage.Sprite, _name.TextID) = (type, sprites.GetDailyRewardSprite(type), GetNameLocaKey(type));

    public string GetTooltip()
    {
        var tournament = GameModelManager.CurrentGameModel.GuildTournament;
        // The name's key is also the stem of the description's: type 1 uses gt_chest_fortress and
        // gt_chest_fortress_content.
        string name = GetNameLocaKey(_type);
        int collected = tournament.GetCollectedChestCounts(tournament.ClaimedDailyRewardLevel, _type);
        return $"{LocaProvider.Localize(name).MakeWhite()}<br>{LocaProvider.Localize(name + "_content")}<br><br>"
            + LocaProvider.Localize("gt_chest_status", collected.ToNumberString(), ClaimableCount.ToNumberString());
    }
}
