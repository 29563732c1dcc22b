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
            if (_interactable == value)
                return;
            _interactable = value;
            if (DisabledAlpha < 1)
                SetAlpha(value ? 1 : DisabledAlpha);
        }
    }

    /// <summary>The opacity of the control and its children when it is not interactable.</summary>
    public float DisabledAlpha
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (!_interactable)
                SetAlpha(value);
        }
    } = 1;

    /// <summary>Selects the control's object, so that it receives key presses.</summary>
    public virtual void Select() => UiDispatcher.Current?.Select(SceneObject);

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            Select();
    }

    private void SetAlpha(float alpha) => (Get<UiGroup>() ?? SceneObject.Add<UiGroup>()).Alpha = alpha;
}
