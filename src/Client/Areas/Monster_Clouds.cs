using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>Monsters in the clouds.</summary>
public sealed class Monster_Clouds : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Clouds;

    public override RuntimeObjectCamera DefaultCamera => Monster_CloudsAreaData.MonsterActivity.MainCamera;
}
