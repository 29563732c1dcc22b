using System.Collections.Generic;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Attaches models to the joints of a rig, which makes a template that can be animated.</summary>
public sealed class FigureStep : IContentStep
{
    internal const string Ending = ".figure.json";

    public string Name => "figures";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => ModelReader.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = reader.ReadJson(context.File);
        var rig = reader.ReadRig((string)source["rig"]!);
        var path = ModelReader.AssetOf(context.File, Ending);
        var root = new JObject { ["name"] = path[(path.LastIndexOf('/') + 1)..] };
        var objects = new Dictionary<string, JObject> { [""] = root };
        for (var i = 0; i < rig.Joints.Count; i++)
        {
            var position = rig.RestBelowParent(i);
            ObjectAt(rig.Joints[i].Path, objects)["position"] = new JArray(position.X, position.Y, position.Z);
        }

        foreach (var (objectPath, position) in source["objects"] as JObject ?? [])
            ObjectAt(objectPath, objects)["position"] = position;
        AddModels(reader, rig, source["models"] as JObject ?? [], objects, isActive: true);
        // The program activates these when a figure puts them on.
        AddModels(reader, rig, source["hidden"] as JObject ?? [], objects, isActive: false);
        context.Add(path, nameof(ObjectTemplate), Encoding.UTF8.GetBytes(root.ToString(Formatting.None)));
    }

    /// <summary>The name of the model in an entry of "models" or "hidden", which may also name a material.</summary>
    internal static string ModelOf(JToken entry) => (string)(entry is JArray modelAndMaterial ? modelAndMaterial[0] : entry)!;

    private static void AddModels(ModelReader reader, Rig rig, JObject models, Dictionary<string, JObject> objects, bool isActive)
    {
        foreach (var (path, entry) in models)
        {
            var sceneObject = ObjectAt(path, objects);
            sceneObject["components"] = new JArray(Renderer(reader, rig, entry!));
            if (!isActive)
                sceneObject["active"] = false;
        }
    }

    private static JObject Renderer(ModelReader reader, Rig rig, JToken entry)
    {
        var name = ModelOf(entry);
        var model = reader.Read(name);
        var renderer = new JObject
        {
            ["type"] = nameof(SkinnedMeshRenderer),
            ["mesh"] = "Models/" + name,
            ["sharedMaterial"] = entry is JArray { Count: > 1 } modelAndMaterial ? modelAndMaterial[1] : model.Palette.Path,
            ["bones"] = new JArray(model.Joints.Select(joint => "@" + rig.Joints[joint].Path)),
            ["rootBone"] = "@" + rig.Joints[0].Path,
            // Large enough for all movements of a figure of this size.
            ["localBounds"] = new JObject { ["min"] = new JArray(-1f, -0.3f, -1f), ["max"] = new JArray(1f, 1.8f, 1f) },
        };
        if (model.HasFineMesh)
            renderer["fineMesh"] = ModelStep.FineMeshOf("Models/" + name);
        return renderer;
    }

    /// <summary>Finds or adds the object at a path, together with its parents.</summary>
    private static JObject ObjectAt(string path, Dictionary<string, JObject> objects)
    {
        if (objects.TryGetValue(path, out var known))
            return known;
        var slash = path.LastIndexOf('/');
        var parent = ObjectAt(slash < 0 ? "" : path[..slash], objects);
        var added = new JObject { ["name"] = path[(slash + 1)..] };
        if (parent["children"] is not JArray children)
        {
            children = [];
            parent["children"] = children;
        }

        children.Add(added);
        objects[path] = added;
        return added;
    }
}
