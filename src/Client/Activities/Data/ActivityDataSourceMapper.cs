using System;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;

namespace Client.Activities;

/// <summary>Leads from the names that launchers carry to the documents of what they offer.</summary>
public static partial class ActivityDataSourceMapper
{
    public static Guid GetActivityDataSourceGuid(Names name) =>
        (Sources.TryGetValue(name, out var source) ? source : Sources[default]).Document;

    /// <summary>What the launchers of each kind of activity may offer.</summary>
    public static Dictionary<EngineActivityType, List<Names>> GetCollection() =>
        Sources.GroupBy(static source => source.Value.Activity, static source => source.Key)
            .ToDictionary(static group => group.Key, static group => group.ToList());
}
