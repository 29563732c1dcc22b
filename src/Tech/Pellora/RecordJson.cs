using System;
using System.Globalization;
using System.IO;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tech.Pellora;

/// <summary>Serialises the backend's records: every member under its own name, including nulls, and enumerations as numbers.</summary>
public static class RecordJson
{
    private const int MaxNesting = 64;

    // Use private settings, so that process-wide JSON defaults cannot change what the backend receives.
    private static readonly JsonSerializer Serializer = JsonSerializer.Create(new JsonSerializerSettings
    {
        MaxDepth = MaxNesting,
        DateParseHandling = DateParseHandling.None,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        TypeNameHandling = TypeNameHandling.None,
    });

    public static string Write(object? record)
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture);
        Serializer.Serialize(text, record);
        return text.ToString();
    }

    /// <summary>Reads a record. Nulls in lists are left out, because no record uses them, and code that reads the lists does not expect them.</summary>
    /// <exception cref="JsonException">The text is not a record of this type.</exception>
    public static T? Read<T>(string json)
    {
        var root = Parse(json);
        if (root is JContainer container)
        {
            var nulls = container.Descendants().Where(static token => token is { Type: JTokenType.Null, Parent: JArray }).ToList();
            nulls.ForEach(static item => item.Remove());
        }

        return Convert<T>(root);
    }

    /// <exception cref="JsonException">The JSON does not describe a record of this type.</exception>
    public static T? Convert<T>(JToken? json)
    {
        try
        {
            return json == null ? default : json.ToObject<T>(Serializer);
        }
        catch (FormatException exception)
        {
            // The serializer does not wrap this exception if a text should contain bytes.
            throw new JsonSerializationException(exception.Message, exception);
        }
    }

    private static JToken Parse(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { MaxDepth = MaxNesting, DateParseHandling = DateParseHandling.None };
        var root = JToken.ReadFrom(reader);
        // Reject trailing content after the record.
        while (reader.Read())
        {
            if (reader.TokenType != JsonToken.Comment)
                throw new JsonReaderException("There is more text after the record.");
        }

        return root;
    }
}
