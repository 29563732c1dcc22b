using System;

namespace GameEngine;

/// <summary>Moves the time of a <see cref="SoundCore"/>.</summary>
internal abstract class SoundDrive : IDisposable
{
    /// <summary>Whether runs must repeat exactly, so that nothing may depend on how fast the machine is.</summary>
    public virtual bool IsStepped => true;

    /// <summary>Main thread, at least once a frame.</summary>
    public abstract void CatchUp();

    public virtual void Dispose()
    {
    }
}
