/*
 * Answers HTTPS requests on this machine with pages that a callback chooses, so that client code
 * can be tried over a real connection. The constructor starts listening at once. Listen accepts
 * clients, and Serve handles one request for each and closes the connection. A client must use
 * Host as the address and Trust as its chain policy, as nothing else vouches for the certificate.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace VantorGames.Road.Tests;

/// <summary>An HTTPS server on the loopback address, with a certificate that it has signed itself.</summary>
internal sealed class LoopbackServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one. It is known only after Start, which is why Host is
    /// read after that.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly X509Certificate2 _certificate = MakeCertificate();
    private readonly Func<Uri, Page> _answer;

    public LoopbackServer(Func<Uri, Page> answer)
    {
        _answer = answer;
        _listener.Start();
        Host = _listener.LocalEndpoint.ToString()!;
        _ = Task.Run(Listen);
    }

    /// <summary>With its port.</summary>
    public string Host { get; }

    /// <summary>Trusts this server and nobody else.</summary>
    public X509ChainPolicy Trust =>
        new() { TrustMode = X509ChainTrustMode.CustomRootTrust, CustomTrustStore = { _certificate }, RevocationMode = X509RevocationMode.NoCheck };

    public void Dispose()
    {
        _listener.Dispose();
        _certificate.Dispose();
    }

    private static X509Certificate2 MakeCertificate()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var names = new SubjectAlternativeNameBuilder();
        // The client compares the host it called with these names, and Host contains the bare
        // address.
        names.AddIpAddress(IPAddress.Loopback);
        names.AddDnsName("localhost");
        var request = new CertificateRequest("CN=Loopback", key, HashAlgorithmName.SHA256) { CertificateExtensions = { names.Build() } };
        using var signed = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        // Windows serves only keys that have been loaded.
        return X509CertificateLoader.LoadPkcs12(signed.Export(X509ContentType.Pkcs12), password: null);
    }

    private async Task Listen()
    {
        while (true) _ = Serve(await _listener.AcceptTcpClientAsync());
    }

    private async Task Serve(TcpClient client)
    {
        await using var stream = new SslStream(new NetworkStream(client.Client, ownsSocket: true));
        try
        {
            await stream.AuthenticateAsServerAsync(_certificate);
            using var reader = new StreamReader(stream, leaveOpen: true);
            if (await reader.ReadLineAsync() is not { } request) return;
            // Reads past the headers up to the blank line. A request body is not read.
            while (await reader.ReadLineAsync() is { Length: > 0 }) { }
            Page page;
            // The lock lets one request at a time into the callback, which therefore needs none of
            // its own. From "GET /a HTTP/1.1" the split takes "/a".
            lock (_listener) page = _answer(new Uri($"https://{Host}{request.Split(' ')[1]}"));
            // The length counts the bytes of the body, not its characters. Header may hold several
            // lines if they are parted by CR LF, without one at the end.
            string head = $"HTTP/1.1 {page.Status} \r\n{page.Header}\r\nConnection: close\r\nContent-Length: {page.Body.Length}\r\n\r\n";
            await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. page.Body]);
        }
        catch (Exception error) when (error is IOException or AuthenticationException)
        {
            // The client has hung up, as some tests want it to.
        }
    }
}

internal sealed record Page(byte[] Body, int Status = 200, string Header = "Server: Loopback")
{
    public static Page Of(string text) => new(Encoding.UTF8.GetBytes(text));
}
