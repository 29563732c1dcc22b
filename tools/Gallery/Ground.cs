using System.Collections;
using Client.Areas;

namespace Gallery;

/// <summary>The navmesh of an area from above, as in "ground-Kitchen", with a child that walks from its doors to its launchers.</summary>
public sealed class Ground(string area) : GalleryScene
{
    public Ground() : this(nameof(World))
    {
    }

    public override float ShotAfter => 2;

    public override void Build()
    {
        StaticAreaData.Initialize();
        FrameCall.Run(Show(new AreaMap(ChosenFrom(StaticAreaData.AreaData.Values, area, static data => data.SceneName!))));
    }

    private static IEnumerator Show(AreaMap map)
    {
        foreach (var frame in map.Open())
            yield return frame;
        FrameCall.Run(map.Walk());
    }
}
