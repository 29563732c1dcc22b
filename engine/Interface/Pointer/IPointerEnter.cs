namespace GameEngine;

/// <summary>Hears that the pointer has come over the element or one below it.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}
