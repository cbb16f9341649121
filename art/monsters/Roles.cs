/*
 * Keeps the table that gives a monster its prop, hat, body, number of heads and temper. The lists
 * are grouped by where monsters are met, joined into one lookup by number, and read through
 * Roles.Of. A role works out its temper itself: learned comes first, then a boss is sly if its
 * number divides by three and scowling otherwise, so 252 is sly and 509 scowls. The rest take
 * turns by number, with one step skipped at every thirtieth: 29 counts as 29, but 30 as 31.
 */
using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Monsters.Hats;

namespace VantorGames.Art.Monsters;

/// <summary>What tells a monster's name: the thing beside it, its hat, and another body where the usual one does not fit.</summary>
internal sealed record Role(int Number, Action<Ink>? Prop = null, Action<Ink>? Hat = null, Body? Body = null, int Heads = 3, bool IsBoss = false,
    bool IsLearned = false)
{
    /// <summary>Tempers take turns by the number, so that neighbours never make the same face.</summary>
    public Temper Temper => IsLearned ? Temper.Learned
        : IsBoss ? Number % 3 == 0 ? Temper.Sly : Temper.Scowling
        : (Temper)((Number + Number / 30) % (int)Temper.Learned);
}

/// <summary>The roles of all monsters, by the numbers of their names.</summary>
internal static class Roles
{

    /// <summary>Those who are met on quests and in the first dungeons, where the name asks for more than the body shows.</summary>
    private static readonly Role[] Wilds =
    [
        new(1, Candlestick), new(4, Hat: PlumedHelm), new(5, Flowers), new(7, Signpost), new(10, Clock, TopHat), new(11, Wool, Bonnet),
        new(17, Tombstone, Bowler), new(21, Coffin, TopHat), new(22, Moneybag), new(24, Trophy), new(25, Column, Headcloth, IsBoss: true),
        new(27, Hat: Bowler),
        new(29, Logs, Nightcap), new(31, Spyglass), new(36, Anchor, Bicorne), new(37, Crystals), new(41, Pickaxe, PitHelmet), new(42, Roast),
        new(43, Anchor), new(44, Bomb, HornedHelm), new(45, Hat: Crown, IsBoss: true), new(46, Roast), new(47, Hourglass), new(48, Teacup, Tiara),
        new(49, Lantern, Bonnet), new(50, Candlestick), new(51, Lute, Bow), new(52, Cauldron), new(53, Flowers), new(54, Barrel), new(55, Ladder),
        new(56, Moneybag, Beret), new(57, Coffin, Cap), new(58, Moneybag, Tiara), new(59, Broom), new(60, Mug, HornedHelm), new(61, Lantern),
        new(62, Key), new(63, Pickaxe, PitHelmet), new(64, Bucket, Bowler), new(65, Mirror, Tiara), new(66, Books), new(67, Tombstone, TopHat),
        new(68, Cog, PitHelmet), new(69, Lantern), new(70, Barrel, Toque), new(71, Lens), new(72, Column), new(73, Crystals, Tiara),
        new(74, Wool, Bonnet), new(75, Banner), new(76, Barrel, Cap), new(77, Pickaxe), new(78, Teacup), new(79, Flowers, Bow),
        new(80, Bonfire, PlumedHelm), new(110, Roast, Toque), new(111, Lantern, Bowler), new(112, Mirror, Bow), new(113, Teacup, TopHat),
        new(114, Bonfire, Toque), new(115, Umbrella), new(116, Flowers), new(117, Moneybag), new(118, Mug, Fez), new(119, Tombstone, Bonnet),
        new(120, Wool, Bonnet), new(121, Potion, Bonnet), new(122, Apple, Bow), new(123, Books, Mitre), new(124, Scroll, Beret),
        new(125, Balance), new(126, Clock, Nightcap), new(127, Potion, Turban), new(128, Apple, Bowler), new(129, Flowers, Bonnet),
        new(130, Broom, TopHat), new(131, Padlock, Fez), new(132, Teddy), new(133, Signpost, Cap), new(134, Laundry, Turban), new(135, Hourglass),
        new(136, Anchor, Cap), new(137, Bomb, Cap), new(138, Bucket), new(139, Roast, Toque), new(140, Spyglass, Cap), new(141, Weight, Laurel),
        new(142, Teacup, Bow), new(143, Mug), new(144, Tombstone), new(145, Lute, Tiara), new(146, Column, Headcloth), new(147, Present),
        new(148, Broom, Nightcap), new(149, Present, Turban), new(150, Clock), new(151, Roast), new(152, Barrel), new(153, Teacup),
        new(154, Ladder), new(155, Moneybag), new(156, Egg, Crown), new(157, Books), new(158, Bucket), new(159, Hourglass), new(160, Mirror),
        new(161, Door), new(162, Umbrella), new(163, Drum), new(164, Cauldron), new(165, Moneybag, Bonnet), new(166, Balance),
        new(167, Candlestick), new(168, Wool), new(169, Balloons), new(170, Flowers), new(171, Bonfire), new(172, Bucket, Cap),
        new(173, Signpost), new(174, Teddy, Nightcap), new(175, Present, Cap), new(176, Scroll), new(177, Barrel), new(178, Flowers),
        new(179, Moneybag, Fez), new(180, Lantern), new(181, Teacup, Toque), new(182, Barrel, Laurel), new(183, Anchor, Headband),
        new(184, Flowers, Bow), new(185, Weight), new(186, Lantern), new(187, Books, Wig), new(188, Laundry), new(189, Wool), new(190, Cauldron),
        new(191, Bucket), new(192, Logs, Crown)
    ];

