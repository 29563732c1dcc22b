using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>An entry of a registry: a document, or an object built from one.</summary>
public interface ICurriculumDocument : ICloneable
{
    /// <summary>The id that links refer to.</summary>
    DocumentID ID { get; set; }

    /// <summary>The untranslated name, for authors and logs. Some screens show it, too.</summary>
    string? Name { get; set; }

    /// <summary>The tags that mark entries for special treatment. The only one at present marks words that are answered with "no".</summary>
    TagCollection? Tags { get; set; }

    /// <summary>Returns a link to this document; run-time objects do not support it. Not used at present.</summary>
    IDocumentLink AsLink(DocumentLinkCollection collection);
}
