using GameEngine;

namespace Client.Cinecameras;

/// <summary>Extension methods for camera rigs. Not used at present.</summary>
public static class VirtualCameraExtensionMethods
{
    /// <summary>Sets the blend between two virtual cameras, in place of all custom blends that the rig has.</summary>
    /// <param name="cutDuration">The duration of the blend, in seconds.</param>
    public static void SetCustomBlend(
        this CameraRig brain, string toSceneObjectName, BlendStyle cutStyle, float cutDuration, string fromSceneObjectName)
    {
        brain.CustomBlends.Clear();
        brain.CustomBlends.Add(new CustomCameraBlend(fromSceneObjectName, toSceneObjectName, new CameraBlend(cutStyle, cutDuration)));
    }
}
