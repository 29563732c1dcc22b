using Tech.Engine;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>A place of the world in which the child can be.</summary>
public abstract class Area() : Scope(keepScreenActive: false)
{
    /// <summary>The ground, as footsteps sound on it.</summary>
    public virtual FMODEventParameter SurfaceType => Footsteps.Parameters.Short_Grass;

    public abstract void Hide();
}
