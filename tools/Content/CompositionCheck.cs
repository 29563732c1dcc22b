using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Instantiates every template, scene and data asset, and reports broken references, missing children and unreachable places.</summary>
public sealed class CompositionCheck : IContentStep
{
    /// <summary>The kinds that refer to others; of all the rest it is enough that they are there.</summary>
    private static readonly string[] Readable = [nameof(ObjectTemplate), nameof(SceneTemplate), nameof(Material), nameof(AuthoredAsset), nameof(Timeline)];

    private static readonly string[] Endings = [".template.json", ".scene.json", ".material.json", ".asset.json", ".timeline.json"];

    public string Name => "compositions";

    public int Version => 5;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == LayoutTable.File || AreaRecords.AreaOf(file) != null ? "all" : null;

    public void Run(ContentContext context)
    {
        context.NoteComponents();
        var file = Path.GetTempFileName();
        try
        {
            Pack(context, file);
            using var host = new EngineHost(new EngineOptions { Packs = [file], Boot = static () => { } });
            foreach (var fault in ContentCheck.Run())
                context.Problem(SourceOf(context, fault.Path), fault.Line, "", fault.Reason);
            CheckLayouts(context);
            foreach (var path in context.PiecesOf(nameof(ObjectTemplate)))
                CheckButtons(context, path);
            new AreaCheck(context, host).Run();
        }
        finally
        {
            File.Delete(file);
        }
    }

    private static void Pack(ContentContext context, string file)
    {
        using var pack = new PackWriter(file);
        foreach (var type in context.PieceTypes)
        {
            foreach (var path in context.PiecesOf(type))
                pack.Add(path, type, Readable.Contains(type) || path == "project" ? context.Piece(path, type)! : []);
        }

        pack.Save();
    }

    private static string SourceOf(ContentContext context, string path) =>
        Endings.Select(ending => $"assets/{path}{ending}").FirstOrDefault(context.Exists) ?? path;

    /// <summary>Looks for the objects and components that binding classes take from templates and scenes.</summary>
    private static void CheckLayouts(ContentContext context)
    {
        var table = LayoutTable.Read(context);
        var kinds = new ComponentKinds(context, table);
        foreach (var sketch in table.Sketches(KeyTable.Read(context)))
        {
            IReadOnlyList<SceneObject>? roots = sketch.IsScene
                ? ContentPack.Load<SceneTemplate>(sketch.Path)?.Preview().Roots
                : ContentPack.Load<ObjectTemplate>(sketch.Path) is { } template ? [template.Root] : null;
            // What can't be read at all has been reported already.
            foreach (var wanted in roots == null ? [] : sketch.Roots)
            {
                var root = sketch.IsScene ? roots!.FirstOrDefault(root => root.Name == wanted.Name) : roots![0];
                foreach (var thing in wanted.All)
                {
                    if (ReasonAgainst(thing, root, kinds) is { } reason)
                        Report(context, sketch.Path, sketch.IsScene, sketch.IsScene ? $"{thing.Root.Name}/{thing.Path}".TrimEnd('/') : thing.Path, reason);
                }
            }
        }
    }

    /// <summary>Looks for what waits for the pointer although nothing that is seen of it takes the pointer.</summary>
    private static void CheckButtons(ContentContext context, string path)
    {
        foreach (var button in ContentPack.Load<ObjectTemplate>(path)?.Root.GetBelow<Component>(inactiveToo: true) ?? [])
        {
            var graphics = button.SceneObject.GetBelow<UiGraphic>(inactiveToo: true);
            if (button is IPointerDown or IPointerClick or PointerTriggers && !graphics.Exists(static graphic => graphic.TakesPointer))
            {
                var reason = $"nobody can touch this {button.GetType().Name}: nothing in it takes the pointer";
                Report(context, path, isScene: false, PathOf(button.Transform), reason);
            }
        }
    }

    private static string PathOf(Transform place) =>
        place.Parent is not { } parent ? "" : parent.Parent == null ? place.Name : $"{PathOf(parent)}/{place.Name}";

    private static string? ReasonAgainst(SketchObject wanted, SceneObject? root, ComponentKinds kinds)
    {
        var found = wanted.Parent == null ? root : root?.Find(wanted.Path);
        if (found == null)
            return wanted.Parent == null || root?.Find(wanted.Parent.Path) != null || wanted.Parent.Parent == null ? "its class wants this object" : null;
        var missing = kinds.TypesOf(wanted.Kinds).Where(type => found.Get(type) == null).Select(static type => type.Name).ToArray();
        return missing.Length > 0 ? $"its class wants a {string.Join(" and a ", missing)} here" : null;
    }

    private static void Report(ContentContext context, string path, bool isScene, string place, string reason)
    {
        var file = SourceOf(context, path);
        context.Problem(file, context.Exists(file) ? LineOf(JObject.Parse(context.ReadText(file)), place, isScene) : 0, place, reason);
    }

    /// <summary>The line of an object, or of the nearest one above it that its author has written.</summary>
    private static int LineOf(JObject source, string place, bool isScene)
    {
        JToken found = source;
        foreach (var name in place.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            var children = isScene && found == source ? source["roots"] : found["children"];
            if (children?.FirstOrDefault(child => (string?)child["name"] == name) is not { } next)
                break;
            found = next;
        }

        return ((IJsonLineInfo)found).LineNumber;
    }
}
