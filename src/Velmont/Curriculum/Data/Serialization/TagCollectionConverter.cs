using System;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

internal sealed class TagCollectionConverter : JsonConverter<TagCollection>
{
    public override TagCollection? ReadJson(JsonReader reader, Type objectType, TagCollection? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        serializer.Deserialize<string?[]>(reader) is { } tags ? new TagCollection(tags) : null;

    public override void WriteJson(JsonWriter writer, TagCollection? value, JsonSerializer serializer)
    {
        writer.WriteStartArray();
        foreach (var tag in value!)
            writer.WriteValue(tag);
        writer.WriteEndArray();
    }
}
