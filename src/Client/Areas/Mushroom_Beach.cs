using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The beach as a place for the mushroom game.</summary>
public sealed class Mushroom_Beach : Area
{
    public override AreaNames AreaName => AreaNames.Mushroom_Beach;

    public override RuntimeObjectCamera DefaultCamera => Mushroom_BeachAreaData.MushroomCollector.ActivityCamera;
}
