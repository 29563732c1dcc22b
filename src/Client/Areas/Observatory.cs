/*
 * Supplies the observatory hill's identity, camera and launchers from generated placement data,
 * read anew on each access.
 */
using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The hill with the observatory, where fireworks are launched.</summary>
public sealed class Observatory : Area
{
    public override AreaNames AreaName => AreaNames.Observatory;

    public override RuntimeObjectCamera DefaultCamera => ObservatoryAreaData.Global.DefaultCamera;

    /// <summary>
    /// Lies in the data's ActivityLaunchers section, not in Global.
    /// </summary>
    public override RuntimeObjectGroup ActivityLauncherGroup => ObservatoryAreaData.ActivityLaunchers.ActivityLauncherGroup;
}
