using System;
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes translatable values. An invalid value leaves the member unchanged.</summary>
internal sealed class TranslatableConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => typeof(ITranslatable).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return existingValue;
        var translatable = (ITranslatable)Activator.CreateInstance(objectType)!;
        // Thousands of these hold texts, which the JSON library would read several times more slowly than this class.
        var isRead = translatable switch
        {
            Translatable<string> texts => ReadTexts(reader, texts),
            TeachingTranslatable<string> texts => ReadTexts(reader, texts),
            _ => ReadValues(reader, translatable, serializer),
        };
        return isRead ? translatable : existingValue;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        ((ITranslatable)value!).Write(writer, serializer);

    private static bool ReadTexts<TKey>(JsonReader reader, TranslatableBase<TKey, string> texts)
        where TKey : struct, Enum
    {
        if (reader.TokenType != JsonToken.StartObject)
            return SkipInvalid(reader);
        var isValid = true;
        while (reader.ReadContent() && reader.TokenType == JsonToken.PropertyName)
        {
            var isKnown = Enum.TryParse<TKey>((string)reader.Value!, ignoreCase: true, out var key);
            reader.ReadContent();
            if (isKnown && reader.TokenType is not (JsonToken.StartObject or JsonToken.StartArray))
                texts.SetValue(key, (reader.Value as IConvertible)?.ToString(CultureInfo.InvariantCulture));
            else
                isValid = SkipInvalid(reader);
        }

        return isValid;
    }

    /// <summary>Reports an invalid value and skips the rest of it.</summary>
    /// <returns>False, so that the caller can return it.</returns>
    private static bool SkipInvalid(JsonReader reader)
    {
        Report($"This is not a text in a known language: {reader.Path}");
        reader.Skip();
        return false;
    }

    private static bool ReadValues(JsonReader reader, ITranslatable translatable, JsonSerializer serializer)
    {
        // Read the whole token first, so that the reader ends up after it even if it is invalid.
        var values = JToken.ReadFrom(reader);
        try
        {
            using var inner = values.CreateReader();
            inner.Read();
            translatable.Read(inner, serializer);
            return true;
        }
        catch (Exception exception)
        {
            Report(exception.ToString());
            return false;
        }
    }

    // The standard output is for programs that only check documents, and do not show the log.
    private static void Report(string error)
    {
        Console.WriteLine(error);
        Log.Error(error);
    }
}
