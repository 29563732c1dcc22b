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

/// <summary>The background part of a transfer, which sends the request and queues the response in blocks.</summary>
internal sealed class WebExchange
{
    private const int BlockSize = 1 << 16;

    private static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        // Compressed files must be delivered unchanged.
        AutomaticDecompression = DecompressionMethods.None,
        UseCookies = false,
        // A server may move to another address while the program runs.
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    private readonly CancellationTokenSource _abort = new();

    // A bounded queue, which applies back-pressure when the main thread falls behind.
    private readonly Channel<ArraySegment<byte>> _blocks = Channel.CreateBounded<ArraySegment<byte>>(64);

    private WebExchange()
    {
    }

    /// <summary>Completes when all blocks have been queued, or fails with the transfer's error.</summary>
    public Task Work { get; private set; } = Task.CompletedTask;

    /// <summary>Set before the first block. Null while nothing has answered.</summary>
    public WebResponse? Response { get; private set; }

    public bool IsLocal { get; private init; }

    public static WebExchange WithServer(HttpRequestMessage request, float timeOut)
    {
        var exchange = new WebExchange();
        if (timeOut > 0)
            exchange._abort.CancelAfter(TimeSpan.FromSeconds(timeOut));
        exchange.Work = Task.Run(() => exchange.Ask(request));
        return exchange;
    }

    public static WebExchange WithFile(string file)
    {
        var exchange = new WebExchange { IsLocal = true };
        exchange.Work = Task.Run(() => exchange.Read(file));
        return exchange;
    }

    /// <summary>Creates an exchange that fails without sending a request.</summary>
    public static WebExchange Failed(string reason) => new() { Work = Task.FromException(new IOException(reason)) };

    public bool TryTake(out ArraySegment<byte> block) => _blocks.Reader.TryRead(out block);

    public static void ReturnBlock(ArraySegment<byte> block) => ArrayPool<byte>.Shared.Return(block.Array!);

    public void Abort() => _abort.Cancel();

    private async Task Ask(HttpRequestMessage request)
    {
        using (request)
        {
            using var response = await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, _abort.Token);
            Response = new WebResponse((int)response.StatusCode, response.ReasonPhrase ?? "", response.Content.Headers.ContentLength, HeadersOf(response));
            using var stream = await response.Content.ReadAsStreamAsync(_abort.Token);
            await Pass(stream);
        }
    }

    private async Task Read(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, 1, useAsync: true);
        Response = new WebResponse(200, "OK", stream.Length, new Dictionary<string, string>());
        await Pass(stream);
    }

    private async Task Pass(Stream stream)
    {
        while (true)
        {
            var block = ArrayPool<byte>.Shared.Rent(BlockSize);
            var length = await stream.ReadAsync(block, _abort.Token);
            if (length == 0)
            {
                ArrayPool<byte>.Shared.Return(block);
                return;
            }

            await _blocks.Writer.WriteAsync(new ArraySegment<byte>(block, 0, length), _abort.Token);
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
