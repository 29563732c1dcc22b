namespace WrenfoldTools.Content;

/// <summary>A kind of work in the content build, which turns source files into assets, further sources or a list of problems.</summary>
/// <remarks>
/// A step reads files, folders and earlier results only through its <see cref="ContentContext"/>, which records them as dependencies. Its
/// stored results are reused until one of these changes.
/// </remarks>
public interface IContentStep
{
    string Name { get; }

    /// <summary>The version of the step's code. Increase it whenever a code change alters the results.</summary>
    /// <remarks>If the step uses shared code with its own version, add a multiple of that version, so that the step runs again when either changes.</remarks>
    int Version { get; }

    ContentStage Stage { get; }

    /// <summary>The name of the job that a source file belongs to; null if the step does not use the file.</summary>
    /// <remarks>Files with the same job are processed together. Most steps return the file itself, and so have one job for each file.</remarks>
    string? JobOf(string file);

    /// <summary>Processes the files of one job. Jobs run in parallel.</summary>
    void Run(ContentContext context);
}
