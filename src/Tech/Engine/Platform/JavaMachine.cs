using System;

namespace Tech.Engine.Java;

/// <summary>Provides the device's Java runtime, if it has one.</summary>
/// <remarks>
/// This repository has no host for mobile devices. One for Android would set <see cref="Current"/> and the data path of the expansion file's
/// loader before it starts the program. One for Apple's devices would set the actions of <see cref="SFSafariView"/>, and would need a
/// <see cref="Pellora.SecuredHttpClient"/> that creates the browser for them.
/// For the microphone, the activity of an Android host needs the method that AndroidDevicePermissions calls, and a host for Apple's
/// devices would set IOSDevicePermissions.Authorisation.
/// </remarks>
internal static class JavaMachine
{
    /// <summary>The class whose field "currentActivity" holds the program's activity.</summary>
    public const string PlayerClass = "com.velmonteducation.engine.Player";

    /// <summary>The Java runtime of an Android device; null on other platforms.</summary>
    public static IJava? Current { get; set; }

    /// <exception cref="PlatformNotSupportedException">The device does not run Android.</exception>
    public static IJava Required => Current ?? throw new PlatformNotSupportedException("This is not an Android device.");

    public static IJavaObject FindClass(string name) =>
        Required.Class(name) ?? throw new TypeLoadException($"There is no Java class \"{name}\".");

    public static IJavaObject CurrentActivity()
    {
        using var player = FindClass(PlayerClass);
        return player.Get<IJavaObject>("currentActivity");
    }
}
