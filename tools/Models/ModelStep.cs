using System;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Makes a mesh of each model, with texture and material if it has colours of its own.</summary>
public sealed class ModelStep : IContentStep
{
    public string Name => "models";

    public int Version => 4;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) =>
        file.StartsWith(ModelReader.Folder, StringComparison.Ordinal) && file.EndsWith(ModelReader.Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var path = ModelReader.AssetOf(context.File, ModelReader.Ending);
        var model = new ModelReader(context).Read(context.File[ModelReader.Folder.Length..^ModelReader.Ending.Length]);
        context.Add(path, nameof(Mesh), MeshFile.Write(ModelMesh.Build(model, path)));
        if (model.Palette.Path == path)
            PaletteStep.Add(context, model.Palette);
    }
}
