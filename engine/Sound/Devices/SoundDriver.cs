using System;

namespace GameEngine;

/// <summary>The base class of drivers, which advance the time of a <see cref="SoundCore"/>.</summary>
internal abstract class SoundDriver : IDisposable
{
    /// <summary>Whether the mixer runs on the main thread, so that nothing may depend on the speed of other threads.</summary>
    public virtual bool IsStepped => true;

    /// <summary>Advances the mixer to the current time. Call it on the main thread at least once per frame.</summary>
    public abstract void CatchUp();

    public virtual void Dispose()
    {
    }
}
