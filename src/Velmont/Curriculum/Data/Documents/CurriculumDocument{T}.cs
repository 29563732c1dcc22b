using System.Runtime.Serialization;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>The base of all documents.</summary>
/// <typeparam name="T">The concrete document type.</typeparam>
public abstract class CurriculumDocument<T> : ICurriculumDocument, IDocument
    where T : CurriculumDocument<T>
{
    [JsonProperty(Order = 25)]
    public virtual DocumentID ID { get; set; } = new();

    [JsonProperty(Order = 26)]
    public virtual string? Name { get; set; }

    [JsonProperty(Order = 27)]
    public virtual TagCollection? Tags { get; set; } = new();

    public override string? ToString() => $"{Name} ({ID})";

    public virtual IDocumentLink AsLink(DocumentLinkCollection collection) => AsLinkT(collection);

    /// <summary>Returns a typed link to this document. Not used at present.</summary>
    public DocumentLink<T> AsLinkT(DocumentLinkCollection collection) => new(ID, collection);

    /// <summary>Makes a shallow copy, which shares its lists, translations and tags with the original.</summary>
    public virtual object Clone() => MemberwiseClone();

    [OnDeserialized]
    private void Register(StreamingContext context)
    {
        if (context.Context is not DocumentLinkContext { AutoRegisterDocuments: true, DocumentCollection: { } documents } links)
            return;
        if (links.Unregistered == null)
            documents.Register(this);
        else
            links.Unregistered.Add(this);
    }
}
