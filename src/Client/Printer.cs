using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;

namespace Client;

/// <summary>Prints pages on the system's printer. Not used at present.</summary>
public static class Printer
{
    /// <summary>Prints pages, and shows the teacher a message if that fails.</summary>
    /// <param name="documentName">The name of the document in the print queue.</param>
    /// <param name="files">The image files of the pages, in order.</param>
    /// <returns>A transient that ends when the image files are no longer needed.</returns>
    public static Transient Print(string documentName, string[] files)
    {
        var job = Application.Print(documentName, files);
        var printing = new Sentry(() => job.IsDone);
        printing.Deleted += _ =>
        {
            if (job.HasFailed)
                Notification.ShowNotification(Strings.Common.Error.Occurred);
        };
        return printing;
    }
}
