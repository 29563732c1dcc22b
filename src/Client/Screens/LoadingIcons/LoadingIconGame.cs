using System.Collections;
using System.Collections.Generic;
using System.Numerics;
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

    /// <summary>The width of the icon, in canvas units, in the middle of a screen that a wipe covers.</summary>
    private const float WidthOnWipe = 220;

    /// <summary>A transform can't be inverted at scale 0.</summary>
    private const float SmallestGrowth = 0.01f;

    private readonly List<(UiGraphic Image, Color OriginalColor)> _images = [];
    private SceneObject _sceneObject = null!;
    private float _usualWidth;
    private Vector2 _usualAnchor;
    private Vector2 _usualPosition;
    private bool _isVisible;
    private Coroutine? _fading;
    private float _alpha;

    public object PrefabKey => Popups.LoadingIconGame;

    public void Initialize(SceneObject sceneObject)
    {
        _sceneObject = sceneObject;
        GameCanvas.ParentToCanvas(sceneObject.Transform, parentToMainContainer: false, worldPositionStays: false);
        var place = sceneObject.Get<UiRect>()!;
        // The icon is anchored to a point, so this is its whole width.
        _usualWidth = place.SizeDelta.X;
        _usualAnchor = place.AnchorMin;
        _usualPosition = place.AnchoredPosition;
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

    /// <summary>Draws the icon in front of a wipe, in the middle of the screen.</summary>
    /// <param name="coverage">The share to which the wipe covers the screen.</param>
    public void DrawOnWipe(float coverage)
    {
        if (!_sceneObject.Exists() || !_sceneObject.Active)
            return;
        // It grows late and shrinks early, so that it does not hide the player, on whom the wipe closes.
        var growth = coverage * coverage * coverage;
        Place(new Vector2(0.5f), Vector2.Zero, WidthOnWipe / _usualWidth * float.Max(growth, SmallestGrowth));
        GameCanvas.Render(Layers.RenderCapture.ToMask());
        // The canvas also draws the icon in the next frame, below the wipe. At full size, it would show through the wipe's hole as a second icon.
        Place(new Vector2(0.5f), Vector2.Zero, SmallestGrowth);
    }

    /// <summary>Moves the icon back to its usual place after a wipe.</summary>
    public void LeaveWipe()
    {
        if (_sceneObject.Exists())
            Place(_usualAnchor, _usualPosition, scale: 1);
    }

    private void Place(Vector2 anchor, Vector2 position, float scale)
    {
        var place = _sceneObject.Get<UiRect>()!;
        place.AnchorMin = anchor;
        place.AnchorMax = anchor;
        place.AnchoredPosition = position;
        place.Transform.LocalScale = new Vector3(scale);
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
