/*
 * Lays out one labelled sample for each shader key without a slash, in rows of ten. Build gives
 * each sample its own material with the striped picture from Swirl, and SetProperties then adds
 * the values and textures that particular shaders read. "StencilNoColor" takes another path
 * through ShowStencil, since it needs a mask and a sprite instead of a mesh. The pictures are
 * drawn in code.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace Gallery;

/// <summary>A labelled sample of each shader, usually a ball. A shader that does not compile is drawn like the one labelled "Unlit".</summary>
public sealed class Shaders : GalleryScene
{
    private const int Columns = 10;
    private const int LabelLength = 15;
    /// <summary>
    /// Stays below the column spacing of 1.14 in Build, so that neighbouring labels do not touch.
    /// </summary>
    private const float LabelWidth = 1.08f;

    public override void Build()
    {
        Picture.FlatCamera(7.9f, background: "#6F97C9");
        Gpu.SetGlobalTexture("_PerlinNoise", NoisePicture());
        var swirl = Swirl();
        var ball = Shapes.Ball(16);
        var keys = Shader.Keys.Where(static key => !key.Contains('/')).ToArray();
        for (var i = 0; i < keys.Length; i++)
        {
            // Columns are centred around zero, and the integer division gives the row. Key 12 is
            // in column 2 of row 1, at x = (2 - 4.5) * 1.14 = -2.85 and y = 3.2 - 1.56 = 1.64.
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * 1.14f, 3.2f - i / Columns * 1.56f, 0);
            AddLabel(keys[i], place + new Vector3(0, -0.66f, 0));
            var sceneObject = new SceneObject(keys[i]);
            sceneObject.Transform.Position = place;
            // The rings and the hole of these shaders are centred in the texture, so its middle must face the camera.
            var isCentred = keys[i] is "CircleTap" or "TutorialOverlay" or "WaterRipplesShader";
            sceneObject.Transform.LocalEuler = new Vector3(0, isCentred ? 270 : 90, 0);
            if (keys[i] == "StencilNoColor")
            {
                ShowStencil(sceneObject, swirl);
                continue;
            }

            var renderer = sceneObject.Add<MeshRenderer>();
            renderer.SharedMesh = ball;
            if (keys[i] == "BlackBorderDrawer")
            {
                // The far side of a ball would fill the window in its border.
                renderer.SharedMesh = Shapes.Quad();
                sceneObject.Transform.LocalEuler = default;
            }

            // Each sample needs a material of its own, because SetProperties changes it according
            // to its shader.
            renderer.SharedMaterial = new Material(Shader.Find(keys[i])!) { MainTexture = swirl };
            SetProperties(renderer.SharedMaterial, swirl);
        }
    }

    /// <summary>Adds a name. A long one is split into two lines, at the capital letter nearest to its middle.</summary>
    private static void AddLabel(string key, Vector3 place)
    {
        var lineLength = key.Length;
        // Doubling the index compares it with the middle without fractions. "WaterRipplesShader"
        // has 18 letters and capitals at 5 and 12, which are 8 and 6 off, so it splits into
        // "WaterRipples" and "Shader". The search starts at 1 to keep the first line from being
        // empty. A long key needs a capital after its first letter, as MinBy throws on an empty
        // sequence of numbers.
        if (key.Length > LabelLength)
            lineLength = Enumerable.Range(1, key.Length - 1).Where(i => char.IsUpper(key[i])).MinBy(i => Math.Abs(2 * i - key.Length));
        AddLine(key[..lineLength], place);
        if (lineLength < key.Length)
            AddLine(key[lineLength..], place - new Vector3(0, 0.16f, 0));
    }

    private static void AddLine(string text, Vector3 place)
    {
        var label = Picture.Label(text, place, 0.15f, "#FFFFFF");
        var width = label.Bounds.Size.X;
        // Only shrinks, and by the same factor both ways to keep the letters' proportions: a width
        // of 2.16 is scaled by 0.5.
        if (width > LabelWidth)
            label.Transform.LocalScale = new Vector3(LabelWidth / width, LabelWidth / width, 1);
    }

    /// <summary>Adds a sprite that is visible only through a mask, because the shader of sprite masks draws no colour itself.</summary>
    private static void ShowStencil(SceneObject sceneObject, Texture swirl)
    {
        sceneObject.Transform.LocalEuler = default;
        var disc = Picture.Draw(100, 100, static canvas =>
        {
            using var paint = Picture.Paint("#FFFFFF");
            canvas.DrawCircle(50, 50, 50, paint);
        });
        sceneObject.Add<SpriteMask>().Sprite = new Sprite(disc);
        var picture = sceneObject.Add<SpriteRenderer>();
        // The rectangle spans the whole picture and must follow the size that Swirl draws.
        picture.Sprite = new Sprite(swirl, new Rect(0, 0, 256, 128), new Vector2(0.5f));
        picture.MaskUse = MaskUse.VisibleInside;
    }

    /// <summary>Sets the properties that make the special features of the shaders visible.</summary>
    private static void SetProperties(Material material, Texture swirl)
    {
        // The values from here to "_HoleArea" are set whatever the shader is; the ones below
        // depend on its name.
        material.SetFloat("_Threshold", 0.5f);
        material.SetTexture("_MaskTex", NoisePicture());
        material.SetFloat("_WhiteValue", 5);
        material.SetVector("_BoxingCoords", new Vector4(0.25f, 0.75f, 0.25f, 0.75f));
        material.SetTexture("_PaletteTex", Rainbow());
        material.SetTexture("_SecondTex", Rainbow());
        material.SetTexture("_ThirdTex", swirl);
        material.SetVector("_HoleArea", new Vector4(0.5f, 0.5f, 0.08f, 0.16f));
        // Takes away the striped picture that Build has just set, so this must run after the
        // material is created.
        if (material.Shader.Name.Contains("water", StringComparison.OrdinalIgnoreCase))
            material.MainTexture = null;
        if (material.Shader.Name is "Outline" or "Silhouette" or "SpriteShaderSolidColor")
            material.Color = Color.FromHex("#7A5CE0");
        if (material.Shader.Name.Contains("Additive", StringComparison.Ordinal))
            material.Color = Color.White.WithAlpha(0.3f);
        if (material.Shader.Name is "RecolorDiffuse")
            material.SetColor("_ColorRecolor", Color.FromHex("#F59A86"));
    }

    private static Texture Swirl()
    {
        // Eight stripes of 32 pixels fill the width of 256 and go through the four colours twice.
        // Each stripe has a white dot in one half and a transparent hole in the other, centred at
        // its middle, for example x = 3 * 32 + 16 = 112 in stripe 3.
        var texture = Picture.Draw(256, 128, static canvas =>
        {
            string[] colours = ["#FFC94D", "#5CC8F5", "#74CB5B", "#E8637A"];
            for (var i = 0; i < 8; i++)
            {
                using var paint = Picture.Paint(colours[i % 4]);
                canvas.DrawRect(i * 32, 0, 32, 128, paint);
            }

            // Clear erases the pixels instead of painting over them, which gives the picture an
            // alpha channel worth testing.
            using var hole = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
            using var dot = Picture.Paint("#FFFFFF");
            for (var i = 0; i < 8; i++)
            {
                canvas.DrawCircle(i * 32 + 16, 40, 9, dot);
                canvas.DrawCircle(i * 32 + 16, 88, 9, hole);
            }
        });
        texture.Wrap = TextureWrap.Repeat;
        return texture;
    }

    /// <summary>
    /// A single row is enough, because the colour changes only along x, with yellow halfway.
    /// </summary>
    private static Texture Rainbow() => Picture.Draw(64, 1, static canvas =>
    {
        using var shade = SKShader.CreateLinearGradient(
            default, new SKPoint(64, 0), [SKColor.Parse("#4FB04A"), SKColor.Parse("#FFC94D"), SKColor.Parse("#E8637A")], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };
        canvas.DrawRect(0, 0, 64, 1, paint);
    });

    /// <summary>
    /// Creates a new texture on each call. Dividing by 8 spreads 16 cells of noise over the 128
    /// pixels, and the rounding down leaves steps of 1/255, so 0.5 becomes 127/255.
    /// </summary>
    private static Texture NoisePicture()
    {
        var noise = new Texture(128, 128, "Noise") { Wrap = TextureWrap.Repeat };
        for (var y = 0; y < 128; y++)
        {
            for (var x = 0; x < 128; x++)
            {
                var value = MathF.Floor(Noise.Perlin(x / 8f, y / 8f) * 255) / 255;
                noise.SetPixel(x, y, new Color(value, value, value));
            }
        }

        // Apply comes once, after all pixels are set.
        noise.Apply();
        return noise;
    }
}
