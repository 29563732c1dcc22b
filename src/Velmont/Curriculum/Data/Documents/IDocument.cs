namespace Velmont.Curriculum.Data.Documents;

/// <summary>A marker interface for document types.</summary>
public interface IDocument;
