using System.Text.Json;
using Engine;
using QV.Data;
using vettle;

namespace QV.Network;

/// <summary>Something that a server of the form protocol shall do, by its number.</summary>
public sealed class HttpRequest(int no, int swVersion, string platform, string urladd = "")
{
    string data = "";

    public int Act => no;

    /// <summary>Where it goes; when nothing, to the server that the settings name.</summary>
    public string Url { get; } = urladd;

    /// <summary>The record goes along as JSON.</summary>
    public void appendPara(object reqParam) => data = $"[{JsonSerializer.Serialize(reqParam)}]";

    /// <summary>All that is sent, with a sum by which the server sees that it is whole.</summary>
    public string toJson(HttpData_Completeness? httpDataComm)
    {
        int number = httpDataComm?.getHttpRequestNo(this) ?? 1;
        string crc = Utils.Md5($"{Act}&{swVersion}&{data}&{number}&{platform}");
        return Wire.Query(("act", Act), ("no", number), ("v", swVersion), ("crc", crc), ("upf", platform), ("rv", 1), ("cache", 0), ("data", data));
    }
}

/// <summary>Sends such requests, and tries each a second time.</summary>
public static class HttpClient
{
    const int RETRY_TIMES = 2, MAX_URL_LENGTH = 1024;
    const int Pause = 500;

    /// <summary>The setting that names the server.</summary>
    public const string USER_CENTER = "USER_CENTER";

    /// <summary>Where requests without an address go: there, unless another server has taken over.</summary>
    public static string BaseUrl
    {
        get => field is { Length: > 0 } other ? other : Settings.GetText(USER_CENTER);
        set;
    } = "";

    public static void RevertToUserCenter() => BaseUrl = "";
    public static bool IsStillInUserCenterMode() => BaseUrl == Settings.GetText(USER_CENTER);

    /// <summary>The answer, or none.</summary>
    public static Task<string?> doRequest(HttpRequest req, HttpData_Completeness? httpDataCom) =>
        doRequest(req.toJson(httpDataCom), req.Url != "" ? req.Url : BaseUrl);

    /// <summary>What is short goes into the address, and the rest into a form.</summary>
    public static async Task<string?> doRequest(string param, string hostAddress)
    {
        if (hostAddress == "") return null;
        bool isShort = param.Length <= MAX_URL_LENGTH;
        string address = isShort ? $"{hostAddress}{(hostAddress.Contains('?') ? '&' : '?')}{param}" : hostAddress;
        int patience = Wire.Patience;
        for (int attempt = 1; ; attempt++)
        {
            var reply = await Wire.Ask(HttpMethod.Post, address, patience, isShort ? null : param, Wire.Form).ConfigureAwait(false);
            if (reply.IsGood) return reply.Text;
            if (attempt == RETRY_TIMES) return null;
            await Task.Delay(Pause).ConfigureAwait(false);
        }
    }
}

public sealed record HttpDataNoElement(int no, int act);

/// <summary>Counts the requests of each action, from one run to the next, so that the server notices one that is missing.</summary>
public sealed class HttpData_Completeness
{
    const int MAX_NO = 9999;

    sealed record HttpData_No(HttpDataNoElement[] httpNo);

    readonly SafeFile file = new(DeviceInfo.PersisitFullPath("htn.bin"));
    readonly Dictionary<int, int> HttpDataNo = [];

    public HttpData_Completeness()
    {
        var read = file.Read(LocalIOManager.Read<HttpData_No>, static bytes => JsonSerializer.Deserialize<HttpData_No>(bytes)!);        // earlier versions wrote it plainly
        foreach (var element in read?.httpNo ?? []) HttpDataNo[element.act] = element.no;
    }

    public int getHttpRequestNo(HttpRequest request) => HttpDataNo.GetValueOrDefault(request.Act, 1);

    /// <summary>The request has arrived: the next one of its action has another number.</summary>
    public void incHttpRequestNo(HttpRequest request)
    {
        HttpDataNo[request.Act] = (getHttpRequestNo(request) + 1) % MAX_NO;
        file.Write(LocalIOManager.Write(new HttpData_No([.. HttpDataNo.Select(static n => new HttpDataNoElement(n.Value, n.Key))])));
    }
}
