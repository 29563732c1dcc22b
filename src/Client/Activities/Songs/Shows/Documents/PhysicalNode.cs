using System;
using Client.Stories;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>A scene object or another part of the show that the actions of a song document control.</summary>
public sealed class PhysicalNode(Guid id, string? name, PhysicalNodeType type, string? asset, string? animatorController)
{
    public Guid Id { get; } = id;

    /// <summary>The name of the physical, which is unique within a document.</summary>
    public string? Name { get; private set; } = name;

    public PhysicalNodeType Type { get; } = type;

    /// <summary>The full name of an asset key, which may hold variable references, or the name of a student.</summary>
    public string? Asset { get; private set; } = asset;

    /// <summary>The full name of the asset key of a student's animator controller.</summary>
    public string? AnimatorController { get; private set; } = animatorController;

    /// <summary>The asset key or actor name that <see cref="Asset"/> stands for, if any.</summary>
    public object? Object => Type switch
    {
        PhysicalNodeType.Generic or PhysicalNodeType.Camera => DocumentJson.ResolveKey(Asset),
        PhysicalNodeType.Student => DocumentJson.ParseName<ActorNames>(Asset),
        _ => null,
    };

    public static PhysicalNode Create(JObject map) => new(
        map.RequiredGuid("id"),
        StringOf(map["name"]),
        map.RequiredName<PhysicalNodeType>("type"),
        map["asset"] is { } asset ? StringOf(asset) : "",
        map["animatorcontroller"] is { } controller ? StringOf(controller) : "");

    public JObject ToObject() => new()
    {
        ["id"] = Id.ToString(),
        ["name"] = Name,
        ["type"] = Type.ToString(),
        ["asset"] = Asset,
        ["animatorcontroller"] = AnimatorController,
    };

    /// <summary>Not used at present.</summary>
    public void Update(string name, string? asset, string? animatorController)
    {
        Name = name;
        Asset = asset;
        AnimatorController = animatorController;
    }

    /// <summary>Not used at present.</summary>
    public string? DisplayParam() => Object is { } resolved ? AssemblyUtil.GetFullNameObject(resolved) : Asset;

    private static string? StringOf(JToken? token) => (token as JValue)?.Value as string;
}
