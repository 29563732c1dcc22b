using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>What a service answers: a result in its envelope, or a refusal.</summary>
internal readonly record struct Reply(int Status, JToken? Result, string? Problem = null)
{
    public static Reply Unknown => new(404, null, "There is nothing here.");

    public static Reply Of(JToken? result) => new(200, result);

    public static Reply Bad(string problem) => new(400, null, problem);
}
