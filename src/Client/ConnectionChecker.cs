using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Threading.Tasks;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Timer = Tech.Flow.Timer;

namespace Client;

/// <summary>Shows in a corner of the screen whether the internet and the file server can be reached. Not used at present.</summary>
/// <remarks>Each server has two squares. The upper one shows the latest result; the lower one turns red at the first failure and stays red.</remarks>
public static class ConnectionChecker
{
    /// <summary>The width of the texture that is stretched over <see cref="DisplayArea"/>, in pixels. The first column is unused.</summary>
    private const int Columns = 3;

    private const int InternetColumn = 1;
    private const int FileServerColumn = 2;
    private const int IntervalMs = 5000;
    private const float PingTimeOutSeconds = 5;
    private const int WebTimeOutSeconds = 10;

    /// <summary>The display's place on the screen, in pixels.</summary>
    private static readonly Rect DisplayArea = new(10, 10, 15, 10);

    private static readonly Color SuccessColor = new(0, 1, 0, 0.15f);
    private static readonly Color FailedColor = new(1, 0, 0, 0.4f);
    private static readonly Color InitialColor = new(0.1f, 0.1f, 0.1f, 0.15f);

    private static readonly List<WebRequest> ActiveRequests = [];
    private static readonly List<PingRequest> ActivePingRequests = [];
    private static Texture _displayTexture = null!;
    private static Timer? _controlTimer;
    private static bool _rendering;

    private static string? InternetHost => DeploymentSettings.Current.Probes.FirstOrDefault()?.Host;

    private static string? FileHost => DeploymentSettings.Current.InternationalAssets?.Host;

    public static void Start()
    {
        ActiveRequests.Clear();
        ActivePingRequests.Clear();
        _displayTexture = new Texture(Columns, 2, "Connections") { Filter = TextureFilter.Point };
        _displayTexture.SetPixels([.. Enumerable.Repeat(InitialColor, Columns * 2)]);
        _displayTexture.Apply();
        _controlTimer = new Timer(IntervalMs, onGoing: true, "connection checker");
        _controlTimer.Elapsed += SendRequests;
        _controlTimer.Tick += MonitorRequests;
    }

    public static void Kill()
    {
        _controlTimer?.Delete();
        ActiveRequests.Clear();
        ActivePingRequests.Clear();
        FinalCamera.Instance!.OverlayRender -= Render;
        _rendering = false;
    }

    public static void SendRequests()
    {
        if (InternetHost is { } internet)
            SendPingRequest(internet, InternetColumn);
        if (FileHost is { } files)
            SendPingRequest(files, FileServerColumn);
    }

    /// <param name="url">The name of the host.</param>
    /// <param name="id">The column that shows the result.</param>
    public static void SendPingRequest(string url, int id)
    {
        if (!_rendering && FinalCamera.Instance != null)
        {
            FinalCamera.Instance.OverlayRender += Render;
            _rendering = true;
        }

        ActivePingRequests.Add(new PingRequest(id, url));
    }

    /// <param name="url">The address of the page.</param>
    /// <param name="id">The column that shows the result.</param>
    public static void SendWebRequest(string url, int id)
    {
        var request = WebTransfer.Get(url);
        request.TimeOut = WebTimeOutSeconds;
        request.Send();
        ActiveRequests.Add(new WebRequest(id, request));
    }

    public static void MonitorRequests()
    {
        for (var i = ActiveRequests.Count - 1; i >= 0; i--)
        {
            if (!ActiveRequests[i].Request.IsDone)
                continue;
            ShowResult(ActiveRequests[i]);
            ActiveRequests.RemoveAt(i);
        }

        for (var i = ActivePingRequests.Count - 1; i >= 0; i--)
        {
            if (TryFinish(ActivePingRequests[i]))
                ActivePingRequests.RemoveAt(i);
        }
    }

    public static void RegisterResultSucceeded(int id)
    {
        _displayTexture.SetPixel(id, 1, SuccessColor);
        _displayTexture.Apply();
    }

    public static void RegisterResultFailed(int id)
    {
        _displayTexture.SetPixel(id, 0, FailedColor);
        _displayTexture.SetPixel(id, 1, FailedColor);
        _displayTexture.Apply();
    }

    public static void Render()
    {
        var target = Gpu.Target;
        Gpu.Target = GameCanvas.RenderTexture;
        Gpu.PushMatrices();
        Gpu.SetPixelMatrix(0, Window.Width, 0, Window.Height);
        Gpu.DrawTexture(DisplayArea, _displayTexture);
        Gpu.PopMatrices();
        Gpu.Target = target;
    }

    private static void ShowResult(WebRequest done)
    {
        var request = done.Request;
        if (request.Error == "")
        {
            RegisterResultSucceeded(done.ID);
            return;
        }

        Log.Error($"Web Request failed, url: {request.Address} error: {request.Error} response code: {request.Status}");
        RegisterResultFailed(done.ID);
    }

    /// <summary>Shows the result of a ping if it has succeeded, failed or timed out, and returns whether it has.</summary>
    private static bool TryFinish(PingRequest ping)
    {
        if (ping.Lookup.IsFaulted)
        {
            RegisterResultFailed(ping.ID);
            return true;
        }

        if (ping.Lookup.IsCompletedSuccessfully)
            ping.Request ??= new NetworkPing(ping.Lookup.Result[0].ToString());
        if (ping.Request is { IsDone: true })
        {
            RegisterResultSucceeded(ping.ID);
            return true;
        }

        if (ping.ElapsedTime < PingTimeOutSeconds)
            return false;
        Log.Error($"Ping request timed out: {ping.Request?.Address} time: {ping.Request?.Time}");
        RegisterResultFailed(ping.ID);
        return true;
    }

    private sealed record WebRequest(int ID, WebTransfer Request);

    private sealed class PingRequest(int id, string host)
    {
        private readonly double _startTime = Clock.Game;

        public int ID { get; } = id;

        /// <summary>Looks up the host's addresses, which can take seconds.</summary>
        public Task<IPAddress[]> Lookup { get; } = Dns.GetHostAddressesAsync(host);

        /// <summary>The ping itself; null until the address is known.</summary>
        public NetworkPing? Request { get; set; }

        public double ElapsedTime => Clock.Game - _startTime;
    }
}
