namespace GameEngine;

/// <summary>Is notified when the pointer enters its element or a descendant.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}
