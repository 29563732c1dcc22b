using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>A request of a signed-in account to a service.</summary>
internal sealed record ServiceRequest(string Service, string Method, string Path, IQueryCollection Query, JToken? Body, Account Account)
{
    /// <summary>The method and path, with each id replaced by "*".</summary>
    public string Pattern => $"{Method} {PatternOf(Path)}";

    /// <summary>The ids in the path.</summary>
    public string[] Ids => [.. Path.Split('/').Where(static part => Guid.TryParse(part, out _))];

    /// <summary>The path with each id replaced by "*".</summary>
    public static string PatternOf(string path) => string.Join('/', path.Split('/').Select(static part => Guid.TryParse(part, out _) ? "*" : part));

    public JArray List(string name) => Account.List(Service, name);

    /// <summary>The requested page of a list, in the requested order.</summary>
    public Reply Page(IEnumerable<JToken> list)
    {
        if (!int.TryParse(Query["page"], out var page) || !int.TryParse(Query["pageSize"], out var size) || page < 0 || size < 1)
            return Reply.Bad("The query has no valid page and pageSize.");
        var items = Sorted(list).ToArray();
        // The program asks for all classmates with the largest possible page size, so these sums may exceed an int.
        var first = (int)Math.Min((long)page * size, items.Length);
        var end = (int)Math.Min((long)first + size, items.Length);
        return Reply.Of(new JObject
        {
            ["Result"] = new JArray(items[first..end].Select(static item => item.DeepClone())),
            ["PageIndex"] = page,
            ["PageCount"] = (int)((items.Length + (long)size - 1) / size),
        });
    }

    /// <summary>Sorts a list by the field of the query, and names like those on the program's pages.</summary>
    private IEnumerable<JToken> Sorted(IEnumerable<JToken> list)
    {
        var field = (string?)Query["sortField"];
        if (field == null)
            return list;
        // The program sorts pupils by "FullName", which their record calls "Name".
        field = field == "FullName" ? "Name" : field;
        return Query["sortType"] == "Descending"
            ? list.OrderByDescending(item => (string?)item[field], StringComparer.InvariantCulture)
            : list.OrderBy(item => (string?)item[field], StringComparer.InvariantCulture);
    }
}
