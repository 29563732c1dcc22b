/*
 * Writes a curriculum object as its id string and reads it back by looking that id up in
 * CollectionManager.CurriculumObjects, so the object must be in that collection before the JSON is
 * read.
 */
using System;
using Client.TeacherPlatform;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumJsonConverters;

/// <summary>Serialises a curriculum object as its id.</summary>
public sealed class CurriclumObjectToIdJsonConverter : JsonConverter
{
    /// <summary>
    /// The comparison is exact, so a derived type such as CurriculumLesson gives false.
    /// </summary>
    public override bool CanConvert(Type objectType) => objectType == typeof(CurriculumObject);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        CollectionManager.CurriculumObjects.Find<CurriculumObject>(reader.Value?.ToString());

    /// <summary>
    /// A null object is written as a JSON null.
    /// </summary>
    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        writer.WriteValue(((CurriculumObject?)value)?.ID.ToString());
}
