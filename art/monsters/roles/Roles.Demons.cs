using static VantorGames.Art.Monsters.Attire;
using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Monsters.Gear;
using static VantorGames.Art.Monsters.Hats;
using static VantorGames.Art.Monsters.Person;
using static VantorGames.Art.Monsters.Physique;
using static VantorGames.Art.Monsters.Traits;
using static VantorGames.Art.Monsters.Visage;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

internal static partial class Roles
{
    /// <summary>The demons of the portal, ten to an act.</summary>
    private static Role[] Demons =>
    [
        Cast(500, Who(Demon, Small, Stripes, Denim, Held(Teddy)), Cap),
        new(501, Teacup, Body: Hearth.Kettle), new(502, Lens, Body: Gazes.Row), new(503, Tuba), new(504, Umbrella), new(505, Cauldron, Bonnet),
        new(506, Bonfire), new(507, Bucket, Cap), new(508, Apple, Nightcap),
        Boss(509, Hearth.Clinker),
        Cast(510, Who(Demon, Hulk, Apron, Soot, Duster, Masked)),
        Cast(511, Who(Lady, Plain, Gown, Brick, Held(Bonfire), Spikes, hair: Ember)),
        Cast(512, Who(Eyeball, Small, Apron, Wine, Fork, Wings), Toque, Cauldron),
        new(513, Bonfire, Body: Runaways.Bullfly),
        Cast(514, Wildlife.Bird(Plum, Ember, isHooked: true)),
        Cast(515, Hearth.Bellows, prop: Potion),
        Cast(516, Who(Helm, Lanky, Plate, Iron, Sword, Wings), Halo, Weight),
        Cast(517, Curios.Hoard), new(518, Scroll, Bicorne), Boss(519, Myths.Gargoyle, Crown, Tombstone), new(520, Balloons),
        new(521, Roast, Body: Hearth.Heartburn),
        Cast(522, Who(Eyeball, Lanky, Robe, Wine, Held(Teacup))),
        Cast(523, Runaways.GoldenCalf, Laurel, Moneybag),
        Cast(524, Who(Demon, Lanky, Gown, Plum, Held(Bell), Mane), Bow),
        new(525, Broom, Tiara),
        Cast(526, Who(Nobody, Plain, Plate, Steel, Sword, Cape), PlumedHelm, Banner),
        Cast(527, Haberdashery.Jumper, Bonnet), new(528, Balance, Bowler, Larder.Apple), Boss(529, Grounds.Slab),
        Cast(530, Who(Demon, Small, Tails, Soot, Quill, Cape), Beret, Scroll),
        new(531, Candlestick), new(532, Mirror),
        Cast(533, Who(Pig, Stout, Furs, Bog, Fork, Old), HornedHelm),
        Cast(534, Wildlife.Moth, prop: Lantern),
        new(535, Logs, Bonnet, Hearth.Grill), new(536, Trophy, Body: Runaways.ChessKnight), new(537, Umbrella, Body: Deeps.Pool),
        new(538, Cog, Body: Ironmongery.Spring),
        Boss(539, Who(Demon, Stout, Tails, Ember, Cane, Cape | Moustache), Wig, Bonfire),
        Cast(540, Who(Cat, Plain, Gown, Teal, Vanity, skin: Hex(0x686078)), Tiara),
        Cast(541, Hearth.Rocket),
        Cast(542, Contraptions.AlarmClock, prop: Balance),
        new(543, Bell, Turban),
        Cast(544, Who(Bat, Plain, Gown, Rose, Vanity, Wings), Tiara, Bucket),
        Cast(545, Serpents.PaperDragon), Cast(546, Runaways.Armadillo, Bowler), new(547, Teddy, Cap, Deeps.Whale),
        Cast(548, Serpents.Chameleon),
        Boss(549, Burdens.DeadWeight),
        Cast(550, Who(Demon, Stout, Stripes, Teal, Held(Teacup)), Nightcap, Hourglass),
        new(551, Clock), new(552, Scissors, Bow, Gazes.Lash), new(553, Candlestick, Mitre, Papers.Decree), new(554, Signpost),
        new(555, Bucket, PitHelmet, Hearth.Toast),
        Cast(556, Who(Helm, Stout, Plate, Slate, Held(Padlock)), prop: Door),
        Cast(557, Larder.Clutch, Bonnet), new(558, Potion, TopHat),
        Boss(559, Who(Demon, Hulk, Furs, Slate, Axe, Beard, skin: Hex(0x8CB4D4), hair: Moon), IceCrown, Crystals),
        Cast(560, Who(Demon, Lanky, Uniform, Denim, Held(Hourglass)), Cap, Signpost),
        Cast(561, Household.Candle, prop: Hourglass),
        Cast(562, Ironmongery.Telescope), Cast(563, Runaways.Stampede, Headband), new(564, Wool, Body: Farmyard.Ram),
        Cast(565, Who(Hood, Hulk, Robe, Dusk, Axe), prop: Coffin),
        Cast(566, Who(Helm, Lanky, Plate, Rust, Held(Scroll), Old)),
        new(567, Heart, Body: Haberdashery.Armchair),
        Cast(568, Wildlife.Caterpillar, prop: Flowers),
        Boss(569, Burdens.LastStraw),
        Cast(570, Furniture.Desk),
        Cast(571, Hearth.BothEnds),
        Cast(572, Ironmongery.Keyhole, FireCrown),
        Cast(573, Furniture.Carpet),
        new(574, Barrel, Body: Runaways.Mosquito), new(575, Teacup, Tiara, Serpents.Tyrannosaur),
        Cast(576, Curios.Parcel),
        Cast(577, Deeps.Wave), Cast(578, Ironmongery.Hose),
        Boss(579, Curios.Millstone),
        Cast(580, Who(Demon, Lanky, Robe, Soot, Held(Scroll)), Wig, Balance),
        Cast(581, Who(Demon, Stout, Apron, Ochre, Cleaver, Moustache), Toque, Cauldron),
        Cast(582, Who(Eyeball, Plain, Apron, Teal, Held(Lens), Wings), Fez) with { IsLearned = true },
        Cast(583, Who(Demon, Lanky, Uniform, Teal, Rapier, Cape | Moustache), Bicorne, Flowers),
        Cast(584, Who(Bat, Plain, Stripes, Brick, Held(Scissors), Moustache | Wings), prop: Mirror),
        Cast(585, Who(Demon, Stout, Gown, Moss, Fork, Old | Bun | Glasses), prop: Wool),
        Cast(586, Who(Demon, Small, Suit, Plum, Held(Scissors), Glasses), Beret, Wool),
        Cast(587, Who(Demon, Hulk, Bare, Linen, Held(Potion)), Headband),
        new(588, Scroll, Wig), Boss(589, Burdens.Doorstop),
        Cast(590, Who(Demon, Stout, Tails, Royal, Duster), Wig),
        new(591, Logs, Bicorne, Hearth.Matchbox),
        Cast(592, Who(Eyeball, Lanky, Tails, Soot, Cane, Cape), TopHat, Spyglass),
        new(593, Mug, Crown, Larder.Joint),
        Cast(594, Who(Mouse, Stout, Apron, Plum, Cleaver), TopHat, Cauldron),
        Cast(595, Curios.Wind(Hex(0x8C8490)), Tiara, Bonfire),
        new(596, Drum, Crown, Ironmongery.Cookware), new(597, Umbrella, Crown, Deeps.Puddle),
        Cast(598, Who(Hood, Lanky, Robe, Plum, Staff, Ghostly), Crown, Tombstone),
        Boss(599, Who(Demon, Hulk, Suit, Soot, Fork, Wings | Beard), FireCrown, Scroll)
    ];
}
