/*
 * Converts an id through its string conversions: a JSON null takes the same route as a null
 * string, while a value of another kind, such as the number 12, raises an exception that names its
 * path.
 */
using System;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes document ids as plain texts.</summary>
internal sealed class DocumentIDConverter : JsonConverter<DocumentID>
{
    public override DocumentID ReadJson(JsonReader reader, Type objectType, DocumentID existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return (string?)null;
        return reader.Value as string ?? throw new JsonSerializationException($"An id is a text, not {reader.TokenType} ({reader.Path})");
    }

    public override void WriteJson(JsonWriter writer, DocumentID value, JsonSerializer serializer) => writer.WriteValue(value.ToString());
}
