using System;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using System.Web;
using Duende.IdentityModel.OidcClient.Browser;
using GameEngine;

namespace Tech.Pellora.Browser;

/// <summary>Shows the sign-in pages in the user's browser, which redirects back to a local port.</summary>
public sealed class SystemBrowser : IBrowser
{
    private readonly string _path;
    private readonly CancellationTokenSource _abandoned = new();

    public SystemBrowser(Uri uri)
    {
        Port = uri.Port;
        _path = uri.PathAndQuery;
    }

    public int Port { get; }

    public static int GetRandomUnusedPort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    /// <summary>Opens an address in the user's browser.</summary>
    /// <returns>Whether a browser could be started.</returns>
    public static Task<bool> OpenBrowser(string url)
    {
        var opened = new TaskCompletionSource<bool>(TaskCreationOptions.RunContinuationsAsynchronously);
        MainThread.Post(() => opened.SetResult(Application.OpenUrl(url)));
        return opened.Task;
    }

    /// <summary>Ends the wait for the redirect early, for example when the user presses Escape. A closed page cannot be detected.</summary>
    public void Abandon() => _abandoned.Cancel();

    /// <summary>Opens a page and waits for its redirect. The token has no effect: only a timeout or <see cref="Abandon"/> ends the wait.</summary>
    public Task<BrowserResult> InvokeAsync(BrowserOptions options, CancellationToken cancellationToken) => InvokeAsync(options);

    public async Task<BrowserResult> InvokeAsync(BrowserOptions options)
    {
        // Other users of the machine can read the browser's command line, and the identity token contains the user's name.
        var hasToken = options.StartUrl.Contains("id_token_hint=");
        using var listener = new LoopbackHttpListener(Port, _path)
        {
            StartPage = hasToken ? options.StartUrl : null,
            State = HttpUtility.ParseQueryString(new Uri(options.StartUrl).Query)["state"],
        };
        var startAddress = hasToken ? listener.Url + "/sign-out" : options.StartUrl;

        void NoticeFailure(string address)
        {
            if (address == new Uri(startAddress).AbsoluteUri)
                Abandon();
        }

        Application.UrlFailed += NoticeFailure;
        try
        {
            var callback = listener.WaitForCallbackAsync();
            if (!await OpenBrowser(startAddress))
                return Failure(BrowserResultType.UnknownError, "There is no browser to sign in with.");
            var response = await callback.WaitAsync(_abandoned.Token);
            return string.IsNullOrWhiteSpace(response)
                ? Failure(BrowserResultType.UnknownError, "Empty response.")
                : new BrowserResult { ResultType = BrowserResultType.Success, Response = response };
        }
        catch (OperationCanceledException exception)
        {
            return Failure(_abandoned.IsCancellationRequested ? BrowserResultType.UserCancel : BrowserResultType.Timeout, exception.Message);
        }
        catch (Exception exception)
        {
            return Failure(BrowserResultType.UnknownError, exception.Message);
        }
        finally
        {
            Application.UrlFailed -= NoticeFailure;
        }
    }

    private static BrowserResult Failure(BrowserResultType type, string error) => new() { ResultType = type, Error = error };
}
