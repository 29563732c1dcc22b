/*
 * Walks through the content files and, for each that belongs to an area, loads the scene, compares
 * the area's records with the live objects, tests the ground and unloads the scene again. The
 * object, GUID and navmesh lookups take no scene as an argument, so areas are handled one after
 * another. Loading and unloading need the engine host to be stepped in between. Faults go to the
 * context as problems and do not stop the run.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using Client.Sequences.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>
/// Loads the scene of each area, and checks that it has the objects and cinematics of the area's records, and that characters can stand and walk
/// where the records say.
/// </summary>
internal sealed class AreaCheck(ContentContext context, EngineHost host)
{
    /// <summary>The largest allowed distance of a point from the navmesh, which ends a little before the walls.</summary>
    private const float ToleranceMetres = 0.4f;

    private const float SearchRadiusMetres = 2;
    private const float ShortestDoorwayWalkMetres = 1;
    private const int LoadingLimitFrames = 600;
    private const string InteractionPoint = nameof(EditorObjectTrigger.InteractionPoint);
    private const string ExitPoint = nameof(EditorObjectTriggerDoorWay.ExitPoint);

    public void Run()
    {
        foreach (var file in context.Files)
        {
            if (AreaRecords.AreaOf(file) is not { } area)
                continue;
            if (Load(area) is not { } scene)
            {
                context.Problem(file, 0, area, "its scene is missing or does not load");
                continue;
            }

            var records = new AreaRecords(context, area);
            CheckRecords(records);
            CheckGround(records);
            foreach (var problem in SceneObject.AllOf<WalkableGround>().SelectMany(static ground => ground.FindProblems()))
                context.Problem(file, 0, area, problem);
            // The step lets the unloading proceed before the next area loads, so that lookups
            // there do not find objects of this scene.
            Scenes.UnloadAsync(scene);
            host.Step();
        }
    }

    /// <summary>The points of a record at which characters stand.</summary>
    private static IEnumerable<(Vector3 Point, string Description)> StandingPoints(AreaRecord record, AreaRecords records)
    {
        // Kind is compared exactly, so a type derived from EditorObjectTrigger gets in only
        // through one of the other conditions.
        var usesInteractionPoint = record.Is<EditorObjectTriggerDoorWay>() || record.Kind == typeof(EditorObjectTrigger)
            || record.Is<NewInteractiveEditorObject>() || record.Value(nameof(EditorObjectActivityLauncher.UseInteractionPoint)) == "true";
        // The interaction point takes precedence: a launcher that uses it does not yield its
        // position as well. A record that fits neither branch yields nothing, and its ground is
        // not checked.
        if (usesInteractionPoint)
            yield return (record.Point(InteractionPoint), "its interaction point");
        else if (record.Is<EditorObjectActivityLauncher>() || records.Order.Standing.Contains(record.Key))
            yield return (record.Position, "its position");
        if (record.Is<EditorObjectTriggerDoorWay>())
            yield return (record.Point(ExitPoint), "its exit point");
    }

    private Scene? Load(string area)
    {
        var loading = Scenes.LoadAsync("Areas/" + area);
        // The limit ends the wait for a load that never finishes. Run reports a null scene as
        // missing.
        for (var i = 0; i < LoadingLimitFrames && !loading.IsDone; i++)
            host.Step();
        return loading.Scene;
    }

    private void CheckRecords(AreaRecords records)
    {
        foreach (var record in records.All)
        {
            // A record without a GUID has no partner either, but only a GUID that finds nothing is
            // reported.
            var partner = record.SceneGuid is { } guid ? new GuidReference(guid).Object : null;
            if (record.SceneGuid != null && partner == null)
                Report(record, "no object of the scene has its GUID");
            if (partner != null && record.Is<EditorObjectActivityLauncher>())
                CheckCinematic(record, partner);
            if (record.Is<EditorObjectTriggerDoorWay>() && record.Point(InteractionPoint).Distance2D(record.Point(ExitPoint)) < ShortestDoorwayWalkMetres)
                Report(record, $"its interaction point and exit point are less than {ShortestDoorwayWalkMetres} m apart");
        }
    }

    private void CheckCinematic(AreaRecord record, SceneObject cinematic)
    {
        foreach (var signal in ActivityLauncherSequence.FindMissingSignals(cinematic))
            Report(record, $"its cinematic {cinematic.Name} does not send the signal {signal}");
    }

    /// <summary>Checks that all standing points are on the navmesh, and can be reached from the first one, which belongs to a door.</summary>
    private void CheckGround(AreaRecords records)
    {
        Vector3? start = null;
        var path = new NavPath();
        // Descending order puts true first, so doorways come before all other records, and the
        // start is theirs if any of their points is on the ground.
        foreach (var record in records.All.OrderByDescending(static record => record.Is<EditorObjectTriggerDoorWay>()))
        {
            foreach (var (point, description) in StandingPoints(record, records))
            {
                // The search reaches further than the tolerance: ground 0.3 m away passes, while
                // ground 1.5 m away is found but still reported. A point off the ground never
                // becomes the start and gets no path test. Paths run between the navmesh points
                // found here, not the recorded ones, and one that is found but incomplete counts
                // as cut off.
                if (!Navigation.NearestPoint(point, SearchRadiusMetres, Navigation.AllAreas, out var ground) || ground.Distance2D(point) > ToleranceMetres)
                    Report(record, $"{description} is off the ground");
                else if (start == null)
                    start = ground;
                else if (!Navigation.FindPath(start.Value, ground, Navigation.AllAreas, path) || path.Status != NavPathStatus.Complete)
                    Report(record, $"{description} is cut off from the doors");
            }
        }
    }

    private void Report(AreaRecord record, string reason) => context.Problem(record.File, 0, record.Key, reason);
}
