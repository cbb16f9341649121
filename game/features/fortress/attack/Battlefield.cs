/*
 * Draws the scene of an attack: the player's soldiers on the left, the wall, archers and mages of
 * the other fortress on the right. The constructor scales one fixed field to the size it is given
 * and works out how much of the sides is lost, and the places of the figures are reckoned from
 * that. Afterwards ShowDefence sets the right side and ShowTroop the left one. Both only show,
 * hide and relabel figures and plates that already exist. They read pictures from the loaded
 * content, so those of GetPictures have to be loaded first.
 */
using VantorGames.Core.Helper;
using VantorGames.Core.Content;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player's soldiers march in from the left, one for each step of the slider; at the right stands what waits for them.</summary>
internal sealed class Battlefield : Component, IGround
{
    private const float FieldWidth = 1820, FieldHeight = 540, MarchSeconds = 0.3f, MarchWay = 160;
    private const float MagesRoom = 260;
    /// <summary>
    /// Four columns of three ranks. A larger troop still draws twelve, while its plate tells the
    /// true number.
    /// </summary>
    private const int MostDrawn = 12, Ranks = 3;

    private static readonly SKColorF Evening = new SKColor(0xFF8878A0);

    private readonly Image _field = new(), _wall = new();
    private readonly Figure _archer = new(), _mage = new();
    private readonly Figure[] _soldiers = [.. Enumerable.Range(0, MostDrawn).Select(_ => new Figure().Hidden())];
    private readonly Plate _troopPlate = new(), _wallPlate = new(), _archerPlate = new(), _magePlate = new(), _news = new();
    /// <summary>Upright, the plates below the feet of those who defend.</summary>
    private readonly Line _people = new() { Along = Align.End, Spacing = Gap.Sign };

    /// <summary>
    /// What is lost on each side, in units of the field. At 1820 by 640 the scale is 640 / 540 =
    /// 1.185, about 1536 units of width fit, and 142 are cut left and right.
    /// </summary>
    private readonly float _cut;

