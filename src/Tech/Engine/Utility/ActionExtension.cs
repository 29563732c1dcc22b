/*
 * Wraps the null-conditional call in extension methods, which can run on a null receiver, with one
 * overload for each parameter count from zero to four.
 */
using System;

namespace Tech.Engine.Utility;

/// <summary>Invokes callbacks that may be null. Not used at present.</summary>
public static class ActionExtension
{
    public static void SafeInvoke(this Action? action) => action?.Invoke();

    /// <summary>
    /// The argument is evaluated even if the action is null, unlike with a direct ?.Invoke.
    /// </summary>
    public static void SafeInvoke<T>(this Action<T>? action, T val1) => action?.Invoke(val1);

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? action, T1 val1, T2 val2) => action?.Invoke(val1, val2);

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? action, T1 val1, T2 val2, T3 val3) =>
        action?.Invoke(val1, val2, val3);

    public static void SafeInvoke<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? action, T1 val1, T2 val2, T3 val3, T4 val4) =>
        action?.Invoke(val1, val2, val3, val4);
}
