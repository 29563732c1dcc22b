/*
 * Lets Newtonsoft.Json store a curriculum word as its ID alone; reading looks that ID up in
 * CollectionManager.CurriculumObjects, so the word's other data is never in the JSON.
 */
using System;
using Client.TeacherPlatform;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumJsonConverters;

/// <summary>Serialises a curriculum word as its id.</summary>
public sealed class CurriculumWordToGuidJSONConverter : JsonConverter
{
    /// <summary>
    /// Matches this exact type only.
    /// </summary>
    public override bool CanConvert(Type objectType) => objectType == typeof(CurriculumWord);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        CollectionManager.CurriculumObjects.Find<CurriculumWord>(reader.Value?.ToString());

    /// <summary>
    /// A null word passes a null string to the writer, which writes a JSON null.
    /// </summary>
    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        writer.WriteValue(((CurriculumWord?)value)?.ID.ToString());
}
