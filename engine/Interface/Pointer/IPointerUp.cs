namespace GameEngine;

/// <summary>Receives an event when a press that began on its element ends: by a release anywhere, or because it has become a drag of another object.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
