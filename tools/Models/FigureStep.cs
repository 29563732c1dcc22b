using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Puts models onto the joints of a rig: the result is a template, ready to be moved.</summary>
public sealed class FigureStep : IContentStep
{
    private const string Ending = ".figure.json";

    public string Name => "figures";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) =>
        file.StartsWith(ModelReader.Folder, StringComparison.Ordinal) && file.EndsWith(Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = reader.ReadJson(context.File);
        var rig = reader.ReadRig((string)source["rig"]!);
        var path = ModelReader.AssetOf(context.File, Ending);
        var root = new JObject { ["name"] = path[(path.LastIndexOf('/') + 1)..] };
        var places = new Dictionary<string, JObject> { [""] = root };
        for (var i = 0; i < rig.Joints.Count; i++)
            PlaceAt(rig.Joints[i].Path, places)["position"] = ListOf(rig.RestBelowParent(i).X, rig.RestBelowParent(i).Y, rig.RestBelowParent(i).Z);
        foreach (var (place, position) in source["objects"] as JObject ?? [])
            PlaceAt(place, places)["position"] = position;
        AddModels(reader, rig, source["models"] as JObject ?? [], places, isOn: true);
        // What can be put on later is there already, but not seen.
        AddModels(reader, rig, source["hidden"] as JObject ?? [], places, isOn: false);
        context.Add(path, nameof(ObjectTemplate), Encoding.UTF8.GetBytes(root.ToString(Formatting.None)));
    }

    private static void AddModels(ModelReader reader, Rig rig, JObject models, Dictionary<string, JObject> places, bool isOn)
    {
        foreach (var (place, names) in models)
        {
            var thing = PlaceAt(place, places);
            thing["components"] = new JArray(Renderer(reader, rig, names!));
            if (!isOn)
                thing["active"] = false;
        }
    }

    /// <param name="names">The model, and its material if it isn't the model's own.</param>
    private static JObject Renderer(ModelReader reader, Rig rig, JToken names)
    {
        var name = (string)(names is JArray both ? both[0] : names)!;
        var model = reader.Read(name);
        var renderer = new JObject
        {
            ["type"] = nameof(SkinnedMeshRenderer),
            ["mesh"] = "Models/" + name,
            ["sharedMaterial"] = names is JArray { Count: > 1 } pair ? pair[1] : model.Palette.Path,
            ["bones"] = new JArray(model.Joints.Select(joint => "@" + rig.Joints[joint].Path)),
            ["rootBone"] = "@" + rig.Joints[0].Path,
            // Room for all that a figure of this size does.
            ["localBounds"] = new JObject { ["min"] = ListOf(-1, -0.3f, -1), ["max"] = ListOf(1, 1.8f, 1) },
        };
        if (model.HasFineMesh)
            renderer["fineMesh"] = ModelStep.FineMeshOf("Models/" + name);
        return renderer;
    }

    private static JArray ListOf(float x, float y, float z) => [x, y, z];

    private static JObject PlaceAt(string path, Dictionary<string, JObject> places)
    {
        if (places.TryGetValue(path, out var known))
            return known;
        var slash = path.LastIndexOf('/');
        var parent = PlaceAt(slash < 0 ? "" : path[..slash], places);
        var made = new JObject { ["name"] = path[(slash + 1)..] };
        if (parent["children"] is not JArray children)
            parent["children"] = children = [];
        children.Add(made);
        return places[path] = made;
    }
}
