using GameEngine;
using Tech.Flow;

namespace Client;

/// <summary>Prints pages on the system's printer.</summary>
public static class Printer
{
    /// <param name="documentName">What the printer calls the document.</param>
    /// <param name="files">The pictures of the pages, in order.</param>
    /// <returns>Ends when the pictures are no longer needed.</returns>
    public static Transient Print(string documentName, string[] files)
    {
        var job = Application.Print(documentName, files);
        return new Sentry(() => job.IsDone);
    }
}
