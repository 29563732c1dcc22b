using System;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes every interface template that the program loads and nobody has drawn, so that every screen opens from the first day on.</summary>
public sealed class TemplateRecipes : IContentStep
{
    /// <summary>The size of screen for which the interface is drawn.</summary>
    public static readonly Vector2 Screen = new(1152, 784);

    private const float AdultUnit = 44 / 72f;

    /// <summary>Kinds that belong to things in the world.</summary>
    private static readonly string[] WorldKinds =
        ["worldText", "textMesh", "spriteRenderer", "spriteMask", "meshRenderer", "skinnedMeshRenderer", "particleSystem", "rigidbody", "rigidbody2D", "navMeshAgent"];

    public string Name => "templates";

    public int Version => 7;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == LayoutTable.File ? "interface" : null;

    public void Run(ContentContext context)
    {
        var table = LayoutTable.Read(context);
        var keys = KeyTable.Read(context);
        var rules = PlaceRules.Read(context);
        var looks = new InterfaceLooks(rules, Colours.Read(context), new WordPictures(context), InterfaceTexts.Read(context));
        var writer = new InterfaceWriter(new ComponentKinds(context, table));
        foreach (var sketch in table.Sketches(keys).Where(IsInterface))
        {
            var root = sketch.Roots[0];
            var behind = looks.Dress(root, sketch.Path);
            var isForAdults = sketch.Path.Contains("TeacherPlatform", StringComparison.Ordinal);
            InterfacePlaces.Arrange(root, Screen, behind, isForAdults ? AdultUnit : 1);
            Write(context, sketch.Path, writer.Write(root, behind != null, isForAdults));
        }
    }

    private static bool IsInterface(Sketch sketch) =>
        !sketch.IsScene && !sketch.Roots[0].All.Any(static thing => thing.Is(WorldKinds)) && sketch.Path.Contains("UI", StringComparison.Ordinal) | sketch.Path.StartsWith("Screens/", StringComparison.Ordinal);

    private static void Write(ContentContext context, string path, JObject source) =>
        context.AddSource($"assets/{path}.template.json", Encoding.UTF8.GetBytes(source.ToString(Formatting.Indented)));
}
