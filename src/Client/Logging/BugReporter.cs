using System.Linq;
using GameEngine;
using Tech.Engine.S3;

namespace Client.Logging;

/// <summary>Reports the first errors of a run and the crashes of earlier runs to the developers.</summary>
public static class BugReporter
{
    private const int MaxBugReportsToSendPerSession = 3;

    /// <summary>The number of crash reports that are kept until the storage accepts them. There may be no storage, or one that always refuses.</summary>
    private const int CrashReportsKept = 10;

    private static int _numberOfBugReportsSent;

    public static void InitializeBugLogger() => EngineLog.Message += Report;

    /// <summary>Uploads the crash reports of earlier runs. A report is deleted once the storage has accepted or permanently refused it.</summary>
    public static void FindAndReportPreviousCrashes()
    {
        var reports = CrashFiles.ReadAll();
        foreach (var report in reports.SkipLast(CrashReportsKept))
            CrashFiles.Delete(report);
        if (!S3Uploader.HasStorage)
            return;
        foreach (var report in reports.TakeLast(CrashReportsKept))
            ServerLogger.LogCrash(report.Text, report.Time, () => CrashFiles.Delete(report));
    }

    // Errors that are logged in here raise no further event, so a failing report can't report itself endlessly.
    private static void Report(string condition, string trace, LogKind kind)
    {
        if (kind is not (LogKind.Error or LogKind.Assert or LogKind.Exception) || _numberOfBugReportsSent >= MaxBugReportsToSendPerSession)
            return;
        ServerLogger.LogException(condition, trace);
        _numberOfBugReportsSent++;
    }
}
