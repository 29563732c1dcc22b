using System;
using System.Collections.Generic;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A document on its way to the printer, or to the system's viewer if the program can't print it.</summary>
public sealed class PrintJob
{
    // The command only hands the document over to the printer, so it does not take as long as the printing itself.
    private static readonly TimeSpan CommandTimeLimit = TimeSpan.FromSeconds(30);

    private readonly string _documentName;
    private readonly IReadOnlyList<string> _pictures;

    internal PrintJob(string documentName, IReadOnlyList<string> pictures)
    {
        _documentName = documentName;
        _pictures = pictures;
        Task.Run(Run);
    }

    /// <summary>Whether the job has ended, successfully or not, so that the pictures can be deleted. Changes at the start of a frame.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Whether the job has ended, but the document could be neither printed nor shown. The reason is logged.</summary>
    public bool HasFailed { get; private set; }

    private void Run()
    {
        try
        {
            var document = UnusedName(Path.GetDirectoryName(_pictures[0])!);
            PdfFile.Write(document, _documentName, _pictures);
            if (SendToPrinter(document))
            {
                File.Delete(document);
                MainThread.Post(() => End(hasFailed: false));
            }
            else
            {
                MainThread.Post(() => OpenInViewer(document));
            }
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            MainThread.Post(() => End(hasFailed: true));
        }
    }

    // An earlier document must not be overwritten, because a viewer may still show it.
    private static string UnusedName(string folder)
    {
        var number = 1;
        while (File.Exists(Path.Combine(folder, $"Print{number}.pdf")))
            number++;
        return Path.Combine(folder, $"Print{number}.pdf");
    }

    private bool SendToPrinter(string document)
    {
        // Windows has no command that prints a PDF.
        if (OperatingSystem.IsWindows())
            return false;
        try
        {
            string[] arguments = ["-t", _documentName, "-o", "media=A4", "-o", "fit-to-page", document];
            using var command = Process.Start("lp", arguments);
            if (command.WaitForExit(CommandTimeLimit))
                return command.ExitCode == 0;
            command.Kill();
            return false;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    private void OpenInViewer(string document)
    {
        var isOpen = ApplicationModule.Current.Open(new Uri(document).AbsoluteUri);
        if (!isOpen)
            EngineLog.Warning($"\"{_documentName}\" was not printed, and no viewer could be started for {document}.");
        End(hasFailed: !isOpen);
    }

    private void End(bool hasFailed)
    {
        HasFailed = hasFailed;
        IsDone = true;
    }
}
