using System;

namespace GameEngine;

/// <summary>Creates conspicuous but harmless placeholders for missing content.</summary>
internal static class Placeholders
{
    /// <summary>Creates a striped disc without a collider.</summary>
    public static ObjectTemplate Template(string path)
    {
        var name = PackPath.NameOf(path);
        return new ObjectTemplate(name, scene =>
        {
            var disc = new SceneObject(name, scene);
            var renderer = disc.Add<MeshRenderer>();
            renderer.SharedMesh = Shapes.Disc();
            renderer.SharedMaterial = Stripes();
            return disc;
        });
    }

    /// <summary>Creates a scene with only a camera, which shows the sky.</summary>
    public static SceneTemplate Scene(string path) => new(PackPath.NameOf(path), static scene =>
        new SceneObject("Camera", scene).Add<Camera>().Clear = CameraClear.Sky);

    /// <summary>Creates a data asset with default values.</summary>
    public static AuthoredAsset Asset(Type type, string path)
    {
        var asset = (AuthoredAsset)Activator.CreateInstance(type, nonPublic: true)!;
        asset.Name = PackPath.NameOf(path);
        return asset;
    }

    private static Material Stripes()
    {
        const int Size = 64;
        const int StripePixels = 8;
        var texture = new Texture(Size, Size, "Stripes");
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
                texture.SetPixel(x, y, (x + y) / StripePixels % 2 == 0 ? Color.FromHex("#FFC94D") : Color.FromHex("#6C7BE0"));
        }

        texture.Apply();
        return new Material(Shader.Find("Unlit")!, "Stripes") { MainTexture = texture };
    }
}
