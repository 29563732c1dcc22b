using Client.Areas;
using GameEngine;

namespace Client;

/// <summary>Masks of the navmesh areas that path queries may use.</summary>
public static class NavMeshMasks
{
    public static readonly int AllAreas = Navigation.AllAreas;
    public static readonly int Area = MaskOf("Area");

    /// <summary>Not used at present.</summary>
    public static readonly int World = MaskOf("World");

    /// <summary>Not used at present.</summary>
    public static readonly int WorldPath = MaskOf("World_Path");

    /// <summary>Returns the kinds of ground on which an actor may walk in an area of the world.</summary>
    /// <remarks>Only the hub and the monsters' lake may have others than <see cref="Area"/>. At present, no area has.</remarks>
    public static int Of(AreaNames? area) => area is AreaNames.World or AreaNames.Monster_Lake ? AllAreas : Area;

    private static int MaskOf(string area) => 1 << Navigation.AreaIndex(area);
}
