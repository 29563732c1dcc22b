using System;

namespace Tech.Engine.Java;

/// <summary>Leads to the Java side of the device, where there is one.</summary>
internal static class JavaMachine
{
    /// <summary>The class whose field "currentActivity" holds the program's activity.</summary>
    public const string PlayerClass = "com.velmonteducation.engine.Player";

    /// <summary>Null on everything but Android. A test may put something in its place.</summary>
    public static IJava? Current { get; set; }

    /// <exception cref="PlatformNotSupportedException">This is no Android device.</exception>
    public static IJava Required => Current ?? throw new PlatformNotSupportedException("This is no Android device.");

    public static IJavaObject FindClass(string name) =>
        Required.Class(name) ?? throw new TypeLoadException($"There is no Java class \"{name}\".");

    public static IJavaObject CurrentActivity()
    {
        using var player = FindClass(PlayerClass);
        return player.Get<IJavaObject>("currentActivity");
    }
}
