using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Loads the scene of each area and looks whether everybody can stand where the records say, and walk there from the doors.</summary>
internal sealed partial class AreaCheck(ContentContext context, EngineHost host)
{
    /// <summary>How far from the ground a place may lie, since walkers keep away from its edges.</summary>
    private const float Tolerance = 0.4f;

    private const int MostFrames = 600;

    public void Run()
    {
        foreach (var file in context.List(AreaTable.Folder.TrimEnd('/')).Where(static file => file != AreaTable.Common))
        {
            var table = AreaTable.Read(context, file);
            var loading = Scenes.LoadAsync("Areas/" + table.SceneName);
            for (var i = 0; i < MostFrames && !loading.IsDone; i++)
                host.Step();
            if (loading.Scene is not { } scene)
                continue;
            Check(table);
            Scenes.UnloadAsync(scene);
            host.Step();
        }
    }

    private void Check(AreaTable table)
    {
        if (context.Piece(AreaRecipes.PlacesOf(table.Area), nameof(TextAsset)) is not { } bytes)
            return;
        var places = JObject.Parse(Encoding.UTF8.GetString(bytes));
        foreach (var record in table.Records.Where(static record => record.ComesFromScene("SceneObjRef") || record.ComesFromScene("PlayableDirectorReference")))
        {
            if (new GuidReference(NameGuid.From($"{table.Area}/{record.Key}")).Object == null)
                Report(table, record, "no object of the scene has its GUID");
        }

        Vector3? first = null;
        var path = new NavPath();
        foreach (var (record, point, name) in table.Records.SelectMany(record => Standing(table, record, (JObject)places[record.Key]!)))
        {
            if (!Navigation.NearestPoint(point, 2, -1, out var ground) || Flat(ground, point) > Tolerance)
                Report(table, record, $"{name} is off the ground");
            else if (first == null)
                first = ground;
            else if (!Navigation.FindPath(first.Value, ground, -1, path) || path.Status != NavPathStatus.Complete)
                Report(table, record, $"{name} is cut off from the doors");
        }
    }

    /// <summary>The points at which somebody stands, doorways first.</summary>
    private IEnumerable<(AreaTable.RecordRow Record, Vector3 Point, string Name)> Standing(AreaTable table, AreaTable.RecordRow record, JObject place)
    {
        if (place["exitPoint"] is JArray exit)
        {
            var inside = Point(place["interactionPoint"]!);
            var outside = Point(exit);
            if (Flat(inside, outside) < 1)
                Report(table, record, "its interaction point and exit point coincide");
            yield return (record, inside, "its interaction point");
            yield return (record, outside, "its exit point");
        }
        else if (place["interactionPoint"] is { } point)
        {
            yield return (record, Point(point), "its interaction point");
        }
        else if (Walker().IsMatch(record.PlacementHint ?? "") || record.Class is "RuntimeObjectActivityLauncher")
        {
            yield return (record, Point(place["position"]!), "who stands there");
        }
    }

    private void Report(AreaTable table, AreaTable.RecordRow record, string reason) =>
        context.Problem(AreaWishes.FileOf(table.Area), LineOf(table, record), record.Key, reason);

    /// <summary>Where the author has placed a record, or another one of its set; 0 if he has not.</summary>
    private int LineOf(AreaTable table, AreaTable.RecordRow record)
    {
        var file = AreaWishes.FileOf(table.Area);
        if (!context.Exists(file))
            return 0;
        var source = JObject.Parse(context.ReadText(file));
        var wish = source["spots"]?[record.Key] ?? table.Records.Where(other => AreaPlan.SetOf(other) == AreaPlan.SetOf(record))
            .Select(other => source["places"]?[other.Key]).FirstOrDefault(static wish => wish != null);
        return wish is IJsonLineInfo line ? line.LineNumber : 0;
    }

    private static Vector3 Point(JToken token) => new((float)token[0]!, (float)token[1]!, (float)token[2]!);

    private static float Flat(Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Z), new Vector2(b.X, b.Z));

    /// <summary>What the notes say of places where a child or an animal stands on its feet.</summary>
    [GeneratedRegex("^Where (the (child|map|chef|otter|squirrel|mole|bulldog)|(a|another) classmate|classmates|painter|watching)")]
    private static partial Regex Walker();
}
