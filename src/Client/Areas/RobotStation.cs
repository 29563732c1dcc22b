/*
 * Describes the robot's station to the area system through properties that look up generated
 * placement data and a footstep surface on each access.
 */
using Client.Areas.Generated;
using Client.EditorWorldData;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>The station of the robot, where the player practises speaking.</summary>
public sealed class RobotStation : Area
{
    public override AreaNames AreaName => AreaNames.RobotStation;

    /// <summary>
    /// The generated data calls this camera AreaCamera, not DefaultCamera as in the kitchen.
    /// </summary>
    public override RuntimeObjectCamera DefaultCamera => RobotStationAreaData.Global.AreaCamera;

    public override RuntimeObjectGroup ActivityLauncherGroup => RobotStationAreaData.Global.ActivityLaunchers;

    public override FMODEventParameter SurfaceType => Footsteps.Parameters.Concrete;
}
