using System.Collections;

namespace GameEngine;

/// <summary>The base class of the program's own components. Per-frame hooks are called only for classes that override them.</summary>
public abstract class ScriptComponent : Component
{
    internal ScriptHooks Hooks => ScriptHooks.Of(GetType());

    /// <summary>Whether <see cref="Begin"/> has run. Per-frame hooks start after it.</summary>
    internal bool HasBegun { get; set; }

    /// <summary>
    /// Runs a routine on this component. It may yield null (next frame), <see cref="Seconds"/> or <see cref="EndOfFrame"/>.
    /// Destroying the component stops it; deactivating the object does not.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => EngineHost.Current.Routines.Start(this, steps);

    /// <summary>Called once, within the call that adds the component or first activates its object.</summary>
    protected virtual void Wake()
    {
    }

    /// <summary>Called once, before the first per-frame hook.</summary>
    protected virtual void Begin()
    {
    }

    /// <summary>Called when the component becomes live: when it is enabled and its object is active.</summary>
    protected virtual void SwitchedOn()
    {
    }

    /// <summary>Called when the component is no longer live. If it is being destroyed, it already counts as destroyed then.</summary>
    protected virtual void SwitchedOff()
    {
    }

    /// <summary>Called when the component is destroyed, if it has ever woken.</summary>
    protected virtual void Removed()
    {
    }

    /// <summary>Called in every frame.</summary>
    protected virtual void EachFrame()
    {
    }

    /// <summary>Called in every frame after the animations.</summary>
    protected virtual void EachFrameLate()
    {
    }

    /// <summary>Called every 0.02 s of game time.</summary>
    protected virtual void EachPhysicsStep()
    {
    }

    /// <summary>Called several times a frame to draw and handle <see cref="Gui"/> controls.</summary>
    protected virtual void PaintGui()
    {
    }

    /// <summary>Called when the program pauses or resumes, for example because its window is minimised. Frames run in any case.</summary>
    protected virtual void AppPaused(bool paused)
    {
    }

    /// <summary>Called when the window gains or loses the keyboard focus.</summary>
    protected virtual void AppFocused(bool focused)
    {
    }

    /// <summary>Called once before the program ends.</summary>
    protected virtual void AppQuitting()
    {
    }

    /// <summary>Called after the camera on this object has rendered.</summary>
    protected virtual void CameraDone()
    {
    }

    /// <summary>Post-processes the image of the camera on this object.</summary>
    protected virtual void FilterPicture(RenderTexture source, RenderTexture? target)
    {
    }

    internal override void OnCreated() => EngineHost.Current.Scripts.Add(this);

    internal override void OnActivated()
    {
        if (!HasBegun)
            EngineHost.Current.Scripts.QueueBegin(this);
        if (Hooks.ColliderPointer)
            EngineHost.Current.Scripts.ColliderPointerCount++;
    }

    internal override void OnDeactivated()
    {
        if (Hooks.ColliderPointer)
            EngineHost.Current.Scripts.ColliderPointerCount--;
    }

    internal void CallBegin() => Begin();

    internal void CallEachFrame() => EachFrame();

    internal void CallEachFrameLate() => EachFrameLate();

    internal void CallEachPhysicsStep() => EachPhysicsStep();

    internal void CallPaintGui() => PaintGui();

    internal void CallAppPaused(bool paused) => AppPaused(paused);

    internal void CallAppFocused(bool focused) => AppFocused(focused);

    internal void CallAppQuitting() => AppQuitting();

    internal void CallCameraDone() => CameraDone();

    internal void CallFilterPicture(RenderTexture source, RenderTexture? target) => FilterPicture(source, target);

    private protected override void CallWake() => Wake();

    private protected override void CallSwitchedOn() => SwitchedOn();

    private protected override void CallSwitchedOff() => SwitchedOff();

    private protected override void CallRemoved() => Removed();
}
