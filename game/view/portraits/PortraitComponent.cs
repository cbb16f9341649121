using System.Globalization;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The face of a player, a companion or a fighter, shown whole or changed feature by feature.</summary>
public partial class PortraitComponent : Component
{
    public Race Race
    {
        get; set
        {
            field = value;
            UpdatePortrait();
        }
    }
    public Gender Gender
    {
        get; set
        {
            field = value;
            UpdatePortrait();
        }
    }
    public virtual Class Class
    {
        get; set
        {
            field = value;
            Refresh();
        }
    }
    public int Level { get; set; }
    public string Name
    {
        get; set
        {
            field = value;
            NameText?.Text = value;
        }
    } = "";
    /// <summary>Below 0 the number of a picture that replaces the face.</summary>
    public virtual int SpecialPortrait
    {
        get; set
        {
            if (value < 0 && value != field) SpecialPortraitSprites.Load(_specialFace, -value);
            field = value;
            _specialFace.Shown = value < 0;
            Refresh();
        }
    }

    public int HairColor { get; set => Choose(ref field, value, FaceVariety.HairColor); }
    public int Hair { get; set => Choose(ref field, value, Variety.Hair); }
    public int Brows { get; set => Choose(ref field, value, FaceVariety.Brows); }
    public int Beard { get; set => Choose(ref field, value, Variety.Beard); }
    public int Eyes { get; set => Choose(ref field, value, Variety.Eyes); }
    public int Nose { get; set => Choose(ref field, value, FaceVariety.Nose); }
    public int Ears { get; set => Choose(ref field, value, Variety.Ears); }
    public int Mouth { get; set => Choose(ref field, value, FaceVariety.Mouth); }
    public int Special { get; set => Choose(ref field, value, FaceVariety.Special); }
    public int Special2 { get; set => Choose(ref field, value, Variety.Special2); }

    private FaceVariety Variety => FaceVariety.Of(Race, Gender);
    /// <summary>A male demon wears his horns for hair. Others read them at the place of the second special.</summary>
    private bool HairIsHorns => (Race, Gender) == (Race.Demon, Gender.Male);

    /// <summary>Takes a face over, or hands out a copy of the one that is shown. With nobody to show the portrait is empty.</summary>
    [AllowNull]
    public ICharacter Character
    {
        get => new Character { Name = Name, Level = Level, Race = Race, Gender = Gender, Class = Class, Portrait = Face };
        set
        {
            ImagesEnabled = value != null;
            Name = value?.Name ?? "";
            if (value == null) ShowGoldFrame = false;
            else
            {
                (Level, Race, Gender, Class) = (value.Level, value.Race, value.Gender, value.Class);
                Face = value.Portrait;
            }
        }
    }

    public void Randomize() => Wear(FaceVariety.Any(Race, Gender));

    /// <summary>By chance too, but always with a smile.</summary>
    public void RandomizeFriendly() => Wear(FaceVariety.Friendly(Race, Gender));

    /// <summary>Makes the features those of the race and gender.</summary>
    public virtual void UpdatePortrait()
    {
        if (HairColor == 0) return;
        (Hair, Beard, Eyes, Ears, Special2) = (Hair, Beard, Eyes, Ears, Special2);
        Refresh();
    }

    private FaceData Face
    {
        get => new()
        {
            HairColor = HairColor, Hair = Hair, Brows = Brows, Beard = Beard, Eyes = Eyes, Nose = Nose, Ears = Ears, Mouth = Mouth,
            Special = Special, Special2 = HairIsHorns ? Hair : Special2, SpecialPortrait = SpecialPortrait
        };
        set
        {
            (HairColor, Hair, Brows, Beard) = (value.HairColor, HairIsHorns ? value.Special2 : value.Hair, value.Brows, value.Beard);
            (Eyes, Nose, Ears, Mouth) = (value.Eyes, value.Nose, value.Ears, value.Mouth);
            (Special, Special2, SpecialPortrait) = (value.Special, value.Special2, value.SpecialPortrait);
        }
    }

    private void Wear(FaceData face)
    {
        face.SpecialPortrait = SpecialPortrait;
        Face = face;
    }

    private void Choose(ref int feature, int wish, int count)
    {
        feature = Race == Race.None ? wish : FaceVariety.Fit(wish, count);
        Refresh();
    }

    private void Refresh()
    {
        _ground.Subject = HideBackgroundIfNotSpecial ? "" : string.Create(CultureInfo.InvariantCulture, $"ground/{(int)Class}");
        _head.Subject = SpecialPortrait < 0 || Race == Race.None ? "" : $"bust/{HeroPicture.KeyOf(Character)}";
        _eyelids?.Follow();
    }
}
