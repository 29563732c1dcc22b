namespace GameEngine;

/// <summary>Receives clicks on its element, and on descendants that do not handle them.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
