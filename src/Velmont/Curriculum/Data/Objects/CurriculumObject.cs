using System;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>The base class of the run-time objects that are built from documents.</summary>
public abstract class CurriculumObject : ICurriculumDocument
{
    public virtual DocumentID ID { get; set; }

    public virtual string? Name { get; set; }

    public virtual TagCollection? Tags { get; set; }

    public override string? ToString() => $"{Name}({ID})";

    /// <summary>Not supported, because links refer only to documents.</summary>
    public virtual IDocumentLink AsLink(DocumentLinkCollection collection) => throw new NotImplementedException();

    public virtual object Clone() => MemberwiseClone();
}