    /// <summary>Those who lead raids and wait at the bottom of the first dungeons: bosses, all of them.</summary>
    private static readonly Role[] Warlords =
    [
        new(193, Hat: HornedHelm), new(194, Scroll, Wig, Heads: 5), new(195, Key, Laurel), new(196, Moneybag, Cap), new(197, Signpost, Fez),
        new(198, Bonfire, FireCrown), new(199, Bell, Mitre), new(200, Banner, Bicorne), new(201, Lantern, Antlers), new(202, Moneybag, TopHat),
        new(203, Roast, Toque), new(204, Hat: Crown, Heads: 2), new(205, Pickaxe, PitHelmet), new(206, Anchor, Tiara),
        new(207, Hat: TopHat, IsLearned: true), new(208, Banner, Nightcap), new(209, Hat: IceCrown), new(210, Roast, Toque),
        new(211, Balance, Wig), new(212, Key, Bicorne), new(213, Flowers, Antlers), new(214, Lute, Halo, Heads: 6), new(215, Column, Headcloth),
        new(216, Wool, Crown), new(217, Column, Laurel), new(218, Cauldron, Tiara), new(219, Crystals, HornedHelm), new(220, Hat: Crown),
        new(221, Apple, Crown), new(222, Barrel, Turban), new(223, Weight, PlumedHelm), new(224, Signpost, Bowler, Heads: 4),
        new(225, Door, Crown), new(226, Balance, Wig), new(227, Lens, Mortarboard), new(228, Hat: HornedHelm), new(229, Banner, IceCrown),
        new(230, Flowers, PlumedHelm), new(231, Teddy, Bonnet), new(232, Cauldron, Bonnet), new(233, Cauldron, HornedHelm),
        new(234, Teacup, Bonnet), new(235, Crystals, Mitre), new(236, Anchor, Bicorne), new(237, Spyglass, Bicorne), new(238, Hat: FireCrown),
        new(239, Pickaxe, PitHelmet), new(240, Bell, Antlers), new(241, Moneybag, FireCrown), new(242, Tombstone, Crown)
    ];

