using Newtonsoft.Json;

namespace Client.Activities.LiveStorybook.Model;

/// <summary>One page of a book on the web.</summary>
public sealed class Page
{
    /// <summary>The lines in reading order.</summary>
    [JsonProperty("sentences")]
    public Sentence?[]? Sentences { get; set; }
}
