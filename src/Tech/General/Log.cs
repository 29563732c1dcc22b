using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.Threading;

namespace Tech.General;

/// <summary>The program's log, which notifies listeners and keeps recent messages but writes no output itself.</summary>
/// <remarks>
/// Only errors are compiled in; calls at other levels are removed together with their arguments. Handlers run on the caller's thread
/// before the message is recorded, so a handler that throws prevents the recording.
/// </remarks>
public static class Log
{
    public enum LogCategory
    {
        Info = 0,
        Debug = 1,
        Warning = 2,
        Error = 3,
    }

    private const int LongestMessage = 25000;
    private const int MostMessages = 500;

    private static readonly Queue<string> History = new(MostMessages + 1);
    private static readonly Lock HistoryLock = new();

    /// <summary>Receives every message in full, without its category.</summary>
    public static Action<string>? OnAnyMessage;

    public static event Action<string>? OnDebugMessage;

    public static event Action<string>? OnWarningMessage;

    public static event Action<string>? OnErrorMessage;

    public static event Action<string>? OnInfoMessage;

    /// <summary>Whether levels other than errors are logged, in code that is compiled with them. Errors are always logged.</summary>
    public static bool LoggingEnabled { get; set; } = true;

    /// <summary>A copy of the latest messages with their categories, oldest first.</summary>
    public static IReadOnlyList<string> Messages
    {
        get
        {
            lock (HistoryLock)
                return History.ToArray();
        }
    }

    public static void Error(string msg)
    {
        OnErrorMessage?.Invoke(msg);
        LogMsg(msg, LogCategory.Error);
    }

    public static void Error(string msg, params object?[] args) => Error(string.Format(msg, args));

    public static void Error(object? obj) => Error(obj?.ToString() ?? "(Null)");

    [Conditional("FALSE")]
    public static void Warning(string msg) => LogGated(msg, LogCategory.Warning, OnWarningMessage);

    [Conditional("FALSE")]
    public static void Warning(string msg, params object?[] args)
    {
    }

    [Conditional("FALSE")]
    public static void Info(string msg) => LogGated(msg, LogCategory.Info, OnInfoMessage);

    [Conditional("FALSE")]
    public static void Info(string msg, params object?[] arguments)
    {
    }

    [Conditional("FALSE")]
    public static void Debug(string msg) => LogGated(msg, LogCategory.Debug, OnDebugMessage);

    [Conditional("FALSE")]
    public static void Debug(string msg, params object?[] args)
    {
    }

    [Conditional("FALSE")]
    public static void Debug(object? obj)
    {
    }

    [Conditional("FALSE")]
    public static void LogList(string header, IEnumerable items)
    {
    }

    [Conditional("FALSE")]
    public static void LogList(string header, IEnumerable items, Func<object?, string?> func)
    {
    }

    [Conditional("FALSE")]
    public static void LogList<T>(string header, IEnumerable<T> items, Func<T, string?> func)
    {
    }

    private static void LogGated(string msg, LogCategory category, Action<string>? handlers)
    {
        if (!LoggingEnabled)
            return;
        handlers?.Invoke(msg);
        LogMsg(msg, category);
    }

    private static void LogMsg(string msg, LogCategory category)
    {
        OnAnyMessage?.Invoke(msg);
        var entry = $"{category}: {msg.AsSpan(0, Math.Min(msg.Length, LongestMessage))}";
        lock (HistoryLock)
        {
            History.Enqueue(entry);
            if (History.Count > MostMessages)
                History.Dequeue();
        }
    }
}
