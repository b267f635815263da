/*
 * Plays a web server on this machine's loopback address and checks what the clients send to it and
 * what they make of its answers. The constructor opens a fresh storage folder, starts the
 * listener, lets Serve accept connections in the background and points the services' settings at
 * it. A test puts its answers into a dictionary by path, calls a client and then waits with Until,
 * which steps the world between two looks at the condition. Answer notes each request before it
 * replies, so a test can compare both sides: the result in the program and the lines that were
 * heard.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using vettle;
using Xunit;
using Form = QV.Network;

namespace Unit;

/// <summary>The clients of the web, and a server on this machine that answers as it is told.</summary>
public sealed class WebTests : FreshWorld
{
    /// <summary>
    /// Silence is never sent: it tells Answer to leave the connection open without a byte. Broken
    /// promises 99 bytes and delivers two before the connection closes, while Error is a complete
    /// answer with a bad status, whose body "OK" must not count.
    /// </summary>
    const string Silence = "silence", Broken = "HTTP/1.1 200 OK\r\nContent-Length: 99\r\n\r\nOK", Error = "HTTP/1.1 500 No\r\nContent-Length: 2\r\n\r\nOK";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Port 0 lets the system pick a free port, which is known only once the listener has started.
    /// </summary>
    readonly TcpListener server = new(IPAddress.Loopback, 0);
    readonly List<string> heard = [];                           // a request's first line and its body
    readonly Dictionary<string, string> answers = [];           // by path
    /// <summary>
    /// Kept here so that their connections stay open until the test ends; a closed one would be an
    /// answer of a kind.
    /// </summary>
    readonly List<TcpClient> silent = [];

    string Address => $"http://{server.LocalEndpoint}";

    public WebTests()
    {
        Storage.Open(folder);
        // Has to come before Address is read below, or the settings would hold port 0.
        server.Start();
        _ = Serve();
        foreach (string name in new[] { GMS.Service, GMS.Geo1, GMS.Geo2, QVSEvent.Service, Form.HttpClient.USER_CENTER }) Settings.Set(name, Address);
        // The clients must give up on a silent server before the ten seconds of Until are over.
        Settings.Set("WEB_TIMEOUT", 300);
    }

    public override void Dispose()
    {
        // Stopping the listener makes the pending accept throw, which ends the loop in Serve.
        // Storage is closed before its folder is deleted.
        server.Stop();
        silent.ForEach(static s => s.Dispose());
        Storage.Close();
        base.Dispose();
        Directory.Delete(folder, true);
    }

    async Task Serve()
    {
        try
        {
            while (true) Answer(await server.AcceptTcpClientAsync());
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException) { }      // the test is over
    }

    /// <summary>
    /// Handles one request from start to end on the thread that accepted it, so the next connection
    /// waits until this one is read and answered.
    /// </summary>
    void Answer(TcpClient client)
    {
        var stream = client.GetStream();
        byte[] buffer = new byte[1 << 16];
        string text = "";
        while (!IsWhole(text)) text += Encoding.UTF8.GetString(buffer, 0, stream.Read(buffer));
        string[] parts = text.Split("\r\n\r\n", 2);
        // From "GET /gms2?id=7 HTTP/1.1" the line becomes "GET /gms2?id=7" and the path "/gms2";
        // the query is noted but doesn't choose the answer.
        string line = parts[0].Split(" HTTP")[0], path = line.Split(' ', '?')[1];
        lock (heard) heard.Add(parts[1] == "" ? line : $"{line} {parts[1]}");
        // A path without an answer gets a 404, so a test that sets nothing up has a server that
        // refuses.
        string answer = answers.GetValueOrDefault(path, "HTTP/1.1 404 None\r\nContent-Length: 0\r\n\r\n");
        if (answer == Silence)
        {
            silent.Add(client);
            return;
        }
        // Text that starts with "HTTP" goes out as it stands, so a test can write a whole reply,
        // even a wrong one. All else becomes the body of a 200, "nonsense" included, with its
        // length counted in bytes.
        stream.Write(Encoding.UTF8.GetBytes(answer.StartsWith("HTTP") ? answer : $"HTTP/1.1 200 OK\r\nContent-Length: {Encoding.UTF8.GetByteCount(answer)}\r\nConnection: close\r\n\r\n{answer}"));
        client.Dispose();

        static bool IsWhole(string text)
        {
            string[] parts = text.Split("\r\n\r\n", 2);
            int length = parts[0].IndexOf("Content-Length: ", StringComparison.Ordinal);
            // The 16 is the length of "Content-Length: ". Without that header a request is whole
            // at the blank line; with it, the body must have as many characters as the header has
            // bytes, which are the same number in ASCII.
            return parts.Length == 2 && (length < 0 || parts[1].Length >= int.Parse(parts[0][(length + 16)..].Split('\r')[0]));
        }
    }

    /// <summary>
    /// Tests first, so a condition that holds already costs no step. Otherwise it steps the world
    /// about once a millisecond and fails the test after ten seconds instead of hanging.
    /// </summary>
    static void Until(Func<bool> test)
    {
        for (var watch = Stopwatch.StartNew(); !test(); Thread.Sleep(1))
        {
            Assert.True(watch.Elapsed.TotalSeconds < 10, "nothing came");
            World.Step();
        }
    }

    /// <summary>
    /// Turns the callback into a return value: null means that no verdict has come yet.
    /// </summary>
    bool? Log(int code, string data)
    {
        bool? taken = null;
        GMS.LogEvent(1000, code, data, isIn => taken = isIn);
        Until(() => taken != null);
        return taken;
    }

    public static TheoryData<string, bool> Answers => new()
    {
        { "OK", true }, { "ok", false }, { "", false }, { Error, false }, { Silence, false }, { Broken, false },
        { "HTTP/1.1 302 Go\r\nLocation: /other\r\nContent-Length: 0\r\n\r\n", false }, { "nonsense\r\n", false },
    };

    /// <summary>
    /// Only the exact "OK" takes an event. The redirect leads to a path that would say "OK", but
    /// the event still counts as refused and just one request is heard, so redirects aren't
    /// followed.
    /// </summary>
    [Theory]
    [MemberData(nameof(Answers))]
    public void AnEventIsTakenOrWaitsInItsQueue(string answer, bool isTaken)
    {
        (answers["/gms2"], answers["/other"]) = (answer, "OK");
        Assert.Equal(isTaken, Log(7, "a&b=c\nd"));
        Assert.Contains("&ec=7&ed=a%26b%3Dc%0Ad&ts=1000&", Assert.Single(heard));
        // Opened again, the storage has to show what was really written, not what is in memory.
        Storage.Open(folder);                                   // the next start
        Assert.Equal(!isTaken, GMS.TryPopResendEvt(out var evt));
        if (!isTaken) Assert.Equal((1000, 7, "a&b=c\nd", GMS.UID), (evt.addtime, evt.evt_code, evt.evt_data, evt.uid));
        // An event comes out of the queue once; one that was taken never got in.
        Assert.False(GMS.TryPopResendEvt(out _));
    }

    [Fact]
    public void WhatWaitsGoesOutFromTheOldestOn()
    {
        // No answer is set for events here, so each gets a 404 and joins the queue.
        Log(1, "x");
        Log(2, "y");
        GMS.PushLine(GMS.RESEND_EVTS_KEY, "spoilt");
        Log(3, "z");
        Assert.StartsWith("\n1000&1&x\n", Settings.GetText(GMS.RESEND_EVTS_KEY));
        heard.Clear();
        for (int sent = 1; sent <= 4; sent++)
        {
            GMS.ResendEvent();                                  // refused again, it goes to the end
            // Each waiting event has two "&", so three of them split into seven pieces. Waiting
            // for seven means that the refused one is back in the queue before the next is sent.
            Until(() => heard.Count == sent && Settings.GetText(GMS.RESEND_EVTS_KEY).Split('&').Length == 7);
        }
        // The spoilt line between 2 and 3 is dropped without a request, and the fourth sending
        // starts over with 1.
        Assert.Equal(["1", "2", "3", "1"], heard.Select(static h => h.Split("&ec=")[1][..1]));

        GMS.PushLine(GMS.ADUNIT_IMPS_KEY, "unit=5");
        // This answer is taken in spite of its blanks and small letters, unlike the one for
        // events.
        answers["/swadimp"] = " ok ";
        GMS.ReportAdImp();
        Until(() => heard[^1] == "GET /swadimp?unit=5");
        Assert.Equal("", Settings.GetText(GMS.ADUNIT_IMPS_KEY));
    }

    [Theory]
    [InlineData("", "", "", "??", 3)]
    [InlineData("""{"status":"success","countryCode":"de"}""", """{"country":"Germany"}""", "<html>", "??", 3)]
    [InlineData("""{"status":"fail","countryCode":"DE"}""", "[]", " FR\n", "FR", 3)]
    [InlineData("""{"status":7}""", """{"country":"PT"}""", "FR", "PT", 2)]
    [InlineData("""{"status":"success","countryCode":"DE"}""", "", "", "DE", 1)]
    public void ACountryIsTwoCapitalLettersOrUnknown(string first, string second, string third, string country, int asked)
    {
        // A setting may have a path and a slash at its end: the request must go to "/two/json",
        // with no doubled slash.
        Settings.Set(GMS.Geo2, Address + "/two/");
        GMS.GeoUpdated = false;
        (answers["/json"], answers["/two/json"], answers["/geo.php"]) = (first, second, third);
        GMS.RequestGeo();
        // The number asked shows where the search stops: "PT" from the second server means that
        // the third is never asked, while "de", "Germany" and a failed status each lead on to the
        // next.
        Until(() => heard.Count == asked);
        // For an unknown country no event marks the end, so some more steps let the last answer
        // arrive.
        Steps(30);
        if (country != "??") Until(() => GMS.GeoUpdated);
        Assert.Equal((country, country != "??"), (GMS.Geo, GMS.GeoUpdated));
    }

    [Fact]
    public void WhoIsRefusedSignsUpAgainAndWaitsLongerEachTime()
    {
        answers["/signup.php"] = "no|later";
        GMS.Signup("a/b", "d4");
        // What follows the bar is stored even when the answer is "no".
        Until(() => Settings.GetText(GMS.ATTR_KEY) == "later");
        foreach (int seconds in new[] { 5, 10 })
        {
            // With the key gone, its return marks the moment of the next answer.
            Settings.Delete(GMS.ATTR_KEY);
            if (seconds == 10) answers["/signup.php"] = "ok|campaign7\n";
            int since = Time.Frame;
            Until(() => Settings.GetText(GMS.ATTR_KEY) != "");
            // Measured in the world's own time, frames times step: a little early is rounding, up
            // to three seconds late is the way to the server and back.
            Assert.InRange((Time.Frame - since) * Time.Step, seconds - .1f, seconds + 3);
        }
        Assert.Equal(("campaign7", true), (Settings.GetText(GMS.ATTR_KEY), GMS.SignupSuccess));
        Assert.All(heard, static h => Assert.Equal("GET /signup.php?adid=a%2Fb&andmd5=d4&taid=1&gameid=1", h));
    }

    [Theory]
    [InlineData("""{"ecode":0,"data":"abc"}""", 0, "", "abc")]
    [InlineData("""{"ecode":4,"data":{"why":1}}""", 4, """{"why":1}""", null)]
    [InlineData("""{"data":"abc"}""", -1, """{"data":"abc"}""", null)]
    [InlineData("null", -1, "null", null)]
    [InlineData(Silence, -1, "no answer came", null)]
    public void AnAnswerInJsonHasACode(string answer, int code, string text, string? data)
    {
        answers["/form"] = answer;
        (int, string, string?)? got = null;
        vettle.HttpClient.Post<string>(Address + "/form", new[] { "a=b" }, (code, text, data) => got = (code, text, data));
        Until(() => got != null && heard.Count > 0);
        // Code 0 hands over the data. With another code the text is the data as raw JSON; without
        // any code it is -1 and the whole answer, or a sentence if none came.
        Assert.Equal((code, text, data), got);
        // Unescaped, the body reads data=["a=b"]: the parameters travel as one JSON array.
        Assert.Equal(["POST /form data=%5B%22a%3Db%22%5D"], heard);
    }

    [Theory]
    [InlineData("1", "info: QVSEvent Report success")]
    [InlineData("1\n", "error: QVSEvent Report error: 1\n")]
    [InlineData(Silence, "error: HttpClient PostJson Error: no answer came by 127.0.0.1/event/")]
    [InlineData(Error, "error: HttpClient PostJson Error: status 500 by 127.0.0.1/event/")]
    [InlineData(Broken, "error: HttpClient PostJson Error: ")]
    public void ADeviceThatLogsInIsReported(string answer, string line)
    {
        answers["/event/"] = answer;
        List<string> said = [];
        void Hear(string kind, string text) => said.Add($"{kind}: {text}");
        Engine.Log.Written += Hear;
        try
        {
            QVSEvent.LogLogin();
            // Only a bare "1" is a success; even a newline behind it makes it an error.
            Until(() => said.Count > 0 && heard.Count > 0);           // a busy machine hears it later
        }
        finally { Engine.Log.Written -= Hear; }
        Assert.StartsWith(line, Assert.Single(said));
        // Three dollar signs make triple braces the place for a value, so the single braces of the
        // JSON stay as they are.
        Assert.Matches($$$"""^PUT /event/ {"event":{"name":"login","uid":"{{{GMS.UID}}}","uid_field":"cuid","app_name":"Plinkfield","phone_platform":"android","version":"[\d.]+","created":\d+}}$""", heard[0]);
    }

    [Theory]
    [InlineData(Broken)]
    [InlineData(Error)]
    [InlineData(Silence)]
    public async Task AFormThatFailsIsSentTwice(string answer)
    {
        answers["/act"] = answer;
        var request = new Form.HttpRequest(12, 3, "a&b", Address + "/act?x=1");
        request.appendPara(new { level = 7 });
        Assert.Null(await Form.HttpClient.doRequest(request, null));
        // Nothing comes back to the caller, yet the server has heard the form a second time.
        Until(() => heard.Count == 2);
        // Without a counter the number is 1. The "&" in the third argument is escaped, and the
        // appended object arrives inside an array: [{"level":7}].
        Assert.Matches("^POST /act\\?x=1&act=12&no=1&v=3&crc=[0-9a-f]{32}&upf=a%26b&rv=1&cache=0&data=%5B%7B%22level%22%3A7%7D%5D$", heard[0]);
    }

    [Fact]
    public async Task TheNumberOfAFormOutlivesTheRun()
    {
        var request = new Form.HttpRequest(12, 3, "", Address + "/act");
        answers["/act"] = "\uFEFFOK";
        var numbers = new Form.HttpData_Completeness();
        // After 9998 steps the number stands at 0, as a new counter reads it from the reopened
        // storage, and the next step makes it 1.
        for (int i = 0; i < 9998; i++) numbers.incHttpRequestNo(request);
        Storage.Open(folder);
        numbers = new();
        Assert.Equal(0, numbers.getHttpRequestNo(request));
        numbers.incHttpRequestNo(request);
        Assert.Equal(1, numbers.getHttpRequestNo(request));
        // The byte order mark in front of the answer is cut off.
        Assert.Equal("OK", await Form.HttpClient.doRequest(request, numbers));

        Assert.Equal("OK", await Form.HttpClient.doRequest(new string('x', 1025), Address + "/act"));
        Assert.Equal($"POST /act {new string('x', 1025)}", heard[^1]);
    }

    [Fact]
    public async Task NothingLeavesTheMachineWithoutAnAddressOrInClear()
    {
        foreach (string name in new[] { GMS.Service, GMS.Geo1, GMS.Geo2, QVSEvent.Service, Form.HttpClient.USER_CENTER }) Settings.Delete(name);
        GMS.PushLine(GMS.ADUNIT_IMPS_KEY, "unit=5");
        Assert.False(Log(1, "x"));
        GMS.GeoUpdated = false;
        GMS.RequestGeo();
        GMS.RequestDatetime();
        GMS.ReportAdImp();
        GMS.Signup("a", "b");
        QVSEvent.LogTickEvent();
        Assert.Null(await Form.HttpClient.doRequest(new Form.HttpRequest(1, 1, ""), null));
        string? refused = null;
        // The address is one reserved for documentation, outside this machine. Plain http to it is
        // refused with a sentence, while the loopback server of the other tests may be reached
        // that way.
        vettle.HttpClient.Get("http://192.0.2.1/gms2?id=7", text => refused = text);
        Until(() => refused != null);
        // Leaves time for anything that would go out late or be tried again.
        Steps(600);
        Assert.Equal("it would go out unencrypted", refused);
        // Without an address a new event isn't queued, but the line that waited already stays.
        Assert.Equal(("", "\nunit=5", ""), (Settings.GetText(GMS.RESEND_EVTS_KEY), Settings.GetText(GMS.ADUNIT_IMPS_KEY), Settings.GetText(GMS.ATTR_KEY)));
        Assert.Empty(heard);
    }

    /// <summary>
    /// The old form of escaping: a blank becomes "+", hex digits are small, "~" is escaped too, and
    /// letters beyond ASCII become %u with four digits.
    /// </summary>
    [Theory]
    [InlineData("a b-c!", "a+b-c!")]
    [InlineData("1&2=~", "1%262%3d%7e")]
    [InlineData("é中", "%u00e9%u4e2d")]
    [InlineData("", "")]
    public void OldServersReadEveryLetter(string text, string written) => Assert.Equal(written, Form.HttpUtil.UrlEncodeUnicode(text));

    [Theory]
    [InlineData("https://x.test/a?b=1&c=2&b=3", "https://x.test/a", "b=1,3 c=2")]
    [InlineData("https://x.test/a?", "https://x.test/a", "")]
    [InlineData("https://x.test/a", "https://x.test/a", "")]
    public void AddressesComeApart(string url, string server, string pairs)
    {
        Form.HttpUtil.ParseUrl(url, out string baseUrl, out var nvc);
        // A key that comes twice keeps both values, joined by a comma.
        Assert.Equal((server, pairs), (baseUrl, string.Join(' ', nvc.AllKeys.Select(key => $"{key}={nvc[key]}"))));
    }

    [Theory]
    [InlineData("DE", 276)]
    [InlineData("ZW", 716)]
    [InlineData("de", 0)]
    [InlineData("D2", 0)]
    [InlineData("XX", 0)]
    [InlineData("", 0)]
    public void CountriesHaveNumbers(string code, int number) => Assert.Equal(number, CountryCode.ToNumeric(code));

    [Fact]
    public void StampsFollowAServerWhoseClockDiffersMuch()
    {
        Time.SetClock(new(2026, 3, 1, 10, 0, 0, DateTimeKind.Utc));
        int start = Utils.timestamp;
        // The clock stands still, so the difference is the correction alone. Three seconds are
        // ignored; 12:00:10+02:00 is 10:00:10 in UTC and sets ten. Unreadable text changes
        // nothing, 10:00:12 is only two away from the corrected time, and 10:00:00 is ten behind
        // it, which takes the correction back.
        foreach (var (text, ahead) in new[] { ("2026-03-01T10:00:03", 0), ("2026-03-01T12:00:10+02:00", 10), ("soon", 10), ("2026-03-01T10:00:12Z", 10), ("2026-03-01T10:00:00Z", 0) })
        {
            Utils.SyncTime(text);
            Assert.Equal(ahead, Utils.timestamp - start);
        }
    }
}
