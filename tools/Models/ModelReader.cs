using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Reads models, and the rigs, palettes and other models that they refer to.</summary>
/// <remarks>content/models/README.md describes the source format.</remarks>
internal sealed class ModelReader(ContentContext context)
{
    public const string Folder = "models/";
    public const string Ending = ".model.json";
    public const string PaletteEnding = ".palette.json";

    /// <summary>The palette of all models that do not name another one.</summary>
    public const string CommonPalette = "Scenery";

    // The values of parts whose source does not state them: lengths in metres, and the number of triangles.
    private const float PartSoftness = 0.04f;
    private const float PartGrid = 0.02f;
    private const int PartTriangles = 300;

    // The values of sheets whose source does not state them: lengths in metres.
    private const float SheetHeight = 0.03f;
    private const float SheetSoftness = 0.3f;
    private const float SheetGrid = 0.01f;
    private const float SheetTile = 2.4f;

    /// <summary>The rigs and clips of all figures.</summary>
    public AnimationLibrary Animations => field ??= new AnimationLibrary(file => AnimatorStep.Read(context, file));

    /// <summary>Whether a file is in the folder of models and has the given ending.</summary>
    public static bool IsSource(string file, string ending) =>
        file.StartsWith(Folder, StringComparison.Ordinal) && file.EndsWith(ending, StringComparison.Ordinal);

    /// <summary>The path in the pack of the assets of a source file: "models/Kid/Head.model.json" is "Models/Kid/Head".</summary>
    public static string AssetOf(string file, string ending) => "Models/" + file[Folder.Length..^ending.Length];

    /// <param name="name">The path of the model's file below the folder of models, without its ending.</param>
    public Model Read(string name)
    {
        var file = Folder + name + Ending;
        var source = ReadSource(name);
        var model = Read(file, source);
        // The vertices of a part that no joint moves would have no weights, and could not be drawn.
        if (model.Rig != null && model.Parts.FirstOrDefault(static part => part.Shapes.All(static shape => shape.Cuts || shape.Joint == null)) is { } loose)
            throw Fault(file, source["parts"]![loose.Name]!, "a model with a rig needs a joint in each part");
        return model;
    }

    /// <summary>Reads the source of a model with everything that it inherits. Lists, such as the patches, add to the inherited ones.</summary>
    public JObject ReadSource(string name)
    {
        var layers = Inheritance.Chain(name, model => ReadJson(Folder + model + Ending)).Select(static layer => layer.Source).Reverse().ToArray();
        foreach (var layer in layers.Skip(1))
            layers[0].Merge(layer);
        return layers[0];
    }

    /// <param name="file">The path of the file that describes the model, which need not be in the folder of models.</param>
    /// <param name="source">The description of the model, with everything that it inherits.</param>
    public Model Read(string file, JObject source)
    {
        var rig = (string?)source["rig"] is { } rigName ? ReadRig(rigName) : null;
        var wornWith = ReadPartsOf(source["beside"]);
        var alwaysWornWith = ReadPartsOf(source["on"]);
        wornWith.AddRange(alwaysWornWith);
        var parts = ReadParts(file, source);
        var sheets = ReadSheets(file, source);
        var patches = PatchReader.ReadPatches(file, source, [.. parts, .. wornWith]);
        if (source["mouth"] is JObject mouth)
            patches.AddRange(PatchReader.ReadMouth(file, mouth, rig ?? throw Fault(file, mouth, "a mouth needs a rig"), parts));
        var palette = source["colours"] is JObject
            ? new Palette(IsSource(file, Ending) ? AssetOf(file, Ending) : file, source)
            : ReadPalette((string?)source["palette"] ?? CommonPalette);
        CheckColours(file, source, palette, parts, sheets, patches);
        if (source["facing"] is { } unused && source["tile"] == null)
            throw Fault(file, unused, "\"facing\" has an effect only together with \"tile\"");
        return new Model
        {
            Rig = rig,
            StandsOnGround = (bool?)source["stands"] ?? rig == null,
            ShadowStrength = (float?)source["shade"] ?? 1,
            Tile = TileOf(source),
            Facing = source["facing"] is { } facing ? ShapeReader.Vector(facing) : Vector3.Zero,
            Parts = parts,
            Sheets = sheets,
            Patches = patches,
            WornWith = wornWith,
            AlwaysWornWith = alwaysWornWith,
            Palette = palette,
            Joints = rig == null ? [] : JointsOf(file, source, rig, parts, patches),
        };
    }

