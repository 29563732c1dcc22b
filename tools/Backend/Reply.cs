using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The answer of a service: a result, or an HTTP error status with its reason.</summary>
internal readonly record struct Reply(int Status, JToken? Result, string? Problem = null)
{
    public static Reply NotFound => new(StatusCodes.Status404NotFound, null, "Not found.");

    public static Reply Of(JToken? result) => new(StatusCodes.Status200OK, result);

    public static Reply Bad(string problem) => new(StatusCodes.Status400BadRequest, null, problem);
}
