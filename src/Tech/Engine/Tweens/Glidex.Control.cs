/*
 * Pauses, resumes, stops and counts running tweens, chosen by type, by object or by name. The
 * public methods first gather the matching tweens, through All for every collection or through Of
 * for one object and optionally its descendants. They then act on that list or return its size.
 * The list is a fresh copy, so an action may change the collections while the list is walked.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;

// A "type" selects tweens by a case-insensitive prefix of their kind and method, such as "move" or "MoveTo".
public sealed partial class Glidex
{
    public static void Pause(string type = "") => All(type).ForEach(static tween => tween.PauseSelf());

    public static void Pause(SceneObject target, bool includechildren = false) => Pause(target, "", includechildren);

    public static void Pause(SceneObject target, string type, bool includechildren = false) =>
        Of(target, type, includechildren).ForEach(static tween => tween.PauseSelf());

    public static void Resume(string type = "") => All(type).ForEach(static tween => tween.ResumeSelf());

    public static void Resume(SceneObject target, bool includechildren = false) => Resume(target, "", includechildren);

    public static void Resume(SceneObject target, string type, bool includechildren = false) =>
        Of(target, type, includechildren).ForEach(static tween => tween.ResumeSelf());

    public static void Stop(string type = "") => All(type).ForEach(static tween => tween.Dispose(forceCancel: false));

    public static void Stop(SceneObject target, bool includechildren = false) => Stop(target, "", includechildren);

    public static void Stop(SceneObject target, string type, bool includechildren = false) =>
        Of(target, type, includechildren).ForEach(static tween => tween.Dispose(forceCancel: false));

    /// <summary>Stops the tweens with this "name" argument.</summary>
    public static void StopByName(string name) => StopNamed(All(), name);

    /// <summary>
    /// The empty type lets every tween of the target through, so only the name decides.
    /// </summary>
    public static void StopByName(SceneObject target, string name, bool includechildren = false) =>
        StopNamed(Of(target, "", includechildren), name);

    public static int Count(string type = "") => All(type).Count;

    public static int Count(SceneObject target, string type = "") => Of(target, type, includechildren: false).Count;

    private static List<Glidex> All(string type = "") =>
        [.. Collections.SelectMany(static collection => collection.Tweens).Where(tween => tween.Matches(type))];

    /// <summary>
    /// Walks depth first, with an object's own tweens before those of its children.
    /// </summary>
    private static List<Glidex> Of(SceneObject target, string type, bool includechildren)
    {
        var found = new List<Glidex>();
        Collect(target);
        return found;

        void Collect(SceneObject sceneObject)
        {
            // An object without tweens adds nothing, but its children are still searched.
            if (CollectionsByObject.TryGetValue(sceneObject, out var collection))
                found.AddRange(collection.Tweens.Where(tween => tween.Matches(type)));
            if (!includechildren)
                return;
            foreach (var child in sceneObject.Transform.Children)
                Collect(child.SceneObject);
        }
    }

    private static void StopNamed(List<Glidex> tweens, string name)
    {
        foreach (var tween in tweens)
        {
            // Unlike the type filter, the name must match in full and in case.
            if (tween.Name == name)
                tween.Dispose(forceCancel: false);
        }
    }

    /// <summary>
    /// Kind and method are joined before the test, so "move" and "to" match the filter "MoveTo" but
    /// not "to" alone.
    /// </summary>
    private bool Matches(string filter) => filter.Length == 0 || (type + method).StartsWith(filter, StringComparison.OrdinalIgnoreCase);

    private void PauseSelf()
    {
        // Pausing ends this wait, so the tween moves as soon as it is resumed. The waits before its later runs become shorter by the time waited so far.
        if (Transient.IsNotNullAndNotDeleted(_wait))
        {
            // A delay of 3 seconds paused after 1 second becomes 2.
            delay -= (float)(Clock.Game - _waitBegan);
            _wait!.Delete();
        }

        isPaused = true;
    }

    /// <summary>
    /// Does not start a new wait in place of one that the pause deleted.
    /// </summary>
    private void ResumeSelf()
    {
        isPaused = false;
        // Moves the reference for real time to now, so that time measured from it leaves out the
        // pause.
        _lastRealTime = Clock.Real;
    }
}
