using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Whatever a registry can hold: documents, and the objects that the program builds from them.</summary>
public interface ICurriculumDocument : ICloneable
{
    /// <summary>How others refer to it.</summary>
    DocumentID ID { get; set; }

    /// <summary>For authors and logs.</summary>
    string? Name { get; set; }

    /// <summary>By these it is grouped and found.</summary>
    TagCollection? Tags { get; set; }

    IDocumentLink AsLink(DocumentLinkCollection collection);
}
