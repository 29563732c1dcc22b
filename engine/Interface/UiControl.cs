namespace GameEngine;

/// <summary>Base of the elements that a user works with. Switched off it does not exist for the pointer; not interactable it takes the press and does nothing.</summary>
public abstract class UiControl : UiPart, IPointerDown
{
    public virtual bool Interactable { get; set; } = true;

    /// <summary>Makes this the object that the keys go to.</summary>
    public virtual void Select() => UiDispatcher.Current?.Select(SceneObject);

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            Select();
    }
}
