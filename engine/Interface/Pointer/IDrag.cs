namespace GameEngine;

/// <summary>Is dragged by a pressed pointer that moves.</summary>
public interface IDrag
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}
