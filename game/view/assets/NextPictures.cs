using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What the player will probably see next is painted while he looks at what is there.</summary>
public static class NextPictures
{
    /// <summary>Begins when all that the screen shows is there, and not at all when that is left before.</summary>
    public static void Behind(AScreen screen, Action paint)
    {
        screen.Run(WaitForScreen());

        IEnumerator<Wait> WaitForScreen()
        {
            yield return Wait.EndOfFrame;
            yield return Wait.Until(static () => !GameLoop.Current.Presenter.IsWaiting);
            paint();
        }
    }

    /// <summary>A set that was loaded long ago may have given its pixels back since.</summary>
    public static void Paint<T>(ContentIdentifier identifier, Func<T, IEnumerable<Sprite>> pictures) where T : class =>
        ContentManager.LoadContent(identifier, () =>
        {
            foreach (var picture in ContentManager.GetContent<T>(identifier) is { } set ? pictures(set) : []) picture.Texture.Prepare();
        });
}
