/*
 * Turns pointer events on one overlay of the book into changes of its rectangle. A press selects
 * the overlay and decides between moving and resizing, the start of a drag records the rectangle,
 * and each later event computes the new one from that record. The end of the drag has the toolbar
 * rebuild the spread. The toolbar calls Show every frame, which also supplies the toolbar
 * reference that the pointer events need.
 */
using System;
using System.Numerics;
using Client.Activities.Storybook2.Tools;
using GameEngine;

namespace Gallery;

/// <summary>Lets the pointer move a speech bubble or a region, and resize it by the grip in its lower right corner.</summary>
internal sealed class BookEditorHandle : ScriptComponent, IPointerDown, IDrag
{
    private const float GripSize = 30;
    private const float SmallestSize = 40;

    private static readonly Color RegionColour = Color.FromHex("#3FA9F5A0");
    private static readonly Color GripColour = Color.FromHex("#6C7BE0");
    private static readonly Color SelectedGripColour = Color.FromHex("#E8637A");

    private BookEditorToolbar _toolbar = null!;
    private UiImage _grip = null!;
    private bool _isResizing;
    /// <summary>
    /// Also the fallback of PlaceOf: when no local point is found during a drag, the movement
    /// counts as zero.
    /// </summary>
    private Vector2 _start;
    private Vector2 _offsetMin;
    private Vector2 _offsetMax;

    /// <summary>The lengths by which the area can shrink.</summary>
    private Vector2 _spareSize;

    private StorybookEditorHelper Helper => Get<StorybookEditorHelper>()!;

    private UiRect Area => Helper.Rect;

    public void Show(BookEditorToolbar toolbar, bool isSelected)
    {
        _toolbar = toolbar;
        _grip.Color = isSelected ? SelectedGripColour : GripColour;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _toolbar.Select(SceneObject);
        var grip = _grip.UiRect;
        // Decided once per press, so a resize goes on when the pointer leaves the grip.
        _isResizing = grip.ScreenToLocal(pointer.Position, pointer.Camera) is { } point && grip.Rect.Contains(point);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        _start = PlaceOf(pointer);
        _offsetMin = Area.OffsetMin;
        _offsetMax = Area.OffsetMax;
        _spareSize = Area.Size - new Vector2(SmallestSize);
    }

    public void OnDrag(PointerEvent pointer)
    {
        var moved = PlaceOf(pointer) - _start;
        // Keeps both sides at 40 or more. At a width of 100 the spare length is 60, so a drag of
        // 80 to the left is cut to -60. Height grows downwards, so its limit is on upward
        // movement.
        if (_isResizing)
            moved = new Vector2(MathF.Max(moved.X, -_spareSize.X), MathF.Min(moved.Y, _spareSize.Y));
        // Moving shifts both offsets alike and keeps the size. Resizing changes only the bottom
        // and right edges, so the upper left corner stays put.
        Area.OffsetMin = _offsetMin + (_isResizing ? moved with { X = 0 } : moved);
        Area.OffsetMax = _offsetMax + (_isResizing ? moved with { Y = 0 } : moved);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        // Must precede Refresh, which rebuilds the spread and replaces the overlays.
        Helper.Done();
        _toolbar.Refresh();
    }

    protected override void Wake()
    {
        if (Get<StorybookInteractableHelper>() != null)
            Get<UiImage>()!.Color = RegionColour;
        var grip = new SceneObject("Grip");
        grip.Transform.SetParent(Transform, keepWorld: false);
        _grip = grip.Add<UiImage>();
        _grip.UiRect.AnchorMin = Vector2.UnitX;
        _grip.UiRect.AnchorMax = Vector2.UnitX;
        _grip.UiRect.AnchoredPosition = Vector2.Zero;
        _grip.UiRect.Size = new Vector2(GripSize);
        _grip.Sprite = ContentPack.Load<Sprite>("Looks/Round");
    }

    /// <summary>The pointer's position within the spread area.</summary>
    private Vector2 PlaceOf(PointerEvent pointer) =>
        Transform.Parent!.Get<UiRect>()!.ScreenToLocal(pointer.Position, pointer.Camera) ?? _start;
}
