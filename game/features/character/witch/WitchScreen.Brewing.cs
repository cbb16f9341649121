/*
 * Runs the brewing as timers instead of a coroutine. OnStartBrew sends the request and, on
 * success, sets the brewing time and the potion; UpdateBrewing must run each frame to count down,
 * colour and heat the bubbles. When the time is up ShowPotion presents the potion, releases the
 * held messages and starts the cooling, after which ResetBrewing restores the default material.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Ten fruits make a potion. What it brings is held back until the cauldron has shown it.</summary>
public sealed partial class WitchScreen
{
    private const float MaxBrewTime = 1.5f, MaxCoolDownTime = 1;


    private readonly Material _bubbleMaterial = new("brew", Effects.Bubbles);
    private SKColorF _bubbleColor;
    private float _brewTime, _coolDownTime;
    /// <summary>
    /// None means that no potion is waiting to be shown; this, and not the timer, keeps ShowPotion
    /// from running twice.
    /// </summary>
    private PetType _potionType = PetType.None;

    private void OnStartBrew(PetType fruit)
    {
        // Whoever has more fruits at hand need not wait until the cauldron has shown the potion before.
        if (!IsAsking && _potionType != PetType.None) ShowPotion(_potionType);
        Ask(new PlayerWitchBrewPotionRequest(fruit), response =>
        {
            // Ends a cooling that still runs. Otherwise its end would call ResetBrewing in the
            // middle of the new brew and set the brewing time to 0.
            ResetBrewing();
            if (!response.Success) return;
            SoundPlayer.LoadAndPlay(SoundPaths.Cauldron, SoundType.Effect);
            (_brewTime, _potionType) = (MaxBrewTime, fruit);
        }, PostponedResponses.Numbers);
    }

    private void ResetBrewing()
    {
        (_brewTime, _coolDownTime, _bubbleColor) = (0, 0, SKColors.White);
        _bubbles.Material = MaterialProvider.DefaultUI;
    }

    private void UpdateBrewing()
    {
        if (_coolDownTime > 0)
        {
            _coolDownTime -= Clock.SmoothDelta;
            // The timer may fall below 0 in the last frame; Smooth clamps the share, so the heat
            // never turns negative.
            float cooled = Smooth(1 - _coolDownTime / MaxCoolDownTime);
            BlendBubbles(SKColors.White, cooled);
            Boil(1 - cooled);
            if (_coolDownTime <= 0) ResetBrewing();
        }
        if (_brewTime > 0)
        {
            _brewTime -= Clock.SmoothDelta;
            UpdateBubbleColor((float)(Clock.GameTime % MaxBrewTime / MaxBrewTime), _potionType);
            Boil(Smooth(1 - _brewTime / MaxBrewTime));
        }
        if (_brewTime <= 0 && _potionType != PetType.None) ShowPotion(_potionType);
    }

    /// <param name="time">From 0 to 1, once through the colours of the fruit.</param>
    private void UpdateBubbleColor(float time, PetType fruit)
    {
        var colors = GetFruitColors(fruit);
        // With three colours, time 0.5 gives place 1.5: colour 1, blended in by half. Time 1 gives
        // place 3, which the Min below turns into the last index, 2.
        float place = Math.Clamp(time, 0, 1) * colors.Length;
        BlendBubbles(colors[Math.Min((int)place, colors.Length - 1)], place % 1);
    }

    private void BlendBubbles(SKColorF to, float share)
    {
        // Starts from the colour reached so far and stores the result, so repeated calls creep
        // towards the target; share is a part of the remaining way.
        var from = _bubbleColor;
        _bubbleColor = new(float.Lerp(from.Red, to.Red, share), float.Lerp(from.Green, to.Green, share), float.Lerp(from.Blue, to.Blue, share));
    }

    private void Boil(float heat) =>
        _bubbles.Material = _bubbleMaterial.Set("_Color", _bubbleColor).Set("_EffectAmount", heat).Set("_BrightnessAmount", 1 + 2 * heat);

    private void ShowPotion(PetType fruit)
    {
        var potion = new ItemIdentifier(ItemType.Potion, Cauldron.Potions[(int)fruit]);
        ItemSprites.LoadItem(sprite => FloatingTextManager.Create(_bubbles, sprite), potion);
        SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect);
        (_brewTime, _potionType, _coolDownTime) = (0, PetType.None, MaxCoolDownTime);
        ReleaseMessages();
    }

    private static float Smooth(float share)
    {
        float x = Math.Clamp(share, 0, 1);
        // Eases in and out: 0.25 becomes 0.156, 0.5 stays 0.5, and the ends stay 0 and 1.
        return x * x * (3 - 2 * x);
    }
}
