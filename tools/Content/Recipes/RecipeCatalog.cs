using System;
using System.Linq;
using System.Numerics;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>All tables and rules from which templates and scenes are made, and the ways to write them.</summary>
internal sealed class RecipeCatalog
{
    /// <summary>The size of screen for which the interface is drawn.</summary>
    public static readonly Vector2 Screen = new(1152, 784);

    private const float AdultUnit = 44 / 72f;
    private const float CanvasHeight = 1.2f;

    /// <summary>Kinds that belong to things in the world.</summary>
    private static readonly string[] WorldKinds =
        ["canvas", "worldText", "textMesh", "spriteRenderer", "spriteMask", "meshRenderer", "skinnedMeshRenderer", "rigidbody", "rigidbody2D", "navMeshAgent"];

    private static readonly string[] InterfaceKinds =
        ["image", "rawImage", "text", "plainText", "button", "toggle", "TeacherDashboardText", "TeacherDashboardButton", "inputField", "gridLayoutGroup"];

    private readonly InterfaceLooks _looks;
    private readonly InterfaceWriter _writer;

    public RecipeCatalog(ContentContext context)
    {
        Layouts = LayoutTable.Read(context);
        Keys = KeyTable.Read(context);
        Colours = Colours.Read(context);
        var pictures = new WordPictures(context);
        var kinds = new ComponentKinds(context, Layouts);
        var controllers = new Controllers(Keys);
        _looks = new InterfaceLooks(PlaceRules.Read(context), Colours, pictures, InterfaceTexts.Read(context));
        _writer = new InterfaceWriter(kinds, controllers);
        Things = new ThingWriter(context, kinds, controllers, Colours, pictures, new Effects(Colours), WriteWorldCanvas);
    }

    public LayoutTable Layouts { get; }

    public KeyTable Keys { get; }

    public Colours Colours { get; }

    public ThingWriter Things { get; }

    public static byte[] Bytes(JObject source) => Encoding.UTF8.GetBytes(source.ToString(Formatting.None));

    public JObject WriteTemplate(Sketch sketch, AssetKeyRow? row) =>
        IsInterface(sketch) ? WriteInterface(sketch.Roots[0], sketch.Path) : Things.Write(sketch, row?.Content ?? "", row?.Hint);

    public JObject WriteInterface(SketchObject root, string path)
    {
        var behind = _looks.Dress(root, path);
        var isForAdults = path.Contains("TeacherPlatform", StringComparison.Ordinal);
        InterfacePlaces.Arrange(root, Screen, behind, isForAdults ? AdultUnit : 1);
        return _writer.Write(root, behind != null, isForAdults);
    }

    /// <summary>Writes a canvas that stands in the world, about as large as a child.</summary>
    private JObject WriteWorldCanvas(SketchObject canvas, string path)
    {
        _looks.Dress(canvas, path);
        InterfacePlaces.Arrange(canvas, Screen, behind: null, unit: 1);
        var source = _writer.Write(canvas, fillsScreen: false, isForAdults: false);
        source["position"] = new JArray(0, 1, 0);
        source["scale"] = MathF.Round(CanvasHeight / canvas.Area.Height, 5);
        return source;
    }

    /// <summary>Whether it belongs on a canvas: it has elements of the interface, or at least lies among them.</summary>
    private static bool IsInterface(Sketch sketch)
    {
        var all = sketch.Roots[0].All.ToArray();
        if (all.Any(static thing => thing.Is(WorldKinds)))
            return false;
        return all.Any(static thing => thing.Is(InterfaceKinds))
            || (sketch.Path.StartsWith("Screens/", StringComparison.Ordinal) && !sketch.Path.Contains("Effect", StringComparison.Ordinal))
            || sketch.Path.Contains("/UI", StringComparison.Ordinal);
    }
}
