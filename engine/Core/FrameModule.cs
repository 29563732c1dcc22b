namespace GameEngine;

/// <summary>An engine subsystem that takes part in the frame loop. Its methods are declared in the order in which they are called.</summary>
internal abstract class FrameModule
{
    /// <summary>Called once, before the first scene exists.</summary>
    public virtual void Start(EngineHost host)
    {
    }

    /// <summary>Latches what pointer and keys did since the last frame.</summary>
    public virtual void ReadInput()
    {
    }

    public virtual void PaintGuiEvents()
    {
    }

    /// <summary>Advances physics by this frame's time, with its steps and contact calls.</summary>
    public virtual void StepPhysics()
    {
    }

    public virtual void MoveAgents()
    {
    }

    public virtual void SendPointerEvents()
    {
    }

    public virtual void RunTimelines()
    {
    }

    public virtual void RunAnimators()
    {
    }

    public virtual void MoveCameras()
    {
    }

    public virtual void LayOut()
    {
    }

    public virtual void RaiseTextsRebuilt()
    {
    }

    /// <summary>Renders all cameras in order of depth.</summary>
    public virtual void Draw()
    {
    }

    public virtual void PaintGui()
    {
    }

    /// <summary>Presents the finished frame.</summary>
    public virtual void Present()
    {
    }

    /// <summary>Called once, after all scenes have been unloaded.</summary>
    public virtual void Stop()
    {
    }
}
