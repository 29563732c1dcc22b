using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The room above the observatory. At present, only the debug menu leads there.</summary>
public sealed class Observatory_Tower : Area
{
    public override AreaNames AreaName => AreaNames.Observatory_Tower;

    public override RuntimeObjectCamera DefaultCamera => ObservatoryAreaData.Global.DefaultCamera;
}
