using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using Client.Sequences.ActivityLauncher;
using GameEngine;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Loads the scene of each area and checks that characters can stand where the records say, and walk there from the doors.</summary>
internal sealed class AreaCheck(ContentContext context, EngineHost host)
{
    /// <summary>How far from the navmesh a point may lie, in metres, since agents keep away from its edges.</summary>
    private const float Tolerance = 0.4f;

    private const float SearchRadius = 2;
    private const float ShortestDoorwayWalk = 1;
    private const int MostFrames = 600;
    private const string InteractionPoint = nameof(EditorObjectTrigger.InteractionPoint);
    private const string ExitPoint = nameof(EditorObjectTriggerDoorWay.ExitPoint);

    public void Run()
    {
        foreach (var area in context.Files.Select(AreaRecords.AreaOf).OfType<string>())
        {
            var loading = Scenes.LoadAsync("Areas/" + area);
            for (var i = 0; i < MostFrames && !loading.IsDone; i++)
                host.Step();
            if (loading.Scene is not { } scene)
                continue;
            var records = new AreaRecords(context, area);
            CheckRecords(records);
            CheckGround(records);
            Scenes.UnloadAsync(scene);
            host.Step();
        }
    }

    /// <summary>The points of a record at which a character stands.</summary>
    private static IEnumerable<(Vector3 Point, string Description)> StandingPoints(AreaRecord record, AreaRecords records)
    {
        var usesInteractionPoint = record.Is<EditorObjectTriggerDoorWay>() || record.Kind == typeof(EditorObjectTrigger)
            || record.Is<NewInteractiveEditorObject>() || record.Value(nameof(EditorObjectActivityLauncher.UseInteractionPoint)) == "true";
        if (usesInteractionPoint)
            yield return (record.Point(InteractionPoint), "its interaction point");
        else if (record.Is<EditorObjectActivityLauncher>() || records.Order.Standing.Contains(record.Key))
            yield return (record.Position, "its position");
        if (record.Is<EditorObjectTriggerDoorWay>())
            yield return (record.Point(ExitPoint), "its exit point");
    }

    private static float FlatDistance(Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Z), new Vector2(b.X, b.Z));

    private void CheckRecords(AreaRecords records)
    {
        foreach (var record in records.All)
        {
            var partner = record.SceneGuid is { } guid ? new GuidReference(guid).Object : null;
            if (record.SceneGuid != null && partner == null)
                Report(record, "no object of the scene has its GUID");
            if (partner != null && record.Is<EditorObjectActivityLauncher>())
                CheckLaunchFilm(record, partner);
            if (record.Is<EditorObjectTriggerDoorWay>() && FlatDistance(record.Point(InteractionPoint), record.Point(ExitPoint)) < ShortestDoorwayWalk)
                Report(record, "its interaction point and exit point coincide");
        }
    }

    private void CheckLaunchFilm(AreaRecord record, SceneObject film)
    {
        foreach (var signal in ActivityLauncherSequence.FindMissingSignals(film))
            Report(record, $"its film {film.Name} does not give the signal {signal}");
    }

    private void CheckGround(AreaRecords records)
    {
        Vector3? start = null;
        var path = new NavPath();
        foreach (var record in records.All.OrderByDescending(static record => record.Is<EditorObjectTriggerDoorWay>()))
        {
            foreach (var (point, description) in StandingPoints(record, records))
            {
                if (!Navigation.NearestPoint(point, SearchRadius, -1, out var ground) || FlatDistance(ground, point) > Tolerance)
                    Report(record, $"{description} is off the ground");
                else if (start == null)
                    start = ground;
                else if (!Navigation.FindPath(start.Value, ground, -1, path) || path.Status != NavPathStatus.Complete)
                    Report(record, $"{description} is cut off from the doors");
            }
        }
    }

    private void Report(AreaRecord record, string reason) => context.Problem(record.File, 0, record.Key, reason);
}
