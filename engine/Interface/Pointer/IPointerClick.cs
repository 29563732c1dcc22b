namespace GameEngine;

/// <summary>Receives clicks on its element.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
