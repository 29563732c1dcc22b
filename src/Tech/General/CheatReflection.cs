using System;
using System.Reflection;

namespace Tech.General;

/// <summary>Accesses members by name, regardless of their visibility. An unknown name has no effect. Not used at present.</summary>
/// <remarks>Private members of base classes are not found, so make them protected.</remarks>
public static class CheatReflection
{
    /// <summary>Returns the value of a field or property, or a new default value if there is neither.</summary>
    public static TValue GetValue<TValue>(BindingFlags flags, Type type, object? obj, string field)
    {
        if (type.GetField(field, flags) is { } fieldInfo)
            return (TValue)fieldInfo.GetValue(obj)!;
        if (type.GetProperty(field, flags) is { } property)
            return (TValue)property.GetValue(obj)!;
        ThrowInvalidException("CHEAT FAILED: Could not find field or property " + field);
        return typeof(TValue).GetConstructor([]) == null ? default! : Activator.CreateInstance<TValue>();
    }

    public static void SetValue(BindingFlags flags, Type type, object? obj, string field, object? value)
    {
        if (type.GetField(field, flags) is { } fieldInfo)
            fieldInfo.SetValue(obj, value);
        else if (type.GetProperty(field, flags) is { } property)
            property.SetValue(obj, value);
        else
            ThrowInvalidException("CHEAT FAILED: Could not find field or property " + field);
    }

    /// <summary>Raises a field-like event that the type itself declares. The field behind it is private, even if the event is public.</summary>
    public static void FireEvent(BindingFlags flags, Type type, object? obj, string eventName, params object?[] args)
    {
        if (type.GetField(eventName, flags) is not { } handlers)
        {
            ThrowInvalidException("CHEAT FAILED: Could not find event " + eventName);
            return;
        }

        foreach (var handler in (handlers.GetValue(obj) as Delegate)?.GetInvocationList() ?? [])
            handler.DynamicInvoke(args);
    }

    public static object? CallMethod(BindingFlags flags, Type type, object? obj, string method, params object?[] args)
    {
        if (type.GetMethod(method, flags) is { } methodInfo)
            return methodInfo.Invoke(obj, args);
        ThrowInvalidException("CHEAT FAILED: Could not find method " + method);
        return null;
    }

    /// <summary>Does nothing; set a breakpoint here to debug a cheat that has no effect.</summary>
    public static void ThrowInvalidException(string error)
    {
    }
}
