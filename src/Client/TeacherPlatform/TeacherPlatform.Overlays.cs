using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Flow;

namespace Client.TeacherPlatform;

public sealed partial class TeacherPlatform
{
    private const float DimAlpha = 0.4f;
    private const float DimSeconds = 0.25f;

    private readonly Dictionary<SceneObject, Transform?> _highlightedObjects = [];
    private Barrier? _allInputBarrier;
    private Barrier? _nonPopupInputBarrier;
    private Transient? _dimming;
    private Timer? _overlayFade;

    public SceneObject HighlightOverlay => Layout.HighlightOverlay;

    /// <summary>Whether any object is drawn above the dark overlay.</summary>
    public bool HasHighlightedObjects => _highlightedObjects.Count > 0;

    /// <summary>The container whose content is drawn above the platform's dark overlay; null before the platform has its layout.</summary>
    public UiRect? HighlightsContainer => Layout?.HighlightContainerRectTransform;

    /// <summary>The container of the popups; null before the platform has its layout.</summary>
    public SceneObject? PopupsContainer => Layout?.PopupsContainer;

    /// <summary>Blocks all input until this handle and all earlier ones have ended.</summary>
    public void BlockAllInput(Transient handle)
    {
        if (handle.IsDeleted || TryExtend(_allInputBarrier, handle))
            return;
        var dispatchers = SceneObject.AllOf<UiDispatcher>().FindAll(static dispatcher => dispatcher.Enabled);
        dispatchers.ForEach(static dispatcher => dispatcher.Enabled = false);
        _allInputBarrier = NewBarrier(handle);
        // This also runs if the platform ends first, because the barrier ends with it.
        _allInputBarrier.Deleted += _ => dispatchers.FindAll(static dispatcher => dispatcher.Exists()).ForEach(static dispatcher => dispatcher.Enabled = true);
    }

    /// <summary>Dims the sections and blocks their input until this handle and all earlier ones have ended.</summary>
    public void BlockNonPopupAndPanelInput(Transient handle)
    {
        if (handle.IsDeleted || TryExtend(_nonPopupInputBarrier, handle))
            return;
        _nonPopupInputBarrier = NewBarrier(handle);
        _dimming?.Delete();
        _overlayFade?.Delete();
        _dimming = NewCoroutine(Dim);
    }

    /// <summary>Moves an object above the dark overlay. Null returns all highlighted objects to their parents without moving them on the screen.</summary>
    public void HighlightObject(SceneObject? sceneObject)
    {
        HighlightOverlay.Active = sceneObject != null;
        if (sceneObject != null)
        {
            _highlightedObjects.Add(sceneObject, sceneObject.Transform.Parent);
            sceneObject.Transform.SetParent(HighlightsContainer!.Transform, keepWorld: false);
            return;
        }

        foreach (var (highlighted, parent) in _highlightedObjects)
        {
            if (highlighted.Exists())
                highlighted.Transform.SetParent(parent);
        }

        _highlightedObjects.Clear();
    }

    public void RemoveHighlightFromObject(SceneObject? sceneObject)
    {
        if (sceneObject == null)
            return;
        if (_highlightedObjects.Remove(sceneObject, out var parent) && sceneObject.Exists())
            sceneObject.Transform.SetParent(parent, keepWorld: false);
        if (_highlightedObjects.Count > 0)
            return;
        HighlightOverlay.Active = false;
        // Nothing disables the raycaster at present.
        Layout.GraphicRaycaster.Enabled = true;
    }

    /// <summary>Adds a handle to a barrier that is still in place.</summary>
    /// <returns>False if there is no such barrier.</returns>
    private static bool TryExtend(Barrier? barrier, Transient handle)
    {
        if (IsNullOrDeleted(barrier))
            return false;
        barrier!.Add(handle);
        return true;
    }

    private IEnumerator Dim()
    {
        var overlay = Layout.TPInputBlocker;
        // If the overlay is still fading out, continue from its current alpha.
        var from = overlay.SceneObject.Active ? overlay.Tint.Alpha : 0;
        overlay.SceneObject.Active = true;
        yield return FadeOverlay(from, DimAlpha);
        yield return _nonPopupInputBarrier;
        yield return FadeOverlay(DimAlpha, 0);
        overlay.SceneObject.Active = false;
    }

    private Timer FadeOverlay(float from, float to)
    {
        _overlayFade = AnimateFor(DimSeconds, progress => Layout.TPInputBlocker.Tint.Alpha = float.Lerp(from, to, progress));
        return _overlayFade;
    }
}
