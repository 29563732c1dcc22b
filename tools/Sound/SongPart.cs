using System.Collections.Generic;
using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>One part of a song.</summary>
public sealed class SongPart
{
    public required string Name { get; init; }

    /// <summary>The length, which is a fraction of a bar where the score gives it in beats.</summary>
    public double Bars { get; set; }

    /// <summary>Where the score declares the part, for error messages.</summary>
    [JsonIgnore]
    public int Line { get; init; }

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

    /// <summary>The rows "stage:NAME" by name, which direct the stage of a timeline song and are not heard.</summary>
    [JsonIgnore]
    public Dictionary<string, IReadOnlyList<(double Beat, double Length, string Text)>> Stage { get; } = [];
}
