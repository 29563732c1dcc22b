/*
 * Runs the subscribers of an event one after the other, in the order of the invocation list. Both
 * public overloads go through the private one, which catches exceptions per handler.
 */
using System;

namespace GameEngine;

/// <summary>Invokes event handlers, logging exceptions so that one handler cannot stop the others.</summary>
internal static class UiCalls
{
    public static void Raise(Action? handlers, EngineObject? at = null) => Raise(handlers, 0, at, static (handler, _) => handler());

    public static void Raise<T>(Action<T>? handlers, T value, EngineObject at) =>
        Raise(handlers, value, at, static (handler, value) => handler(value));

    private static void Raise<THandler, T>(THandler? handlers, T value, EngineObject? at, Action<THandler, T> call) where THandler : Delegate
    {
        // An event without subscribers is null.
        if (handlers == null)
            return;
        // Delegates are immutable, so a handler can unsubscribe during this loop without
        // disturbing it.
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                call(handler, value);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, at);
            }
        }
    }
}
