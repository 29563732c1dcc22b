using System;

namespace GameEngine;

/// <summary>Raises events and logs the exceptions of their handlers, so that one handler cannot stop the others.</summary>
internal static class SafeEvents
{
    /// <param name="handlers">The event's delegate; null if it has no handlers.</param>
    /// <param name="sender">The object that is named in the log.</param>
    public static void Raise(Action? handlers, EngineObject? sender = null) => Raise(handlers, 0, sender, static (handler, _) => handler());

    /// <inheritdoc cref="Raise(Action, EngineObject)"/>
    public static void Raise<T>(Action<T>? handlers, T value, EngineObject? sender = null) =>
        Raise(handlers, value, sender, static (handler, value) => handler(value));

    private static void Raise<THandler, T>(THandler? handlers, T value, EngineObject? sender, Action<THandler, T> call) where THandler : Delegate
    {
        if (handlers == null)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                call(handler, value);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, sender);
            }
        }
    }
}
