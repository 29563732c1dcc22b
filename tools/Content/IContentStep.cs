namespace WrenfoldTools.Content;

/// <summary>One kind of work of the content build: it turns source files into pieces of the pack.</summary>
/// <remarks>
/// A step may look at files, folders and earlier results only through its <see cref="ContentContext"/>, which notes
/// what it saw: as long as all that stays the same, the stored result serves. Raise <see cref="Version"/> when the
/// step's own code changes what it makes.
/// </remarks>
public interface IContentStep
{
    string Name { get; }

    int Version { get; }

    /// <summary>When the step runs; it sees the results of all lower stages.</summary>
    ContentStage Stage { get; }

    /// <summary>
    /// The job that a source file belongs to, or null if the step does not take it. Files with one job are built together;
    /// most steps return the file itself.
    /// </summary>
    string? JobOf(string file);

    void Run(ContentContext context);
}
