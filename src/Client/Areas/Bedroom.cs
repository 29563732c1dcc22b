using Client.Areas.Generated;
using Client.EditorWorldData;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>The child's own room.</summary>
public sealed class Bedroom : Area
{
    public override AreaNames AreaName => AreaNames.Bedroom;

    public override RuntimeObjectCamera DefaultCamera => BedroomAreaData.Global.MainCamera;

    public override RuntimeObjectGroup ActivityLauncherGroup => BedroomAreaData.Global.ActivityLaunchers;

    public override FMODEventParameter SurfaceType => Footsteps.Parameters.Wood;
}
