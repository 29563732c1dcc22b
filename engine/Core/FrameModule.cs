namespace GameEngine;

/// <summary>An area of the engine that takes part in the frame. The methods stand in the order of their calls.</summary>
internal abstract class FrameModule
{
    /// <summary>Once, before the first scene exists.</summary>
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

    public virtual void TextsRebuilt()
    {
    }

    /// <summary>Lets all cameras draw, by depth.</summary>
    public virtual void Draw()
    {
    }

    public virtual void PaintGui()
    {
    }

    /// <summary>Shows the finished picture.</summary>
    public virtual void Present()
    {
    }

    /// <summary>Once, after all scenes have gone.</summary>
    public virtual void Stop()
    {
    }
}
