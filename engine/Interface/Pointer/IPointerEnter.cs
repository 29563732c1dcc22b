namespace GameEngine;

/// <summary>Receives an event when the pointer enters its element or a descendant, but none for moving between them.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}
