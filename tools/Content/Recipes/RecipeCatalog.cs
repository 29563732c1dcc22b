using System;
using System.Linq;
using System.Numerics;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Reads all tables and rules for placeholders, and writes the sources of templates and scenes from them.</summary>
internal sealed class RecipeCatalog
{
    /// <summary>The scale of controls for adults, relative to those for children.</summary>
    private const float AdultUnit = 44 / 72f;

    /// <summary>The height of a canvas in the world, in metres.</summary>
    private const float WorldCanvasHeight = 1.2f;

    /// <summary>The reference size of the canvas.</summary>
    private static readonly Vector2 Screen = new(1152, 784);

    /// <summary>The component kinds that only world objects have.</summary>
    private static readonly string[] WorldKinds =
        ["canvas", "worldText", "textMesh", "spriteRenderer", "spriteMask", "meshRenderer", "skinnedMeshRenderer", "rigidbody", "rigidbody2D", "navMeshAgent"];

    /// <summary>The component kinds that only UI objects have.</summary>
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
        var background = _looks.Style(root, path);
        var isForAdults = path.Contains("TeacherPlatform", StringComparison.Ordinal);
        InterfacePlaces.Arrange(root, Screen, background, isForAdults ? AdultUnit : 1);
        return _writer.Write(root, fillsScreen: background != null, isForAdults);
    }

    /// <summary>Writes a canvas that stands in the world, about as large as a child.</summary>
    private JObject WriteWorldCanvas(SketchObject canvas, string path)
    {
        _looks.Style(canvas, path);
        InterfacePlaces.Arrange(canvas, Screen, background: null, unit: 1);
        var source = _writer.Write(canvas, fillsScreen: false, isForAdults: false);
        source["position"] = new JArray(0, 1, 0);
        source["scale"] = MathF.Round(WorldCanvasHeight / canvas.Area.Height, 5);
        return source;
    }

    /// <summary>Whether a template belongs on a canvas, judging by its components or, if it has none, by its folder.</summary>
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
