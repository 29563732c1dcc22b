using System.Collections;

namespace GameEngine;

/// <summary>Base of components written in code. Override only the hooks needed: the others cost nothing.</summary>
public abstract class ScriptComponent : Component
{
    internal ScriptHooks Hooks => ScriptHooks.Of(GetType());

    /// <summary>Whether <see cref="Begin"/> has run. Per-frame hooks start after it.</summary>
    internal bool HasBegun { get; set; }

    /// <summary>
    /// Runs a routine on this component. It may yield null (next frame), <see cref="Seconds"/> or <see cref="EndOfFrame"/>.
    /// Only the component's destruction ends it before its time; hiding the object does not.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => EngineHost.Current.Routines.Start(this, steps);

    /// <summary>Once, inside the call that adds the component or first shows its object.</summary>
    protected virtual void Wake()
    {
    }

    /// <summary>Once, at the next frame's start, before the first per-frame hook.</summary>
    protected virtual void Begin()
    {
    }

    protected virtual void SwitchedOn()
    {
    }

    protected virtual void SwitchedOff()
    {
    }

    protected virtual void Removed()
    {
    }

    protected virtual void EachFrame()
    {
    }

    protected virtual void EachFrameLate()
    {
    }

    /// <summary>Every 0.02 s of game time.</summary>
    protected virtual void EachPhysicsStep()
    {
    }

    /// <summary>Several times a frame: draws controls with <see cref="Gui"/> and asks them what the user did.</summary>
    protected virtual void PaintGui()
    {
    }

    protected virtual void AppPaused(bool paused)
    {
    }

    protected virtual void AppFocused(bool focused)
    {
    }

    protected virtual void AppQuitting()
    {
    }

    /// <summary>On a component beside a camera, after that camera has drawn.</summary>
    protected virtual void CameraDone()
    {
    }

    /// <summary>On a component beside a camera: turns the picture that it has drawn into the one that is shown.</summary>
    protected virtual void FilterPicture(RenderTexture source, RenderTexture? target)
    {
    }

    internal override void Created() => EngineHost.Current.Scripts.Add(this);

    internal override void OnActivated()
    {
        if (!HasBegun)
            EngineHost.Current.Scripts.WillBegin(this);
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
