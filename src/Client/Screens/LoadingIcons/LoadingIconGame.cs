using System.Collections;
using System.Collections.Generic;
using Client.Assets.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.LoadingIcons;

/// <summary>The loading icon of the world. It fades in and out half a second late, so that short loads never show it and short pauses do not hide it.</summary>
public sealed class LoadingIconGame : ILoadingIcon
{
    private const int FadeTimeMs = 250;
    private const int WaitTimeMs = 500;

    private readonly List<(UiGraphic Image, Color OriginalColor)> _images = [];
    private SceneObject _sceneObject = null!;
    private bool _isVisible;
    private Coroutine? _fading;
    private float _alpha;

    public object PrefabKey => Popups.LoadingIconGame;

    public void Initialize(SceneObject sceneObject)
    {
        _sceneObject = sceneObject;
        GameCanvas.ParentToCanvas(sceneObject.Transform, parentToMainContainer: false, worldPositionStays: false);
        foreach (var image in sceneObject.GetBelow<UiImage>(inactiveToo: true))
            _images.Add((image, image.Color));
        // On a separate layer, a camera can draw the icon without the rest of the canvas.
        sceneObject.SetLayerRecursively((int)Layers.RenderCapture);
        Disable();
    }

    public void SetProgress(float progress, bool assetBundles)
    {
    }

    public void RefreshVisibility()
    {
        var isShown = LoadingIcon.CurrentlyVisible;
        if (isShown != _isVisible)
        {
            _fading?.Delete();
            _isVisible = isShown;
            _fading = new Coroutine(() => FadeInOut(isShown));
        }

        if (_isVisible)
            _sceneObject.Active = true;
    }

    public void RefreshLocalisation()
    {
    }

    public void Disable()
    {
        _fading?.Delete();
        _isVisible = false;
        SetAlpha(0);
        _sceneObject.Active = false;
    }

    public void Delete()
    {
        _fading?.Delete();
        _sceneObject.Destroy();
    }

    /// <summary>Draws the icon again, in front of anything that has been drawn over the canvas.</summary>
    public void DrawInFront()
    {
        if (_sceneObject.Exists() && _sceneObject.Active)
            GameCanvas.Render(Layers.RenderCapture.ToMask());
    }

    private IEnumerator FadeInOut(bool fadeIn)
    {
        yield return WaitTimeMs;
        var remaining = (fadeIn ? 1 - _alpha : _alpha) * FadeTimeMs;
        while (remaining > 0)
        {
            remaining -= Transient.DeltaTimeMS;
            var step = Transient.DeltaTimeMS / FadeTimeMs;
            SetAlpha(_alpha + (fadeIn ? step : -step));
            yield return null;
        }

        SetAlpha(fadeIn ? 1 : 0);
        if (!fadeIn)
            _sceneObject.Active = false;
    }

    private void SetAlpha(float value)
    {
        _alpha = float.Clamp(value, 0, 1);
        foreach (var (image, originalColor) in _images)
            image.Color = originalColor.WithAlpha(originalColor.A * _alpha);
    }
}
