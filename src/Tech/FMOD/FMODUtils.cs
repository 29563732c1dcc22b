using System.Numerics;
using GameEngine;
using Tech.Engine.Java;

namespace Tech.FMOD;

/// <summary>Converts transforms to the sound engine's 3D attributes. Its live update setting is not used at present.</summary>
public static class FMODUtils
{
    public static string LiveUpdateEnabledDevicePrefsKey => Application.ProgramFolder + "/LiveUpdateEnabled";

    /// <summary>Loads the sound engine's two libraries on Android, of which the second needs the first. Elsewhere it does nothing.</summary>
    public static void EnforceLibraryOrder()
    {
        if (JavaMachine.Current == null)
            return;
        using var system = JavaMachine.FindClass("java.lang.System");
        system.Call("loadLibrary", "fmod");
        system.Call("loadLibrary", "fmodstudio");
    }

    /// <summary>Converts a vector for the sound engine, which uses the same units and axes. Not used at present.</summary>
    public static Vector3 ToFMODVector(this Vector3 vector) => vector;

    public static SoundAttributes To3DAttributes(Vector3 position) => new(position);

    public static SoundAttributes To3DAttributes(Transform transform) =>
        new(transform.Position, Vector3.Zero, transform.Forward, transform.Up);

    public static SoundAttributes To3DAttributes(Transform transform, RigidBody? rigidbody) =>
        To3DAttributes(transform) with { Velocity = rigidbody?.Velocity ?? Vector3.Zero };

    /// <summary>Not used at present.</summary>
    public static SoundAttributes To3DAttributes(SceneObject sceneObject, RigidBody? rigidbody) =>
        To3DAttributes(sceneObject.Transform, rigidbody);

    /// <summary>Not used at present.</summary>
    public static SoundAttributes To3DAttributes(Transform transform, Body2D? rigidbody) =>
        To3DAttributes(transform) with { Velocity = new Vector3(rigidbody?.Velocity ?? Vector2.Zero, 0) };

    /// <summary>Not used at present.</summary>
    public static SoundAttributes To3DAttributes(SceneObject sceneObject, Body2D? rigidbody) =>
        To3DAttributes(sceneObject.Transform, rigidbody);

    public static bool IsLiveUpdateEnabled()
    {
        if (!Preferences.Has(LiveUpdateEnabledDevicePrefsKey))
            DisableLiveUpdate();
        return Preferences.GetInt(LiveUpdateEnabledDevicePrefsKey) == 1;
    }

    public static bool CanEnableLiveUpdate() => !IsLiveUpdateEnabled();

    public static void EnableLiveUpdate() => Preferences.SetInt(LiveUpdateEnabledDevicePrefsKey, 1);

    public static bool CanDisableLiveUpdate() => IsLiveUpdateEnabled();

    public static void DisableLiveUpdate() => Preferences.SetInt(LiveUpdateEnabledDevicePrefsKey, 0);
}