    public Battlefield(float width, float height)
    {
        // The larger ratio, so that the land covers the whole component and overlaps rather than
        // leaving a gap.
        float scale = Math.Max(width / FieldWidth, height / FieldHeight);
        // Where the field is higher it loses its sides, and all move closer together.
        _cut = (FieldWidth - width / scale) / 2;
        // Low fields have room for the plates below the feet only when all stand further back.
        float raised = ScreenManager.IsPortrait ? 32 : 0, wall = ScreenManager.IsPortrait ? 430 : 470;
        var land = new Group().With(_field.Fill(), _wall.At(1380 - wall / 2 - 0.35f * _cut, 506 - wall - raised, wall, wall),
            _archer.At(930 - 0.2f * _cut, 190 - raised, 280, 280), _mage.At(1530 - _cut, 190 - raised, 280, 280));
        // Rank 0 stands furthest back and is added first, in the order 0, 3, 6, 9, 1, 4 and so on,
        // so those in front are drawn over those behind.
        foreach (int i in Enumerable.Range(0, MostDrawn).OrderBy(i => i % Ranks)) land.With(Stand(i, behind: 0));
        land.Sized(FieldWidth, FieldHeight).Rect.Scale = new(scale);
        this.With(new Mask().Fill(8).With(land), Artwork.Frame("rim").Fill());
        // The plates keep their size where the field is drawn smaller. There only those of people have room below the feet.
        if (ScreenManager.IsPortrait)
            this.With(new Line(_troopPlate).At(22, 34, width / 2, 56),
                new Line(_wallPlate) { Along = Align.End }.At(width / 2, 34, width / 2 - 22, 56),
                _people.With(_archerPlate, _magePlate).At(22, height - 68, width - 44, 56));
        else
            this.With(new SideBySide(_troopPlate).At(0, height - 84, 840, 56),
                new SideBySide(_archerPlate, _wallPlate, _magePlate).Apart(Gap.Sign).At(900, height - 84, width - 910, 56));
        this.With(new SideBySide(_news).At(0, ScreenManager.IsPortrait ? height - 68 : 60, width, 56));
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>All that it shows for a fortress.</summary>
    public static IEnumerable<ContentIdentifier> GetPictures(OtherFortress? fortress, long soldierLevel) =>
    [
        FortressContentHelper.Field, .. FortressContentHelper.GetMarchingSoldiers(soldierLevel),
        .. from defender in GetDefenders(fortress) where defender.IsThere select MonsterSprites.GetIdentifier(defender.Picture)
    ];

    public void ShowDefence(OtherFortress? fortress)
    {
        _field.Sprite = ContentManager.GetContent<Sprite>(FortressContentHelper.Field);
        var defenders = GetDefenders(fortress);
        (Component Figure, Image Picture, Plate Plate)[] places =
            [(_wall, _wall, _wallPlate), (_archer, _archer.Picture, _archerPlate), (_mage, _mage.Picture, _magePlate)];
        // The index joins the two lists, so places and GetDefenders have to keep the same order:
        // wall, archer, mage.
        foreach (var (i, (figure, picture, plate)) in places.Index())
        {
            figure.Shown = plate.Shown = defenders[i].IsThere;
            if (!figure.Shown) continue;
            MonsterSprites.Load(picture, defenders[i].Picture);
            plate.Show(defenders[i].Name, defenders[i].Level);
        }
        // Matters upright only, where _people is laid out. Without mages the archers' plate would
        // slide to the right end, away from its archers.
        _people.Padding = new(0, 0, _magePlate.Shown ? 0 : MagesRoom, 0);
        _news.Shown = !Array.Exists(defenders, defender => defender.IsThere);
        _news.Words.TextID = fortress == null ? "error_no_enemy_fortress_found_text" : "fort_no_defence";
    }

    public void ShowTroop(int count, long level)
    {
        _troopPlate.Shown = count > 0;
        _troopPlate.Show(UnitWords.Count(UnitType.Soldier, count), level);
        for (int i = 0; i < MostDrawn; i++)
        {
            // Figures already shown are left alone: from 3 to 5 soldiers only numbers 3 and 4
            // march in, and going back to 3 hides just these two.
            if (i >= count) _soldiers[i].Shown = false;
            else if (!_soldiers[i].Shown) MarchIn(i, level);
        }
    }

    private static Defender[] GetDefenders(OtherFortress? fortress)
    {
        // Three default values whose IsThere is false, so callers can index without a null check.
        // Their names are null and must not be read.
        if (fortress == null) return new Defender[3];
        int wall = fortress.GetBuildingLevel(BuildingType.Fortifications);
        return
        [
            new(wall > 0, UnitPictures.OfWall(wall), LocaProvider.Localize("fort_building_name_12"), fortress.GetUnitLevel(UnitType.None)),
            Of(UnitType.Archer), Of(UnitType.Mage)
        ];

        Defender Of(UnitType unit) => new(fortress.Units(unit) > 0, UnitPictures.Of(unit, fortress.GetUnitLevel(unit)),
            UnitWords.Count(unit, fortress.Units(unit)), fortress.GetUnitLevel(unit));
    }

    private void MarchIn(int number, long level)
    {
        // The kinds take turns by number, so the list must not be empty, or the remainder would
        // divide by zero. Shown is set at once, which keeps ShowTroop from starting the same march
        // again.
        var (soldier, kinds) = (_soldiers[number], FortressContentHelper.GetMarchingSoldiers(level));
        (soldier.Picture.Sprite, soldier.Shown) = (ContentManager.GetContent<Sprite>(kinds[number % kinds.Count]), true);
        soldier.Move(MarchSeconds, Ease.OutCubic, passed => Stand(number, MarchWay * (1 - passed)).Fade(Math.Min(1, 3 * passed)));
    }

    /// <summary>Who stands further back is smaller, and the evening lies on him.</summary>
    private Figure Stand(int number, float behind)
    {
        // The columns close up when the sides are cut: uncut they are 160 apart, with _cut at 142
        // about 134. The middle of the last man in the back rank so stays at least 220 units
        // inside the cut edge.
        float first = 740 + 0.18f * _cut, apart = Math.Min(160, (first - _cut - 220) / 3);
        // Upright the ranks stand closer, between the plate above their helmets and those below their boots.
        var (feet, depth, shrinking) = ScreenManager.IsPortrait ? (474, 38, 0.06f) : (486, 64, 0.11f);
        // Number 7 is in rank 1, one step behind the front: on a wide screen his size is 280 *
        // 0.89 = 249 and his feet are at 486 - 64 = 422.
        int rank = number % Ranks, back = Ranks - 1 - rank;
        float size = 280 * (1 - back * shrinking);
        _soldiers[number].Picture.Color = Evening.Mix(SKColors.White, 1 - back * 0.34f);
        return _soldiers[number].At(first - number / Ranks * apart - rank * 58 - behind - size / 2, feet - back * depth - size, size, size);
    }

    /// <summary>Somebody with his shadow on the grass.</summary>
    private sealed class Figure : Component
    {
        private readonly Image _shadow = new(Artwork.Particle("glow"));

        public Figure()
        {
            Fade(1);
            this.With(_shadow.Fill(), Picture.Fill());
            (_shadow.Rect.AnchorMin, _shadow.Rect.AnchorMax) = (new(0.04f, 0), new(0.96f, 0.2f));
        }

        public Image Picture { get; } = new();

        public void Fade(float alpha)
        {
            Picture.SetAlpha(alpha);
            // At most 170 of 255, and 85 when alpha is one half. Alpha has to stay between 0 and 1
            // for the cast to fit.
            _shadow.Color = SKColors.Black.WithAlpha((byte)(170 * alpha));
        }
    }

    private readonly record struct Defender(bool IsThere, int Picture, string Name, long Level);

    /// <summary>Words on a plate that is as wide as they are.</summary>
    private sealed class Plate : Line
    {
        public Plate()
        {
            Padding = ScreenManager.IsPortrait ? new(14, 0, 14, 2) : new(18, 0, 18, 2);
            // The frame floats, so it fills the plate without taking part in the line; only words
            // and padding give the width.
            this.With(Artwork.Frame("plate").Fill().Floating(), Words).High(56);
        }

        public Caption Words { get; } = new("", Sizes.SmallButton);

        public void Show(string name, long level) => Words.Text = LocaProvider.Localize("own_fort_attack_unit_label", name, level.ToNumberString());
    }
}
