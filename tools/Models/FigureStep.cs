/*
 * Builds a figure's template as a tree of JSON objects, with an object for each joint of the rig
 * and skinned renderers for the models. Run places the joints first, then applies the positions
 * from "objects", then measures the entries of "models" and attaches renderers for these and for
 * the hidden ones. These steps share one dictionary from path to object, which ObjectAt fills on
 * demand, so a path that several of them name leads to the same object.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Attaches models to the joints of a rig, which makes a template that can be animated.</summary>
public sealed class FigureStep : IContentStep
{
    internal const string Ending = ".figure.json";

    // The space that the movements of a figure need around it, and below its feet, as shares of its largest dimension.
    private const float MovementMargin = 0.55f;
    private const float MarginBelow = 0.25f;

    public string Name => "figures";

    public int Version => 7;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => ModelReader.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = reader.ReadJson(context.File);
        var rig = reader.ReadRig((string)source["rig"]!);
        var path = ModelReader.AssetOf(context.File, Ending);
        var root = new JObject { ["name"] = PathHelper.GetFileName(path) };
        // The root is known under the empty path, which is where the recursion of ObjectAt ends.
        var objects = new Dictionary<string, JObject> { [""] = root };
        for (var i = 0; i < rig.Joints.Count; i++)
            ObjectAt(rig.Joints[i].Path, objects)["position"] = Numbers(rig.RestBelowParent(i));

        // This has to follow the loop over the joints: a path that is also a joint's replaces its
        // rest position, while a new path adds an object.
        foreach (var (objectPath, position) in source["objects"] as JObject ?? [])
            ObjectAt(objectPath, objects)["position"] = position;
        var models = source["models"] as JObject ?? [];
        // Only "models" determine the box. The hidden models are given the same one.
        var bounds = BoundsOf(models.PropertyValues().Select(entry => reader.Read(ModelOf(entry))));
        AddModels(reader, rig, models, bounds, objects, isActive: true);
        // The program activates those that belong to a figure's look, such as its clothes.
        AddModels(reader, rig, source["hidden"] as JObject ?? [], bounds, objects, isActive: false);
        context.Add(path, nameof(ObjectTemplate), root);
    }

    /// <summary>The name of the model in an entry of "models" or "hidden", which may also name a material.</summary>
    internal static string ModelOf(JToken entry) => (string)(entry is JArray modelAndMaterial ? modelAndMaterial[0] : entry)!;

    /// <summary>A box around the figure in all its movements.</summary>
    private static Bounds BoundsOf(IEnumerable<Model> models)
    {
        // Aggregate throws on an empty sequence, so the models need at least one shape that does
        // not cut.
        var rest = models.SelectMany(static model => model.Parts).SelectMany(static part => part.Shapes).Where(static shape => !shape.Cuts)
            .Select(static shape => shape.Bounds).Aggregate(static (all, next) => all.With(next));
        var size = MathF.Max(rest.Size.X, MathF.Max(rest.Size.Y, rest.Size.Z));
        var margin = new Vector3(MovementMargin * size);
        // A box from (0, 0, 0) to (1, 2, 0.5) has the size 2, so it grows by 1.1 on all sides but
        // the bottom, which gets 0.5. The result reaches from (-1.1, -0.5, -1.1) to (2.1, 3.1,
        // 1.6).
        return new Bounds(rest.Min - margin with { Y = MarginBelow * size }, rest.Max + margin);
    }

    private static void AddModels(ModelReader reader, Rig rig, JObject models, Bounds bounds, Dictionary<string, JObject> objects, bool isActive)
    {
        foreach (var (path, entry) in models)
        {
            var sceneObject = ObjectAt(path, objects);
            sceneObject["components"] = new JArray(Renderer(reader, rig, entry!, bounds));
            if (!isActive)
                sceneObject["active"] = false;
        }
    }

    private static JObject Renderer(ModelReader reader, Rig rig, JToken entry, Bounds bounds)
    {
        var name = ModelOf(entry);
        var model = reader.Read(name);
        // The bones follow the order of the model's joints, from which MeshBuilder also makes the
        // bind poses, so bone i belongs to bind pose i. The indices come from the model but are
        // looked up in the figure's rig, so both must number their joints alike. An entry without
        // a material of its own uses the model's palette.
        var renderer = new JObject
        {
            ["type"] = nameof(SkinnedMeshRenderer),
            ["mesh"] = "Models/" + name,
            ["sharedMaterial"] = entry is JArray { Count: > 1 } modelAndMaterial ? modelAndMaterial[1] : model.Palette.Path,
            ["bones"] = new JArray(model.Joints.Select(joint => "@" + rig.Joints[joint].Path)),
            ["rootBone"] = "@" + rig.Joints[0].Path,
            ["localBounds"] = new JObject { ["min"] = Numbers(bounds.Min), ["max"] = Numbers(bounds.Max) },
        };
        if (model.HasFineMesh)
            renderer["fineMesh"] = ModelStep.FineMeshOf("Models/" + name);
        return renderer;
    }

    private static JArray Numbers(Vector3 vector) => new(vector.X, vector.Y, vector.Z);

    /// <summary>Finds or adds the object at a path, together with its parents.</summary>
    private static JObject ObjectAt(string path, Dictionary<string, JObject> objects)
    {
        if (objects.TryGetValue(path, out var known))
            return known;
        var slash = path.LastIndexOf('/');
        // With only the root known, "hips/spine" first adds "hips" to the root and then "spine" to
        // "hips".
        var parent = ObjectAt(slash < 0 ? "" : path[..slash], objects);
        var added = new JObject { ["name"] = path[(slash + 1)..] };
        if (parent["children"] is not JArray children)
        {
            children = [];
            parent["children"] = children;
        }

        // Json.NET clones a token only if it already has a parent. This one has none, so the tree
        // and the dictionary hold the same instance, and what callers set on it later ends up in
        // the template.
        children.Add(added);
        objects[path] = added;
        return added;
    }
}
