using System;
using System.Collections.Generic;
using System.Linq;
using Client.Areas.Guidance;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Tests.Support;

/// <summary>Counts the scopes, services, tweens, scene objects and scenes of the running program by name, to find leaks.</summary>
public sealed class Census
{
    private readonly Dictionary<(Kind Kind, string Name), int> _counts = [];

    /// <summary>The kinds of things that a census counts.</summary>
    [Flags]
    public enum Kind
    {
        Scope = 1,
        Service = 2,
        Tween = 4,
        SceneObject = 8,
        Scene = 16,

        /// <summary>An active object with a renderer, interface graphic or camera.</summary>
        VisibleObject = 32,
        All = Scope | Service | Tween | SceneObject | Scene | VisibleObject,
    }

    public static Census Take()
    {
        var census = new Census();
        census._counts[(Kind.Tween, "")] = Glidex.Count();
        foreach (var scope in Scope.LivingScopes)
            census.Add(Kind.Scope, scope.GetType().Name);
        var services = RunningServices.All.Except([.. CachedAnimationSounds(), .. CachedEffects()]);
        foreach (var service in services.Where(static service => service is not BreadCrumbPhysical && !IsPausedWait(service)))
            census.Add(Kind.Service, NameOf(service));

        // The guidance trail pools its crumbs, and keeps as many as have ever been visible at once.
        var crumbs = RunningServices.All.OfType<BreadCrumbPhysical>().Where(static crumb => crumb.IsInstatiated);
        var pooled = crumbs.SelectMany(static crumb => crumb.SceneObject.GetBelow<Transform>(inactiveToo: true)).ToHashSet();
        foreach (var scene in Scenes.Loaded)
            census.Add(scene, pooled);
        return census;
    }

    /// <summary>Counts only what lasts: the lowest count of each name over several samples, so that passing sounds and timers drop out.</summary>
    /// <param name="samples">How often to count.</param>
    /// <param name="wait">Lets time pass before each sample after the first.</param>
    public static Census TakeLasting(int samples, Action wait)
    {
        var lowest = Take();
        for (var i = 1; i < samples; i++)
        {
            wait();
            var next = Take();
            foreach (var (key, count) in lowest._counts.ToList())
                lowest._counts[key] = Math.Min(count, next._counts.GetValueOrDefault(key));
        }

        return lowest;
    }

    /// <summary>One line for each kind of which there are more than in an earlier census, with the names that have grown.</summary>
    /// <param name="earlier">The census to compare with.</param>
    /// <param name="kinds">The kinds to compare.</param>
    /// <param name="leastGrowth">The number by which a kind must have grown to be listed.</param>
    public List<string> GrowthSince(Census earlier, Kind kinds = Kind.All, int leastGrowth = 1)
    {
        var lines = new List<string>();
        foreach (var kind in Enum.GetValues<Kind>().Where(kind => kind != Kind.All && kinds.HasFlag(kind)))
        {
            if (Total(kind) - earlier.Total(kind) < leastGrowth)
                continue;
            var grown = _counts.Where(entry => entry.Key.Kind == kind)
                .Select(entry => (entry.Key.Name, Growth: entry.Value - earlier._counts.GetValueOrDefault(entry.Key)))
                .Where(static entry => entry.Growth > 0)
                .OrderByDescending(static entry => entry.Growth)
                .Select(static entry => $"{entry.Name} +{entry.Growth}");
            lines.Add($"{kind} count rose from {earlier.Total(kind)} to {Total(kind)}: {string.Join(", ", grown.Take(20))}");
        }

        return lines;
    }

    /// <summary>A model keeps each sound of its animations from its first use on, so these grow for a while, up to a fixed limit.</summary>
    private static IEnumerable<Service> CachedAnimationSounds() =>
        RunningServices.All.OfType<PhysicalAnimationEvent>().SelectMany(static model => model.AnimationSounds?.FMODEvents.Values.ToList() ?? []);

    /// <summary>An effect that is not shown only holds loaded templates. Some are created at the first use of an effect, and then kept.</summary>
    private static IEnumerable<Service> CachedEffects() => RunningServices.All.OfType<Effect>()
        .Where(static effect => !effect.IsInstatiated)
        .SelectMany(static master => master.GetDependantsRecursive().OfType<Service>().Append(master));

    /// <summary>Whether a service waits for a time or an animation of a hidden character. It ends after the character is shown again.</summary>
    private static bool IsPausedWait(Service service) =>
        service.State == Service.EServiceState.Suspended && (service is Timer || service.GetType() == typeof(Service));

    private static string NameOf(Service service) => service switch
    {
        Coroutine routine => $"routine {routine.MethodName}",
        FMODEvent sound => $"sound {sound.EventKey}",
        _ => service.GetType().Name,
    };

    private int Total(Kind kind) => _counts.Where(entry => entry.Key.Kind == kind).Sum(static entry => entry.Value);

    private void Add(Kind kind, string name) => _counts[(kind, name)] = _counts.GetValueOrDefault((kind, name)) + 1;

    private void Add(Scene scene, HashSet<Transform> ignored)
    {
        Add(Kind.Scene, scene.Name);
        foreach (var transform in scene.Roots.SelectMany(static root => root.GetBelow<Transform>(inactiveToo: true)).Except(ignored))
        {
            var sceneObject = transform.SceneObject;
            Add(Kind.SceneObject, sceneObject.Name);
            if (sceneObject.ActiveInScene && sceneObject.GetAll<Component>().Any(static part => part is Renderer or UiGraphic or Camera))
                Add(Kind.VisibleObject, sceneObject.Name);
        }
    }
}
