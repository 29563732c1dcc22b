using System;

namespace GameEngine;

/// <summary>The engine's log, which goes to the console and to whoever listens.</summary>
public static class EngineLog
{
    /// <summary>Raised inside the call with text, stack and kind; for messages of other threads in the next frame.</summary>
    public static event Action<string, string, LogKind>? Message;

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, Environment.StackTrace);

    public static void Exception(Exception exception, EngineObject? at = null)
    {
        var place = at == null ? "" : $" (at {at})";
        Write(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}{place}", exception.StackTrace ?? "");
    }

    private static void Write(LogKind kind, string text, string stack)
    {
        var output = kind == LogKind.Info ? Console.Out : Console.Error;
        output.WriteLine(kind == LogKind.Info ? text : $"{kind}: {text}{(kind == LogKind.Exception ? "\n" + stack : "")}");
        Message?.Invoke(text, stack, kind);
    }
}
