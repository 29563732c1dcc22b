using System;
using System.IO;
using System.Net;
using System.Threading.Tasks;
using Tech.Pellora.Browser;

namespace Tests.Support;

/// <summary>An in-process web server whose responses the test supplies.</summary>
public sealed class LocalServer : IDisposable
{
    private readonly HttpListener _listener = new();
    private Exception? _failure;

    /// <param name="answer">
    /// Runs on a thread of the server. The response is closed afterwards. If it throws, so does <see cref="Dispose"/>, except after
    /// exceptions that a closed connection causes, such as an <see cref="IOException"/>.
    /// </param>
    public LocalServer(Action<HttpListenerRequest, HttpListenerResponse> answer)
    {
        Address = $"http://127.0.0.1:{SystemBrowser.GetRandomUnusedPort()}/";
        _listener.Prefixes.Add(Address);
        _listener.Start();
        _ = Task.Run(() => Serve(answer));
    }

    /// <summary>The server's base address, ending in a slash.</summary>
    public string Address { get; }

    public void Dispose()
    {
        _listener.Close();
        if (_failure != null)
            throw new InvalidOperationException("The test's server could not answer.", _failure);
    }

    private async Task Serve(Action<HttpListenerRequest, HttpListenerResponse> answer)
    {
        while (_listener.IsListening)
        {
            var context = await _listener.GetContextAsync();
            _ = Task.Run(() => Answer(context, answer));
        }
    }

    private void Answer(HttpListenerContext context, Action<HttpListenerRequest, HttpListenerResponse> answer)
    {
        try
        {
            answer(context.Request, context.Response);
            context.Response.Close();
        }
        catch (Exception exception) when (exception is HttpListenerException or IOException or ObjectDisposedException)
        {
            // The client has closed the connection, or the test has ended.
            context.Response.Abort();
        }
        catch (Exception exception)
        {
            _failure = exception;
            context.Response.Abort();
        }
    }
}
