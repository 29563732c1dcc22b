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

    /// <summary>The page to which the first request is redirected before the callback; null if the browser opens that page itself.</summary>
    public string? StartPage { get; init; }

    /// <summary>Returns the path and query of the first callback request. Requests for other paths get "not found".</summary>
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
            var context = await _http.GetContextAsync();
            if (StartPage != null)
            {
                context.Response.Redirect(StartPage);
                context.Response.Close();
                context = await _http.GetContextAsync();
            }

            // If the page cannot be sent, the caller goes on waiting until the timeout.
            if (await TryRespond(context.Response, "Please return to the app."))
                _source.TrySetResult(context.Request.RawUrl ?? "");
            else
                await TryRespond(context.Response, "Invalid Request");
        }
        catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
        {
            // The listener was closed before a request arrived, and the waiter has already been notified.
        }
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
