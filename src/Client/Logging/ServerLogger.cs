using System;
using System.Text;
using Client.Account;
using Client.Logging.Loggers;
using GameEngine;
using Tech.Engine;
using Tech.Engine.S3;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Logging;

/// <summary>Sends errors, crash reports and messages to the developers.</summary>
public static class ServerLogger
{
    /// <summary>Sends one report of an error to the backend, to the storage and, from development builds, to the developers' chat.</summary>
    public static void LogException(string condition, string trace)
    {
        var header = ConstructMessageHeader();
        LogError(header, condition, trace);
        var report = $"{header}{condition}{Environment.NewLine}{Environment.NewLine}{trace}";
        S3Uploader.UploadException(Guid.NewGuid().ToString("N"), report);
        if (WrenfoldApp.Configuration.UseSlackBugReporter)
            SlackLogger.SendSlackMessage(report, condition, appendPreviousLogMessages: true);
    }

    /// <param name="time">The time of the crash, in UTC.</param>
    /// <param name="onSettled">Called when the report no longer has to be kept.</param>
    public static void LogCrash(string text, DateTime time, Action? onSettled = null)
    {
        var name = $"CrashLogs/Crash__{DeviceInfo.DeviceId}_{time.ToFileTimeUtc()}.txt";
        LogMessage("Uploading Crash to S3 from previous session: " + name);
        S3Uploader.UploadException(name, text, onSettled);
    }

    /// <summary>Describes the build, the user, the current screen and the device. The chat shows text between asterisks in bold.</summary>
    public static string ConstructMessageHeader()
    {
        var manifest = WrenfoldApp.BuildManifest;
        var user = Pellora.Initialized ? Pellora.BaseService!.HttpClient : null;
        return new StringBuilder()
            .AppendLine($"Branch: {manifest.Branch}")
            .AppendLine($"Source Version: *{manifest.SourceVersion}*")
            .AppendLine($"Build ID: *{manifest.BuildID}*")
            .AppendLine($"Version Number: {manifest.VersionNumber}")
            .AppendLine($"Platform: {manifest.Platform} - {Application.Platform}")
            .AppendLine($"Configuration: {manifest.Configuration}")
            .AppendLine($"Product: {manifest.Product}")
            .AppendLine($"PlayerId: {(user == null ? "unknown-player-id" : user.GetUserId())}")
            .AppendLine($"UserName: {(user == null ? "unknown-user" : user.GetUserName())}")
            .AppendLine($"Server: {manifest.InitialServerRegion}.{manifest.ServerAddress}")
            .AppendLine($"Time: {Clock.UtcNow}").AppendLine()
            .AppendLine($"Classroom Section: {TeacherPlatform.TeacherPlatform.Instance?.Navigation?.CurrentSection}")
            .AppendLine($"Current Screen: {ScreenManager.Current}").AppendLine()
            .AppendLine("Device Info:")
            .AppendLine(DeviceInfo.GetAsString())
            .ToString();
    }

    public static void LogError(string messageHeader, string message, string stackTrace) => Send(new ClientLog
    {
        IsError = true,
        Message = message + Environment.NewLine + messageHeader,
        StackTrace = stackTrace,
    });

    /// <summary>Sends a message to the backend. This may be called on any thread, and never fails.</summary>
    public static void LogMessage(string message) => Send(new ClientLog { Message = message });

    private static void Send(ClientLog log)
    {
        log.DeviceUniqueId = DeviceInfo.DeviceId;
        log.BuildId = WrenfoldApp.BuildManifest?.VersionNumber;
        log.UserId = Pellora.Initialized ? Pellora.BaseService!.HttpClient.GetUserId() : "unknown";
        PelloraLogger.SendClientLog(log);
    }
}
