using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A request for a web resource or a local file. Callers poll <see cref="IsDone"/> in each frame.</summary>
/// <remarks>
/// The address of a local file is its full path, optionally after "file://", without URL escapes. Only files in the folders of
/// <see cref="Application"/> are accessible.
/// </remarks>
public sealed class WebTransfer(string method, string address) : IDisposable
{
    /// <summary>The time between two checks for new data while the main thread waits for a local file.</summary>
    private const int QueueCheckMilliseconds = 1;

    private readonly List<(string Name, string Value)> _headers = [];
    private readonly MemoryReceiver _memory = new();
    private WebReceiver? _receiver;
    private WebExchange? _exchange;
    private WebResponse? _response;
    private long _received;

    public string Method { get; } = method;

    public string Address { get; } = address;

    /// <summary>The request body, or null.</summary>
    public byte[]? Body { get; set; }

    /// <summary>The time without new data in seconds after which the transfer fails; 0 for none.</summary>
    public float TimeOut { get; set; }

    /// <summary>The receiver of the content. By default the content is kept in memory.</summary>
    public WebReceiver Receiver
    {
        get => _receiver ?? _memory;
        init => _receiver = value;
    }

    /// <summary>Whether the transfer has succeeded or failed. It becomes true at the start of a frame, or when the transfer is disposed.</summary>
    public bool IsDone { get; private set; }

    /// <summary>The error message, including HTTP errors; "" on success.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The HTTP status code, such as 200; 0 if there was no response.</summary>
    public int Status => _response?.Status ?? 0;

    /// <summary>Whether the transfer failed without an HTTP error: there was no response, or it was interrupted.</summary>
    public bool IsNetworkError => Error != "" && !IsHttpError;

    /// <summary>Whether the server responded with an error status.</summary>
    public bool IsHttpError => Status >= 400;

    /// <summary>The response headers, with case-insensitive names; null if there was no response.</summary>
    public IReadOnlyDictionary<string, string>? Headers => _response?.Headers;

    /// <summary>The fraction of the content that has arrived, from 0 to 1.</summary>
    public float Progress => Receiver.GetProgress();

    /// <summary>The response body, including that of an error page. Empty after a success if the <see cref="Receiver"/> does not keep the content.</summary>
    public byte[] Bytes => ActiveReceiver.GetData() ?? [];

    /// <summary>The receiver of the current response. Error pages are always kept in memory.</summary>
    private WebReceiver ActiveReceiver => IsHttpError ? _memory : Receiver;

    public static WebTransfer Get(string address) => new("GET", address);

    public static WebTransfer Post(string address, WebForm form) => Post(address, form.ToBytes(), form.ContentType);

    public static WebTransfer Post(string address, byte[] body, string contentType)
    {
        var transfer = new WebTransfer("POST", address) { Body = body };
        transfer.SetHeader("Content-Type", contentType);
        return transfer;
    }

    public void SetHeader(string name, string value)
    {
        _headers.RemoveAll(header => header.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        _headers.Add((name, value));
    }

    /// <summary>Starts the transfer and returns immediately.</summary>
    public void Send()
    {
        if (_exchange != null || IsDone)
            throw new InvalidOperationException($"The request for {Address} has already been sent.");
        _exchange = Begin();
        EngineHost.Current.Transfers.Add(this);
    }

    /// <summary>Aborts the transfer if it is not done.</summary>
    public void Dispose() => Fail("The transfer was aborted.");

    /// <summary>Returns the full path of the local file that an address refers to; null if it is not the address of a file.</summary>
    internal static string? LocalPathOf(string address)
    {
        if (!address.StartsWith("file://", StringComparison.OrdinalIgnoreCase))
            return Path.IsPathFullyQualified(address) ? Path.GetFullPath(address) : null;
        var path = address["file://".Length..].TrimStart('/');
        return Path.GetFullPath(OperatingSystem.IsWindows() ? path : "/" + path);
    }

    /// <summary>Whether a file is in one of the program's folders.</summary>
    internal static bool IsInProgramFolder(string file)
    {
        string[] folders = [Application.ProgramFolder, Application.PersistentFolder, Application.TemporaryFolder, Application.StreamingFolder];
        return folders.Any(folder => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal));
    }

    /// <summary>Passes the received data to the receiver.</summary>
    /// <param name="waitForFiles">Whether to block until a local file has been read completely.</param>
    internal void Deliver(bool waitForFiles)
    {
        try
        {
            // A long file does not fit into the queue, so look again for blocks before the work has ended.
            while (!ReceivePending() && waitForFiles && _exchange!.IsLocal)
                Task.WaitAny([_exchange.Work], QueueCheckMilliseconds);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            Fail(exception.Message);
        }
    }

    private WebExchange Begin()
    {
        if (LocalPathOf(Address) is { } file)
            return IsInProgramFolder(file) ? WebExchange.WithFile(file) : WebExchange.Failed($"{Address} is outside the program's folders.");
        if (Uri.TryCreate(Address, UriKind.Absolute, out var uri) && uri.Scheme is ("http" or "https"))
            return WebExchange.WithServer(Request(uri), TimeOut);
        return WebExchange.Failed($"\"{Address}\" is not a web address.");
    }

    private HttpRequestMessage Request(Uri uri)
    {
        var request = new HttpRequestMessage(new HttpMethod(Method), uri);
        if (Body != null)
            request.Content = new ByteArrayContent(Body);
        foreach (var (name, value) in _headers)
        {
            if (!request.Headers.TryAddWithoutValidation(name, value))
                request.Content?.Headers.TryAddWithoutValidation(name, value);
        }

        return request;
    }

    /// <summary>Processes everything that has arrived.</summary>
    /// <returns>Whether the transfer is done.</returns>
    private bool ReceivePending()
    {
        // Check this first, so that no block that is queued before the end is missed.
        var isWorkDone = _exchange!.Work.IsCompleted;
        while (!IsDone && _exchange.TryTake(out var block))
        {
            ReceiveHeaders();
            ReceiveBlock(block);
            WebExchange.ReturnBlock(block);
        }

        if (!IsDone && isWorkDone)
            Finish(_exchange.Work.Exception?.InnerException, _exchange.Work.IsCanceled);
        return IsDone;
    }

    private void ReceiveHeaders()
    {
        if (_response != null || _exchange!.Response == null)
            return;
        _response = _exchange.Response;
        if (_response.Length is { } length)
            ActiveReceiver.ReceiveContentLength(length);
    }

    private void ReceiveBlock(ArraySegment<byte> block)
    {
        _received += block.Count;
        if (_response!.Length is { } length)
            ActiveReceiver.ReceivedFraction = (float)_received / length;
        if (!ActiveReceiver.ReceiveData(block.Array!, block.Count))
            Fail("The receiver has aborted the transfer.");
    }

    private void Finish(Exception? error, bool timedOut)
    {
        ReceiveHeaders();
        if (timedOut)
            Fail($"The server has sent nothing for {TimeOut} s.");
        else if (error != null)
            Fail(error.Message);
        else if (IsHttpError)
            Fail($"{Status} {_response!.Reason}");
        else
            Complete();
    }

    private void Complete()
    {
        Receiver.ReceivedFraction = 1;
        Receiver.CompleteContent();
        IsDone = true;
    }

    private void Fail(string error)
    {
        if (IsDone)
            return;
        IsDone = true;
        Error = error;
        _exchange?.Abort();
        try
        {
            Receiver.Abort();
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
        }
    }
}
