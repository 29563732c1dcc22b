using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Twelve children in the clothes of the wardrobe, a face from near, and one of 40 pixels, whose mood must still be clear.</summary>
public sealed class Kid : GalleryScene
{
    private const string Wardrobe = "kid_anim_default/MESH_GROUP/OUTFIT/";
    private const string Body = "kid_anim_default/MESH_GROUP/BODY_PARTS/";

    // Girl or boy, hair, top, bottom, extra, the colours of hair and skin, and what they do.
    private static readonly string[] Children =
    [
        "BOY Hair01 BoyTshirt/BoldStripes BoyShorts/BlueShorts BoyShoes/BlueSneakers - #E9B85C #FFDDBF Default",
        "GIRL Hair05 GirlTshirt/FlowerTShirt GirlSkirt/FlowersSkirt GirlShoes/BowShoes - #FA8934 #FFDDBF Wave_1",
        "BOY Hair10 BoySweater/SmileySweater BoyPants/BlueJeans BoyShoes/BeeShoes GLASSES/GlassesRound #332B3D #8A5A3E Cheer1",
        "GIRL Hair12 GirlSweater/RedSweater GirlSweatpants/StarSweatpants GirlShoes/RedSneakers - #70432B #F2BE94 Default",
        "BOY Hair13 BoyJacket/BlueBlazer BoyPants/TanJeans BoyShoes/BrownShoes - #332B3D #A66E48 Point",
        "GIRL Hair11 GirlJacket/Dunmarrow GirlShorts/GreyShorts GirlShoes/RedShoes GLASSES/GlassesSquare #332B3D #F2BE94 Default",
        "BOY Hair04 BoyTshirt/AlienShirt BoyShorts/RedShorts BoyShoes/CatShoes ACCESSORIES/Watch #CF392A #FFDDBF Cheer2",
        "GIRL Hair06 GirlTshirt/DotsTShirt GirlSkirt/DenimSkirt GirlShoes/PinkSneakers ACCESSORIES/Bracelet #BC7338 #D69A6E Default",
        "BOY Hair02 BoySweater/BlueSweater BoyPants/GreyPants BoyShoes/PinkSneakers - #BC7338 #F2BE94 Default",
        "GIRL Hair08 GirlTshirt/AlienShirt GirlPants GirlShoes/GreenSneakers - #332B3D #FFDDBF Cheer3",
        "BOY Hair09 BoyTshirt/PocketsShirt BoyPants/RedTrousers BoyShoes/BeltedShoes - #332B3D #6E4630 Default",
        "GIRL Hair07 GirlJacket/BlackJumper GirlSkirt/RedTartan GirlShoes/BeeShoes - #FCD37B #FFDDBF Wave_1",
    ];

    public override void Build()
    {
        Picture.FlatCamera(4.4f, background: "#CDE8FA");
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!;
        for (var i = 0; i < Children.Length; i++)
        {
            var child = kid.Instantiate(new Vector3(i % 6 * 1.05f - 2.65f, i / 6 * -1.42f + 0.75f, 0), Rotations.FromEuler(0, 168 + i % 3 * 14, 0));
            Dress(child, i);
        }

        foreach (var (x, yaw, size) in new[] { (-2.2f, 184, 1.5f), (-0.7f, 222, 1.5f), (0.08f, 184, 0.4f), (0.75f, 270, 1.5f), (2.2f, 0, 1.5f) })
            kid.Instantiate(new Vector3(x, -2.15f - size * 0.28f, 0), Rotations.FromEuler(0, yaw, 0)).Transform.LocalScale = new Vector3(size);
    }

    /// <summary>The first of the children.</summary>
    internal static SceneObject Place(Vector3 place, float yaw)
    {
        var child = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        Dress(child, 0);
        return child;
    }

    /// <summary>Dresses a child as one of the twelve, and lets it do what that one does.</summary>
    internal static void Dress(SceneObject child, int number) => Dress(child, Children[number].Split(' '));

    private static void Dress(SceneObject child, string[] words)
    {
        var renderers = child.GetBelow<SkinnedMeshRenderer>(inactiveToo: true);
        foreach (var renderer in renderers.Where(static part => !part.SceneObject.Transform.Parent!.Name.StartsWith("COMMON", System.StringComparison.Ordinal)))
            renderer.SceneObject.Active = false;
        var side = words[0] == "BOY" ? "Boy" : "Girl";
        Tint(Show(child, Wardrobe + "HAIR/" + words[1]), words[6]);
        Tint(Show(child, $"{Body}{words[0]}/{side}Eyebrows"), words[6]);
        foreach (var (group, item) in new[] { ("TOPS", words[2]), ("BOTTOMS", words[3]), ("SHOES", words[4]) })
        {
            var name = item.Split('/')[0];
            var renderer = Show(child, $"{Wardrobe}{words[0]}_{group}/{name}");
            var folder = side + (group == "SHOES" ? "Shoes" : group == "TOPS" ? "Tops" : "Bottoms");
            if (item != name)
                renderer.SharedMaterial = ContentPack.Load<Material>($"World/Physicals/Actors/Player/OutfitTextures/{folder}/{item}");
        }

        if (words[5] != "-")
            Show(child, Wardrobe + words[5]);
        var bare = new[] { words[2].Contains("Tshirt") ? "Arms" : "", words[3].Contains("Shorts") || words[3].Contains("Skirt") ? "Legs" : "" };
        foreach (var part in bare.Where(static part => part != ""))
            Tint(Show(child, $"{Body}{words[0]}/{side}{part}"), words[7]);
        Tint(Show(child, Body + "COMMON/CommonHead"), words[7]);
        Tint(Show(child, Body + "COMMON/CommonHands"), words[7]);
        child.Get<Animator>()!.Play(words[8], 0, 0.4f);
    }

    private static SkinnedMeshRenderer Show(SceneObject child, string path)
    {
        var thing = child.Find(path)!;
        thing.Active = true;
        return thing.Get<SkinnedMeshRenderer>()!;
    }

    private static SkinnedMeshRenderer Tint(SkinnedMeshRenderer renderer, string colour)
    {
        renderer.Material!.SetColor("_ColorRecolor", Color.FromHex(colour));
        return renderer;
    }
}
