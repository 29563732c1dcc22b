namespace GameEngine;

/// <summary>Is notified when a press that began on its element is released, wherever the pointer is.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
