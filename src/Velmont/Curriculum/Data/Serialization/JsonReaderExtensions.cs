using Newtonsoft.Json;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Extension methods for reading JSON token by token.</summary>
internal static class JsonReaderExtensions
{
    /// <summary>Advances to the next token that is not a comment.</summary>
    public static bool ReadContent(this JsonReader reader)
    {
        while (reader.Read())
        {
            if (reader.TokenType != JsonToken.Comment)
                return true;
        }

        return false;
    }
}
