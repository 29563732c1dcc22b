using GameEngine;
using Tech.Flow;

namespace Client;

/// <summary>Prints pages on the system's printer.</summary>
public static class Printer
{
    /// <param name="documentName">The name of the document in the print queue.</param>
    /// <param name="files">The image files of the pages, in order.</param>
    /// <returns>A transient that ends when the image files are no longer needed.</returns>
    public static Transient Print(string documentName, string[] files)
    {
        var job = Application.Print(documentName, files);
        return new Sentry(() => job.IsDone);
    }
}
