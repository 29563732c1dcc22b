using System;

namespace Tech.Engine.Java;

/// <summary>Access to the Java runtime of an Android device.</summary>
internal interface IJava
{
    /// <summary>Finds a class for calling static members; null if there is no such class.</summary>
    IJavaObject? Class(string name);

    IJavaObject New(string className, params object?[] arguments);

    /// <summary>Creates a Java proxy for an interface. The callback receives each call's method name and arguments.</summary>
    IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called);
}
