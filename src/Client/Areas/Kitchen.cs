/*
 * Ties the kitchen to its generated placement data; each property reads KitchenAreaData.Global
 * anew on access, so nothing is cached here.
 */
using Client.Areas.Generated;
using Client.EditorWorldData;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>The bulldog's kitchen, where the player learns the names of fruits.</summary>
public sealed class Kitchen : Area
{
    public override AreaNames AreaName => AreaNames.Kitchen;

    public override RuntimeObjectCamera DefaultCamera => KitchenAreaData.Global.DefaultCamera;

    public override RuntimeObjectCrowdGroup CrowdGroup => KitchenAreaData.Global.CrowdGroup;

    public override RuntimeObjectGroup ActivityLauncherGroup => KitchenAreaData.Global.ActivityLaunchers;

    /// <summary>
    /// The label comes from the generated footsteps event of the world bank, so it must exist
    /// there.
    /// </summary>
    public override FMODEventParameter SurfaceType => Footsteps.Parameters.Concrete;
}
