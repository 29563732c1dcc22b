using System.Collections.Generic;
using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>One part of a song.</summary>
public sealed class SongPart
{
    public required string Name { get; init; }

    public int Bars { get; set; }

    /// <summary>Raw names with the beat that they stand on, counted from 0.</summary>
    public List<(string Name, double Beat)> Marks { get; } = [];

    /// <summary>Where to go at the end, and on which condition: parameter, value, and whether it must differ.</summary>
    public List<(string Part, string? Parameter, float Value, bool Not)> Ways { get; } = [];

    /// <summary>The part whose rows this one repeats.</summary>
    public string? Like { get; set; }

    /// <summary>The part whose instruments accompany this one too; the words are its own.</summary>
    public string? With { get; set; }

    public List<SongRow> Rows { get; set; } = [];

    /// <summary>The poses of children who sing it on a timeline. They change nothing that is heard.</summary>
    [JsonIgnore]
    public IReadOnlyList<(double Beat, double Length, string Text)> Moves { get; set; } = [];
}
