namespace GameEngine;

/// <summary>Hears that a button went down and up on the element.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
