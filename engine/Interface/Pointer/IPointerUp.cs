namespace GameEngine;

/// <summary>Hears that the button that went down on the element has come up, wherever the pointer is.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
