namespace GameEngine;

/// <summary>Receives drag events.</summary>
public interface IDrag
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}
