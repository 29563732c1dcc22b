namespace GameEngine;

/// <summary>Hears that the wheel was turned over the element.</summary>
public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}
