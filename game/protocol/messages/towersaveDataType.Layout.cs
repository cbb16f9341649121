/*
 * Describes where each value of the tower message lies. MessageOrder gives the first position, the
 * last position, which is included, and the number of elements. The ranges follow one another
 * without a gap, and a single value takes four positions. The companions are nested: their own
 * ranges start again at 0 within each block. Handle and its helpers in the same classes read the
 * properties and take null as not sent.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The tower with its companions, and the underworld beneath.</summary>
public sealed partial class towersaveDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? playerid { get; set; }
    [MessageOrder(4, 7, 1)] public long? fileoffset { get; set; }
    [MessageOrder(8, 11, 1)] public long? towerlevel { get; set; }
    /// <summary>
    /// Three companions share 1776 positions, 592 each, which is just what companionDataType covers
    /// with 0 to 591. If a value is added there, this range and all that follow must move.
    /// </summary>
    [MessageOrder(12, 1787, 3)] public companionDataType?[]? companion { get; set; }
    [MessageOrder(1788, 1791, 1)] public long? lasttrydate { get; set; }
    /// <summary>
    /// Ten levels of four positions each, 40 in all. They are merged into the old levels as a
    /// delta.
    /// </summary>
    [MessageOrder(1792, 1831, 10)] public long?[]? underworldbuildinglevel { get; set; }
    /// <summary>
    /// The stock of souls goes to the purse and only on worlds with the old resources, while the
    /// other underworld values go to the Underworld model.
    /// </summary>
    [MessageOrder(1832, 1835, 1)] public long? underworldsouls { get; set; }
    [MessageOrder(1836, 1839, 1)] public long? underworldsoulsinstore { get; set; }
    [MessageOrder(1840, 1843, 1)] public long? underworldsoulsinstoremax { get; set; }
    [MessageOrder(1844, 1847, 1)] public long? underworldsoulsmax { get; set; }
    [MessageOrder(1848, 1851, 1)] public long? underworldsoulsmaxnext { get; set; }
    [MessageOrder(1852, 1855, 1)] public long? underworldsoulsperhour { get; set; }
    [MessageOrder(1856, 1859, 1)] public long? underworldgoldinstore { get; set; }
    [MessageOrder(1860, 1863, 1)] public long? underworldgoldinstoremax { get; set; }
    [MessageOrder(1864, 1867, 1)] public long? underworldgoldperhour { get; set; }
    [MessageOrder(1868, 1871, 1)] public long? underworldresourcetimestamp { get; set; }
    [MessageOrder(1872, 1875, 1)] public long? underworldbuildindex { get; set; }
    [MessageOrder(1876, 1879, 1)] public long? underworldbuildfinishtime { get; set; }
    [MessageOrder(1880, 1883, 1)] public long? underworldbuildstarttime { get; set; }
    [MessageOrder(1884, 1887, 1)] public long? underworldenemylevel { get; set; }
    [MessageOrder(1888, 1891, 1)] public long? underworldbattlestoday { get; set; }
    [MessageOrder(1892, 1895, 1)] public long? underworldadventuretimeinstore { get; set; }
    [MessageOrder(1896, 1899, 1)] public long? underworldadventuretimeinstoremax { get; set; }
    [MessageOrder(1900, 1903, 1)] public long? underworldadventuretimeperdaymax { get; set; }
}

/// <summary>A companion of the tower. Its last values tell of a unit of the underworld.</summary>
public sealed partial class companionDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? level { get; set; }
    /// <summary>
    /// The underscore is there because class alone is a keyword of C#.
    /// </summary>
    [MessageOrder(4, 7, 1)] public long? _class { get; set; }
    [MessageOrder(8, 11, 1)] public long? exp { get; set; }
    [MessageOrder(12, 15, 1)] public long? expnext { get; set; }
    /// <summary>
    /// Five values of four positions each, so 16 to 35; the two arrays that follow are built alike.
    /// </summary>
    [MessageOrder(16, 35, 5)] public long?[]? attribut { get; set; }
    [MessageOrder(36, 55, 5)] public long?[]? attributbonus { get; set; }
    [MessageOrder(56, 75, 5)] public long?[]? attributbuyed { get; set; }
    [MessageOrder(76, 79, 1)] public long? armor { get; set; }
    [MessageOrder(80, 83, 1)] public long? damagemin { get; set; }
    [MessageOrder(84, 87, 1)] public long? damagemax { get; set; }
    /// <summary>
    /// Ten items in 480 positions, so 48 for each. The nested layout of itemDataType has to fill
    /// exactly that.
    /// </summary>
    [MessageOrder(88, 567, 10)] public itemDataType?[]? item_equip { get; set; }
    [MessageOrder(568, 571, 1)] public long? price { get; set; }
    /// <summary>
    /// This value and the next three describe the underworld unit that has the same index as the
    /// companion. GetUnit reads them, WriteTo does not.
    /// </summary>
    [MessageOrder(572, 575, 1)] public long? underworldunitupgradelevel { get; set; }
    [MessageOrder(576, 579, 1)] public long? underworldunitcount { get; set; }
    [MessageOrder(580, 583, 1)] public long? underworldunitattribut { get; set; }
    [MessageOrder(584, 587, 1)] public long? underworldunitlevel { get; set; }
    [MessageOrder(588, 591, 1)] public long? extradungeon { get; set; }
}
