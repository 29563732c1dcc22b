namespace GameEngine;

/// <summary>Receives an event when a press that began on its element is released, wherever the pointer is.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
