using System;
using System.Diagnostics.CodeAnalysis;

namespace Tech.General;

/// <summary>Assertions that are enabled in every build.</summary>
/// <remarks>
/// Pass data as arguments ("{0}"), never inside the message: it would be built each time, and its braces would be
/// read as placeholders.
/// </remarks>
public static class Assert
{
    public static void True([DoesNotReturnIf(false)] bool val, string message, params ReadOnlySpan<object?> args)
    {
        if (!val)
            throw new Exception(string.Format(message, args));
    }

    public static void False([DoesNotReturnIf(true)] bool val, string message, params ReadOnlySpan<object?> args)
    {
        if (val)
            throw new Exception(string.Format(message, args));
    }

    /// <summary>Tests the reference only: a destroyed engine object passes.</summary>
    public static void NotNull([NotNull] object? obj, string message, params ReadOnlySpan<object?> args)
    {
        if (obj is null)
            throw new NullReferenceException(string.Format(message, args));
    }
}
