using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Checks that each posted record has exactly the members that its service knows.</summary>
internal static class Members
{
    private static readonly Dictionary<string, string[]> Known = new[] { SharedApi.Records, WorldApi.Records, ClassroomApi.Records }
        .SelectMany(static records => records)
        .ToDictionary(static pair => pair.Key, static pair => pair.Value.Split(' '));

    /// <summary>Describes what is wrong with a posted record; null if nothing is.</summary>
    /// <param name="path">The path of the request, with each id replaced by "*".</param>
    public static string? FindProblem(string path, JToken? body)
    {
        if (!Known.TryGetValue(path, out var members))
            return body is JObject ? $"{path}: the local backend does not know this record. Add its members to the Records above its route." : null;
        if (body is not JObject record)
            return "The body must be a record.";
        var names = record.Properties().Select(static member => member.Name).ToArray();
        var missing = members.Except(names, StringComparer.Ordinal).ToArray();
        var unknown = names.Except(members, StringComparer.Ordinal).ToArray();
        return missing.Length + unknown.Length == 0
            ? null
            : $"{path}: missing members: {string.Join(", ", missing)}; unknown members: {string.Join(", ", unknown)}.";
    }
}
