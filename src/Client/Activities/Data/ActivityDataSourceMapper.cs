using System;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;

namespace Client.Activities;

/// <summary>Maps the data source names of launchers to curriculum documents.</summary>
public static partial class ActivityDataSourceMapper
{
    /// <summary>Returns the ID of a data source's document. An undefined name counts as the first one.</summary>
    public static Guid GetActivityDataSourceGuid(Names name) =>
        (Sources.TryGetValue(name, out var source) ? source : Sources[default]).Document;

    /// <summary>Returns the data source names that the launchers of each activity type can use. Not used at present.</summary>
    public static Dictionary<EngineActivityType, List<Names>> GetCollection() =>
        Sources.GroupBy(static source => source.Value.Activity, static source => source.Key)
            .ToDictionary(static group => group.Key, static group => group.ToList());
}
