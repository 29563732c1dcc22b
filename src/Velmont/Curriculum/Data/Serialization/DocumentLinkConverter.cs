/*
 * Reads a link from its id text and hands it the registries of the serialiser's context, so that
 * it can be resolved later; the target need not be registered while the link is read. Writing
 * looks the target up, either to append its name or to embed the whole document.
 */
using System;
using System.Linq;
using System.Reflection;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>
/// Writes a link as "id //name", of which only the id is read back. In embedded mode, the whole document takes its place if its type allows that.
/// </summary>
internal sealed class DocumentLinkConverter : JsonConverter
{
    private const string Comment = "//";

    public override bool CanConvert(Type objectType) => typeof(DocumentLink).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        var id = reader.Value as string ?? throw new JsonSerializationException($"A link is a text, not {reader.TokenType} ({reader.Path})");
        // The text "a1 //Greetings" gives the id "a1"; a text without the mark is used as it
        // stands, untrimmed. An id must therefore not contain "//" itself.
        var comment = id.IndexOf(Comment, StringComparison.Ordinal);
        var link = (DocumentLink)Activator.CreateInstance(objectType)!;
        link.SetLink(comment < 0 ? id : id[..comment].Trim());
        if (serializer.Context.Context is DocumentLinkContext context)
        {
            link.DocumentLinkCollection = context.DocumentCollection;
            link.ObjectDictionary = context.ObjectDictionary;
        }

        return link;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var link = (DocumentLink)value!;
        // Without a registry or a registered target there is no name to append, so the bare id is
        // written.
        var target = link.DocumentLinkCollection?.Get(link.ID);
        if (target == null)
            writer.WriteValue(link.ID.ToString());
        else if (serializer.Context.Context is DocumentLinkContext { EmbeddedMode: true } && SupportsEmbedded(target.GetType()))
            serializer.Serialize(writer, target);
        else
            writer.WriteValue($"{link.ID} {Comment}{target.Name}");
    }

    private static bool SupportsEmbedded(Type type) =>
        type.GetCustomAttributes<DocumentAttribute>().Any(static attribute => attribute.Tag == DocumentInfoTag.SupportsEmbedded);
}
