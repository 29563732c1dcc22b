namespace GameEngine;

/// <summary>The base class of interactive UI elements.</summary>
/// <remarks>Presses on a disabled control go to its parents. A control that is not interactable consumes them.</remarks>
public abstract class UiControl : UiPart, IPointerDown
{
    private bool _interactable = true;

    public virtual bool Interactable
    {
        get => _interactable;
        set
        {
            var hasChanged = _interactable != value;
            _interactable = value;
            if (hasChanged && DisabledAlpha < 1)
                (Get<UiGroup>() ?? SceneObject.Add<UiGroup>()).Alpha = value ? 1 : DisabledAlpha;
        }
    }

    /// <summary>The opacity of the control and its children when it is not interactable.</summary>
    public float DisabledAlpha { get; set; } = 1;

    /// <summary>Selects the control's object, so that it receives key presses.</summary>
    public virtual void Select() => UiDispatcher.Current?.Select(SceneObject);

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            Select();
    }
}