    /// <summary>The circus, the office and the stage.</summary>
    private static readonly Role[] Troupes =
    [
        new(243, Balloons, PartyHat), new(244, Bomb, PitHelmet), new(245, Drum, Fez), new(246, Ladder, Turban), new(247, Weight, Nightcap),
        new(248, Lute, PartyHat), new(249, Apple, Headband), new(250, Bomb, PartyHat), new(251, Umbrella, Tiara),
        new(252, Crystals, TopHat, IsBoss: true), new(253, Bucket, Cap), new(254, Moneybag, Bowler), new(255, Balance, Bow),
        new(256, Signpost, Bowler), new(257, Coffin, Bowler), new(258, Scroll, Wig), new(259, Broom, Cap), new(260, Banner, PitHelmet),
        new(261, Teacup, Nightcap), new(262, Moneybag, TopHat, Body: Hydras.Hydra, IsBoss: true, Heads: 5),
        new(1320, Mirror, Body: Rogues.Vampire), new(1321, Potion, Cap, Body: Folk.Goblin), new(1322, Present, Body: Animals.Wolf),
        new(1323, Bucket, Mortarboard, Body: Oddities.Slime), new(1324, Bonfire, Toque, Body: Animals.Boar),
        new(1325, Balance, Headband, Body: Undead.Skeleton), new(1326, Teacup, Body: Animals.Toad), new(1327, Mirror, Bow, Body: Brutes.Ogre),
        new(1328, Clock, Nightcap, Body: Oddities.Toadstool), new(1329, Lute, Bowler, Body: Animals.Rat), new(1330, Books, Body: Undead.Ghost),
        new(1331, Lens, Bow, Body: Animals.Spider), new(1332, Laundry, Body: Folk.Hag), new(1333, Flowers, Bonnet, Body: Oddities.Flytrap),
        new(1334, Teddy, Nightcap, Body: Animals.Bear), new(1335, Bomb, PartyHat, Body: Spirits.Imp), new(1336, Scroll, Beret, Body: Folk.Crab),
        new(1337, Tombstone, Bowler, Body: Undead.Zombie), new(1338, Ladder, PitHelmet, Body: Animals.Snake),
        new(1339, Balance, Body: Oddities.Scarecrow), new(1340, Letter, Crown, Body: Brutes.Troll, IsBoss: true)
    ];

    /// <summary>The tenants of the tower; every tenth floor has its boss.</summary>
    private static readonly Role[] Tower =
    [
        new(400, Door, Cap), new(401, Hourglass), new(402, Scroll, Bow), new(403, Lantern), new(404, Door),
        new(405, Bucket, Cap, Body: Waters.Walrus), new(406, Ladder, Cap), new(407, Scroll), new(408, Broom, Nightcap),
        new(409, Umbrella, Bowler, IsBoss: true), new(410, Broom, TopHat), new(411, Mirror, Tiara), new(412, Door), new(413, Teacup, Bowler),
        new(414, Key), new(415, Ladder), new(416, Bonfire, Body: Household.Teapot), new(417, Candlestick), new(418, Drum, Mortarboard),
        new(419, Laundry, Bonnet, IsBoss: true), new(420, Moneybag, Bowler), new(421, Door, Bicorne), new(422, Teddy, Bonnet),
        new(423, Signpost, Cap, Body: Myths.Gargoyle), new(424, Lantern, PlumedHelm), new(425, Column, Cap), new(426, Tuba, Fez),
        new(427, Cauldron, Toque), new(428, Banner, Bicorne, Body: Waters.Walrus), new(429, Candlestick, Wig, IsBoss: true),
        new(430, Lute, Beret), new(431, Wool, Nightcap), new(432, Teddy, Nightcap), new(433, Flowers, HornedHelm, Body: Myths.Harpy),
        new(434, Scroll, Beret, IsLearned: true), new(435, Present, Bow), new(436, Broom, Bonnet), new(437, Books, Mortarboard, IsLearned: true),
        new(438, Heart, Beret), new(439, Tooth, PartyHat, IsBoss: true), new(440, Bucket, Cap), new(441, Umbrella), new(442, Candlestick, Bonnet),
        new(443, Mirror, Fez), new(444, Spyglass), new(445, Mirror, Headcloth), new(446, Clock), new(447, Tombstone, TopHat),
        new(448, Signpost, Body: Folk.Snail), new(449, Present, Crown, IsBoss: true), new(450, Tooth, PitHelmet), new(451, Books, Bonnet),
        new(452, Crystals, Body: Household.Snowman), new(453, Bell, Nightcap), new(454, Lens, Mortarboard), new(455, Scissors),
        new(456, Bell, Nightcap), new(457, Potion, PartyHat), new(458, Key, Nightcap), new(459, Padlock, PlumedHelm, IsBoss: true),
        new(460, Books, Fez), new(461, Trophy, Laurel), new(462, Ladder, Bonnet, Body: Animals.Spider), new(463, Wool, Body: Crawlers.Beetle),
        new(464, Balance, Bowler), new(465, Teacup, Fez), new(466, Weight, Headband), new(467, Hourglass), new(468, Trophy, Headband),
        new(469, Teddy, Bicorne, IsBoss: true), new(470, Ladder, Crown), new(471, Lens), new(472, Flowers), new(473, Letter, TopHat),
        new(474, Key, PlumedHelm), new(475, Balance, Headcloth), new(476, Coffin), new(477, Tombstone, Wig),
        new(478, Scroll, Bowler, IsLearned: true), new(479, Apple, Turban, IsBoss: true), new(480, Trophy, Beret), new(481, Banner, Laurel),
        new(482, Ladder, Body: Myths.Gargoyle), new(483, Coffin, TopHat, Body: Rogues.Vampire), new(484, Crystals, Turban), new(485, Wool),
        new(486, Bomb, Bicorne), new(487, Padlock), new(488, Roast, Toque), new(489, Heart, Tiara, IsBoss: true), new(490, Candlestick, Mitre),
        new(491, Trophy, HornedHelm), new(492, Mirror, Tiara), new(493, Moneybag, Crown), new(494, Spyglass, Antlers),
        new(495, Umbrella, Nightcap, Body: Waters.Turtle), new(496, Cog, Halo), new(497, Lens, Wig), new(498, Key, TopHat, IsBoss: true),
        new(499, Bell, Crown, IsBoss: true)
    ];

