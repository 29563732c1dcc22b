namespace Velmont.Curriculum.Data.Documents;

/// <summary>Marks the types of documents.</summary>
public interface IDocument;
