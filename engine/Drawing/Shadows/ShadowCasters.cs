using System.Numerics;

namespace GameEngine;

/// <summary>Determines which renderers and materials cast shadows, and draws lists of casters into a shadow map.</summary>
internal static class ShadowCasters
{
    /// <summary>Returns one bit for each of a renderer's materials that casts a shadow; 0 if the renderer casts none.</summary>
    public static int CastingMaterials(Renderer renderer, int layerMask)
    {
        var isMesh = renderer is MeshRenderer { Text: null } or SkinnedMeshRenderer;
        if (!isMesh || !renderer.CastsShadow || renderer.Claimant != null || !renderer.SceneObject.IsInLayers(layerMask))
            return 0;
        var bits = 0;
        var materials = renderer.SharedMaterials;
        for (var i = 0; i < materials.Count; i++)
        {
            if (materials[i] is { IsDestroyed: false } material && Casts(material))
                bits |= 1 << i;
        }

        return bits;
    }

    /// <summary>Draws a list of meshes without bones into the shadow map that the device has begun.</summary>
    public static void Draw(IGraphicsDevice device, DrawList list, in Matrix4x4 toClip)
    {
        device.SetView(new ViewValues { ToClip = toClip });
        for (var i = 0; i < list.Count; i++)
        {
            ref var item = ref list.Item(i);
            if (Casts(item.Material))
                device.DrawShadowCaster(item);
        }
    }

    /// <summary>Whether surfaces with a material cast shadows.</summary>
    public static bool Casts(Material material) => material.Shader.Kind.IsLit && DrawList.IsOpaqueQueue(material.Queue);
}
