using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>The registries and settings with which documents are read and written.</summary>
public sealed record DocumentLinkContext
{
    /// <summary>The registry in which documents are registered and links are resolved.</summary>
    public DocumentLinkCollection? DocumentCollection { get; init; }

    /// <summary>The registry of the run-time objects that are built from documents.</summary>
    public DocumentLinkCollection? ObjectDictionary { get; init; }

    /// <summary>Whether to write whole documents instead of links, where their type allows it. Not used at present.</summary>
    public bool EmbeddedMode { get; init; }

    public bool AutoRegisterDocuments { get; set; }

    /// <summary>Receives the documents that are to be registered, so that several threads can read for one registry. If null, they register at once.</summary>
    public List<ICurriculumDocument>? Unregistered { get; init; }
}
