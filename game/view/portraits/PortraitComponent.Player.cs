using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The honours that a player has round his face.</summary>
public partial class PortraitComponent
{
    private PlayerSpecialFlags _specialFlags;

    /// <summary>The screen that the portrait belongs to.</summary>
    public ScreenType ParentScreenType { get; set; }

    public void SetPlayer(Player? player, ScreenType parentScreen)
    {
        ParentScreenType = parentScreen;
        Character = player?.Character;
        SetFrameAndBg(player);
    }

    public void SetFrameAndBg(Player? player)
    {
        ShowGoldFrame = player?.ShowGoldFrame == true;
        SetBackground(player);
    }

    /// <summary>For somebody of whom only the number is known. What the server tells later is shown when it comes.</summary>
    public void TrySetFrameAndBgAsync(GameModel gameModel, long playerID, bool useUpToDatePlayerData) =>
        SetFrameAndBg(gameModel.Players.TryGetPlayer(playerID, SetFrameAndBg, out var player, dontShowErrors: true,
            useUpToDatePlayerData: useUpToDatePlayerData)
            ? player : null);

    /// <summary>The ground that the guild won in a tournament; others have that of their class.</summary>
    public void SetBackground(Player? player)
    {
        _specialFlags = player?.SpecialFlags ?? PlayerSpecialFlags.None;
        DisableSpecialBackground();
        if (!PortraitBgSprites.HasSpecial((int)_specialFlags)) return;
        SetSpecialBackground(_specialFlags);
        // Somebody else may be shown by the time it arrives.
        ContentManager.LoadContent(PortraitBgSprites.Identifier, () => SetSpecialBackground(_specialFlags));
    }

    public void SetSpecialBackground(PlayerSpecialFlags flags)
    {
        if (!IsGone) _prizeGround.Sprite = ContentManager.GetContent<PortraitBgSprites>(PortraitBgSprites.Identifier)?.GetFromFlags((int)flags);
    }

    public void DisableSpecialBackground() => _prizeGround.Sprite = null;
}
