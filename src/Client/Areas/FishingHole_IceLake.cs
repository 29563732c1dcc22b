using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>Fishing through the ice.</summary>
public sealed class FishingHole_IceLake : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole_IceLake;

    public override RuntimeObjectCamera DefaultCamera => FishingHole_IceLakeAreaData.FishingActivity.Camera;
}
