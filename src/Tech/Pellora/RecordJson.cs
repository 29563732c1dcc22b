using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tech.Pellora;

/// <summary>Serialises the backend's records: every member under its own name, including nulls, and enumerations as numbers.</summary>
public static class RecordJson
{
    // Use private settings, so that process-wide JSON defaults cannot change what the backend receives.
    private static readonly JsonSerializer Serializer = JsonSerializer.Create(new JsonSerializerSettings
    {
        MaxDepth = 64,
        DateParseHandling = DateParseHandling.None,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        TypeNameHandling = TypeNameHandling.None,
    });

    public static string Write(object? record)
    {
        using var text = new System.IO.StringWriter(System.Globalization.CultureInfo.InvariantCulture);
        Serializer.Serialize(text, record);
        return text.ToString();
    }

    /// <summary>Removes the nulls from all lists in a JSON text. No record uses them, and code that reads the lists does not expect them.</summary>
    internal static string WithoutNullItems(string json)
    {
        if (Read<JToken>(json) is not JContainer root)
            return json;
        var nulls = root.Descendants().Where(static token => token is { Type: JTokenType.Null, Parent: JArray }).ToList();
        nulls.ForEach(static item => item.Remove());
        return nulls.Count == 0 ? json : root.ToString(Formatting.None);
    }

    /// <exception cref="JsonException">The text is not a record of this type.</exception>
    public static T? Read<T>(string json)
    {
        using var reader = new JsonTextReader(new System.IO.StringReader(json)) { MaxDepth = 64, DateParseHandling = DateParseHandling.None };
        var record = Serializer.Deserialize<T>(reader);
        // Reject trailing content after the record.
        while (reader.Read())
        {
            if (reader.TokenType != JsonToken.Comment)
                throw new JsonReaderException("There is more text after the record.");
        }

        return record;
    }
}
