using System;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The tables and rules for placeholders, from which templates are written.</summary>
internal sealed class RecipeCatalog
{
    /// <summary>The component kinds that only world objects have.</summary>
    private static readonly string[] WorldKinds =
        ["canvas", "worldText", "textMesh", "spriteRenderer", "spriteMask", "meshRenderer", "skinnedMeshRenderer", "rigidbody", "rigidbody2D", "navMeshAgent"];

    /// <summary>The component kinds that only UI objects have.</summary>
    private static readonly string[] InterfaceKinds =
        ["image", "rawImage", "text", "plainText", "button", "toggle", "TeacherDashboardText", "TeacherDashboardButton", "inputField", "gridLayoutGroup"];

    public RecipeCatalog(ContentContext context)
    {
        Context = context;
        Layouts = LayoutTable.Read(context);
        Keys = KeyTable.Read(context);
        Colours = Colours.Read(context);
        Pictures = new WordPictures(context);
        Kinds = new ComponentKinds(context, Layouts);
        Controllers = new Controllers(Keys);
        Effects = new Effects(Colours);
    }

    public ContentContext Context { get; }

    public LayoutTable Layouts { get; }

    public KeyTable Keys { get; }

    public Colours Colours { get; }

    public WordPictures Pictures { get; }

    public ComponentKinds Kinds { get; }

    public Controllers Controllers { get; }

    public Effects Effects { get; }

    public static byte[] Bytes(JObject source) => Encoding.UTF8.GetBytes(source.ToString(Formatting.None));

    public JObject WriteTemplate(Sketch sketch, AssetKeyRow? row) =>
        IsInterface(sketch) ? InterfaceWriter.Write(sketch.Roots[0], Kinds) : WriteThing(sketch, row?.Content ?? "", row?.Hint);

    /// <summary>Writes the template of a world object.</summary>
    /// <param name="sketch">The objects and components that it must have.</param>
    /// <param name="content">The kind of content, in the words of the key table.</param>
    /// <param name="hint">The key table's description of the asset.</param>
    public JObject WriteThing(Sketch sketch, string content, string? hint = null) => new ThingWriter(this, sketch, content, hint).Write();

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
