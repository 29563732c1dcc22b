using System;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>The base of what the program makes of documents, to work with.</summary>
public abstract class CurriculumObject : ICurriculumDocument
{
    public virtual DocumentID ID { get; set; } = null;

    public virtual string? Name { get; set; }

    public virtual TagCollection? Tags { get; set; }

    public override string? ToString() => $"{Name}({ID})";

    /// <summary>Links lead to documents only.</summary>
    public virtual IDocumentLink AsLink(DocumentLinkCollection collection) => throw new NotImplementedException();

    public virtual object Clone() => MemberwiseClone();
}
