using System.IO;
using Newtonsoft.Json;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads untrusted JSON, in which only the top-level document may have a type tag.</summary>
internal sealed class SingleDocumentReader(TextReader text) : JsonTextReader(text)
{
    public override bool Read()
    {
        var isTag = TokenType == JsonToken.PropertyName && Value is "$type";
        var hasMore = base.Read();
        if (isTag)
            CheckTag();
        return hasMore;
    }

    private void CheckTag()
    {
        var name = (Value as string)?.Split(',')[0].Trim();
        // Logs and throws if the type is unknown.
        CurriculumDocumentTypesBinder.Find(name ?? "");
        if (Depth > 1)
            throw new JsonSerializationException($"There can't be a document at {Path}");
    }
}
