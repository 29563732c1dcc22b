/*
 * Stores two textures under names made of the container's scene and an index, then expects them as
 * the global lightmaps after one frame.
 */
using System.Linq;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class LightmapContainerTests : HostTestBase
{
    [Fact]
    public void LightmapContainerReplacesTheLightmapsWithThoseOfItsScene()
    {
        var container = new SceneObject("Light").Add<LightmapContainer>();
        var maps = new[] { new Texture(1, 1), new Texture(1, 1) };
        for (var i = 0; i < maps.Length; i++)
            ContentPack.Put($"Areas/{container.SceneObject.Scene.Name}/Lightmap-{i}_comp_light", maps[i]);
        container.NumberOfLightmaps = maps.Length;
        // One old entry shows that the list is replaced, not extended.
        LightMap.All = [new LightMap()];
        Frames(1);
        Assert.Equal(maps, LightMap.All.Select(static map => map.Color));
        LightMap.All = [];
    }
}
