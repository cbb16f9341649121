/*
 * Chooses what the witch says and hands it to a voice action. PlayVoice takes the ID of her
 * written text, so that speech and writing agree, while the other methods play a fixed line.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the witch says aloud.</summary>
internal static class WitchSoundHelper
{
    /// <summary>Now and then she speaks of her cauldron; otherwise she greets.</summary>
    /// <param name="textID">Of what she says in writing.</param>
    public static void PlayVoice(GameModel model, string textID)
    {
        if (model.Tutorial.HasTutorial(TutorialCategory.Witch)) return;
        double chance = GameLoop.Current.Chance.NextDouble();
        // One number is drawn for all cases, and a case whose condition fails falls through to the
        // greeting. At 0.25 she talks of her cooking, but with no more scrolls to write she
        // greets, as the limit there is 0.2.
        switch (textID)
        {
            case "witch_no_more_scrolls" or "witch_no_more_scrolls_event" when chance <= 0.2:
                PlayStatus("no_more_scrolls");
                break;
            case "witch_gathering_items" when chance <= 0.3:
                // The number of the item type is part of the name of the line, so renumbering
                // ItemType would make her name the wrong thing.
                string ingredient = $"ingredient{(int)model.MagicShop.TodayItemType}";
                Play($"witch/ingredients/{ingredient}", ingredient);
                break;
            case "witch_cooking" when chance <= 0.3:
                PlayStatus("cooking");
                break;
            default:
                new PlayGreetingVoiceAction("witch/greetings", "witch").Execute();
                break;
        }
    }

    public static void PlayEnchanted() => PlayStatus("enchanted");

    public static void PlayStatus(string line) => Play("witch/status", line);

    private static void Play(string set, string line) => new PlayVoiceAction(set, line, variantCount: 0).Execute();
}
