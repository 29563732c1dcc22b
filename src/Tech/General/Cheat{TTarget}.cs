using System.Reflection;

namespace Tech.General;

/// <summary>Reads and changes the static members of a class by name, including non-public ones. Not used at present.</summary>
public static class Cheat<TTarget>
{
    public const BindingFlags Flags = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static TValue GetValue<TValue>(string field) =>
        CheatReflection.GetValue<TValue>(Flags, typeof(TTarget), null, field);

    public static void SetValue(string field, object? value) =>
        CheatReflection.SetValue(Flags, typeof(TTarget), null, field, value);

    public static void FireEvent(string eventName, params object?[] args) =>
        CheatReflection.FireEvent(Flags, typeof(TTarget), null, eventName, args);

    public static object? CallMethod(string method, params object?[] args) =>
        CheatReflection.CallMethod(Flags, typeof(TTarget), null, method, args);
}
