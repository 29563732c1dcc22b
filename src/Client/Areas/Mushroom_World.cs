using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The lawn as a place for the mushroom game.</summary>
public sealed class Mushroom_World : Area
{
    public override AreaNames AreaName => AreaNames.Mushroom_World;

    public override RuntimeObjectCamera DefaultCamera => Mushroom_WorldAreaData.MushroomCollector.ActivityCamera;
}
