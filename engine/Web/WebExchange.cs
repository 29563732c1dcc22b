using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Channels;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>The background part of a <see cref="WebTransfer"/>, which sends the request and queues the response's content in blocks.</summary>
internal sealed class WebExchange
{
    private const int BlockSize = 1 << 16;

    /// <summary>The maximum number of queued blocks. A download waits at this limit if the main thread falls behind.</summary>
    private const int MaxQueuedBlocks = 64;

    private static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        // Deliver compressed files unchanged.
        AutomaticDecompression = DecompressionMethods.None,
        UseCookies = false,
        // Look the server's address up again from time to time, because it may change while the program runs.
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    private readonly CancellationTokenSource _cancellation = new();
    private readonly Channel<ArraySegment<byte>> _blocks = Channel.CreateBounded<ArraySegment<byte>>(MaxQueuedBlocks);

    private WebExchange()
    {
    }

    /// <summary>The background task. It completes when all blocks have been queued, or fails with the transfer's error.</summary>
    public Task Work { get; private set; } = Task.CompletedTask;

    /// <summary>The response's status and headers, which arrive before the first block; null until then.</summary>
    public WebResponse? Response { get; private set; }

    /// <summary>Whether the content comes from a local file.</summary>
    public bool IsLocal { get; private init; }

    /// <summary>The maximum time without new data.</summary>
    private TimeSpan IdleTimeout { get; init; } = Timeout.InfiniteTimeSpan;

    /// <param name="idleTimeoutSeconds">The maximum time without new data in seconds; 0 for none.</param>
    public static WebExchange WithServer(HttpRequestMessage request, float idleTimeoutSeconds)
    {
        var idleTimeout = idleTimeoutSeconds > 0 ? TimeSpan.FromSeconds(idleTimeoutSeconds) : Timeout.InfiniteTimeSpan;
        var exchange = new WebExchange { IdleTimeout = idleTimeout };
        exchange.Work = Task.Run(() => exchange.SendRequest(request));
        return exchange;
    }

    public static WebExchange WithFile(string file)
    {
        var exchange = new WebExchange { IsLocal = true };
        exchange.Work = Task.Run(() => exchange.ReadFile(file));
        return exchange;
    }

    /// <summary>Creates an exchange that fails without sending a request.</summary>
    public static WebExchange Failed(string reason) => new() { Work = Task.FromException(new IOException(reason)) };

    public bool TryTake(out ArraySegment<byte> block) => _blocks.Reader.TryRead(out block);

    /// <summary>Returns a block's memory to the pool.</summary>
    public static void ReturnBlock(ArraySegment<byte> block) => ArrayPool<byte>.Shared.Return(block.Array!);

    public void Abort() => _cancellation.Cancel();

    private async Task SendRequest(HttpRequestMessage request)
    {
        using (request)
        {
            _cancellation.CancelAfter(IdleTimeout);
            using var response = await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, _cancellation.Token);
            Response = new WebResponse((int)response.StatusCode, response.ReasonPhrase ?? "", response.Content.Headers.ContentLength, HeadersOf(response));
            using var stream = await response.Content.ReadAsStreamAsync(_cancellation.Token);
            await QueueContent(stream);
        }
    }

    private async Task ReadFile(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0, useAsync: true);
        Response = new WebResponse(200, "OK", stream.Length, new Dictionary<string, string>());
        await QueueContent(stream);
    }

    private async Task QueueContent(Stream stream)
    {
        while (true)
        {
            var block = ArrayPool<byte>.Shared.Rent(BlockSize);
            _cancellation.CancelAfter(IdleTimeout);
            var length = await stream.ReadAsync(block, _cancellation.Token);
            // Waiting for the main thread to take a block does not count.
            _cancellation.CancelAfter(Timeout.InfiniteTimeSpan);
            if (length == 0)
            {
                ArrayPool<byte>.Shared.Return(block);
                return;
            }

            await _blocks.Writer.WriteAsync(new ArraySegment<byte>(block, 0, length), _cancellation.Token);
        }
    }

    private static Dictionary<string, string> HeadersOf(HttpResponseMessage response)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, values) in response.Headers)
            headers[name] = string.Join(", ", values);
        foreach (var (name, values) in response.Content.Headers)
            headers[name] = string.Join(", ", values);
        return headers;
    }
}
