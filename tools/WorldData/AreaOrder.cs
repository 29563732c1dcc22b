using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace WrenfoldTools.WorldData;

/// <summary>The contents of an area's <c>order.json</c>: lists of records ("Group.Record"), which mostly define an order that the text files lack.</summary>
internal sealed class AreaOrder
{
    public const string FileName = "order.json";

    private static readonly JsonSerializerSettings Settings = new()
    {
        MissingMemberHandling = MissingMemberHandling.Error,
        ContractResolver = new CamelCasePropertyNamesContractResolver(),
        Formatting = Formatting.Indented,
    };

    /// <summary>The declaration order of siblings, for groups in which it is not alphabetical.</summary>
    public List<string> Records { get; } = [];

    public List<string> Triggers { get; } = [];

    public List<string> Sounds { get; } = [];

    public List<string> LearningObjects { get; } = [];

    public List<string> Props { get; } = [];

    /// <summary>Marker points on which a character stands. The content build checks that they lie on the navmesh.</summary>
    public List<string> Standing { get; } = [];

    public static AreaOrder Parse(string json) => JsonConvert.DeserializeObject<AreaOrder>(json, Settings) ?? new AreaOrder();

    /// <summary>Sorts items as the list names them; the others come last and keep their order.</summary>
    public static IEnumerable<T> Sort<T>(IEnumerable<T> items, List<string> order, Func<T, string> keyOf) =>
        items.OrderBy(item => order.IndexOf(keyOf(item)) is >= 0 and var index ? index : int.MaxValue);

    public void Remove(string key)
    {
        foreach (var list in Lists())
            list.Remove(key);
    }

    /// <summary>Replaces keys of records and keeps their places in the lists.</summary>
    public void Rename(IEnumerable<(string OldKey, string NewKey)> changes)
    {
        // A new key can equal the old key of another record, so each entry is replaced only once.
        var newKeys = changes.ToLookup(static change => change.OldKey, static change => change.NewKey);
        foreach (var list in Lists())
        {
            for (var i = 0; i < list.Count; i++)
                list[i] = newKeys[list[i]].FirstOrDefault(list[i]);
        }
    }

    public string ToJson() => JsonConvert.SerializeObject(this, Settings).ReplaceLineEndings("\n") + "\n";

    private List<string>[] Lists() => [Records, Triggers, Sounds, LearningObjects, Props, Standing];
}
