using System;
using System.Collections.Generic;
using Client.Physicals.WorldData;

namespace Client.Areas;

/// <summary>The placement data of all areas.</summary>
public static class StaticAreaData
{
    public static Dictionary<AreaNames, AreaData> AreaData { get; private set; } = [];

    /// <summary>Builds the data of all areas, in the order of their numbers.</summary>
    public static void Initialize()
    {
        AreaData = [];
        foreach (var area in Enum.GetValues<AreaNames>())
        {
            if (area == AreaNames.Undefined)
                continue;
            var type = typeof(StaticAreaData).Assembly.GetType($"Client.Areas.Generated.{area}AreaData", throwOnError: true)!;
            AreaData[area] = (AreaData)Activator.CreateInstance(type)!;
        }
    }
}
