using System;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes document ids as plain texts.</summary>
internal sealed class DocumentIDConverter : JsonConverter<DocumentID>
{
    public override DocumentID ReadJson(JsonReader reader, Type objectType, DocumentID existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.TokenType == JsonToken.Null ? (string?)null : (string)reader.Value!;

    public override void WriteJson(JsonWriter writer, DocumentID value, JsonSerializer serializer) => writer.WriteValue(value.ToString());
}
