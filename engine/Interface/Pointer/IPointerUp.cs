namespace GameEngine;

/// <summary>Receives an event when a press on its element ends: by a release anywhere, by a drag of another object, or by cancellation.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
