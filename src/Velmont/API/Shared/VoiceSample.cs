using System.Collections.Generic;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>Describes one uploaded voice recording.</summary>
public sealed class VoiceSample
{
    /// <summary>The name of the recording in the storage.</summary>
    public string? SampleId { get; set; }

    /// <summary>Always the same as <see cref="SampleId"/>.</summary>
    public string? Path { get; set; }

    /// <summary>The words that were expected.</summary>
    public List<string>? TargetSpeech { get; set; }

    /// <summary>An id that is new in each run of the program, and the same for all recordings of that run.</summary>
    public string? SessionId { get; set; }

    public bool IsCorrect { get; set; }

    public List<VoiceResult>? Results { get; set; }

    public float Accuracy { get; set; }

    public string? DeviceUniqueId { get; set; }
}
