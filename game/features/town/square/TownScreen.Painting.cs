using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the town, by day and by night.</summary>
public sealed partial class TownScreen
{
    private void Paint(Daytime time)
    {
        foreach (var part in Node.GetAllBelow<ITownPart>(hidden: true))
        {
            var picture = (Image)part;
            picture.Sprite = ContentManager.GetContent<TownSprites>()?.GetSprite(part.Part, time);
            picture.AsPainted();
        }
        _portal.SetPortalSprites(time);
        if (ContentManager.GetContent<TownAnimationSprites>() is not { } life) return;
        _redFlag.Show(life.Flag1);
        _yellowFlag.Show(life.Flag2);
        _smoke.Show(life.ChimneySmoke);
        _fire.Show(life.BlacksmithFire);
        _portal.Light.Show(life.Portal);
        _gems.Sprite = life.FloatingGems;
        _gems.AsPainted();
        bool isNight = time == Daytime.Night;
        _guards[0].Dress(life.Guard1IdleFrames, life.Guard1ReactionFrames);
        _guards[1].Dress(isNight ? life.Guard2IdleNightFrames : life.Guard2IdleDayFrames,
            isNight ? life.Guard2ReactionNightFrames : life.Guard2ReactionDayFrames);
        _guards[2].Dress(life.Guard3IdleFrames, life.Guard3ReactionFrames);
        _petFigures.Light = _guards[0].Color = _guards[2].Color = isNight ? NightTint : SKColors.White;
    }
}
