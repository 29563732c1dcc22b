using Newtonsoft.Json;

namespace Client.Activities.LiveStorybook.Model;

/// <summary>Writes the descriptions of books. Not used at present.</summary>
public static class Serialize
{
    public static string ToJson(this Book book) => JsonConvert.SerializeObject(book, Book.Settings);
}
