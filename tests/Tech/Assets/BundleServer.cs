using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Threading;
using Tests.Support;

namespace Tests.Assets;

/// <summary>A file server that can fail on purpose: each request for a file meets the next fault.</summary>
internal sealed class BundleServer : IDisposable
{
    private readonly LocalServer _server;
    private readonly ManualResetEventSlim _end = new();
    private readonly ConcurrentQueue<string> _requests = [];
    private readonly Func<long> _arrived;

    /// <param name="arrived">Returns how many bytes of a file the program has received. A connection fails only after all that was sent has arrived.</param>
    public BundleServer(Func<long> arrived)
    {
        _arrived = arrived;
        _server = new LocalServer(Answer);
    }

    public string Address => _server.Address;

    /// <summary>Whether a client is waiting for data that will never come.</summary>
    public bool IsStalling { get; set; }

    public bool SupportsRanges { get; set; } = true;

    /// <summary>Whether HEAD requests are left without a response.</summary>
    public bool IgnoresHeadRequests { get; set; }

    public ConcurrentDictionary<string, byte[]> Files { get; } = new();

    /// <summary>The faults of the next responses: "cut", "stall", "wrong", "surplus", "short" or an HTTP status; "" for none.</summary>
    public ConcurrentQueue<string> Faults { get; } = [];

    /// <summary>Returns and clears the received requests, such as "GET a_7 5-".</summary>
    public IReadOnlyList<string> TakeRequests()
    {
        var requests = _requests.ToArray();
        _requests.Clear();
        return requests;
    }

    public void Dispose()
    {
        _end.Set();
        _server.Dispose();
    }

    private void Answer(HttpListenerRequest request, HttpListenerResponse response)
    {
        var range = request.Headers["Range"]?["bytes=".Length..];
        _requests.Enqueue($"{request.HttpMethod} {Path.GetFileName(request.Url!.LocalPath)} {range}".TrimEnd());
        if (!Files.TryGetValue(request.Url.LocalPath, out var file))
        {
            response.StatusCode = 404;
            return;
        }

        response.StatusCode = range != null && SupportsRanges ? 206 : 200;
        if (request.HttpMethod == "HEAD")
        {
            IsStalling = IgnoresHeadRequests;
            if (IsStalling)
                _end.Wait();
            return;
        }

        var start = range != null && SupportsRanges ? int.Parse(range.TrimEnd('-')) : 0;
        var fault = Faults.TryDequeue(out var next) ? next : "";
        if (int.TryParse(fault, out var status))
        {
            response.StatusCode = status;
            return;
        }

        Send(response, file, start, fault);
    }

    private void Send(HttpListenerResponse response, byte[] file, int start, string fault)
    {
        var rest = file[start..];
        var bytes = fault switch
        {
            "wrong" => rest.Select(static value => (byte)~value).ToArray(),
            "surplus" => [.. rest, 1, 2, 3],
            "short" => rest[..^3],
            _ => rest,
        };
        response.ContentLength64 = bytes.Length;
        if (fault is not ("cut" or "stall"))
        {
            response.OutputStream.Write(bytes);
            return;
        }

        response.OutputStream.Write(bytes, 0, bytes.Length / 2);
        response.OutputStream.Flush();
        while (_arrived() < start + (bytes.Length / 2) && !_end.Wait(1))
        {
        }

        IsStalling = fault == "stall";
        if (IsStalling)
            _end.Wait();
        response.Abort();
    }
}