    /// <summary>The demons of the portal, ten to an act.</summary>
    private static readonly Role[] Demons =
    [
        new(500, Teddy, Cap), new(501, Teacup), new(502, Lens), new(503, Tuba), new(504, Umbrella), new(505, Cauldron, Bonnet), new(506, Bonfire),
        new(507, Bucket, Cap), new(508, Apple, Nightcap), new(509, Hat: FireCrown, IsBoss: true), new(510, Broom), new(511, Logs, Bow),
        new(512, Cauldron, Toque), new(513, Bonfire), new(514, Tuba), new(515, Potion, Nightcap), new(516, Weight, Halo), new(517, Moneybag),
        new(518, Scroll, Bicorne), new(519, Tombstone, HornedHelm, IsBoss: true), new(520, Balloons), new(521, Heart), new(522, Teacup),
        new(523, Moneybag, Laurel), new(524, Bell, Bow), new(525, Broom, Tiara), new(526, Banner), new(527, Laundry, Bonnet),
        new(528, Apple, Bowler), new(529, Pickaxe, PlumedHelm, IsBoss: true), new(530, Scroll, Beret), new(531, Candlestick), new(532, Mirror),
        new(533, Drum), new(534, Lantern), new(535, Logs, Bonnet), new(536, Trophy), new(537, Anchor), new(538, Wool),
        new(539, Bonfire, Wig, IsBoss: true), new(540, Mirror, Bow), new(541, Bomb), new(542, Balance, Wig), new(543, Bell, Turban),
        new(544, Bucket, Tiara), new(545, Scroll, IsLearned: true), new(546, Clock, Bowler), new(547, Teddy, Cap), new(548, Signpost),
        new(549, Weight, Antlers, IsBoss: true), new(550, Hourglass, Nightcap), new(551, Clock), new(552, Scissors, Bow),
        new(553, Candlestick, Mitre), new(554, Signpost), new(555, Bucket, PitHelmet), new(556, Door), new(557, Egg, Bonnet),
        new(558, Potion, TopHat), new(559, Crystals, IceCrown, IsBoss: true), new(560, Signpost, Cap), new(561, Hourglass), new(562, Spyglass),
        new(563, Signpost, Headband), new(564, Wool, Body: Farmyard.Ram), new(565, Coffin, PlumedHelm), new(566, Scroll), new(567, Heart),
        new(568, Flowers), new(569, Weight, Turban, IsBoss: true), new(570, Books, Bowler, IsLearned: true),
        new(571, Candlestick, Body: Household.Candle), new(572, Door), new(573, Laundry, Beret), new(574, Barrel), new(575, Teacup, Tiara),
        new(576, Present), new(577, Barrel), new(578, Bucket), new(579, Cog, Mitre, IsBoss: true), new(580, Balance, Wig),
        new(581, Cauldron, Toque), new(582, Lens, Fez, IsLearned: true), new(583, Flowers, Bicorne), new(584, Scissors), new(585, Wool, Bonnet),
        new(586, Scissors, Beret), new(587, Potion, Headband), new(588, Scroll, Wig), new(589, Door, Bicorne, IsBoss: true), new(590, Broom, Wig),
        new(591, Logs, Bicorne), new(592, Spyglass, TopHat, IsLearned: true), new(593, Roast, PlumedHelm),
        new(594, Trophy, TopHat, Body: Animals.Rat), new(595, Bonfire, Tiara), new(596, Drum, Crown), new(597, Umbrella, Crown),
        new(598, Tombstone, Laurel), new(599, Scroll, FireCrown, Body: Spirits.Imp, IsBoss: true)
    ];

