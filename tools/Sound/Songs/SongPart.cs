using System.Collections.Generic;
using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A part of a song, such as a verse.</summary>
public sealed class SongPart
{
    public required string Name { get; init; }

    /// <summary>The length in bars. It is a fraction where the score gives it in beats.</summary>
    public double Bars { get; set; }

    /// <summary>The line of the score that declares the part, for error messages.</summary>
    [JsonIgnore]
    public int Line { get; init; }

    public List<SongMarker> Markers { get; } = [];

    /// <summary>The possible jumps at the end of the part, in the order in which they are tested. If none applies, the next part follows.</summary>
    public List<SongJump> Jumps { get; } = [];

    /// <summary>The name of the part that this one repeats.</summary>
    public string? RepeatedPart { get; set; }

    /// <summary>The name of the part whose instruments also accompany this one, which has lyrics of its own.</summary>
    public string? AccompanimentPart { get; set; }

    public List<SongRow> Rows { get; set; } = [];

    /// <summary>The poses of children who sing the part on a timeline.</summary>
    /// <remarks>Not serialized, because the JSON is part of the sound's cache key, and the poses do not affect the sound.</remarks>
    [JsonIgnore]
    public IReadOnlyList<SongToken> Poses { get; set; } = [];

    /// <summary>The rows "stage:NAME" by name, which direct the stage of a show or a timeline song.</summary>
    /// <remarks>Not serialized, for the same reason as <see cref="Poses"/>.</remarks>
    [JsonIgnore]
    public Dictionary<string, IReadOnlyList<SongToken>> StageRows { get; } = [];
}
