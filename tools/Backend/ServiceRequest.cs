using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>One request of a signed-in account to a service.</summary>
internal sealed record ServiceRequest(string Service, string Method, string Path, IQueryCollection Query, JToken? Body, Account Account)
{
    /// <summary>Method and path, the ids in it replaced by "*".</summary>
    public string Pattern => $"{Method} {string.Join('/', Path.Split('/').Select(static part => Guid.TryParse(part, out _) ? "*" : part))}";

    /// <summary>The ids in the path.</summary>
    public string[] Ids => [.. Path.Split('/').Where(static part => Guid.TryParse(part, out _))];

    public JArray List(string name) => Account.List(Service, name);

    /// <summary>The page of a list that the query asks for, sorted as it says.</summary>
    public Reply Page(IEnumerable<JToken> list)
    {
        if (!int.TryParse(Query["page"], out var page) || !int.TryParse(Query["pageSize"], out var size) || page < 0 || size < 1)
            return Reply.Bad("Which page?");
        var items = Sorted(list).ToArray();
        // A page may be as long as numbers go.
        var first = Math.Min((long)page * size, items.Length);
        return Reply.Of(new JObject
        {
            ["Result"] = new JArray(items[(int)first..(int)Math.Min(first + size, items.Length)].Select(static item => item.DeepClone())),
            ["PageIndex"] = page,
            ["PageCount"] = (int)((items.Length + (long)size - 1) / size),
        });
    }

    private IEnumerable<JToken> Sorted(IEnumerable<JToken> list)
    {
        var field = (string?)Query["sortField"];
        if (field == null)
            return list;
        // Pupils are sorted by a name that their record calls otherwise.
        field = field == "FullName" ? "Name" : field;
        return Query["sortType"] == "Descending"
            ? list.OrderByDescending(item => (string?)item[field], StringComparer.Ordinal)
            : list.OrderBy(item => (string?)item[field], StringComparer.Ordinal);
    }
}
