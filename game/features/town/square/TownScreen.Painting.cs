/*
 * Gives the parts of the town their pictures and colours for the current time of day, and shows
 * snow or fog. SetSprites goes over the painted parts and the portal, tints what has no night
 * picture, and passes the moving things to SetAnimations if their content is there. ShowWeather
 * sets snow by the season and fog by the tavern's event. Pennants and fog are loaded on demand and
 * arrive in a callback, so they may appear later than the rest.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the town, by day and by night and in every weather.</summary>
public sealed partial class TownScreen
{
    private bool IsNight => CurrentDaytime == Daytime.Night;

    private void SetSprites()
    {
        // Hidden parts are included, so that they have the right picture as soon as they are
        // shown.
        foreach (var part in Node.GetAllBelow<ITownPart>(hidden: true))
        {
            var picture = (Image)part;
            picture.Sprite = ContentManager.GetContent<TownSprites>()?.GetSprite(part.Part, CurrentDaytime);
            picture.AsPainted();
        }
        _portal.SetPortalSprites(CurrentDaytime);
        _nightOverlay.Shown = IsNight || SeasonHelper.IsWinter;
        // The second guard is left out, because he has night frames of his own in SetAnimations
        // and would be darkened twice.
        _petFigures.Light = _guards[0].Color = _guards[2].Color = _redFlag.Color = _yellowFlag.Color = _smoke.Color =
            IsNight ? Moonlight.OnThings : SKColors.White;
        _fogOverlay.Color = IsNight ? Moonlight.OnFog : SKColors.White;
        if (ContentManager.GetContent<TownAnimationSprites>() is { } life) SetAnimations(life);
        _speedServerOverlay.Shown = GameModel.Server.IsSpeed;
        if (!GameModel.Server.IsSpeed) return;
        var pennants = ContentIdentifierHelper.SpeedServerTownOverlay(IsNight);
        ContentManager.LoadContent(pennants, () =>
        {
            // If the content is missing, the last picture stays.
            _speedServerOverlay.Sprite = ContentManager.GetContent<Sprite>(pennants) ?? _speedServerOverlay.Sprite;
            _speedServerOverlay.AsPainted();
        });
    }

    private void SetAnimations(TownAnimationSprites life)
    {
        _redFlag.Show(life.Flag1);
        _yellowFlag.Show(life.Flag2);
        _smoke.Show(life.ChimneySmoke);
        _fire.Show(life.BlacksmithFire);
        _portal.Light.Show(ContentManager.GetContent<YellowPortalSprites>()?.YellowPortalFrameSprites ?? []);
        _guardFire.Show(life.GuardFire);
        (_gems.Sprite, _guardSdFireOverlay.Sprite) = (life.FloatingGems, life.GuardFire.At(0));
        _gems.AsPainted();
        _guardSdFireOverlay.AsPainted();
        (_guardFire.Shown, _guardSdFireOverlay.Shown) = (!ContentIdentifierHelper.UseSdGraphics, ContentIdentifierHelper.UseSdGraphics);
        _guards[0].Dress(life.Guard1IdleFrames, life.Guard1ReactionFrames);
        // Day and night are different arrays, so Dress starts him anew when the time of day
        // changes.
        _guards[1].Dress(IsNight ? life.Guard2IdleNightFrames : life.Guard2IdleDayFrames,
            IsNight ? life.Guard2ReactionNightFrames : life.Guard2ReactionDayFrames);
        _guards[2].Dress(life.Guard3IdleFrames, life.Guard3ReactionFrames);
    }

    private void ShowWeather()
    {
        _snow.Shown = SeasonHelper.IsWinter;
        bool isFoggy = GameModel.Tavern.SpecialEvent is SpecialEvent.Halloween or SpecialEvent.LaborDay;
        _fogOverlay.Shown = isFoggy;
        var fog = FortressContentHelper.Fog;
        // The picture is fetched only when there is fog to show.
        if (isFoggy) ContentManager.LoadContent(fog, () => _fogOverlay.Sprite = ContentManager.GetContent<Sprite>(fog));
    }
}
