using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>An entry of a registry: a document, or an object built from one.</summary>
public interface ICurriculumDocument : ICloneable
{
    /// <summary>The id that links refer to.</summary>
    DocumentID ID { get; set; }

    /// <summary>The internal name, for authors and logs.</summary>
    string? Name { get; set; }

    /// <summary>The tags used for grouping and searching.</summary>
    TagCollection? Tags { get; set; }

    IDocumentLink AsLink(DocumentLinkCollection collection);
}
