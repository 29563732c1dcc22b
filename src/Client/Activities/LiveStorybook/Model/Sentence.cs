using Newtonsoft.Json;

namespace Client.Activities.LiveStorybook.Model;

/// <summary>One line of a book on the web.</summary>
public sealed class Sentence
{
    [JsonProperty("text")]
    public string? Text { get; set; }

    /// <summary>The names of the WAV files that narrate the line, in order.</summary>
    [JsonProperty("audioclips")]
    public string?[]? AudioClips { get; set; }
}
