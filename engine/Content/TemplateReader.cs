/*
 * Turns the JSON of templates, scenes and data assets into engine assets. For templates and
 * scenes, the source is read once into TemplateObject plans, which the returned asset's build
 * callback captures and runs for each build. A build first creates the objects and collects their
 * components, then fills in the values, so that a reference can also reach an object created
 * later. A data asset is created and filled at once. Members are read through SourceReader.Try,
 * which reports a fault and lets the next member be read; faults outside it, such as malformed
 * JSON, reach the caller.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads templates, scenes and data assets, which are packed as their original JSON.</summary>
/// <remarks>Invalid parts are skipped with a warning that gives their location, and the rest is read.</remarks>
internal sealed class TemplateReader
{
    /// <summary>The members of an environment, each with its own members.</summary>
    private static readonly Dictionary<string, string[]> EnvironmentMembers = new()
    {
        ["ambient"] = ["sky", "ground"],
        ["sun"] = ["colour", "strength", "shade", "rotation"],
        ["sky"] = ["top", "horizon"],
        ["fog"] = ["colour", "from", "to"],
    };

    private readonly SourceReader _reader;
    /// <summary>
    /// Set only by ReadScene; decides whether objects may have a "guid".
    /// </summary>
    private readonly bool _isScene;

    private TemplateReader(string path, bool isScene = false)
    {
        _reader = new SourceReader(path);
        _isScene = isScene;
    }

    public static ObjectTemplate ReadTemplate(string path, byte[] bytes)
    {
        var name = PackPath.NameOf(path);
        // Read once and shared by later builds, so building must not change it.
        var root = new TemplateReader(path).ReadObject(SourceReader.Parse(bytes));
        return new ObjectTemplate(name, scene =>
        {
            var toFill = new List<(TemplateComponent, Component)>();
            var sceneObject = root.Build(name, scene, null, toFill);
            TemplateObject.Fill(toFill, TemplateReferences.Below(path, sceneObject));
            return sceneObject;
        });
    }

    public static SceneTemplate ReadScene(string path, byte[] bytes)
    {
        var source = SourceReader.Parse(bytes);
        var reader = new TemplateReader(path, isScene: true);
        var environment = source["environment"] is JObject members ? reader.ReadEnvironment(members) : null;
        // ToArray reads the roots now, so their faults are reported once on loading instead of
        // with each build. No Try encloses this, so "roots" that isn't a list of objects makes
        // ReadScene throw.
        var roots = ObjectsIn(source["roots"] ?? new JArray()).Select(reader.ReadObject).ToArray();
        return new SceneTemplate(PackPath.NameOf(path), scene =>
        {
            // Assigns null too if the source has no "environment" object, so a scene that is built
            // into doesn't keep an earlier one.
            scene.Environment = environment;
            var toFill = new List<(TemplateComponent, Component)>();
            foreach (var root in roots)
                root.Build(TemplateObject.DefaultName, scene, null, toFill);
            TemplateObject.Fill(toFill, TemplateReferences.In(path, scene));
        });
    }

    public static AuthoredAsset ReadAsset(string path, byte[] bytes)
    {
        var source = SourceReader.Parse(bytes);
        // Without a type there is nothing to create, so this throws instead of reporting and going
        // on.
        var typeName = (string?)source["type"] ?? throw new FormatException("it has no \"type\"");
        var type = TypeNames.Find(typeName, typeof(AuthoredAsset));
        var asset = (AuthoredAsset)Activator.CreateInstance(type, nonPublic: true)!;
        asset.Name = PackPath.NameOf(path);
        // A data asset has no objects around it, so a lookup by path finds nothing, which
        // TemplateReferences.Get reports.
        var references = new TemplateReferences(path, static _ => null);
        // Settings that can't be read are already left out here. An exception from resolving or
        // setting a value ends ReadAsset, unlike in TemplateComponent.Fill, which reports it and
        // continues.
        foreach (var (setting, value) in new TemplateReader(path).ReadSettings(type, source))
            setting.Set(asset, value(references));
        return asset;
    }

    /// <summary>
    /// Checks the whole list before returning an item, so [{}, 5] is rejected entirely and nothing
    /// is half read. An empty list passes.
    /// </summary>
    private static IEnumerable<JObject> ObjectsIn(JToken list) =>
        list is JArray && list.All(static item => item is JObject) ? list.Cast<JObject>() : throw new FormatException("a list of objects is needed");

    private TemplateObject ReadObject(JObject source)
    {
        var result = new TemplateObject();
        // Each member has its own Try: one that fails leaves its property null or empty, which
        // Build treats as omitted.
        foreach (var member in source.Properties())
            _reader.Try(member, () => ReadMember(result, member.Name, member.Value));
        return result;
    }

    private void ReadMember(TemplateObject target, string key, JToken value)
    {
        switch (key)
        {
            case "name":
                target.Name = (string?)value;
                break;
            case "tag":
                // Tags and layer names are looked up while reading, so the project's names must be
                // defined before assets are read.
                target.Tag = Tags.Exists((string)value!) ? (string)value! : throw new FormatException($"there is no tag \"{value}\"");
                break;
            case "layer":
                target.Layer = ReadLayer(value);
                break;
            case "active":
                target.Active = (bool)value;
                break;
            case "guid":
                if (!_isScene)
                    throw new FormatException("only the objects of a scene have a \"guid\": copies of a template can't share one");
                // A text that doesn't parse as a GUID is passed to NameGuid, so a readable name is
                // accepted as well.
                target.Guid = Guid.TryParse((string)value!, out var guid) ? guid : NameGuid.From((string)value!);
                break;
            case "position":
                target.Position = new Vector3(AuthoredValues.Numbers(value, 3));
                break;
            case "rotation":
                target.Rotation = AuthoredValues.Rotation(value);
                break;
            case "scale":
                // A single number scales all axes alike: 2 gives (2, 2, 2).
                target.Scale = value is JArray ? new Vector3(AuthoredValues.Numbers(value, 3)) : new Vector3((float)value);
                break;
            case "template":
                target.Template = ContentPack.LoadOrPlaceholder<ObjectTemplate>((string)value!);
                break;
            case "children":
                target.Children.AddRange(ObjectsIn(value).Select(ReadObject));
                break;
            case "components":
                // The inner Try limits a fault to one component. If the value isn't a list of
                // objects, ObjectsIn throws to the Try around the whole member instead.
                foreach (var component in ObjectsIn(value))
                    _reader.Try(component, () => target.Components.Add(ReadComponent(component)));
                break;
            default:
                throw new FormatException($"an object has no \"{key}\"");
        }
    }

    private static int ReadLayer(JToken value)
    {
        // An integer is used without checking that the layer has a name. A text is looked up as a
        // name, even if it consists of digits.
        if (value.Type == JTokenType.Integer)
            return (int)value;
        var layer = Layers.Number((string)value!);
        return layer >= 0 ? layer : throw new FormatException($"there is no layer \"{value}\"");
    }

    private TemplateComponent ReadComponent(JObject source)
    {
        var name = (string?)source["type"] ?? throw new FormatException("a component has no \"type\"");
        // An unknown type, or an "enabled" that isn't a boolean, throws and so drops the whole
        // component, whereas a faulty setting costs only itself, because ReadSettings catches it.
        var type = TypeNames.Find(name, typeof(Component));
        var values = ReadSettings(type, source);
        var settings = Settings.Of(type);
        return new TemplateComponent(
            type,
            (bool?)source["enabled"],
            values,
            [.. values.Select(static value => value.Setting).Where(settings.IsCopiedOnlyIfAuthored)]);
    }

    private List<(Setting Setting, AuthoredValue Value)> ReadSettings(Type type, JObject source)
    {
        var values = new List<(Setting, AuthoredValue)>();
        foreach (var member in source.Properties())
        {
            // These aren't settings: the callers read "type", and ReadComponent reads "enabled".
            // For a data asset, "enabled" is read like other settings.
            if (member.Name == "type" || (member.Name == "enabled" && type.IsAssignableTo(typeof(Component))))
                continue;
            _reader.Try(member, () => values.Add(AuthoredValues.ReadSetting(type, member)));
        }

        return values;
    }

    private SceneEnvironment ReadEnvironment(JObject source)
    {
        // The record is immutable, so each member yields a changed copy and the shared default
        // stays as it is.
        var environment = SceneEnvironment.Default;
        foreach (var member in source.Properties())
        {
            _reader.Try(member, () =>
            {
                // The order matters. An unknown member throws a FormatException here, before the
                // dictionary lookup below could throw a KeyNotFoundException, which Try doesn't
                // catch. The result is also kept if CheckNames then fails: { "from": 5, "form": 1
                // } under "fog" sets FogFrom to 5 and reports "form".
                environment = ReadEnvironmentMember(environment, member.Name, member.Value);
                CheckNames(member, EnvironmentMembers[member.Name]);
            });
        }

        return environment;
    }

    private static void CheckNames(JProperty member, string[] known)
    {
        // A plain value has no inner members and passes. The first unknown name throws, so further
        // ones aren't reported.
        foreach (var inner in member.Value.OfType<JProperty>())
        {
            if (!known.Contains(inner.Name))
                throw new FormatException($"\"{member.Name}\" has no \"{inner.Name}\"");
        }
    }

    /// <summary>
    /// Inner members that are omitted keep the values of the environment passed in. The case for a
    /// plain "ambient" value must come first, because looking up "sky" in a plain value throws.
    /// </summary>
    private static SceneEnvironment ReadEnvironmentMember(SceneEnvironment environment, string key, JToken value) => key switch
    {
        // A single colour is the light from the sky. The light from the ground is then half that and half the default.
        "ambient" when value is JValue => environment with
        {
            AmbientSky = ReadColor(value)!.Value,
            AmbientGround = Color.Lerp(ReadColor(value)!.Value, SceneEnvironment.Default.AmbientGround, 0.5f),
        },
        "ambient" => environment with
        {
            AmbientSky = ReadColor(value["sky"]) ?? environment.AmbientSky,
            AmbientGround = ReadColor(value["ground"]) ?? environment.AmbientGround,
        },
        "sun" => environment with
        {
            SunColor = ReadColor(value["colour"]) ?? environment.SunColor,
            SunStrength = (float?)value["strength"] ?? environment.SunStrength,
            ShadowStrength = (float?)value["shade"] ?? environment.ShadowStrength,
            SunRotation = value["rotation"] is { } rotation ? AuthoredValues.Rotation(rotation) : environment.SunRotation,
        },
        "sky" => environment with
        {
            SkyTop = ReadColor(value["top"]) ?? environment.SkyTop,
            SkyHorizon = ReadColor(value["horizon"]) ?? environment.SkyHorizon,
        },
        "fog" => environment with
        {
            FogColor = ReadColor(value["colour"]) ?? environment.FogColor,
            FogFrom = (float?)value["from"] ?? environment.FogFrom,
            FogTo = (float?)value["to"] ?? environment.FogTo,
        },
        _ => throw new FormatException($"an environment has no \"{key}\""),
    };

    /// <summary>
    /// Returns null only for a missing member, so that callers can fall back with ??. An explicit
    /// JSON null is a token and goes on to Color.FromHex.
    /// </summary>
    private static Color? ReadColor(JToken? value) => value == null ? null : Color.FromHex((string)value!);
}
