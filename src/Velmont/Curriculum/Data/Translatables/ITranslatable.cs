using System.Collections.Generic;
using Newtonsoft.Json;

namespace Velmont.Curriculum.Data.Translatables;

/// <summary>Values by language, for code that does not know the types of the values and keys.</summary>
public interface ITranslatable
{
    void Write(JsonWriter writer, JsonSerializer serializer);

    void Read(JsonReader reader, JsonSerializer serializer);

    void SetValue(object key, object? value);

    object? GetValueAsObject(object key);

    /// <summary>Returns every possible key.</summary>
    IEnumerable<object> GetAllKeyValues();

    /// <summary>Returns an empty value for a new entry. Not used at present.</summary>
    object? CreateDefaultObject();
}
