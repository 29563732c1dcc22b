using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Assets.World;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Areas;

/// <summary>Tells the shaders where the clouds of a scene throw their shadows.</summary>
public sealed class CloudController
{
    public const string CloudsEnabledShaderId = "_CloudsEnabled";

    /// <summary>Half the width of the clouds' picture on the ground at size 1, in metres.</summary>
    private const float HalfWidth = 5;

    private static readonly Dictionary<string, CloudController> CloudSceneList = [];

    private readonly CloudControllerSettings _cloudControllerSettings;
    private readonly Texture _cloudTex;

    private CloudController(CloudControllerSettings settings, Texture texture)
    {
        _cloudControllerSettings = settings;
        _cloudTex = texture;
    }

    /// <summary>Shows the clouds of a scene, which stay known as long as the scope lives; a scene without any gets a clear sky.</summary>
    public static IEnumerator SetupScenesCloudSettings(Scope scope, string sceneName)
    {
        var key = AssetHelper.SanitizeMemberName(sceneName);
        if (!CloudSceneList.ContainsKey(key) && Enum.TryParse<SceneCloudSettings>(key, ignoreCase: true, out var member))
        {
            var settings = Asset.LoadAsync<CloudControllerSettings>(member, scope);
            yield return settings;
            var texture = Asset.LoadAsync<Texture>(Misc.CloudShadow, scope);
            yield return texture;
            CloudSceneList[key] = new CloudController(settings.Value, texture.Value);
            scope.Deleted += _ => CloudSceneList.Remove(key);
        }

        Apply(key);
    }

    public static void OnEnteredArea_Handler(Area area) => Apply(AssetHelper.SanitizeMemberName(area.Data.SceneName));

    public static void SetCloudShadersActive(bool active) => Gpu.SetGlobalInt(CloudsEnabledShaderId, active ? 1 : 0);

    public static void InvertActiveState() => SetCloudShadersActive(Gpu.GetGlobalInt(CloudsEnabledShaderId) == 0);

    public void SetGlobals()
    {
        var settings = _cloudControllerSettings;
        var width = 2 * HalfWidth * settings.CloudSize;
        var view = Matrix4x4.CreateTranslation(-settings.CameraPosition)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotations.FromEuler(settings.CameraRotation)));
        Gpu.SetGlobalMatrix("_CloudCameraView", view);
        Gpu.SetGlobalMatrix("_CloudCameraProjection", Matrix4x4.CreateOrthographicLeftHanded(width, width * _cloudTex.Height / _cloudTex.Width, 0.3f, 1000));
        Gpu.SetGlobalFloat("_CloudSpeed", settings.CloudMovementSpeed);
        Gpu.SetGlobalFloat("_CloudStrength", settings.CloudStrength);
        Gpu.SetGlobalVector("_CloudMovementDirection", new Vector4(settings.CloudMovementDirection, 0, 0));
        Gpu.SetGlobalTexture("_CloudTex", _cloudTex);
    }

    static CloudController() => StaticState.Register(static () => CloudSceneList.Clear());

    private static void Apply(string key)
    {
        SetCloudShadersActive(CloudSceneList.TryGetValue(key, out var clouds));
        clouds?.SetGlobals();
    }
}
