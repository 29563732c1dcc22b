using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>Monsters at the lake.</summary>
public sealed class Monster_Lake : Area
{
    public override AreaNames AreaName => AreaNames.Monster_Lake;

    public override RuntimeObjectCamera DefaultCamera => Monster_LakeAreaData.MonsterActivity.MainCamera;
}
