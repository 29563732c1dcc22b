using System.Numerics;
using Client.Assets.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>A plain spinner, with whatever else is to be seen exactly while it turns.</summary>
public sealed class LoadingIconSimpleSpinner : ILoadingIcon
{
    private SceneObject _sceneObject = null!;
    private SceneObject? _overlay;

    public object PrefabKey => Popups.LoadingSpinner;

    public void Initialize(SceneObject sceneObject) => Initialise(sceneObject, isTeacherPlatform: false, overlay: null);

    /// <summary>Takes a copy of the template to the place where it is shown.</summary>
    public void Initialise(SceneObject sceneObject, bool isTeacherPlatform, SceneObject? overlay)
    {
        _sceneObject = sceneObject;
        _overlay = overlay;
        Disable();
        if (isTeacherPlatform)
        {
            PlatformPlace.Take(sceneObject);
            return;
        }

        GameCanvas.ParentToCanvas(sceneObject.Transform, parentToMainContainer: false, worldPositionStays: false);
        sceneObject.Transform.LocalScale = Vector3.One;
        sceneObject.Transform.LocalPosition = Vector3.Zero;
    }

    public void SetProgress(float progress, bool assetBundles)
    {
    }

    public void RefreshVisibility()
    {
        _sceneObject.Active = LoadingIcon.CurrentlyVisible;
        if (_overlay.Exists())
            _overlay.Active = _sceneObject.Active;
        if (_sceneObject.Active)
            _sceneObject.Transform.MoveToLast();
    }

    public void RefreshLocalisation()
    {
    }

    public void Disable()
    {
        _sceneObject.Active = false;
        if (_overlay.Exists())
            _overlay.Active = false;
    }

    public void Delete() => _sceneObject.Destroy();
}
