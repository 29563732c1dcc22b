using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>What the documents and links of one read have in common.</summary>
public sealed record DocumentLinkContext
{
    /// <summary>Where links look for their documents, and where documents register.</summary>
    public DocumentLinkCollection? DocumentCollection { get; init; }

    /// <summary>Where links look for the objects that are built from documents.</summary>
    public DocumentLinkCollection? ObjectDictionary { get; init; }

    /// <summary>Write whole documents in place of links, where their type allows it.</summary>
    public bool EmbeddedMode { get; init; }

    public bool AutoRegisterDocuments { get; set; }
}
