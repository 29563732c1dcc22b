using Newtonsoft.Json;

namespace Client.Activities.LiveStorybook.Model;

/// <summary>The description of a book on the web, as its file holds it. All file names are relative to the book's address.</summary>
public sealed class Book
{
    internal static readonly JsonSerializerSettings Settings = new()
    {
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
        Formatting = Formatting.Indented,
    };

    [JsonProperty("spreads")]
    public Spread?[]? Spreads { get; set; }

    [JsonProperty("titleimage")]
    public string? TitleImage { get; set; }

    /// <returns>Null if the text holds nothing.</returns>
    /// <exception cref="JsonException">The text does not describe a book.</exception>
    public static Book? FromJson(string json) => JsonConvert.DeserializeObject<Book>(json, Settings);
}
