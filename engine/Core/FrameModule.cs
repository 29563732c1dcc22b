namespace GameEngine;

/// <summary>The base class of engine subsystems that take part in the frame loop. The methods are declared in the order in which they are called.</summary>
internal abstract class FrameModule
{
    /// <summary>Called once, before the first scene is built.</summary>
    public virtual void Start(EngineHost host)
    {
    }

    /// <summary>Reads the input of this frame: events of the window, the pointer and the keyboard, and the sound of the microphone.</summary>
    public virtual void ReadInput()
    {
    }

    /// <summary>Calls the immediate-mode GUI hooks for this frame's input events.</summary>
    public virtual void PaintGuiEvents()
    {
    }

    /// <summary>Runs the fixed physics steps that are due, if any, and calls the collision hooks.</summary>
    public virtual void StepPhysics()
    {
    }

    /// <summary>Moves the agents on the navmesh.</summary>
    public virtual void MoveAgents()
    {
    }

    /// <summary>Sends pointer and keyboard events to the UI and to colliders.</summary>
    public virtual void SendPointerEvents()
    {
    }

    /// <summary>Evaluates the timelines that are playing.</summary>
    public virtual void RunTimelines()
    {
    }

    /// <summary>Applies animations to the scene objects.</summary>
    public virtual void RunAnimators()
    {
    }

    /// <summary>Moves the cameras, after everything that they follow has moved.</summary>
    public virtual void MoveCameras()
    {
    }

    /// <summary>Lays out the UI, and updates what depends on the final transforms of this frame.</summary>
    public virtual void LayOut()
    {
    }

    /// <summary>Tells the program that all texts have been laid out.</summary>
    public virtual void RaiseTextsRebuilt()
    {
    }

    /// <summary>Renders all cameras in order of depth.</summary>
    public virtual void Draw()
    {
    }

    /// <summary>Draws the overlay canvases and the immediate-mode GUI over the finished frame.</summary>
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
