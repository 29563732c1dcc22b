using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>Serves the reports that the program opens in the person's browser.</summary>
/// <remarks>
/// A report's address holds no secret, and the browser never signs in. A personal backend knows real children, so it answers only the user
/// of the machine to whom it belongs.
/// </remarks>
internal sealed class ReportHost(BackendOptions options, AccountBook accounts)
{
    public const string Route = "reports";

    public async Task Serve(HttpContext context, string kind, string id)
    {
        if (options.IsPersonal && !IsOwner(context))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        var now = options.Time.GetUtcNow();
        var page = kind switch
        {
            "class" => ClassReport.Write(accounts.All, id, now),
            "student" => StudentReport.Write(accounts.All, id, now),
            _ => null,
        };
        if (page == null)
            context.Response.StatusCode = StatusCodes.Status404NotFound;
        context.Response.ContentType = "text/html; charset=utf-8";
        context.Response.Headers.CacheControl = "no-store";
        await context.Response.WriteAsync(page ?? ReportPage.Write("Report", "There is no such report", "Please open it from the program again."));
    }

    /// <summary>Other names than these let a foreign web page read the answer, after its own name was pointed at this machine.</summary>
    private static bool IsOwner(HttpContext context) =>
        context.Request.Host.Host is "127.0.0.1" or "localhost" && ConnectionOwner.IsCurrentUser(context.Connection);
}
