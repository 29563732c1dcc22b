using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Compiles each model to a mesh. A model with its own colours also gets a texture and a material.</summary>
public sealed class ModelStep : IContentStep
{
    public string Name => "models";

    public int Version => 363;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => ModelReader.IsSource(file, ModelReader.Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var path = ModelReader.AssetOf(context.File, ModelReader.Ending);
        var model = new ModelReader(context).Read(context.File[ModelReader.Folder.Length..^ModelReader.Ending.Length]);
        var mesh = MeshBuilder.Build(model, path);
        context.Add(path, nameof(Mesh), MeshFile.Write(model.Tile is { } tile ? BoxMapping.Apply(mesh, tile, model.Facing) : mesh));
        if (model.HasFineMesh)
            context.Add(FineMeshOf(path), nameof(Mesh), MeshFile.Write(MeshBuilder.Build(model, path, isFine: true)));
        if (model.Rig == null)
            AddTemplate(context, path, model.Palette.Path, PicturedSheets.Add(context, model, path));
        if (model.Palette.Path == path)
            PaletteStep.Add(context, model.Palette);
    }

    /// <summary>The path of a model's fine mesh, which has more triangles than the one at the model's own path.</summary>
    internal static string FineMeshOf(string path) => path + "/Fine";

    /// <summary>Adds a template that draws a mesh without joints, so that scenes can use it directly.</summary>
    internal static void AddTemplate(ContentContext context, string path, string material, JArray? children = null, bool castsShadow = true)
    {
        var renderer = new JObject { ["type"] = nameof(MeshRenderer), ["mesh"] = path, ["sharedMaterial"] = material };
        if (!castsShadow)
            renderer["castsShadow"] = false;
        var template = new JObject { ["name"] = PathHelper.GetFileName(path), ["components"] = new JArray(renderer) };
        if (children?.Count > 0)
            template["children"] = children;
        context.Add(path, nameof(ObjectTemplate), template);
    }
}
