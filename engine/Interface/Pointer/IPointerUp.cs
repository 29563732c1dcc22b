namespace GameEngine;

/// <summary>Receives an event when a press that its object handles ends: by a release anywhere, by a drag of another object, or by cancellation.</summary>
/// <remarks>An object that receives neither <see cref="IPointerDown"/> nor <see cref="IPointerClick"/> events handles no press.</remarks>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
