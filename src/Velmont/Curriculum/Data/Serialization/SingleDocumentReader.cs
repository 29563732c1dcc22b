using System.IO;
using Newtonsoft.Json;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads a text that comes from outside: only the document itself may say of what type it is.</summary>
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
        // Says so, and throws, if there is no such type.
        CurriculumDocumentTypesBinder.Find(name ?? "");
        if (Depth > 1)
            throw new JsonSerializationException($"There can't be a document at {Path}");
    }
}
