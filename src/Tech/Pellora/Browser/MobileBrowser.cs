using System;
using System.Threading;
using System.Threading.Tasks;
using Duende.IdentityModel.OidcClient.Browser;

namespace Tech.Pellora.Browser;

/// <summary>Shows the sign-in pages on a mobile device, where the system delivers the redirect to the program.</summary>
public abstract class MobileBrowser : IBrowser
{
    private TaskCompletionSource<BrowserResult>? _task;

    public virtual Task<BrowserResult> InvokeAsync(BrowserOptions options)
    {
        // Release any caller that is still waiting for an earlier page.
        _task?.TrySetResult(new BrowserResult { ResultType = BrowserResultType.UserCancel, Error = "Another sign-in has begun." });
        var task = new TaskCompletionSource<BrowserResult>(TaskCreationOptions.RunContinuationsAsynchronously);
        _task = task;
        Launch(options.StartUrl);
        return WaitWithTimeout(task.Task, options.Timeout);
    }

    public Task<BrowserResult> InvokeAsync(BrowserOptions options, CancellationToken cancellationToken) => InvokeAsync(options);

    /// <summary>Completes the sign-in or sign-out with the address to which the provider has redirected the browser.</summary>
    public void OnAuthReply(string? value) =>
        _task?.TrySetResult(new BrowserResult { ResultType = BrowserResultType.Success, Response = value });

    /// <summary>Closes the page, if the device does not do so by itself.</summary>
    public virtual void Dismiss()
    {
    }

    protected abstract void Launch(string url);

    private static async Task<BrowserResult> WaitWithTimeout(Task<BrowserResult> task, TimeSpan timeout)
    {
        try
        {
            return await task.WaitAsync(timeout).ConfigureAwait(false);
        }
        catch (TimeoutException exception)
        {
            return new BrowserResult { ResultType = BrowserResultType.Timeout, Error = exception.Message };
        }
    }
}
