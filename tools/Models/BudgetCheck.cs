using System;
using System.Globalization;
using System.IO.Enumeration;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Compares the triangles of figures and things with <c>rules/budgets.tsv</c>, so that a full view stays fast.</summary>
public sealed class BudgetCheck : IContentStep
{
    private const string Budgets = "rules/budgets.tsv";
    private const string FigureEnding = ".figure.json";

    public string Name => "budgets";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) =>
        file.StartsWith(ModelReader.Folder, StringComparison.Ordinal)
        && (file.EndsWith(ModelReader.Ending, StringComparison.Ordinal) || file.EndsWith(FigureEnding, StringComparison.Ordinal)) ? file : null;

    public void Run(ContentContext context)
    {
        var source = new ModelReader(context).ReadJson(context.File);
        var isFigure = context.File.EndsWith(FigureEnding, StringComparison.Ordinal);
        // The pieces of a figure count with the figure that wears them.
        if (!isFigure && source["rig"] != null)
            return;
        var path = ModelReader.AssetOf(context.File, isFigure ? FigureEnding : ModelReader.Ending);
        var meshes = isFigure
            ? ((JObject)source["models"]!).PropertyValues().Select(static model => "Models/" + (model is JArray both ? both[0] : model))
            : (source["sheets"] as JObject ?? []).Properties().Where(static sheet => sheet.Value["picture"] != null)
                .Select(sheet => path + "/" + sheet.Name).Prepend(path);
        var triangles = meshes.Sum(mesh => TrianglesOf(context, mesh));
        var budget = BudgetOf(context, path["Models/".Length..]);
        if (triangles > budget)
            context.Problem(context.File, 0, "", string.Create(CultureInfo.InvariantCulture, $"{triangles} triangles are too many: {Budgets} allows {budget}"));
    }

    private static int TrianglesOf(ContentContext context, string mesh) =>
        context.Piece(mesh, nameof(Mesh)) is { } bytes ? MeshFile.Read(mesh, bytes).Triangles.Sum(static corners => corners.Length) / 3 : 0;

    /// <summary>The number in the first line whose pattern fits.</summary>
    private static int BudgetOf(ContentContext context, string name)
    {
        foreach (var line in context.ReadText(Budgets).Split('\n').Where(static line => line.Length > 0 && line[0] != '#'))
        {
            if (line.Split('\t') is [var pattern, var most] && FileSystemName.MatchesSimpleExpression(pattern, name))
                return int.Parse(most, CultureInfo.InvariantCulture);
        }

        return int.MaxValue;
    }
}
