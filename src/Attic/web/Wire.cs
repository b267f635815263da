using System.Net.Http.Headers;
using Engine;

namespace vettle;

/// <summary>What came back: the text of a good answer, or else what went wrong.</summary>
readonly record struct Reply(bool IsGood, string Text);

/// <summary>
/// The only way out of this machine. Addresses are settings that nobody has filled in, and without one nothing leaves it. Whatever does is
/// encrypted, unless it stays on the machine.
/// </summary>
static class Wire
{
    const int MostBytes = 1 << 20;
    const int TIME_OUT = 10000;                 // ms, unless the setting says otherwise

    public const string Form = "application/x-www-form-urlencoded";

    /// <summary>Made beside the main thread, by the first request. A proxy would read what is plain, and another address might be.</summary>
    static readonly Lazy<System.Net.Http.HttpClient> client = new(static () =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = false, MaxConnectionsPerServer = 20 })
        {
            Timeout = Timeout.InfiniteTimeSpan,
            MaxResponseContentBufferSize = MostBytes,
        });

    /// <summary>Milliseconds after which a silent server counts as gone.</summary>
    public static int Patience => Settings.GetInt("WEB_TIMEOUT", TIME_OUT);

    /// <summary>A path of the server that a setting names; nothing while it is empty.</summary>
    public static string At(string setting, string path) => Settings.GetText(setting) is { Length: > 0 } server ? server.TrimEnd('/') + path : "";

    /// <summary>Names and values for an address, whatever the values hold.</summary>
    public static string Query(params ReadOnlySpan<(string Name, object Value)> pairs)
    {
        string query = "";
        foreach (var (name, value) in pairs) query += $"{(query == "" ? "" : "&")}{name}={Uri.EscapeDataString($"{value}")}";
        return query;
    }

    /// <summary>An address as the log may show it: what stands behind the path tells who the player is.</summary>
    public static string Bare(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Host + uri.AbsolutePath : "no address";

    /// <summary>Asks beside the main thread. It never throws.</summary>
    public static Task<Reply> Ask(System.Net.Http.HttpMethod how, string address, int patience, string? body = null, string type = "text/plain")
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri)) return Task.FromResult(new Reply(false, "there is no address"));
        bool isSafe = uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback;
        return isSafe ? Task.Run(Send) : Task.FromResult(new Reply(false, "it would go out unencrypted"));

        async Task<Reply> Send()
        {
            try
            {
                using var request = new HttpRequestMessage(how, uri);
                if (body != null) request.Content = new StringContent(body, new MediaTypeHeaderValue(type, "utf-8"));
                using var end = new CancellationTokenSource(patience);
                using var answer = await client.Value.SendAsync(request, end.Token);
                return answer.IsSuccessStatusCode ? new(true, await answer.Content.ReadAsStringAsync(end.Token)) : new(false, $"status {(int)answer.StatusCode}");
            }
            catch (OperationCanceledException) { return new(false, "no answer came"); }
            catch (Exception e) when (e is HttpRequestException or IOException or InvalidOperationException) { return new(false, e.Message); }
        }
    }
}
