using System.Globalization;

namespace Backend;

/// <summary>An injected fault: the way in which the backend answers certain requests wrongly.</summary>
/// <param name="Request">The method and path of the requests, such as "GET world/api/InGameFlags"; "*" matches all.</param>
/// <param name="Kind">An HTTP status, or one of the words that <see cref="FaultInjector"/> explains.</param>
/// <param name="Amount">The delay of a "slow" answer in milliseconds, the page count of a "pages" answer, or the HTTP status of a "done" answer.</param>
/// <param name="Body">The text of a "body" answer.</param>
public sealed record Fault(string Request, string Kind, int Amount = 0, string Body = "")
{
    /// <summary>The number of requests of a fault that stays until it is removed.</summary>
    public const int Endless = int.MaxValue;

    /// <summary>The number of further requests that the fault will hit.</summary>
    public int Left { get; set; } = Endless;

    public bool IsEndless => Left == Endless;

    /// <summary>The HTTP status to answer with; null if the kind is a word.</summary>
    public int? Status => int.TryParse(Kind, CultureInfo.InvariantCulture, out var status) ? status : null;

    public bool IsKnown => Status is >= 100 and <= 599 || Kind is "slow" or "done" or "cut" or "garbage" or "pages" or "body";

    /// <summary>Whether the fault is for a request, which is given by its method and path.</summary>
    public bool Hits(string request) => Request == "*" || Request.TrimEnd('/') == request;
}
