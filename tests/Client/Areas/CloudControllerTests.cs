/*
 * Checks the global shader value that switches cloud shadows: 1 at the fishing hole, 0 in the
 * Kitchen and 0 in the hub while it is decorated for the festival.
 */
using System.Numerics;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

public sealed class CloudControllerTests : EndToEndTestBase
{
    [Fact]
    public void CloudShadowsAreEnabledOnlyOutdoors()
    {
        World.GoTo(AreaNames.FishingHole);
        Assert.Equal(1, Gpu.GetGlobalInt(CloudController.CloudsEnabledShaderId));
        World.GoTo(AreaNames.Kitchen);
        Assert.Equal(0, Gpu.GetGlobalInt(CloudController.CloudsEnabledShaderId));
    }

    [Fact]
    public void CloudShadowsAreDisabledInTheSeasonalHub()
    {
        // Set before the hub is entered, because the preference decides which scene of the hub is
        // chosen.
        DevicePrefs.SetInt(EventCalendarManager.ChineseNewYearEnabled, 1);
        World.GoTo(AreaNames.World);
        World.StandAt(WorldAreaData.Interactives.FountainInteractive.Position + Vector3.UnitZ * 6);
        ShotAfter("new-year", seconds: 2);
        Assert.Equal(0, Gpu.GetGlobalInt(CloudController.CloudsEnabledShaderId));
    }
}
