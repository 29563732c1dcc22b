using GameEngine;

namespace Client;

/// <summary>The kinds of ground on which paths may lead.</summary>
public static class NavMeshMasks
{
    public static readonly int AllAreas = -1;
    public static readonly int Area = MaskOf("Area");
    public static readonly int World = MaskOf("World");
    public static readonly int WorldPath = MaskOf("World_Path");

    private static int MaskOf(string ground) => 1 << Navigation.AreaIndex(ground);
}
