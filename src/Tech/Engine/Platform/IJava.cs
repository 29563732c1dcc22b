using System;

namespace Tech.Engine.Java;

/// <summary>The Java side of an Android device.</summary>
internal interface IJava
{
    /// <summary>A class, on which static members are called; null if the device has none of that name.</summary>
    IJavaObject? Class(string name);

    IJavaObject New(string className, params object?[] arguments);

    /// <summary>An object whose interface is answered here: it gets the name of the method and its arguments.</summary>
    IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called);
}