    /// <summary>The dwellers of the later dungeons.</summary>
    private static readonly Role[] FarPlaces =
    [
        new(600, Ladder), new(601, Scroll), new(602, Tooth, Nightcap), new(603, Spyglass, Beret), new(604, Anchor), new(605, Present, TopHat),
        new(606, Lens), new(607, Signpost), new(608, Bell), new(609, Wool, Crown, IsBoss: true), new(610, Key, Fez), new(611, Weight, HornedHelm),
        new(612, Mirror), new(613, Letter), new(614, Tombstone), new(615, Banner, PlumedHelm), new(616, Egg), new(617, Letter, Turban),
        new(618, Flowers, Bow), new(619, Books, IceCrown, IsBoss: true), new(1100, Apple), new(1101, Books, Mortarboard), new(1102, Apple, Cap),
        new(1103, Hourglass), new(1104, Potion, Cap), new(1105, Scroll, Mortarboard), new(1106, Bucket), new(1107, Clock), new(1108, Bell),
        new(1109, Laundry, Mortarboard, IsBoss: true), new(1110, Bucket), new(1111, Potion), new(1112, Lantern, Cap), new(1113, Bell),
        new(1114, Books, Nightcap), new(1115, Cauldron, Mortarboard, IsLearned: true), new(1116, Bomb), new(1117, Trophy),
        new(1118, Books, Mortarboard, IsLearned: true), new(1119, Potion, Wig, IsBoss: true), new(1120, Balloons), new(1121, Present, Bow),
        new(1122, Barrel, PartyHat), new(1123, Teacup, Toque), new(1124, Present, PartyHat), new(1125, Lute), new(1126, Flowers, TopHat),
        new(1127, Teddy, Cap), new(1128, Mirror, Bow), new(1129, Candlestick, FireCrown, IsBoss: true), new(1130, Teddy, Bonnet),
        new(1131, Scroll, Wig), new(1132, Moneybag), new(1133, Roast, Toque, Heads: 4), new(1134, Potion, Nightcap),
        new(1135, Books, Mortarboard, Heads: 5), new(1136, Umbrella, Bow), new(1137, Wool, Bonnet, Heads: 4),
        new(1138, Clock, Fez, IsLearned: true), new(1139, Egg, Crown, Body: Waters.Crocodile, IsBoss: true), new(1140, Lantern),
        new(1141, Bucket, Bow), new(1142, Door, TopHat), new(1143, Ladder, Cap), new(1144, Umbrella, Bowler), new(1145, Laundry),
        new(1146, Apple, Cap), new(1147, Teddy, Bonnet), new(1148, Tooth), new(1149, Coffin, TopHat, IsBoss: true), new(1150, Books, Bowler),
        new(1151, Balloons, Headband), new(1152, Banner, Cap, IsLearned: true), new(1153, Lantern, Headband), new(1154, Teacup, Bonnet),
        new(1155, Bomb, PlumedHelm), new(1156, Potion, PitHelmet), new(1157, Weight, Headband), new(1158, Letter),
        new(1159, Balance, Wig, IsBoss: true), new(1160, Trophy, Headband), new(1161, Teacup, Headband), new(1162, Books, Cap),
        new(1163, Heart, Bow), new(1164, Logs, Headband), new(1165, Crystals, Halo), new(1166, Weight, Headband), new(1167, Letter, Beret),
        new(1168, Potion, Cap), new(1169, Hat: HornedHelm, IsBoss: true), new(1170, Tuba, Cap), new(1171, Signpost, Bowler),
        new(1172, Column, Heads: 6), new(1173, Column), new(1174, Signpost), new(1175, Anchor, Cap), new(1176, Door),
        new(1177, Drum, Nightcap, Heads: 4), new(1178, Heart, Crown), new(1179, Bell, Mitre, IsBoss: true), new(1200, Lantern),
        new(1201, Key, Bowler), new(1202, Ladder), new(1203, Books), new(1204, Signpost), new(1205, Column), new(1206, Door, Cap),
        new(1207, Balance, Bowler, IsLearned: true), new(1208, Clock, Nightcap), new(1209, Wool, Tiara, IsBoss: true), new(1210, Hourglass),
        new(1211, Key, PlumedHelm), new(1212, Spyglass), new(1213, Banner, HornedHelm), new(1214, Roast, Toque), new(1215, Ladder, Cap),
        new(1216, Scissors, Beret), new(1217, Apple), new(1218, Banner), new(1219, Hat: Crown, IsBoss: true), new(1400, Scissors, HornedHelm),
        new(1401, Scroll), new(1402, Logs, HornedHelm), new(1403, Present, Bow), new(1404, Mug, HornedHelm), new(1405, Crystals, IceCrown),
        new(1406, Wool, Bow), new(1407, Ladder, PitHelmet), new(1408, Anchor), new(1409, Barrel, HornedHelm, IsBoss: true),
        new(1410, Lens, Laurel, IsLearned: true), new(1411, Column, Laurel, Heads: 5), new(1412, Wool), new(1413, Lantern, Cap),
        new(1414, Scissors, Body: Myths.Gorgon), new(1415, Wool, Beret), new(1416, Roast, PlumedHelm), new(1417, Flowers, Laurel),
        new(1418, Lute, Laurel), new(1419, Column, Crown, Body: Farmyard.Goose, IsBoss: true)
    ];

