using System.Numerics;
using Client.Assets.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>A plain spinner, with whatever else is to be seen exactly while it turns.</summary>
public sealed class LoadingIconSimpleSpinner : ILoadingIcon
{
    private SceneObject _sceneObject = null!;

    public object PrefabKey => Popups.LoadingSpinner;

    public void Initialize(SceneObject sceneObject)
    {
        _sceneObject = sceneObject;
        Disable();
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
        if (_sceneObject.Active)
            _sceneObject.Transform.MoveToLast();
    }

    public void RefreshLocalisation()
    {
    }

    public void Disable() => _sceneObject.Active = false;

    public void Delete() => _sceneObject.Destroy();
}
