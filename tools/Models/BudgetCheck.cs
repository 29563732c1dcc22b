using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO.Enumeration;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Checks that no figure or object has more triangles than <c>rules/budgets.tsv</c> allows, so that a full view stays fast.</summary>
public sealed class BudgetCheck : IContentStep
{
    private const string Budgets = "rules/budgets.tsv";

    public string Name => "budgets";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => ModelReader.IsSource(file, ModelReader.Ending) || ModelReader.IsSource(file, FigureStep.Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var isFigure = context.File.EndsWith(FigureStep.Ending, StringComparison.Ordinal);
        var source = isFigure ? reader.ReadJson(context.File) : reader.ReadSource(context.File[ModelReader.Folder.Length..^ModelReader.Ending.Length]);
        // The pieces of a figure count with the figure. Those that it wears only in other looks ("hidden") are not checked.
        if (!isFigure && source["rig"] != null)
            return;
        var path = ModelReader.AssetOf(context.File, isFigure ? FigureStep.Ending : ModelReader.Ending);
        var meshes = isFigure ? MeshesOfFigure(source) : MeshesOfModel(source, path);
        var triangles = meshes.Sum(mesh => TrianglesOf(context, mesh));
        var budget = BudgetOf(context, path["Models/".Length..]);
        if (triangles > budget)
            context.Problem(context.File, 0, "", string.Create(CultureInfo.InvariantCulture, $"{triangles} triangles are too many: {Budgets} allows {budget}"));
    }

    private static IEnumerable<string> MeshesOfFigure(JObject source) =>
        (source["models"] as JObject ?? []).PropertyValues().Select(static model => "Models/" + FigureStep.ModelOf(model));

    /// <summary>The mesh of a model, and those of its sheets that show a picture.</summary>
    private static IEnumerable<string> MeshesOfModel(JObject source, string path) => (source["sheets"] as JObject ?? []).Properties()
        .Where(static sheet => sheet.Value["picture"] != null)
        .Select(sheet => path + "/" + sheet.Name)
        .Prepend(path);

    private static int TrianglesOf(ContentContext context, string mesh) =>
        context.Asset(mesh, nameof(Mesh)) is { } bytes ? MeshFile.Read(mesh, bytes).Triangles.Sum(static corners => corners.Length) / 3 : 0;

    /// <summary>The number in the first line whose pattern matches a name.</summary>
    private static int BudgetOf(ContentContext context, string name)
    {
        foreach (var (number, cells) in TableLines.Read(context, Budgets))
        {
            if (cells is not [var pattern, var limit] || !int.TryParse(limit, CultureInfo.InvariantCulture, out var triangles))
                throw new ContentException("a line is a pattern, a tab and a number of triangles", Budgets, number);
            if (FileSystemName.MatchesSimpleExpression(pattern, name))
                return triangles;
        }

        return int.MaxValue;
    }
}
