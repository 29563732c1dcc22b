using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The cave as a place for the fishing game.</summary>
public sealed class FishingHole_Cave : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole_Cave;

    public override RuntimeObjectCamera DefaultCamera => FishingHole_CaveAreaData.FishingActivity.Camera;
}
