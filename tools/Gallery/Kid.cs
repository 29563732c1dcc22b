/*
 * Shows a template child in twelve outfits, and below them a row of undressed copies in other
 * sizes and angles. Build and Place instantiate the template, and Dress turns an entry of the
 * outfit table into visible meshes. Dress first hides the parts that are not common to all
 * children, then Show activates the chosen ones by their path and hands back the renderer for Tint
 * or a material. Because of that order, a child can be dressed again in another outfit.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace Gallery;

/// <summary>Children in clothes of the wardrobe. Below are larger heads from several sides, and a face of 40 pixels, whose mood must still be clear.</summary>
public sealed class Kid : GalleryScene
{
    private const string Wardrobe = "kid_anim_default/MESH_GROUP/OUTFIT/";
    private const string Body = "kid_anim_default/MESH_GROUP/BODY_PARTS/";

    /// <summary>
    /// Dress takes an index into this table, so the position of a row decides the outfit that
    /// callers get.
    /// </summary>
    private static readonly Outfit[] Outfits =
    [
        new("BOY", "Hair01", "BoyTshirt/BoldStripes", "BoyShorts/BlueShorts", "BoyShoes/BlueSneakers", null, "#E9B85C", "#FFDDBF"),
        new("GIRL", "Hair05", "GirlTshirt/FlowerTShirt", "GirlSkirt/FlowersSkirt", "GirlShoes/BowShoes", null, "#FA8934", "#FFDDBF", "Wave_1"),
        new("BOY", "Hair10", "BoySweater/SmileySweater", "BoyPants/BlueJeans", "BoyShoes/BeeShoes", "GLASSES/GlassesRound", "#332B3D", "#8A5A3E", "Cheer1"),
        new("GIRL", "Hair12", "GirlSweater/RedSweater", "GirlSweatpants/StarSweatpants", "GirlShoes/RedSneakers", null, "#70432B", "#F2BE94"),
        new("BOY", "Hair13", "BoyJacket/BlueBlazer", "BoyPants/TanJeans", "BoyShoes/BrownShoes", null, "#332B3D", "#A66E48", "Point"),
        new("GIRL", "Hair11", "GirlJacket/Dunmarrow", "GirlShorts/GreyShorts", "GirlShoes/RedShoes", "GLASSES/GlassesSquare", "#332B3D", "#F2BE94"),
        new("BOY", "Hair04", "BoyTshirt/AlienShirt", "BoyShorts/RedShorts", "BoyShoes/CatShoes", "ACCESSORIES/Watch", "#CF392A", "#FFDDBF", "Cheer2"),
        new("GIRL", "Hair06", "GirlTshirt/DotsTShirt", "GirlSkirt/DenimSkirt", "GirlShoes/PinkSneakers", "ACCESSORIES/Bracelet", "#BC7338", "#D69A6E"),
        new("BOY", "Hair02", "BoySweater/BlueSweater", "BoyPants/GreyPants", "BoyShoes/PinkSneakers", null, "#BC7338", "#F2BE94"),
        new("GIRL", "Hair08", "GirlTshirt/AlienShirt", "GirlPants", "GirlShoes/GreenSneakers", null, "#332B3D", "#FFDDBF", "Cheer3"),
        new("BOY", "Hair09", "BoyTshirt/PocketsShirt", "BoyPants/RedTrousers", "BoyShoes/BeltedShoes", null, "#332B3D", "#6E4630"),
        new("GIRL", "Hair07", "GirlJacket/BlackJumper", "GirlSkirt/RedTartan", "GirlShoes/BeeShoes", null, "#FCD37B", "#FFDDBF", "Wave_1"),
    ];

    public override void Build()
    {
        Picture.FlatCamera(4.4f, background: "#CDE8FA");
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!;
        for (var i = 0; i < Outfits.Length; i++)
        {
            // Six children stand in each row: x runs from -2.65 to 2.6, and y is 0.75 or -0.67.
            // The yaw cycles through 168, 182 and 196 degrees.
            var child = kid.Instantiate(new Vector3(i % 6 * 1.05f - 2.65f, i / 6 * -1.42f + 0.75f, 0), Rotations.FromEuler(0, 168 + i % 3 * 14, 0));
            Dress(child, i);
        }

        // The camera sees down to y = -2.2. Size 1.5 gives y = -2.57 and size 0.4 gives y =
        // -2.262, so these figures start below the lower edge and only their upper part is in
        // view.
        foreach (var (x, yaw, size) in new[] { (-2.2f, 184, 1.5f), (-0.7f, 222, 1.5f), (0.08f, 184, 0.4f), (0.75f, 270, 1.5f), (2.2f, 0, 1.5f) })
            kid.Instantiate(new Vector3(x, -2.15f - size * 0.28f, 0), Rotations.FromEuler(0, yaw, 0)).Transform.LocalScale = new Vector3(size);
    }

    /// <summary>Adds a child in the first outfit.</summary>
    internal static SceneObject Place(Vector3 place, float yaw)
    {
        var child = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        Dress(child, 0);
        return child;
    }

    /// <summary>Puts one of the outfits on a child, and plays the outfit's animation.</summary>
    internal static void Dress(SceneObject child, int number)
    {
        var outfit = Outfits[number];
        // Inactive parts are included, so the result does not depend on which parts were active
        // before.
        var renderers = child.GetBelow<SkinnedMeshRenderer>(inactiveToo: true);
        // Parts under a parent whose name starts with "COMMON" stay as they are. Each renderer
        // needs a parent, because its name is read here.
        foreach (var renderer in renderers.Where(static part => !part.SceneObject.Transform.Parent!.Name.StartsWith("COMMON", StringComparison.Ordinal)))
            renderer.SceneObject.Active = false;
        var side = outfit.Sex == "BOY" ? "Boy" : "Girl";
        Tint(Show(child, Wardrobe + "HAIR/" + outfit.Hair), outfit.HairColour);
        Tint(Show(child, $"{Body}{outfit.Sex}/{side}Eyebrows"), outfit.HairColour);
        ShowClothes(child, $"{outfit.Sex}_TOPS", side + "Tops", outfit.Top);
        ShowClothes(child, $"{outfit.Sex}_BOTTOMS", side + "Bottoms", outfit.Bottom);
        ShowClothes(child, $"{outfit.Sex}_SHOES", side + "Shoes", outfit.Shoes);
        if (outfit.Extra != null)
            Show(child, Wardrobe + outfit.Extra);

        // Clothes may leave arms or legs bare. The mesh name alone decides which limb mesh is
        // needed, and null means that none has to be shown. Shown limbs get the skin colour, like
        // the head and hands.
        foreach (var clothes in new[] { outfit.Top, outfit.Bottom })
        {
            if (ChildOutfit.BareLimbsWith(MeshOf(clothes)) is { } limbs)
                Tint(Show(child, $"{Body}{outfit.Sex}/{side}{limbs}"), outfit.SkinColour);
        }

        Tint(Show(child, Body + "COMMON/CommonHead"), outfit.SkinColour);
        Tint(Show(child, Body + "COMMON/CommonHands"), outfit.SkinColour);
        child.Get<Animator>()!.Play(outfit.State, 0, 0.4f);
    }

    /// <param name="item">The name of a mesh, optionally followed by "/" and the name of its material.</param>
    private static void ShowClothes(SceneObject child, string meshGroup, string materialFolder, string item)
    {
        var mesh = MeshOf(item);
        var renderer = Show(child, $"{Wardrobe}{meshGroup}/{mesh}");
        // An item without "/" keeps the material that its mesh already has.
        // "BoyTshirt/BoldStripes" shows the mesh BOY_TOPS/BoyTshirt and loads the material
        // BoyTops/BoyTshirt/BoldStripes.
        if (item != mesh)
            renderer.SharedMaterial = ContentPack.Load<Material>($"{KidMaterials.Wardrobe}{materialFolder}/{item}");
    }

    /// <summary>
    /// Without a "/", Split returns the whole text as its only element, so "GirlPants" is its own
    /// mesh name.
    /// </summary>
    private static string MeshOf(string item) => item.Split('/')[0];

    /// <summary>
    /// The path is relative to the child and must lead to an object with a SkinnedMeshRenderer,
    /// since callers use the result without a check.
    /// </summary>
    private static SkinnedMeshRenderer Show(SceneObject child, string path)
    {
        var sceneObject = child.Find(path)!;
        sceneObject.Active = true;
        return sceneObject.Get<SkinnedMeshRenderer>()!;
    }

    private static void Tint(SkinnedMeshRenderer renderer, string colour) => renderer.Material!.SetColor("_ColorRecolor", Color.FromHex(colour));

    /// <summary>
    /// Sex is "BOY" or "GIRL" and becomes part of the paths as it stands. Extra is a path below the
    /// wardrobe, or null for no extra. The colours are hex texts.
    /// </summary>
    private sealed record Outfit(
        string Sex, string Hair, string Top, string Bottom, string Shoes, string? Extra, string HairColour, string SkinColour, string State = "Default");
}
