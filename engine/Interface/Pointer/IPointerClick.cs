namespace GameEngine;

/// <summary>Receives clicks on its element, and on descendants that do not handle them, unless another object handles the press.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
