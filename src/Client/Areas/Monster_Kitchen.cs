using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>Monsters in the kitchen.</summary>
public sealed class Monster_Kitchen : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Kitchen;

    public override RuntimeObjectCamera DefaultCamera => Monster_KitchenAreaData.MonsterActivity.MainCamera;
}
