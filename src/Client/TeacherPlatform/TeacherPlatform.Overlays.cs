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

    public SceneObject HighlightOverlay => Layout.HighlightOverlay;

    /// <summary>What stands here shows above the platform's dark overlay. Null before the platform has its layout.</summary>
    public UiRect? HighlightsContainer => Layout?.HighlightContainerRectTransform;

    /// <summary>Null before the platform has its layout.</summary>
    public SceneObject? PopupsContainer => Layout?.PopupsContainer;

    /// <summary>Nothing can be touched until this handle, and all that were given before, have ended.</summary>
    public void BlockAllInput(Transient handle)
    {
        if (handle.IsDeleted || Joins(_allInputBarrier, handle))
            return;
        var dispatchers = SceneObject.AllOf<UiDispatcher>().FindAll(static dispatcher => dispatcher.Enabled);
        dispatchers.ForEach(static dispatcher => dispatcher.Enabled = false);
        _allInputBarrier = NewBarrier(handle);
        // Also when the platform ends first: the dispatchers outlive it.
        _allInputBarrier.Deleted += _ => dispatchers.FindAll(static dispatcher => dispatcher.Exists()).ForEach(static dispatcher => dispatcher.Enabled = true);
    }

    /// <summary>Dims the sections and takes their input, until this handle and all that were given before have ended.</summary>
    public void BlockNonPopupAndPanelInput(Transient handle)
    {
        if (handle.IsDeleted || Joins(_nonPopupInputBarrier, handle))
            return;
        _nonPopupInputBarrier = NewBarrier(handle);
        _dimming?.Delete();
        _dimming = NewCoroutine(Dim);
    }

    /// <summary>Lifts an object above the dark overlay; null puts all back that were lifted.</summary>
    public void HighlightObject(SceneObject? thing)
    {
        HighlightOverlay.Active = thing != null;
        if (thing != null)
        {
            _highlightedObjects.Add(thing, thing.Transform.Parent);
            thing.Transform.SetParent(HighlightsContainer!.Transform, keepWorld: false);
            return;
        }

        foreach (var (lifted, parent) in _highlightedObjects)
        {
            if (lifted.Exists())
                lifted.Transform.SetParent(parent);
        }

        _highlightedObjects.Clear();
    }

    public void RemoveHighlightFromObject(SceneObject? thing)
    {
        if (thing == null)
            return;
        if (_highlightedObjects.Remove(thing, out var parent) && thing.Exists())
            thing.Transform.SetParent(parent, keepWorld: false);
        if (_highlightedObjects.Count > 0)
            return;
        HighlightOverlay.Active = false;
        Layout.GraphicRaycaster.Enabled = true;
    }

    private static bool Joins(Barrier? barrier, Transient handle)
    {
        if (IsNullOrDeleted(barrier))
            return false;
        barrier!.Add(handle);
        return true;
    }

    private IEnumerator Dim()
    {
        var overlay = Layout.TPInputBlocker;
        // An overlay that is still fading out is taken over as it is.
        var from = overlay.SceneObject.Active ? overlay.Tint.Alpha : 0;
        overlay.SceneObject.Active = true;
        yield return AnimateFor(DimSeconds, share => overlay.Tint.Alpha = float.Lerp(from, DimAlpha, share));
        yield return _nonPopupInputBarrier;
        yield return AnimateFor(DimSeconds, share => overlay.Tint.Alpha = float.Lerp(DimAlpha, 0, share));
        overlay.SceneObject.Active = false;
    }
}