    /// <summary>The twenty hydras.</summary>
    private static readonly Role[] Brood =
    [
        new(1300, Signpost, Heads: 1), new(1301, Balance, Heads: 2), new(1302, Teddy, Bow, Heads: 2), new(1303, Teacup, Bonnet, Heads: 2),
        new(1304, Anchor, Cap), new(1305, Trophy, Headband), new(1306, Scissors, Bowler, Heads: 4), new(1307, Cauldron, Toque),
        new(1308, Laundry, Turban, Heads: 4), new(1309, Roast), new(1310, Potion, Tiara), new(1311, Bonfire, IceCrown, Heads: 2),
        new(1312, Letter, Heads: 5), new(1313, Signpost, Fez), new(1314, Bell, PartyHat, Heads: 6), new(1315, Weight, HornedHelm, Heads: 1),
        new(1316, Roast, Halo), new(1317, Books, Bowler, Heads: 5), new(1318, Scroll, Wig, Heads: 7, IsBoss: true),
        new(1319, Hat: Crown, Heads: 7, IsBoss: true)
    ];

    /// <summary>
    /// Joins the lists once, when the class is first used. The warlords are copied with IsBoss set,
    /// so their entries need not say it. A number listed twice, even in two different lists, makes
    /// ToDictionary throw, and then no role can be had at all. The field must stay below the lists,
    /// because static fields are filled in the order they are written and a list further down would
    /// still be null. A number missing here is no error: Of makes a plain role for it, with three
    /// heads and neither prop nor hat.
    /// </summary>
    private static readonly Dictionary<int, Role> ByNumber =
        new[] { Wilds, [.. Warlords.Select(role => role with { IsBoss = true })], Troupes, Tower, Demons, FarPlaces, Brood }
            .SelectMany(roles => roles).ToDictionary(role => role.Number);

    /// <summary>A monster that is not listed plays itself.</summary>
    public static Role Of(int number) => ByNumber.GetValueOrDefault(number) ?? new(number);
}
