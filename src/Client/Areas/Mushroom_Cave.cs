using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The cave as a place for the mushroom game.</summary>
public sealed class Mushroom_Cave : Area
{
    public override AreaNames AreaName => AreaNames.Mushroom_Cave;

    public override RuntimeObjectCamera DefaultCamera => Mushroom_CaveAreaData.MushroomCollector.ActivityCamera;
}
