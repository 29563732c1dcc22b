using System;

namespace GameEngine;

/// <summary>Advances the time of a <see cref="SoundCore"/>.</summary>
internal abstract class SoundDriver : IDisposable
{
    /// <summary>Whether runs must be deterministic, independent of the machine's speed.</summary>
    public virtual bool IsStepped => true;

    /// <summary>Brings the mixer up to date. Call it on the main thread at least once per frame.</summary>
    public abstract void CatchUp();

    public virtual void Dispose()
    {
    }
}
