using System.Globalization;
using Engine;

namespace vettle;

// What the service didn't take waits in two queues, which outlive the run. Each is a text with a line for each thing, the oldest first.
public static partial class GMS
{
    public const string RESEND_EVTS_KEY = "RESEND_EVTS_KEY", ADUNIT_IMPS_KEY = "ADUNIT_IMPS";

    public static void LogEvent(int evtCode, string evtData, Action<bool>? Respond = null) => LogEvent(Utils.timestamp, evtCode, evtData, Respond);

    /// <summary>Sends an event, or keeps it for later. The callback hears whether it was taken.</summary>
    public static void LogEvent(int timestamp, int evtCode, string evtData, Action<bool>? Respond) => LogEvent(NewEvent(timestamp, evtCode, evtData), Respond);

    public static void LogEvent(GMSEvent evt, Action<bool>? Respond)
    {
        string query = Wire.Query(("id", evt.uid), ("ad", evt.ad_id), ("pf", evt.pf), ("ab", evt.abtest_id), ("gv", evt.game_ver),
            ("ec", evt.evt_code), ("ed", evt.evt_data), ("ts", evt.addtime), ("gm", evt.gms_ver));
        if (Wire.At(Service, "/gms2?" + query) is not { Length: > 0 } address)
        {
            Respond?.Invoke(false);
            return;
        }
        HttpClient.Get(address, reply =>
        {
            if (reply != "OK") PushResendEvt(evt);
            Respond?.Invoke(reply == "OK");
        });
    }

    /// <summary>Sends the oldest event that waits. If it is refused again, it goes to the end.</summary>
    public static void ResendEvent()
    {
        if (Settings.GetText(Service) != "" && TryPopResendEvt(out var evt)) LogEvent(evt, null);
    }

    /// <summary>The same for what has been shown, whose lines are queries already.</summary>
    public static void ReportAdImp()
    {
        if (Settings.GetText(Service) == "" || !TryPopLine(ADUNIT_IMPS_KEY, out string line)) return;
        HttpClient.Get(Wire.At(Service, "/swadimp?" + line), reply =>
        {
            if (!reply.Trim().Equals("OK", StringComparison.OrdinalIgnoreCase)) PushLine(ADUNIT_IMPS_KEY, line);
        });
    }

    static GMSEvent NewEvent(int time, int code, string data) =>
        new(UID, ADID, (int)Environment.OSVersion.Platform, ABTestId, App.Version, code, data, time, GMS_VER);

    // ---------------------------------------------------------------- the queues

    public static void PushResendEvt(GMSEvent evt) => PushLine(RESEND_EVTS_KEY, $"{evt.addtime}&{evt.evt_code}&{Uri.EscapeDataString(evt.evt_data)}");

    /// <summary>Lines that make no sense are dropped on the way.</summary>
    public static bool TryPopResendEvt(out GMSEvent evt)
    {
        while (TryPopLine(RESEND_EVTS_KEY, out string line))
            if (line.Split('&') is [var time, var code, var data] && int.TryParse(time, CultureInfo.InvariantCulture, out int at) && int.TryParse(code, CultureInfo.InvariantCulture, out int number))
            {
                evt = NewEvent(at, number, Uri.UnescapeDataString(data));
                return true;
            }
        evt = default;
        return false;
    }

    /// <summary>A line feed within the line would make two of it.</summary>
    public static void PushLine(string key, string line) => Settings.Set(key, $"{Settings.GetText(key)}\n{line.ReplaceLineEndings("%0A")}");

    public static bool TryPopLine(string key, out string line)
    {
        string[] lines = Settings.GetText(key).Trim().Split('\n', 2);
        line = lines[0];
        if (line != "") Settings.Set(key, lines.Length > 1 ? lines[1] : "");
        return line != "";
    }
}
