using Tech.Flow;

namespace Client;

/// <summary>Prints pages where the device can. So far none can.</summary>
public static class Printer
{
    /// <param name="documentName">What the device calls the work.</param>
    /// <param name="files">The pictures of the pages, in order.</param>
    /// <returns>Ends when the pictures are no longer needed.</returns>
    public static Transient Print(string documentName, string[] files) => Transient.DeletedTransient();
}
