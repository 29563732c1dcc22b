using System.Linq;
using Client.Areas;
using GameEngine;

/// <summary>Replaces the current area's light maps by those of its scene. Not used at present.</summary>
/// <remarks>An area that stays loaded, such as the hub, would lack its light maps when the player returns. No such area has any at present.</remarks>
public sealed class LightmapContainer : ScriptComponent
{
    public int NumberOfLightmaps;

    protected override void Begin()
    {
        var kept = AreaManager.Instance?.Current?.LightMapIndex ?? 0;
        var own = Enumerable.Range(0, NumberOfLightmaps).Select(number => new LightMap
        {
            Color = ContentPack.Load<Texture>($"Areas/{SceneObject.Scene.Name}/Lightmap-{number}_comp_light"),
        });
        LightMap.All = [.. LightMap.All.Take(kept), .. own];
    }
}
