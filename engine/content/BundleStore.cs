using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace VantorGames.Engine.Content;

/// <summary>Brings bundles: from the disk when the same content has been here before, else over the web.</summary>
/// <param name="folder">Where bundles are kept; without one, each start brings them anew.</param>
public sealed class BundleStore(IAssetSource source, IWebTransport web, string? folder = null)
{
    /// <param name="hash">Of the wanted content; 0 always asks the web.</param>
    /// <param name="ended">Runs when the content is there or cannot be had.</param>
    public BundleDownload Fetch(string bundle, Uri address, UInt128 hash, Action ended)
    {
        var download = new BundleDownload(ended);
        if (address.Scheme is "file" or "jar")
        {
            // What ships with the program is made by the program.
            GameLoop.Current.Await(Task.Run(() => ReadIncluded(bundle, address)), content => download.End(WebReply.Answer(content.Result)));
            return download;
        }
        if (folder == null || hash == 0)
        {
            Ask();
            return download;
        }
        GameLoop.Current.Await(Task.Run(() => Read(bundle, hash)), kept =>
        {
            if (kept.Result == null) Ask();
            else download.End(WebReply.Answer(kept.Result));
        });
        return download;

        void Ask() => download.Call = web.Send(new WebRequest(address), reply =>
        {
            download.End(reply);
            if (folder != null && reply.Outcome == WebOutcome.Answered && hash == HashOf(reply.Body))
                GameLoop.Current.Await(Task.Run(() => WholeFile.TryWrite(FileOf(bundle, hash), reply.Body, waitForDisk: false)), written =>
                {
                    // Another program may have been keeping it at the same moment. If not, it is fetched again.
                    if (written.Result is { } error) Log.Info($"The bundle {bundle} is not kept: {error.Message}");
                });
        });
    }

    /// <summary>Nothing when the content is not that of a bundle.</summary>
    public Bundle? Open(string bundle, byte[] content) => Bundle.Open(bundle, content, source);

    /// <summary>Deletes every version of a bundle that is kept.</summary>
    public void Forget(string bundle)
    {
        if (folder == null || !Directory.Exists(FolderOf(bundle))) return;
        try
        {
            Directory.Delete(FolderOf(bundle), recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Bundle {bundle} stays on the disk: {error.Message}");
        }
    }

    /// <summary>Deletes all that is kept; false when some of it stays.</summary>
    public bool Clear()
    {
        try
        {
            if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public static UInt128 HashOf(ReadOnlySpan<byte> content) => BinaryPrimitives.ReadUInt128BigEndian(SHA256.HashData(content));

    // Names come from outside and must not choose a path.
    private string FolderOf(string bundle) => Path.Combine(folder!, $"{HashOf(Encoding.UTF8.GetBytes(bundle)):x32}");

    private string FileOf(string bundle, UInt128 hash) => Path.Combine(FolderOf(bundle), $"{hash:x32}");

    // Only the address of the manifest carries the time.
    private byte[] ReadIncluded(string bundle, Uri address) =>
        address.Query.StartsWith("?t", StringComparison.Ordinal) ? AssetHost.ManifestOf(source) : AssetHost.ContentOf(source, bundle);

    private byte[]? Read(string bundle, UInt128 hash)
    {
        try
        {
            byte[] content = File.ReadAllBytes(FileOf(bundle, hash));
            return HashOf(content) == hash ? content : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}

/// <summary>The content of a bundle on its way.</summary>
public sealed class BundleDownload(Action ended)
{
    private WebReply? _reply;

    public bool IsDone => _reply != null;
    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : Call?.Progress ?? 0;
    /// <summary>Empty when it came.</summary>
    public string Error => _reply?.Error ?? "";
    /// <summary>The server has no such bundle, so there is no use in asking again.</summary>
    public bool IsMissing => _reply?.Status == 404;
    public byte[] Content => _reply?.Body ?? [];

    internal IWebCall? Call { get; set; }

    internal void End(WebReply reply)
    {
        _reply = reply;
        ended();
    }
}
