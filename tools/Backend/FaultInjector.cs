using System;
using System.IO;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>Answers requests wrongly, as an injected <see cref="Fault"/> demands.</summary>
/// <remarks>
/// The kinds of faults, besides HTTP errors:
/// <list type="table">
/// <item><term>slow</term><description>the right answer after a delay</description></item>
/// <item><term>done</term><description>an HTTP error although the request has been carried out</description></item>
/// <item><term>cut</term><description>half of the right answer, then a dropped connection</description></item>
/// <item><term>pages</term><description>the right answer with a wrong number of pages</description></item>
/// <item><term>body</term><description>a given text with status 200</description></item>
/// <item><term>garbage</term><description>the log-in page of a public wireless network</description></item>
/// </list>
/// </remarks>
internal static class FaultInjector
{
    public static async Task Answer(HttpContext context, RequestDelegate next, Fault fault)
    {
        if (fault.Status is { } status)
        {
            await SendError(context, status);
            return;
        }

        switch (fault.Kind)
        {
            case "done":
                await Capture(context, next);
                await SendError(context, fault.Amount);
                break;
            case "slow":
                await Task.Delay(fault.Amount, context.RequestAborted);
                await next(context);
                break;
            case "cut":
                await SendHalf(context, next);
                break;
            case "pages":
                await ChangePageCount(context, next, fault.Amount);
                break;
            case "body":
                context.Response.ContentType = "application/json; charset=utf-8";
                await context.Response.WriteAsync(fault.Body);
                break;
            case "garbage":
                context.Response.ContentType = "text/html; charset=utf-8";
                await context.Response.WriteAsync("<!DOCTYPE html><title>Free wireless</title><p>Please accept our terms.");
                break;
            default:
                throw new ArgumentException($"The fault \"{fault.Kind}\" is unknown.");
        }
    }

    private static Task SendError(HttpContext context, int status)
    {
        context.Response.StatusCode = status;
        context.Response.ContentType = "application/json; charset=utf-8";
        return context.Response.WriteAsync("""{"Result":null,"Error":"This is an injected fault."}""");
    }

    /// <summary>Sends half of the answer, after which the server drops the connection because bytes are missing.</summary>
    private static async Task SendHalf(HttpContext context, RequestDelegate next)
    {
        var answer = await Capture(context, next);
        context.Response.ContentLength = answer.Length;
        await context.Response.Body.WriteAsync(answer.AsMemory(0, answer.Length / 2));
    }

    private static async Task ChangePageCount(HttpContext context, RequestDelegate next, int pages)
    {
        var answer = Encoding.UTF8.GetString(await Capture(context, next));
        var changed = Encoding.UTF8.GetBytes(Regex.Replace(answer, "\"PageCount\":\\d+", $"\"PageCount\":{pages}"));
        context.Response.ContentLength = changed.Length;
        await context.Response.Body.WriteAsync(changed);
    }

    /// <summary>Lets the request be answered properly, but returns the body instead of sending it.</summary>
    private static async Task<byte[]> Capture(HttpContext context, RequestDelegate next)
    {
        var connection = context.Response.Body;
        using var answer = new MemoryStream();
        context.Response.Body = answer;
        try
        {
            await next(context);
        }
        finally
        {
            // Even after an exception, because its report is sent as the response.
            context.Response.Body = connection;
        }

        return answer.ToArray();
    }
}
