using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The frozen lake as a place for the fishing game.</summary>
public sealed class FishingHole_IceLake : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole_IceLake;

    public override RuntimeObjectCamera DefaultCamera => FishingHole_IceLakeAreaData.FishingActivity.Camera;
}
