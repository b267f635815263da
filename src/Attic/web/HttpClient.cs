using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace vettle;

/// <summary>An answer in JSON; 0 says that all went well.</summary>
public readonly record struct HttpResponse<T>([property: JsonRequired] int ecode, T data);

/// <summary>Asks servers while the game goes on. Answers arrive on the main thread, in a later step.</summary>
public static class HttpClient
{
    /// <summary>The callback gets the answer, or else what went wrong.</summary>
    public static void Get(string url, Action<string> callback) => Ask("HttpClient", System.Net.Http.HttpMethod.Get, url, reply => callback(reply.Text));

    /// <summary>Sends something as the field "data" of a form.</summary>
    public static void Post(string url, object data, Action<string> callback) =>
        Ask("HttpClient", System.Net.Http.HttpMethod.Post, url, reply => callback(reply.Text), Wire.Query(("data", JsonSerializer.Serialize(data))), Wire.Form);

    /// <summary>The same two for an answer in JSON: its code, what it says when that isn't 0, and else what it brings. The code is -1 when it is none.</summary>
    public static void Get<T>(string url, Action<int, string, T?> callback) => Get(url, json => OnJsonRespond(json, callback));
    public static void Post<T>(string url, object data, Action<int, string, T?> callback) => Post(url, data, json => OnJsonRespond(json, callback));

    /// <summary>Puts a text there. When that fails, only the log says so.</summary>
    public static void PostJson(string uri, string data, Action<string> callback) => Ask("HttpClient PostJson", System.Net.Http.HttpMethod.Put, uri, reply =>
    {
        if (reply.IsGood) callback(reply.Text);
    }, data);

    static void Ask(string who, System.Net.Http.HttpMethod how, string url, Action<Reply> told, string? body = null, string type = "text/plain")
    {
        var asked = Wire.Ask(how, url, Wire.Patience, body, type);
        Game.WaitCallUntil(() => asked.IsCompleted, () =>
        {
            if (!asked.Result.IsGood && url != "") Log.Error($"{who} Error: {asked.Result.Text} by {Wire.Bare(url)}");
            told(asked.Result);
        });
    }

    static void OnJsonRespond<T>(string json, Action<int, string, T?> callback)
    {
        var (code, text, value) = (-1, json, default(T));
        try
        {
            var answer = JsonSerializer.Deserialize<HttpResponse<JsonElement>>(json);
            (code, text) = (answer.ecode, $"{answer.data}");
            if (code == 0) (value, text) = (answer.data.Deserialize<T>(), "");
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException) { }
        callback(code, text, value);
    }
}
