using System.Numerics;
using Client.Assets.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>A loading icon that is a simple spinner. It can show an overlay together with the spinner.</summary>
public sealed class LoadingIconSimpleSpinner : ILoadingIcon
{
    private SceneObject _sceneObject = null!;
    private SceneObject? _overlay;

    public object PrefabKey => Popups.LoadingSpinner;

    public void Initialize(SceneObject sceneObject) => Initialise(sceneObject, isTeacherPlatform: false, overlay: null);

    /// <summary>Sets up the icon's instantiated template, and moves it to its place on the canvas.</summary>
    /// <param name="sceneObject">The instantiated template.</param>
    /// <param name="isTeacherPlatform">Whether the icon belongs to the teacher platform.</param>
    /// <param name="overlay">An object that is visible only while the spinner is. No caller passes one at present.</param>
    public void Initialise(SceneObject sceneObject, bool isTeacherPlatform, SceneObject? overlay)
    {
        _sceneObject = sceneObject;
        _overlay = overlay;
        Disable();
        if (isTeacherPlatform)
        {
            TeacherPlatformLoadingIcons.MoveToPlatform(sceneObject);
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
