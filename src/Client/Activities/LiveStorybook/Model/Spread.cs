using System.Collections.Generic;
using Newtonsoft.Json;

namespace Client.Activities.LiveStorybook.Model;

/// <summary>One spread of a book on the web.</summary>
public sealed class Spread
{
    [JsonProperty("leftpage")]
    public Page? LeftPage { get; set; }

    [JsonProperty("rightpage")]
    public Page? RightPage { get; set; }

    /// <summary>The file name of the picture across both pages.</summary>
    [JsonProperty("image")]
    public string? Image { get; set; }

    /// <summary>Returns the left page, then the right page.</summary>
    public IEnumerable<Page?> Pages()
    {
        yield return LeftPage;
        yield return RightPage;
    }
}