    /// <summary>The path of a model's material. Changes to the model's shapes or colours do not rerun a job that only asks for this.</summary>
    public string MaterialOf(string name)
    {
        var files = Inheritance.Chain(name, model => new JObject { ["like"] = context.Member(Folder + model + Ending, "like") })
            .Select(static layer => Folder + layer.Name + Ending).ToArray();
        return Array.Exists(files, file => context.Member(file, "colours") != null)
            ? AssetOf(files[0], Ending)
            : PathOfPalette(files.Select(file => context.Member(file, "palette")).FirstOrDefault(static palette => palette != null) ?? CommonPalette);
    }

    public Palette ReadPalette(string name) => new(PathOfPalette(name), ReadPaletteSource(name));

    /// <summary>Reads a palette with the colours that it inherits, whose order it keeps.</summary>
    public JObject ReadPaletteSource(string name)
    {
        var layers = Inheritance.Chain(name, palette => ReadJson(Folder + palette + PaletteEnding)).Reverse().ToArray();
        var merged = layers[0].Source;
        foreach (var (palette, source) in layers.Skip(1))
        {
            foreach (var (colour, value) in (JObject)source["colours"]!)
            {
                if (merged["colours"]![colour] == null)
                    throw Fault(Folder + palette + PaletteEnding, value!, $"{(string?)source["like"]} has no colour \"{colour}\"");
            }

            merged.Merge(source);
        }

        return merged;
    }

    public Rig ReadRig(string name) => Animations.Rig(name);

    /// <summary>Reads the rig of a figure. Several figures can share a rig.</summary>
    /// <exception cref="ContentException">There is no such figure.</exception>
    public Rig ReadRigOfFigure(string name) =>
        ReadRig(context.Member(Folder + name + FigureStep.Ending, "rig") ?? throw new ContentException($"there is no figure \"{name}\""));

    public JObject ReadJson(string file) => context.ReadJson(file);

    /// <summary>A build failure that names the file, the line and the path of a JSON element.</summary>
    internal static ContentException Fault(string file, JToken element, string reason) =>
        new(reason, file, element.Line, element.Path);

    private string PathOfPalette(string name) =>
        context.Member(Folder + name + PaletteEnding, "asset") ?? AssetOf(Folder + name + PaletteEnding, PaletteEnding);

    private static Vector3? TileOf(JObject source) => source["tile"] switch
    {
        null => null,
        JArray lengths => ShapeReader.Vector(lengths),
        var length => new Vector3((float)length),
    };

    private static void CheckColours(string file, JObject source, Palette palette, List<Part> parts, List<Sheet> sheets, List<Patch> patches)
    {
        foreach (var patch in patches.Where(patch => patch.Colour != null && !palette.Has(patch.Colour)))
            throw Fault(file, patch.Source, $"there is no colour \"{patch.Colour}\"");
        foreach (var part in parts.Where(part => !palette.Has(part.Colour)))
            throw Fault(file, source["parts"]![part.Name]!, $"there is no colour \"{part.Colour}\"");
        foreach (var sheet in sheets.Where(sheet => !palette.Has(sheet.Colour)))
            throw Fault(file, source["sheets"]![sheet.Name]!, $"there is no colour \"{sheet.Colour}\"");
    }

