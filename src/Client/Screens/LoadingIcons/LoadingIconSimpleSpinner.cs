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
    /// <param name="overlay">The dark overlay of the teacher platform, which is shown together with the spinner; null for none.</param>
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
        SetVisible(LoadingIcon.CurrentlyVisible);
        if (_sceneObject.Active)
            _sceneObject.Transform.MoveToLast();
    }

    public void RefreshLocalisation()
    {
    }

    public void Disable() => SetVisible(false);

    public void Delete() => _sceneObject.Destroy();

    private void SetVisible(bool isVisible)
    {
        _sceneObject.Active = isVisible;
        // An open popup still needs the overlay, which it shares with the spinner.
        if (_overlay.Exists())
            _overlay.Active = isVisible || TeacherPlatform.TeacherPlatform.Instance is { HasHighlightedObjects: true };
    }
}
