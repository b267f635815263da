using System.Text.Encodings.Web;
using System.Text.Json;
using Engine;

namespace vettle;

/// <summary>What is told of a device that logs in, or is still there.</summary>
public sealed record QVSEventLoginEntity(string name, string uid, string uid_field, string app_name, string phone_platform, string version, int created);

/// <summary>Tells a service that somebody plays. What fails is lost.</summary>
public static class QVSEvent
{
    const string PHONE_PLATFORM = "android";            // the only kind that the service knows

    static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The setting that names the server.</summary>
    public const string Service = "EVENT_SERVER";

    public static void LogLogin() => Report(New("login"));
    public static void LogTickEvent() => Report(New("tick"));

    public static string Evt2Json(object evt) => JsonSerializer.Serialize(new { @event = evt }, plain);

    public static void Report(object evt)
    {
        if (Wire.At(Service, "/event/") is { Length: > 0 } address) HttpClient.PostJson(address, Evt2Json(evt), static reply =>
        {
            if (reply == "1") Log.Info("QVSEvent Report success");
            else Log.Error($"QVSEvent Report error: {reply}");
        });
    }

    static QVSEventLoginEntity New(string name) => new(name, GMS.UID, "cuid", "Plinkfield", PHONE_PLATFORM, App.Version, Utils.timestamp);
}
