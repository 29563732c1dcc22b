using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The beach as a place for the fishing game.</summary>
public sealed class FishingHole_Beach : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole_Beach;

    public override RuntimeObjectCamera DefaultCamera => FishingHole_BeachAreaData.FishingActivity.Camera;
}
