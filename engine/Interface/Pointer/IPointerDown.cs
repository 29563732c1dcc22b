namespace GameEngine;

/// <summary>Hears that a button went down on the element or on one below it that does not listen itself.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}
