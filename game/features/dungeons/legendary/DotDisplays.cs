/*
 * Lets rewards, keys and words float up over a room, and opens the dialogs and screens the
 * legendary dungeon leads to. The methods for loot load a picture first and let it float, with its
 * amount, once it has arrived. The overloads of Float create the floating things and pass them to
 * Rise, which gives them one size and speed. Nothing is kept between calls.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The tools of the legendary dungeon that show something: rewards that float over a room, shared texts, and ways to other screens.
/// </summary>
public static class DotDisplays
{
    /// <summary>
    /// EpicScale enlarges only the picture of an epic item with its glows, while Rise applies
    /// Enlarged to everything that floats. TextDrop keeps an amount clear of the picture above it.
    /// </summary>
    private const float EpicScale = 1.75f, Enlarged = 1.7f, TextDrop = 200, FloatSpeed = 4, FadeSpeed = 1.5f;
    private const float ShadowScale = 3.6f, ShineScale = 1.7f;

    private static readonly SKColorF Shadow = new(0.06f, 0.03f, 0.1f), Shine = new(1, 0.9f, 0.6f);

    /// <summary>
    /// The members are called as if they belonged to DotTools, for example DotTools.SubtitleColor.
    /// </summary>
    extension(DotTools)
    {
        public static SKColorF SubtitleColor => new(1, 0.4627451f, 0);

        /// <summary>Of the border that flares when a door or its trap curses.</summary>
        public static SKColorF CurseColor => new(0.7169812f, 0, 0.7169812f);

        public static void SetupSubtitle(GameModel model, LocaText subTitleText) =>
            (subTitleText.Color, subTitleText.TextID) = (DotTools.SubtitleColor, DotTools.GetSubtitleTextID(model));

        // The current room is bold and golden by markup inside the text, so the label has to
        // interpret such tags. Room 3 of 10 reads 3/10.
        public static void SetRoomCounter(VantorText roomLabel, int currentRoom, int totalRooms) =>
            roomLabel.Text = $"<color=#F0C042FF><b>{currentRoom}</b></color>/{totalRooms}";

        /// <param name="playSound">For wood, stone, souls and splinters; all other things always sound.</param>
        public static void ShowLoot(Node parent, Dungeons dungeons, DotInfo info, bool playSound)
        {
            // Without a loot item there is neither a picture nor a sound. The item is held in a
            // variable, so the callback still shows this one if LootItem has changed by the time
            // the picture is loaded.
            if (dungeons.LootItem is not { } item) return;
            ItemSprites.LoadItem(picture =>
            {
                Float(parent, picture, dungeons, info, item.IsEpic ? EpicScale : 1);
                // The first attribute is the amount for potions and keys. It is read for other
                // items too, so each item needs at least one value.
                int amount = item.AttributeValues[0];
                if (item.Type == ItemType.Potion)
                {
                    Float(parent, amount.ToNumberString());
                    // The index of the item decides the sound, and playSound can silence only this
                    // branch.
                    if (playSound) SoundPlayer.LoadAndPlay(SoundOfResource(item.Index), SoundType.Effect, singleInstance: true);
                }
                else if (item.Type == ItemType.Key)
                {
                    // Only a gain of keys is heard. FloatCount then leaves out the number for a
                    // single key.
                    if (amount > 0) SoundPlayer.LoadAndPlay(DotSounds.MerchantOpen, SoundType.Effect, 0.75f);
                    FloatCount(parent, amount);
                }
                else SoundPlayer.LoadAndPlay(item.IsEpic ? SoundPaths.Jingle : SoundPaths.Backpack, SoundType.Effect, 0.75f);
            }, item.Identifier);
        }

        // Shows a given amount of something that is not the current loot item. The sound starts at
        // once, while the picture and the number wait for the loading.
        public static void ShowResourceLoot(Node parent, Dungeons dungeons, DotInfo info, long value, ItemType type, int itemID, string soundConstant)
        {
            SoundPlayer.LoadAndPlay(soundConstant, SoundType.Effect);
            ItemSprites.LoadItem(picture =>
            {
                Float(parent, picture, dungeons, info);
                Float(parent, value.ToNumberString());
            }, new ItemIdentifier(type, itemID));
        }

        /// <param name="value">Below 0 for keys that are gone.</param>
        public static void ShowKeys(Node parent, Dungeons dungeons, DotInfo info, int value)
        {
            // No change of the keys shows nothing, not even the picture.
            if (value == 0) return;
            ItemSprites.LoadItem(picture =>
            {
                Float(parent, picture, dungeons, info);
                FloatCount(parent, value);
            }, new ItemIdentifier(ItemType.Key, ItemPictures.RunKey));
        }

        /// <param name="value">In silver.</param>
        public static void ShowGold(Node parent, long value)
        {
            // Gold has no picture here, but its text still begins at the usual drop below the
            // middle.
            Float(parent, (value / Money.SilverOfGold).ToGoldString());
            SoundPlayer.LoadAndPlay(SoundPaths.HarvestGold, SoundType.Effect);
        }

        /// <summary>A few large words over the room.</summary>
        public static void ShowText(Node parent, string text) => Float(parent, text, drop: 0);

        public static void OpenVictoryScreen() =>
            new OpenScreenAction<NullScreenProperties>(ScreenType.DungeonEnd, NullScreenProperties.Properties).Execute();

        // May be called repeatedly: while the death screen is open or is the current dialog,
        // nothing happens. If there is no screen manager yet, the check is passed over and the
        // dialog is requested.
        public static void OpenDeathDialog()
        {
            if (ScreenManager.Instance is { } screens
                && (screens.IsOpen(ScreenType.DungeonDeath) || screens.CurrentDialogType == ScreenType.DungeonDeath)) return;
            new OpenDialogAction<NullScreenProperties>(
                ScreenType.DungeonDeath, NullScreenProperties.Properties, PopupType.Automatic, hideChat: false).Execute();
        }

        // The callback travels in the properties of the dialog, so this method returns before a
        // gem is chosen.
        public static void OpenGemOfFateSelectionDialog(Action onGemOfFateSelected, bool showTutorial) =>
            new OpenDialogAction<DungeonGemOfFateScreenProperties>(ScreenType.DungeonGemOfFateScreen,
                new(GemOfFateScreenState.Selection) { OnGemOfFateSelected = onGemOfFateSelected, ShowTutorial = showTutorial }, hideChat: false)
                .Execute();

        // Both answers lead out of the room: OK to the character with the backpack open, closing
        // to the town.
        public static void OpenBackpackDialog() => new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "error_need_a_free_slot_title",
            ContentTextID = "error_need_a_free_slot_text",
            OkTextID = "ok",
            OKAction = () => new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true }.Execute(),
            CloseAction = () => new OpenTownCommand().Execute(),
        }, PopupType.Automatic).Execute();
    }

    /// <summary>
    /// Gives the sound for a resource by its picture number, for example 18 for stone, and null for
    /// a number that is not listed.
    /// </summary>
    private static string? SoundOfResource(long picture) => picture switch
    {
        17 => SoundPaths.HarvestWood,
        18 => SoundPaths.HarvestStone,
        19 => SoundPaths.HarvestSouls,
        20 => DotSounds.Arcane,
        _ => null,
    };

    private static void FloatCount(Node parent, int count)
    {
        // A count of 1 is clear from the picture alone and 0 has nothing to tell. 3 becomes 3x,
        // and -2 becomes a red -2x.
        if (count is not (0 or 1)) Float(parent, count < 0 ? $"{count}x".MakeRed() : $"{count}x");
    }

    private static void Float(Node parent, Sprite picture, Dungeons dungeons, DotInfo info, float scale = 1)
    {
        // A shadow and a shine set it off from the room, however busy that is.
        Rise(FloatingTextManager.Create(parent, Artwork.Particle("glow"), Shadow, ShadowScale * scale), 0);
        // The glows grow with the picture: for an epic item the shadow has a scale of 3.6 * 1.75 =
        // 6.3 and the shine one of 2.975. The picture is created last, after both glows.
        Rise(FloatingTextManager.Create(parent, Artwork.Particle("glow"), Shine, ShineScale * scale), 0);
        Rise(FloatingTextManager.Create(parent, picture, info.GetDungeonLevelColor(dungeons.Level, dungeons.Look), scale), 0);
    }

    /// <param name="drop">How far below the middle it begins: an amount stands under its picture.</param>
    private static void Float(Node parent, string text, float drop = TextDrop) => Rise(FloatingTextManager.Create(parent, text), drop);

    private static void Rise(FloatingText? floating, float drop)
    {
        // Create can return nothing, and then there is nothing to set in motion.
        if (floating == null) return;
        (floating.Rect.Scale, floating.MoveSpeedFactor, floating.FadeSpeedFactor) = (new Vector2(Enlarged), FloatSpeed, FadeSpeed);
        // A drop of 200 starts the thing at -200, so below the middle. Equal speeds keep a
        // picture, its glows and its amount together on the way.
        floating.Move(new(0, -drop));
    }
}
