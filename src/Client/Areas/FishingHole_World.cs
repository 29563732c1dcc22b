using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The lake as a place for the fishing game.</summary>
public sealed class FishingHole_World : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole_World;

    public override RuntimeObjectCamera DefaultCamera => FishingHole_WorldAreaData.FishingActivity.Camera;
}
