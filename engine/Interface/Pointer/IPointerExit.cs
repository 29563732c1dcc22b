namespace GameEngine;

/// <summary>Hears that the pointer has left the element with all below it.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}
