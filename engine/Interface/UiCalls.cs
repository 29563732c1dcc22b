/*
 * Invokes a delegate's handlers one by one in subscription order, logs an exception against the
 * given object and goes on to the next; a null delegate does nothing.
 */
using System;

namespace GameEngine;

/// <summary>Calls the handlers of events, so that one that throws ends alone.</summary>
internal static class UiCalls
{
    public static void Raise(Action? handlers, EngineObject at)
    {
        if (handlers == null)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, at);
            }
        }
    }

    public static void Raise<T>(Action<T>? handlers, T value, EngineObject at)
    {
        if (handlers == null)
            return;
        // Delegates are immutable, so a handler that subscribes or unsubscribes during the loop
        // affects later raises, not this one.
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler(value);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, at);
            }
        }
    }
}
