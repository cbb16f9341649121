/*
 * Composes the two changing texts of the panel in one shared StringBuilder. While the panel is
 * active and no resource history is shown, Frame calls WriteDebugInfo and then WriteScreenInfo.
 * Each appends its parts through the helpers and ends with Flush, which hands the result to a
 * paragraph and empties the builder. A writer relies on finding the builder empty, so one that
 * returns without Flush would leak its text into the next.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>What the panel tells of loading, requests and screens.</summary>
public sealed partial class DebugPanel
{
    private readonly StringBuilder _sb = new();

    /// <summary>
    /// Keeps numbers alike under any culture of the machine, with a point in an age such as 1.50s.
    /// </summary>
    private static CultureInfo Plain => CultureInfo.InvariantCulture;

    private void WriteDebugInfo()
    {
        _sb.Append(Plain, $"Loaded: Bundles: {AssetBundleManager.LoadedAssetBundles.Count}, Cached Items: {ItemSprites.CachedItemCount}\n");
        foreach (var (bundle, error) in AssetBundleManager.DownloadingErrors) _sb.Append(Plain, $"DL ERROR: {bundle} - {error}\n");
        AppendList("\n### Bundle DLs ###", AssetBundleManager.DownloadingBundles);
        AppendList("### Full Asset Load Ops ###",
            AssetBundleManager.InProgressOperations.OfType<AssetBundleLoadAssetOperationFull>().Select(Describe));
        // The query is lazy and runs once for each of the two lists below, which split the same
        // entries by IsDownloading. Entries with a count of zero appear in neither.
        var waiting = ItemSprites.WaitingCounts.Where(static entry => entry.Count > 0);
        AppendList("\n### Req. Item Bundles (DL pending) ###", waiting.Where(static entry => entry.IsDownloading).Select(Describe));
        AppendList("\n### Item load actions ###", waiting.Where(static entry => !entry.IsDownloading).Select(Describe));
        _sb.Append(Plain, $"\nWebRequests: {ARequest.RequestCount}");
        foreach (var request in ARequest.Requests) _sb.Append('\n').Append(request.GetDebugString());
        Flush(_debugInfoText);
    }

    private void WriteScreenInfo()
    {
        var screens = ScreenManager.Instance;
        // Without a ScreenManager the three lines are still written, each with a dash.
        AppendScreenLine("Prev. Scr.: ", screens?.PreviousScreen);
        AppendScreenLine("Cur. Scr.: ", screens?.CurrentScreen);
        AppendScreenLine("Dialog: ", screens?.CurrentDialog);
        // Without a game model nothing is said of postponed messages; the green line means that a
        // model exists and its list is empty.
        if (GameModel?.PostponedResponses.PostponedMessageTypes is { } types)
        {
            _sb.Append(types.Count == 0 ? "No Postponed Messages!".MakeGreen() : "Postponed Messages:");
            foreach (string type in types) _sb.Append('\n').Append(type.MakeRed());
        }
        Flush(_screenInfoText);
    }

    private static string Describe(AssetBundleLoadAssetOperationFull load) =>
        string.Create(Plain, $"{load}{(load.Target is Component { Node.Name: { Length: > 0 } name } ? $" -> {name}" : "")} {load.Age:F2}s");

    private static string Describe((string Bundle, int Count, bool IsDownloading) entry) => $"{entry.Bundle} -> {entry.Count}";

    /// <summary>Nothing, not even the heading, without lines.</summary>
    private void AppendList(string heading, IEnumerable<string> lines)
    {
        // The heading goes out with the first line, so a lazy sequence is walked only once and
        // needs no count beforehand.
        foreach (var (index, line) in lines.Index())
        {
            if (index == 0) _sb.Append(heading).Append('\n');
            _sb.Append(line).Append('\n');
        }
    }

    /// <summary>
    /// A screen A with the subscreens B and C gives "Cur. Scr.: A: &gt; B &gt; C", colours aside.
    /// </summary>
    private void AppendScreenLine(string label, AScreen? screen)
    {
        _sb.Append(label);
        if (screen == null) _sb.Append(" - ");
        else
        {
            AppendScreen(screen);
            if (screen.HasSubscreens) _sb.Append(':');
            foreach (var pane in screen.Subscreens)
            {
                _sb.Append(" > ");
                AppendScreen(pane);
            }
        }
        _sb.Append('\n');
    }

    /// <summary>
    /// Colour tells visibility and the suffix tells loading, independently: a visible screen that
    /// is not loaded has a green name and a red -X.
    /// </summary>
    private void AppendScreen(AScreen screen)
    {
        string name = screen.Type.ToString();
        _sb.Append(screen.Visible ? name.MakeGreen() : name.MakeRed());
        if (!screen.IsLoaded) _sb.Append("-X".MakeRed());
    }

    /// <summary>
    /// Comparing first avoids a new string and an assignment when the text is unchanged. The
    /// builder is cleared in either case, for the next writer.
    /// </summary>
    private void Flush(Paragraph text)
    {
        if (!_sb.Equals(text.Text.AsSpan())) text.Text = _sb.ToString();
        _sb.Clear();
    }
}
