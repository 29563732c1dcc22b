using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Models;

/// <summary>Renders models to pictures. A file <c>Squirrel.portrait</c> takes the place of <c>Squirrel.png</c>.</summary>
/// <remarks>content/models/README.md describes the source format.</remarks>
public sealed class PortraitStep : IContentStep
{
    public const string Ending = ".portrait";

    // The values for portraits that do not state their own: an angle in degrees, a size in pixels, and a moment of the clip, from 0 to 1.
    private const float DefaultYaw = 20;
    private const int DefaultPixels = 512;
    private const float DefaultTime = 0.5f;

    public string Name => "portraits";

    // Increase this after changes to the code that builds meshes as well, since portraits can describe their own model.
    public int Version => 401;

    public ContentStage Stage => ContentStage.Portraits;

    public string? JobOf(string file) => AssetFiles.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = ReadSource(reader, context.File);
        var pieces = source["portrait"] == null ? OwnPieces(context, reader, source) : FigurePieces(context, reader, source);
        var heights = source["heights"] is JArray { Count: 2 } limits ? new Vector2((float)limits[0], (float)limits[1]) : (Vector2?)null;
        var isRounded = (bool?)source["rounded"] ?? true;
        var portrait = PortraitPainter.Paint(pieces, (float?)source["yaw"] ?? DefaultYaw, heights, (int?)source["size"] ?? DefaultPixels, isRounded: isRounded);
        Add(context, AssetFiles.AssetOf(context.File, Ending), portrait);
    }

    /// <summary>Adds a picture to the pack, as a texture and as a sprite.</summary>
    /// <param name="picture">An encoded image file.</param>
    internal static void Add(ContentContext context, string path, byte[] picture)
    {
        context.Add(path, nameof(Texture), TextureFile.Write(picture));
        context.Add(path, nameof(Sprite), SpriteFile.Write(path, area: null, pivot: new Vector2(0.5f)));
    }

    /// <summary>The visible meshes of a further model, placed by its "position", "rotation" and "scale" relative to a joint.</summary>
    internal static IEnumerable<PortraitPiece> PropPieces(ContentContext context, JObject prop, Matrix4x4 joint)
    {
        var transform = Matrix4x4.CreateScale((float?)prop["scale"] ?? 1)
            * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(VectorOf(prop["rotation"])))
            * Matrix4x4.CreateTranslation(VectorOf(prop["position"])) * joint;
        var model = (string?)prop["model"] ?? throw new ContentException("a prop must name a \"model\"");
        return new PortraitFigure(context, model, clip: null, time: 0).Pieces().Select(piece => Moved(piece, transform));
    }

    private static PortraitPiece Moved(PortraitPiece piece, Matrix4x4 transform) => piece with
    {
        Positions = Array.ConvertAll(piece.Positions, position => Vector3.Transform(position, transform)),
        Normals = Array.ConvertAll(piece.Normals, normal => Vector3.TransformNormal(normal, transform)),
    };

    /// <summary>Reads a portrait, and adds what it takes from that of another word ("like") or from a "model".</summary>
    /// <remarks>Its own patches are added to the inherited ones.</remarks>
    private static JObject ReadSource(ModelReader reader, string file)
    {
        // "like" names a word, while the first file may be the picture of anything.
        var layers = Inheritance.Chain(file, name => reader.ReadJson(name == file ? file : AssetFiles.Folder + PictureSources.Words + name + Ending))
            .Select(static layer => layer.Source).ToList();
        if ((string?)layers[^1]["model"] is { } model)
            layers.Add(reader.ReadSource(model));
        var merged = layers[^1];
        foreach (var layer in layers.SkipLast(1).Reverse())
        {
            var patches = new JArray((merged["patches"] as JArray ?? []).Concat(layer["patches"] as JArray ?? []));
            merged.Merge(layer, new JsonMergeSettings { MergeArrayHandling = MergeArrayHandling.Replace });
            merged["patches"] = patches;
        }

        return merged;
    }

    /// <summary>The meshes that a portrait builds from its own or inherited parts, with its props.</summary>
    private static List<PortraitPiece> OwnPieces(ContentContext context, ModelReader reader, JObject source)
    {
        var pieces = PortraitModel.Build(reader, context.File, source);
        foreach (var prop in (source["props"] as JArray ?? []).Cast<JObject>())
            pieces.AddRange(PropPieces(context, prop, Matrix4x4.Identity));
        var turn = Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(VectorOf(source["turn"])));
        return [.. pieces.Select(piece => Moved(piece, turn))];
    }

    /// <summary>The visible meshes of a model in the pack, with its props.</summary>
    private static List<PortraitPiece> FigurePieces(ContentContext context, ModelReader reader, JObject source)
    {
        var name = (string)source["portrait"]!;
        var clip = ClipOf(reader, name, (string?)source["clip"]);
        var figure = new PortraitFigure(context, name, clip, (float?)source["at"] ?? DefaultTime, OutfitOf(context, source), source["colours"] as JObject);
        var pieces = figure.Pieces(source["without"]?.ToObject<string[]>() ?? []);
        foreach (var prop in (source["props"] as JArray ?? []).Cast<JObject>())
            pieces.AddRange(PropPieces(context, prop, TransformOf((string?)prop["joint"], reader, name, figure)));
        return pieces;
    }

    /// <summary>The materials of a child who is named by "child" or described by "looks"; null for any other model.</summary>
    private static Dictionary<string, PortraitMaterial>? OutfitOf(ContentContext context, JObject source)
    {
        if ((string?)source["child"] is { } child)
            return ClassmateOutfit.Of(context, child, (string?)source["mouth"]);
        return source["looks"] is JObject looks ? ChildOutfit.Read(context, EntryOf(context.File, looks)) : null;
    }

    /// <summary>Converts the looks of a child to an entry of <see cref="PosedFigure.People"/>.</summary>
    private static SheetEntry EntryOf(string file, JObject looks) =>
        new(file, 0, "", "", [.. looks.Properties().Select(look => new SheetEntry(file, 0, look.Name, (string)look.Value!, []))]);

    private static Matrix4x4 TransformOf(string? joint, ModelReader reader, string name, PortraitFigure figure)
    {
        if (joint == null)
            return Matrix4x4.Identity;
        var found = reader.ReadRigOfFigure(name).Joints.FirstOrDefault(known => known.Name == joint);
        return figure.TransformOf(found?.Path ?? throw new ContentException($"{name} has no joint \"{joint}\""));
    }

    private static Vector3 VectorOf(JToken? numbers) => numbers == null ? Vector3.Zero : ShapeReader.Vector(numbers);

    private static AnimationClip? ClipOf(ModelReader reader, string name, string? clip)
    {
        if (clip == null)
            return null;
        var rig = reader.ReadRigOfFigure(name);
        return reader.Animations.Clip(rig.Name, clip, rig) ?? throw new ContentException($"{name} has no clip \"{clip}\"");
    }
}
