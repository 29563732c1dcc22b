namespace GameEngine;

/// <summary>Receives drags that begin on its element, or on descendants that do not handle them.</summary>
public interface IDrag
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}