    private static int[] JointsOf(string file, JObject source, Rig rig, List<Part> parts, List<Patch> patches)
    {
        var jointsOfPatches = patches.SelectMany(static patch => patch.Joint != null ? [patch.Joint] : JointsIn(patch.Below));
        var used = JointsIn(parts).Concat(jointsOfPatches).Where(static joint => joint != null).ToHashSet();
        // The engine takes a mesh's winding order from its first bone. That must not be the eyes' joint, which is mirrored while they are shut.
        if (used.Contains(MeshBuilder.EyesJoint))
            used.Add(rig.ParentOf(MeshBuilder.EyesJoint) ?? MeshBuilder.EyesJoint);
        if (used.Except(rig.Joints.Select(static joint => joint.Name)).FirstOrDefault() is { } unknown)
            throw Fault(file, source, $"the rig {rig.Name} has no joint \"{unknown}\"");
        return [.. Enumerable.Range(0, rig.Joints.Count).Where(joint => used.Contains(rig.Joints[joint].Name))];

        static IEnumerable<string?> JointsIn(IEnumerable<Part> parts) =>
            parts.SelectMany(static part => part.Shapes).SelectMany(static shape => new[] { shape.Joint, shape.LastJoint });
    }

    /// <summary>Reads the parts of other models.</summary>
    private List<Part> ReadPartsOf(JToken? models) =>
        [.. (models as JArray ?? []).SelectMany(model => ReadParts(Folder + model + Ending, ReadSource((string)model!)))];

    private static List<Part> ReadParts(string file, JObject source) => ReadEntries(file, source["parts"], static part =>
    {
        var soft = (float?)part.Value["soft"] ?? PartSoftness;
        return new Part(part.Name, [.. ShapesOf(part).SelectMany(shape => ShapeReader.Read((JArray)shape, soft))])
        {
            Colour = (string?)part.Value["colour"] ?? part.Name,
            Grid = (float?)part.Value["grid"] ?? PartGrid,
            Triangles = (int?)part.Value["triangles"] ?? PartTriangles,
            IsLoose = (bool?)part.Value["loose"] ?? false,
            HasBeads = (bool?)part.Value["beads"] ?? false,
            Print = EnumWord.Parse<PrintKind>((string?)part.Value["print"] ?? nameof(PrintKind.None)),
        };
    });

    private static List<Sheet> ReadSheets(string file, JObject source) => ReadEntries(file, source["sheets"], static sheet => new Sheet
    {
        Name = sheet.Name,
        Colour = (string?)sheet.Value["colour"] ?? sheet.Name,
        Height = (float?)sheet.Value["height"] ?? SheetHeight,
        Soft = (float?)sheet.Value["soft"] ?? SheetSoftness,
        Wider = (float?)sheet.Value["wider"] ?? 0,
        Scallop = (float?)sheet.Value["scallop"] ?? 0,
        Grid = (float?)sheet.Value["grid"] ?? SheetGrid,
        Picture = (string?)sheet.Value["picture"],
        Tile = (float?)sheet.Value["tile"] ?? SheetTile,
        Flow = sheet.Value["flow"] is JArray { Count: 2 } flow ? new Vector2((float)flow[0], (float)flow[1]) : null,
        Clouds = (float?)sheet.Value["clouds"] ?? 1,
        Position = sheet.Value["at"] is { } at ? ShapeReader.Vector(at) : Vector3.Zero,
        Rotation = sheet.Value["turn"] is { } turn ? Rotations.FromEuler(ShapeReader.Vector(turn)) : Quaternion.Identity,
        Shapes = [.. ShapesOf(sheet).SelectMany(static shape => ShapeReader.Read((JArray)shape, soft: 0, isCurved: true))],
    });

    private static JToken ShapesOf(JProperty entry) => entry.Value["shapes"] ?? throw new FormatException("\"shapes\" is missing");

    /// <summary>Reads all members of a JSON object. Reports the line of one that is malformed.</summary>
    private static List<T> ReadEntries<T>(string file, JToken? source, Func<JProperty, T> read)
    {
        var entries = new List<T>();
        foreach (var entry in (source as JObject ?? []).Properties())
        {
            try
            {
                entries.Add(read(entry));
            }
            catch (Exception exception) when (exception is FormatException or ArgumentException or InvalidCastException or InvalidOperationException)
            {
                throw Fault(file, entry, exception.Message);
            }
        }

        return entries;
    }
}
