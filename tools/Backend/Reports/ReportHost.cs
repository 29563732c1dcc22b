using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>Serves the reports that the program opens in the user's browser.</summary>
/// <remarks>
/// The address of a report contains no secret, and the browser that opens it is not signed in. A personal backend stores data about real
/// children, so it sends reports only to the operating system user who runs it.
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
        await context.Response.WriteAsync(page ?? ReportPage.Write("en", "Report", "There is no such report", "Please open it from the program again."));
    }

    private static bool IsOwner(HttpContext context)
    {
        // Refusing other host names stops DNS rebinding, by which a foreign web page could read the report.
        var isLocalName = context.Request.Host.Host is "127.0.0.1" or "localhost";
        return isLocalName && ConnectionOwner.IsCurrentUser(context.Connection);
    }
}
