using System;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes the values of several languages. One that makes no sense leaves the member as it was.</summary>
internal sealed class TranslatableConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => typeof(ITranslatable).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Taken as a whole first: whatever is wrong with it, the reader stands at its end.
        var value = JToken.ReadFrom(reader);
        if (value.Type == JTokenType.Null)
            return existingValue;
        try
        {
            var translatable = (ITranslatable)Activator.CreateInstance(objectType)!;
            using var inner = value.CreateReader();
            inner.DateParseHandling = DateParseHandling.None;
            inner.Read();
            translatable.Read(inner, serializer);
            return translatable;
        }
        catch (Exception e)
        {
            Console.WriteLine(e);
            return existingValue;
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        ((ITranslatable)value!).Write(writer, serializer);
}
