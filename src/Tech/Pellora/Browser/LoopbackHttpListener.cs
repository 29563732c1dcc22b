using System;
using System.IO;
using System.Net;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Tech.General;

namespace Tech.Pellora.Browser;

/// <summary>Listens on a local port for the browser's redirect after sign-in or sign-out, and tells the user to return to the program.</summary>
public sealed class LoopbackHttpListener : IDisposable
{
    private const int DefaultTimeoutSeconds = 300;

    /// <summary>The time for which the browser can still read the response after the listener has been disposed.</summary>
    private const int CloseDelayMs = 500;

    // Without a title, the browser's tab would show the address, which contains the sign-in code.
    private const string Title = "Wrenfold";

    private const string InvalidRequest = "Invalid Request";

    private const string Style = "body { display: grid; place-items: center; min-height: 100vh; margin: 0; font: 2em sans-serif; text-align: center; }";

    private readonly TaskCompletionSource<string> _source = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly HttpListener _http = new();

    public LoopbackHttpListener(int port, string? path = null)
    {
        path ??= "";
        Url = $"http://127.0.0.1:{port}/{(path.StartsWith('/') ? path[1..] : path)}";
        _http.Prefixes.Add(Url.EndsWith('/') ? Url : Url + "/");
    }

    public string Url { get; }

    /// <summary>The page to which the browser is redirected before the callback; null if the browser opens that page itself.</summary>
    public string? StartPage { get; init; }

    /// <summary>The parameter "state" by which the callback is recognised; null accepts the first request.</summary>
    public string? State { get; init; }

    /// <summary>Returns the path and query of the callback. Other requests, which any program on this machine can send, get an error page.</summary>
    /// <exception cref="OperationCanceledException">No request arrived in time.</exception>
    public Task<string> WaitForCallbackAsync(int timeoutInSeconds = DefaultTimeoutSeconds)
    {
        _http.Start();
        _ = Task.Run(ReceiveAsync);
        return WaitWithTimeout(TimeSpan.FromSeconds(timeoutInSeconds));
    }

    /// <summary>Closes the port after a short delay, without blocking the caller.</summary>
    public void Dispose() => _ = Task.Run(async () =>
    {
        await Task.Delay(CloseDelayMs);
        _http.Close();
    });

    private async Task<string> WaitWithTimeout(TimeSpan timeout)
    {
        using var cancellation = new CancellationTokenSource(timeout);
        return await _source.Task.WaitAsync(cancellation.Token);
    }

    private async Task ReceiveAsync()
    {
        try
        {
            if (StartPage != null)
                await RedirectToStartPage(StartPage);
            while (!await TryReceiveCallback())
            {
                // The request came from another program, or its page could not be sent. The callback may still follow.
            }
        }
        catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
        {
            // The listener was closed before the callback arrived, and the waiter has already been notified.
        }
    }

    private async Task RedirectToStartPage(string page)
    {
        var context = await _http.GetContextAsync();
        // The page's address contains the user's name, and other users of the machine can ask this port too.
        while (!ConnectionOwner.IsCurrentUser(context.Request))
        {
            await TryRespond(context.Response, InvalidRequest);
            context = await _http.GetContextAsync();
        }

        context.Response.Redirect(page);
        context.Response.Close();
    }

    private async Task<bool> TryReceiveCallback()
    {
        var context = await _http.GetContextAsync();
        var isCallback = State == null || context.Request.QueryString["state"] == State;
        if (isCallback && await TryRespond(context.Response, "Please return to the app."))
            return _source.TrySetResult(context.Request.RawUrl ?? "");
        await TryRespond(context.Response, InvalidRequest);
        return false;
    }

    /// <summary>Sends a page with a text, and returns whether that was possible.</summary>
    private static async Task<bool> TryRespond(HttpListenerResponse response, string text)
    {
        var redirect = DeploymentSettings.Current.Website is { } website
            ? $"<meta http-equiv='refresh' content='10;url={WebUtility.HtmlEncode(website.AbsoluteUri)}'>"
            : "";
        var head = $"<meta charset='utf-8'><title>{Title}</title><style>{Style}</style>{redirect}";
        var page = Encoding.UTF8.GetBytes($"<!DOCTYPE html><html><head>{head}</head><body>{text}</body></html>");
        try
        {
            response.ContentType = "text/html; charset=utf-8";
            response.ContentLength64 = page.Length;
            await response.OutputStream.WriteAsync(page);
            response.OutputStream.Close();
            return true;
        }
        catch (Exception exception) when (exception is HttpListenerException or InvalidOperationException or IOException)
        {
            return false;
        }
    }
}
