using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>One request for a web resource or a local file. Callers poll <see cref="IsDone"/> each frame.</summary>
/// <remarks>
/// A local file is addressed by its full path, optionally after "file://", without escapes. Only files in
/// the folders of <see cref="Application"/> are accessible.
/// </remarks>
public sealed class WebTransfer(string method, string address) : IDisposable
{
    private readonly List<(string Name, string Value)> _headers = [];
    private readonly MemoryReceiver _memory = new();
    private WebReceiver? _receiver;
    private WebExchange? _exchange;
    private WebResponse? _answer;
    private long _received;

    public string Method { get; } = method;

    public string Address { get; } = address;

    /// <summary>The request body, or null.</summary>
    public byte[]? Body { get; set; }

    /// <summary>The timeout for the whole transfer in seconds; 0 for none.</summary>
    public float TimeOut { get; set; }

    /// <summary>The receiver of the content. By default the content is kept in memory.</summary>
    public WebReceiver Receiver
    {
        get => _receiver ?? _memory;
        init => _receiver = value;
    }

    /// <summary>Turns true at the start of a frame, never inside <see cref="Send"/>.</summary>
    public bool IsDone { get; private set; }

    /// <summary>The error message, including HTTP errors; "" on success.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The code of the server's answer, such as 200; 0 if nothing answered.</summary>
    public int Status => _answer?.Status ?? 0;

    /// <summary>The transfer itself failed: nothing answered, or the answer broke off.</summary>
    public bool IsNetworkError => Error != "" && !IsHttpError;

    /// <summary>Whether the server responded with an error status.</summary>
    public bool IsHttpError => Status >= 400;

    /// <summary>The response headers, with case-insensitive names; null if there was no response.</summary>
    public IReadOnlyDictionary<string, string>? Headers => _answer?.Headers;

    /// <summary>The share of the content that has arrived, 0 to 1.</summary>
    public float Progress => Receiver.GetProgress();

    /// <summary>The response body, including that of an error page.</summary>
    public byte[] Bytes => Taker.GetData() ?? [];

    public string Text => Taker.GetText();

    private WebReceiver Taker => IsHttpError ? _memory : Receiver;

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

    /// <summary>Starts the transfer and returns at once.</summary>
    public void Send()
    {
        if (_exchange != null || IsDone)
            throw new InvalidOperationException($"The transfer of {Address} was sent before.");
        _exchange = Begin();
        EngineHost.Current.Transfers.Add(this);
    }

    /// <summary>Reads the content as a PNG, JPEG or WebP picture.</summary>
    /// <exception cref="InvalidDataException">The content is not a supported image.</exception>
    public Texture ToTexture() => Texture.Decode(Bytes, Address);

    /// <summary>Reads the content as a WAV or Ogg Vorbis sound.</summary>
    /// <exception cref="InvalidDataException">The content is not a supported sound.</exception>
    public AudioClip ToSound() => AudioClip.Decode(Bytes, Address);

    /// <summary>Aborts the transfer if it is not done.</summary>
    public void Dispose()
    {
        End("The transfer was given up.");
    }

    /// <summary>Passes the received data to the receiver.</summary>
    /// <param name="waitForFiles">Whether to block until a local file has been read completely.</param>
    internal void Deliver(bool waitForFiles)
    {
        try
        {
            while (!TakeArrived() && waitForFiles && _exchange!.IsLocal)
                Task.WaitAny([_exchange.Work], 1);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            End(exception.Message);
        }
    }

    private WebExchange Begin()
    {
        if (LocalPathOf(Address) is { } file)
            return IsInProgramFolder(file) ? WebExchange.WithFile(file) : WebExchange.Failed($"{Address} lies outside the program's folders.");
        if (Uri.TryCreate(Address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            return WebExchange.WithServer(Request(uri), TimeOut);
        return WebExchange.Failed($"\"{Address}\" is no web address.");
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

    /// <returns>Whether the transfer is complete.</returns>
    private bool TakeArrived()
    {
        // Check this first, so that every block queued before completion is taken below.
        var ended = _exchange!.Work.IsCompleted;
        while (!IsDone && _exchange.TryTake(out var block))
        {
            Greet();
            Take(block);
            WebExchange.ReturnBlock(block);
        }

        if (!IsDone && ended)
            Finish(_exchange.Work.Exception?.InnerException, _exchange.Work.IsCanceled);
        return IsDone;
    }

    private void Greet()
    {
        if (_answer != null || _exchange!.Response == null)
            return;
        _answer = _exchange.Response;
        if (_answer.Length is { } length)
            Taker.ReceiveContentLength(length);
    }

    private void Take(ArraySegment<byte> block)
    {
        _received += block.Count;
        if (_answer!.Length is { } length)
            Taker.Share = (float)_received / length;
        if (!Taker.ReceiveData(block.Array!, block.Count))
            End("The content was refused by its receiver.");
    }

    private void Finish(Exception? fault, bool timedOut)
    {
        Greet();
        if (timedOut)
            End($"Nothing more came within {TimeOut} s.");
        else if (fault != null)
            End(fault.Message);
        else if (IsHttpError)
            End($"{Status} {_answer!.Reason}");
        else
            Complete();
    }

    private void Complete()
    {
        Receiver.Share = 1;
        Receiver.CompleteContent();
        IsDone = true;
    }

    private void End(string error)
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

    /// <summary>The full path of the local file that an address names; null if it names none.</summary>
    internal static string? LocalPathOf(string address)
    {
        if (!address.StartsWith("file://", StringComparison.OrdinalIgnoreCase))
            return Path.IsPathFullyQualified(address) ? Path.GetFullPath(address) : null;
        var path = address["file://".Length..].TrimStart('/');
        return Path.GetFullPath(OperatingSystem.IsWindows() ? path : "/" + path);
    }

    /// <summary>Whether a file lies in one of the program's folders.</summary>
    internal static bool IsInProgramFolder(string file)
    {
        string[] ours = [Application.DataFolder, Application.PersistentFolder, Application.TemporaryFolder, Application.StreamingFolder];
        return ours.Any(folder => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal));
    }
}
