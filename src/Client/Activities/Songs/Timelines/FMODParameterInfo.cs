using System.Collections.Generic;
using Tech.General;

namespace Client.Activities.Songs.Timelines;

/// <summary>One audio parameter of the songs with its options, which is one column of the audio parameter sheet.</summary>
public sealed class FMODParameterInfo(string fmodParameterName)
{
    public string FMODParameterName { get; } = fmodParameterName;

    /// <summary>The item name and asset key name of each option. The first option has the audio value 1.</summary>
    public List<Pair<string, string>> FMODOptions { get; } = [];
}
