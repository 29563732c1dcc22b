/*
 * Converts tags to and from a JSON array, reading token by token so that comments can be skipped
 * and plain values that are not texts can be turned into texts.
 */
using System;
using System.Globalization;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes tags as a list of texts.</summary>
internal sealed class TagCollectionConverter : JsonConverter<TagCollection>
{
    public override TagCollection? ReadJson(JsonReader reader, Type objectType, TagCollection? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        if (reader.TokenType != JsonToken.StartArray)
            throw new JsonSerializationException($"Tags are a list ({reader.Path})");
        var tags = new TagCollection();
        // Ends on the closing bracket and leaves the reader there, as the serialiser expects of a
        // converter.
        while (reader.ReadContent() && reader.TokenType != JsonToken.EndArray)
        {
            if (reader.TokenType is JsonToken.StartObject or JsonToken.StartArray)
                throw new JsonSerializationException($"A tag is a text ({reader.Path})");
            // The number 1.5 becomes "1.5" whatever the current culture is; a JSON null has no
            // value, so null is passed to Add.
            tags.Add((reader.Value as IConvertible)?.ToString(CultureInfo.InvariantCulture));
        }

        return tags;
    }

    public override void WriteJson(JsonWriter writer, TagCollection? value, JsonSerializer serializer)
    {
        writer.WriteStartArray();
        foreach (var tag in value!)
            writer.WriteValue(tag);
        writer.WriteEndArray();
    }
}
