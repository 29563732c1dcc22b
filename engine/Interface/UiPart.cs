namespace GameEngine;

/// <summary>The base class of UI components. It adds the <see cref="UiRect"/> that they need.</summary>
public abstract class UiPart : ScriptComponent
{
    public UiRect UiRect { get; private set; } = null!;

    /// <summary>The canvas that the element belongs to, or null.</summary>
    public UiCanvas? Canvas => UiRect.Canvas;

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        UiRect = Transform.UiRect ?? owner.Add<UiRect>();
    }
}
