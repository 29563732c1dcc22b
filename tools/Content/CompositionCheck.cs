using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Instantiates every template, scene and data asset, and reports faults such as broken references, missing children and unreachable places.</summary>
public sealed class CompositionCheck : IContentStep
{
    /// <summary>The types of assets that refer to others. The bytes of all other assets are not needed.</summary>
    private static readonly string[] ReferringTypes =
        [nameof(ObjectTemplate), nameof(SceneTemplate), nameof(Material), nameof(AuthoredAsset), nameof(Timeline)];

    /// <summary>The text asset with the project's settings, which the engine reads when it starts.</summary>
    private const string ProjectSettings = "project";

    private static readonly string[] Endings = [".template.json", ".scene.json", ".material.json", ".asset.json", ".timeline.json"];

    public string Name => "compositions";

    public int Version => 30;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == LayoutTable.File || AreaRecords.AreaOf(file) != null ? "all" : null;

    public void Run(ContentContext context)
    {
        context.DependOnProgram();
        var file = Path.GetTempFileName();
        try
        {
            Pack(context, file);
            using var host = new EngineHost(new EngineOptions { Packs = [file], Boot = static () => { } });
            foreach (var fault in ContentCheck.Run())
                context.Problem(SourceOf(context, fault.Path), fault.Line, "", fault.Reason);
            CheckScenes(context);
            CheckLayouts(context);
            foreach (var path in context.PathsOf(nameof(ObjectTemplate)))
            {
                CheckButtons(context, path);
                CheckTexts(context, path, isScene: false, [ContentPack.Load<ObjectTemplate>(path)?.Root]);
            }

            foreach (var path in context.PathsOf(nameof(SceneTemplate)))
                CheckTexts(context, path, isScene: true, ContentPack.Load<SceneTemplate>(path)?.Preview().Roots ?? []);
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
        foreach (var type in context.AssetTypes)
        {
            foreach (var path in context.PathsOf(type))
                pack.Add(path, type, ReferringTypes.Contains(type) || path == ProjectSettings ? context.Asset(path, type)! : []);
        }

        pack.Save();
    }

    private static string SourceOf(ContentContext context, string path) =>
        Endings.Select(ending => $"assets/{path}{ending}").FirstOrDefault(context.Exists) ?? path;

    /// <summary>Checks that every name by which the program loads a scene belongs to exactly one scene.</summary>
    private static void CheckScenes(ContentContext context)
    {
        var names = context.PathsOf(nameof(SceneTemplate)).ToLookup(static path => Path.GetFileName(path), StringComparer.OrdinalIgnoreCase);
        foreach (var scene in KeyTable.Read(context).Scenes.Where(static scene => scene is { Used: not false, Optional: false, Pattern: false }))
        {
            if (names[scene.Scene].Count() is var count and not 1)
                context.Problem(KeyTable.File, 0, scene.Scene, $"there are {count} scenes of that name");
        }
    }

    /// <summary>Looks for the objects and components that layout classes need in templates and scenes.</summary>
    private static void CheckLayouts(ContentContext context)
    {
        var table = LayoutTable.Read(context);
        var kinds = new ComponentKinds(context, table);
        foreach (var sketch in table.Sketches(KeyTable.Read(context)))
        {
            // An asset that cannot be loaded has been reported already.
            if (RootsOf(sketch) is { } roots)
                CheckLayout(context, sketch, roots, kinds);
        }
    }

    private static IReadOnlyList<SceneObject>? RootsOf(Sketch sketch)
    {
        if (sketch.IsScene)
            return ContentPack.Load<SceneTemplate>(sketch.Path)?.Preview().Roots;
        return ContentPack.Load<ObjectTemplate>(sketch.Path) is { } template ? [template.Root] : null;
    }

    private static void CheckLayout(ContentContext context, Sketch sketch, IReadOnlyList<SceneObject> roots, ComponentKinds kinds)
    {
        foreach (var thing in sketch.Roots.SelectMany(static root => root.All))
        {
            var root = sketch.IsScene ? roots.FirstOrDefault(root => root.Name == thing.Root.Name) : roots[0];
            if (FindProblem(thing, root, kinds) is not { } problem)
                continue;
            var place = sketch.IsScene ? $"{thing.Root.Name}/{thing.Path}".TrimEnd('/') : thing.Path;
            Report(context, sketch.Path, sketch.IsScene, place, problem);
        }
    }

    /// <summary>Looks for controls that cannot be tapped because none of their graphics takes the pointer.</summary>
    private static void CheckButtons(ContentContext context, string path)
    {
        foreach (var component in ContentPack.Load<ObjectTemplate>(path)?.Root.GetBelow<Component>(inactiveToo: true) ?? [])
        {
            if (component is not (IPointerDown or IPointerClick or PointerTriggers))
                continue;
            var graphics = component.SceneObject.GetBelow<UiGraphic>(inactiveToo: true);
            if (graphics.Exists(static graphic => graphic.TakesPointer))
                continue;
            var reason = $"nobody can touch this {component.GetType().Name}: nothing in it takes the pointer";
            Report(context, path, isScene: false, PathOf(component.Transform), reason);
        }
    }

    /// <summary>Looks for texts that would stay in English in spite of their key, because only texts with a style are localised.</summary>
    private static void CheckTexts(ContentContext context, string path, bool isScene, IEnumerable<SceneObject?> roots)
    {
        foreach (var root in roots.OfType<SceneObject>())
        {
            foreach (var text in root.GetBelow<TeacherDashboardText>(inactiveToo: true).Where(static text => text.LocalisationKey.Length > 0))
            {
                text.CheckStyleLoaded();
                if (text.TeacherPlatformStyle != null)
                    continue;
                var place = isScene ? $"{root.Name}/{PathOf(text.Transform)}" : PathOf(text.Transform);
                Report(context, path, isScene, place, $"\"{text.LocalisationKey}\" needs a text with a named style");
            }
        }
    }

    /// <summary>The path of an object below the root of its template; "" for the root.</summary>
    private static string PathOf(Transform place)
    {
        if (place.Parent == null)
            return "";
        return place.Parent.Parent == null ? place.Name : $"{PathOf(place.Parent)}/{place.Name}";
    }

    private static string? FindProblem(SketchObject wanted, SceneObject? root, ComponentKinds kinds)
    {
        var found = root?.Find(wanted.Path);
        if (found == null)
        {
            // Below a missing object, only that object is reported.
            var isParentMissing = wanted.Parent is { } parent && root?.Find(parent.Path) == null;
            return isParentMissing ? null : "the layout class needs this object";
        }

        var missing = kinds.TypesOf(wanted.Kinds).Where(type => found.Get(type) == null).Select(static type => type.Name).ToArray();
        return missing.Length > 0 ? $"the layout class needs a {string.Join(" and a ", missing)} here" : null;
    }

    private static void Report(ContentContext context, string path, bool isScene, string place, string reason)
    {
        var file = SourceOf(context, path);
        context.Problem(file, context.Exists(file) ? LineOf(context.ReadJson(file), place, isScene) : 0, place, reason);
    }

    /// <summary>The line of an object in its source file, or that of the nearest parent that is written there.</summary>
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

        return found.Line;
    }
}
