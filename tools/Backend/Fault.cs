using System.Globalization;

namespace Backend;

/// <summary>Something that goes wrong with one kind of request, for so many times.</summary>
/// <param name="Request">Method and path, such as "GET world/api/InGameFlags"; "*" is any request to a service.</param>
/// <param name="Kind">A status, or "slow", "cut", "garbage", "pages" or "body".</param>
/// <param name="Amount">Milliseconds for "slow", the number of pages for "pages".</param>
/// <param name="Body">For "body": the text that is answered with status 200.</param>
public sealed record Fault(string Request, string Kind, int Amount = 0, string Body = "")
{
    public int Left { get; set; } = int.MaxValue;

    /// <summary>The status that is answered instead, if the fault is one.</summary>
    public int? Status => int.TryParse(Kind, CultureInfo.InvariantCulture, out var status) ? status : null;

    public bool IsKnown => Status is >= 100 and <= 599 || Kind is "slow" or "cut" or "garbage" or "pages" or "body";
}
