using System;
using System.IO;
using System.Threading;

namespace GameEngine;

/// <summary>The engine's log, which writes to the console and notifies listeners. Safe to use on any thread.</summary>
public static class EngineLog
{
    private static readonly Lock Gate = new();
    private static SessionLog? _session;
    private static bool _isRaising;

    /// <summary>Raised synchronously with the text, stack trace and kind. Messages from other threads are raised in the next frame.</summary>
    /// <remarks>Messages logged by a handler are printed but not raised, to prevent endless recursion.</remarks>
    public static event Action<string, string, LogKind>? Message;

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, Environment.StackTrace);

    public static void Exception(Exception exception, EngineObject? at = null)
    {
        var location = at == null ? "" : $" (at {at})";
        // The cause is often an inner exception, which only the full text includes.
        var stack = exception.InnerException == null ? exception.StackTrace ?? "" : exception.ToString();
        Write(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}{location}", stack);
    }

    /// <summary>Starts writing all messages to a session log; null stops it.</summary>
    internal static void RecordTo(SessionLog? session)
    {
        lock (Gate)
            _session = session;
    }

    private static void Write(LogKind kind, string text, string stack)
    {
        Print(kind, text, stack);
        if (Message == null)
            return;
        if (EngineHost.IsRunning && !MainThread.IsCurrent)
            MainThread.Post(() => Raise(text, stack, kind));
        else
            Raise(text, stack, kind);
    }

    private static void Print(LogKind kind, string text, string stack)
    {
        var line = kind switch
        {
            LogKind.Info => text,
            LogKind.Exception => $"{kind}: {text}\n{stack}",
            _ => $"{kind}: {text}",
        };
        var output = kind == LogKind.Info ? Console.Out : Console.Error;
        lock (Gate)
        {
            PrintLine(output, line);
            try
            {
                _session?.Add(line);
            }
            catch (IOException exception)
            {
                // A full disk must not stop the program or flood the log with its own errors.
                _session = null;
                PrintLine(Console.Error, $"The log is no longer kept: {exception.Message}");
            }
        }
    }

    private static void PrintLine(TextWriter output, string line)
    {
        try
        {
            output.WriteLine(line);
        }
        catch (IOException)
        {
            // The output may be redirected to a file on the full disk.
        }
    }

    private static void Raise(string text, string stack, LogKind kind)
    {
        if (_isRaising)
            return;
        _isRaising = true;
        try
        {
            foreach (var handler in Delegate.EnumerateInvocationList(Message))
                Call(handler, text, stack, kind);
        }
        finally
        {
            _isRaising = false;
        }
    }

    private static void Call(Action<string, string, LogKind> handler, string text, string stack, LogKind kind)
    {
        try
        {
            handler(text, stack, kind);
        }
        catch (Exception exception)
        {
            Exception(exception);
        }
    }
}
