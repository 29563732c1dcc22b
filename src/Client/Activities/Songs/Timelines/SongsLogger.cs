using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Songs.Timelines;

/// <summary>The log of the timeline songs, whose records carry the song time. Errors also go to the error log.</summary>
public static class SongsLogger
{
    /// <summary>Not used at present.</summary>
    public const LoggingLevel NoLevels = 0;

    /// <summary>Not used at present.</summary>
    public const LoggingLevel AllLevels = LoggingLevel.Info | LoggingLevel.Warning | LoggingLevel.Error;

    private const int MaximumRecords = 4000;
    private const int RecordsDroppedAtOnce = 1000;

    private static readonly List<LogData> Logs = [];

    [Flags]
    public enum LoggingLevel
    {
        Info = 1,
        Warning = 2,
        Error = 4,
    }

    public static bool Enabled { get; set; } = true;

    public static void Log(object? message, string filter = "", LoggingLevel level = LoggingLevel.Info) =>
        Log(new LogData(message?.ToString() ?? "", filter, level, (float)SongPlayer.CurrentSongTime, (float)Clock.Game));

    public static void Log(LogData data)
    {
        if (!Enabled)
            return;
        if (Logs.Count >= MaximumRecords)
            Logs.RemoveRange(0, RecordsDroppedAtOnce);
        Logs.Add(data);
        if (data.Level == LoggingLevel.Error)
            Tech.General.Log.Error("[Songs] " + data.Message);
    }

    /// <summary>Removes and returns the records of the given levels, oldest first. Not used at present.</summary>
    public static List<LogData> FlushLogs(LoggingLevel levelsToFlush)
    {
        var flushed = Logs.FindAll(IsFlushed);
        Logs.RemoveAll(IsFlushed);
        return flushed;

        bool IsFlushed(LogData data) => (data.Level & levelsToFlush) != 0;
    }

    /// <summary>One record of the log; both times are in seconds.</summary>
    public readonly record struct LogData(string Message, string Filter, LoggingLevel Level, float SongTime, float GameTime);
}
