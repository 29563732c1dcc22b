namespace GameEngine;

/// <summary>Receives presses on its element, and on descendants that do not handle them.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}
