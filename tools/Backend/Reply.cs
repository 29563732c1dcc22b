using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The answer of a service: a result, or an HTTP error status with its reason.</summary>
internal readonly record struct Reply(int Status, JToken? Result, string? Problem = null)
{
    public static Reply NotFound => new(404, null, "Not found.");

    public static Reply Of(JToken? result) => new(200, result);

    public static Reply Bad(string problem) => new(400, null, problem);
}
