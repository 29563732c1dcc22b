namespace Velmont.Curriculum.Data.Documents;

/// <summary>Marks document types, as distinct from the run-time objects built from them. Nothing tests for it at present.</summary>
public interface IDocument;
