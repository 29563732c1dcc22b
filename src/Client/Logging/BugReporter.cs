using System.Linq;
using GameEngine;
using Tech.Engine.S3;

namespace Client.Logging;

/// <summary>Makes reports of the first errors of a run, and sends on what earlier runs left when they crashed.</summary>
public static class BugReporter
{
    private const int MaxBugReportsToSendPerSession = 3;

    /// <summary>As many reports of crashes stay on the disk while nobody takes them.</summary>
    private const int CrashReportsKept = 10;

    private static int _numberOfBugReportsSent;

    public static void InitializeBugLogger() => EngineLog.Message += Report;

    /// <summary>Each report goes once the storage has taken it, or refuses it for good.</summary>
    public static void FindAndReportPreviousCrashes()
    {
        var reports = CrashFiles.Earlier;
        if (!S3Uploader.HasStorage)
        {
            foreach (var report in reports.SkipLast(CrashReportsKept))
                CrashFiles.Delete(report);
            return;
        }

        foreach (var report in reports)
            ServerLogger.LogCrash(report.Text, report.Time, () => CrashFiles.Delete(report));
    }

    // The log keeps from its listeners what they log themselves, or a failing report would report itself without end.
    private static void Report(string condition, string trace, LogKind kind)
    {
        if (kind is not (LogKind.Error or LogKind.Assert or LogKind.Exception) || _numberOfBugReportsSent >= MaxBugReportsToSendPerSession)
            return;
        ServerLogger.LogException(condition, trace);
        _numberOfBugReportsSent++;
    }
}
