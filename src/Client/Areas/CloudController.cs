using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Assets.World;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Areas;

/// <summary>Passes the projection and the texture of a scene's moving cloud shadows to the shaders.</summary>
public sealed class CloudController
{
    public const string CloudsEnabledShaderId = "_CloudsEnabled";

    private static readonly Dictionary<string, CloudController> CloudSceneList = [];

    private readonly CloudControllerSettings _cloudControllerSettings;

    // Defines the projection of the clouds. It never renders.
    private readonly Camera _camera;
    private Texture? _cloudTex;

    /// <param name="scope">The owner of the projection camera; null in an editor tool.</param>
    public CloudController(Scope? scope, CloudControllerSettings cloudControllerSettings, string sceneName)
    {
        _cloudControllerSettings = cloudControllerSettings;
        var projector = scope?.NewSceneObject("Cloud Controller for " + sceneName) ?? new SceneObject("Editor Cloud Controller for " + sceneName);
        projector.Transform.Position = cloudControllerSettings.CameraPosition;
        projector.Transform.Euler = cloudControllerSettings.CameraRotation;
        _camera = projector.Add<Camera>();
        _camera.Orthographic = true;
        _camera.LayerMask = 0;
        _camera.Enabled = false;
    }

    /// <summary>Shows the clouds of a scene, which stay registered as long as the scope lives. A scene without cloud settings has no clouds.</summary>
    public static IEnumerator SetupScenesCloudSettings(Scope scope, string sceneName) =>
        SetupScenesCloudSettings(CloudSceneList, scope, sceneName, loadViaEditor: null, loadTextureViaEditor: null, setActive: true, invertActiveState: false);

    /// <summary>Creates the scene's controller if <paramref name="cloudSceneList"/> lacks it, and applies it.</summary>
    /// <remarks>A scene without settings gets no clouds. Without a scope, the two functions load the assets.</remarks>
    public static IEnumerator SetupScenesCloudSettings(
        Dictionary<string, CloudController> cloudSceneList,
        Scope? scope,
        string sceneName,
        Func<string, CloudControllerSettings>? loadViaEditor,
        Func<Texture>? loadTextureViaEditor,
        bool setActive,
        bool invertActiveState)
    {
        var key = AssetHelper.SanitizeMemberName(sceneName);
        if (!cloudSceneList.TryGetValue(key, out var controller))
        {
            if (!EnumUtil.TryParse<SceneCloudSettings>(key, out var member))
            {
                SetCloudShadersActive(false);
                yield break;
            }

            var loading = scope == null ? null : Asset.LoadAsync<CloudControllerSettings>(member, scope);
            if (loading != null)
                yield return loading;
            controller = new CloudController(scope, loading?.Value ?? loadViaEditor!(sceneName), key);
            yield return controller.Load(scope, loadTextureViaEditor);
            cloudSceneList[key] = controller;
            scope?.Deleted += _ => cloudSceneList.Remove(key);
        }

        if (invertActiveState)
            InvertActiveState();
        else if (setActive)
            SetCloudShadersActive(true);
        controller.SetGlobals();
    }

    public static void OnEnteredArea_Handler(Area area)
    {
        SetCloudShadersActive(CloudSceneList.TryGetValue(AssetHelper.SanitizeMemberName(area.Data.SceneName), out var controller));
        controller?.SetGlobals();
    }

    public static void SetCloudShadersActive(bool active) => Gpu.SetGlobalInt(CloudsEnabledShaderId, active ? 1 : 0);

    public static void InvertActiveState() => SetCloudShadersActive(Gpu.GetGlobalInt(CloudsEnabledShaderId) == 0);

    /// <summary>Loads the cloud texture, unless the controller has it already.</summary>
    public IEnumerator Load(Scope? scope, Func<Texture>? loadViaEditor)
    {
        if (_cloudTex != null)
            yield break;
        if (scope == null)
            _cloudTex = loadViaEditor!();
        else
            yield return Asset.LoadAsync<Texture>(Misc.CloudShadow, scope, texture => _cloudTex = texture);
    }

    public void SetGlobals()
    {
        var settings = _cloudControllerSettings;
        var width = 2 * _camera.Size * settings.CloudSize;
        var height = width * _cloudTex!.Height / _cloudTex.Width;
        Gpu.SetGlobalMatrix("_CloudCameraView", _camera.View);
        Gpu.SetGlobalMatrix("_CloudCameraProjection", Matrix4x4.CreateOrthographicLeftHanded(width, height, _camera.NearPlane, _camera.FarPlane));
        Gpu.SetGlobalFloat("_CloudSpeed", settings.CloudMovementSpeed);
        Gpu.SetGlobalFloat("_CloudStrength", settings.CloudStrength);
        Gpu.SetGlobalVector("_CloudMovementDirection", new Vector4(settings.CloudMovementDirection, 0, 0));
        Gpu.SetGlobalTexture("_CloudTex", _cloudTex);
    }
}
