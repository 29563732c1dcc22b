namespace GameEngine;

/// <summary>Receives wheel events over its element, and over descendants that do not handle them.</summary>
public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}
