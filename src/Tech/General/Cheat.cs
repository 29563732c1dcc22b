using System.Reflection;

namespace Tech.General;

/// <summary>Reads and changes an object's members by name, including non-public ones. Not used at present.</summary>
/// <inheritdoc cref="CheatReflection"/>
public static class Cheat
{
    public const BindingFlags Flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The arguments for calling a method with a single null.</summary>
    public static readonly object?[] NullArg = [null];

    public static TValue GetValue<TValue>(object obj, string field) =>
        CheatReflection.GetValue<TValue>(Flags, obj.GetType(), obj, field);

    public static void SetValue(object obj, string field, object? value) =>
        CheatReflection.SetValue(Flags, obj.GetType(), obj, field, value);

    public static void FireEvent(object obj, string eventName, params object?[] args) =>
        CheatReflection.FireEvent(Flags, obj.GetType(), obj, eventName, args);

    public static object? CallMethod(object obj, string method, params object?[] args) =>
        CheatReflection.CallMethod(Flags, obj.GetType(), obj, method, args);
}
