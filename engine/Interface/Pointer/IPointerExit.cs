namespace GameEngine;

/// <summary>Receives an event when the pointer leaves its element and all descendants.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}
