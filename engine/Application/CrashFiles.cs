using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>The reports of earlier runs that crashed or were killed.</summary>
public static class CrashFiles
{
    /// <summary>Reads the reports, oldest first, without those of runs that are still going on.</summary>
    public static IReadOnlyList<CrashReport> ReadAll()
    {
        var reports = new List<CrashReport>();
        foreach (var file in Directory.EnumerateFiles(SessionLog.FolderIn(Application.PersistentFolder)))
        {
            if (SessionLog.ReadFinished(file) is { } text)
                reports.Add(new CrashReport(text, File.GetLastWriteTimeUtc(file)) { File = file });
        }

        reports.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        return reports;
    }

    public static void Delete(CrashReport report) => File.Delete(report.File);
}
