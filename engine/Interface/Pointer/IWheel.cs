namespace GameEngine;

/// <summary>Receives wheel events over its element.</summary>
public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}
