using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals;

/// <summary>A particle effect that needs no code of its own: it is spawned by the asset key of its template.</summary>
/// <remarks>
/// Call <see cref="Initialize(Scope, object[])"/> where the scope creates its physicals, and <see cref="Spawn(Scope, object, Vector3, Quaternion?, bool)"/>
/// whenever the effect is to be seen. An effect with behaviour is a <see cref="Physical"/> of its own, of which the scope clones a master:
/// <see cref="Activities.Fishing.Physicals.FishPerfect"/>, which stays with a fish, is a short example.
/// </remarks>
public sealed class Effect : Physical
{
    private readonly object[] _prefabKeys;

    /// <summary>
    /// The particle systems of an effect that deletes itself when they have finished. The list is empty for all other effects, which therefore
    /// cannot be paused or sorted.
    /// </summary>
    private readonly List<ParticleSystem> _allParticleSystems = [];

    /// <param name="prefabKeys">The templates to load; none for an effect that is shown.</param>
    private Effect(Scope scope, object[] prefabKeys) : base(scope) => _prefabKeys = prefabKeys;

    public override object? PrefabKey => null;

    private IEnumerable<ParticleSystem> ExistingParticleSystems => _allParticleSystems.Where(static system => system.Exists());

    /// <summary>Makes the scope load the templates of effects. If the scope has loaded already, call <see cref="Physical.Load"/> on the result.</summary>
    public static Effect Initialize(Scope scope, params object[] keys) => new(scope, keys);

    /// <summary>Makes the scope load the effect templates of all members of an enumeration.</summary>
    public static Effect Initialize<T>(Scope scope) where T : struct, Enum => new(scope, [.. EnumUtil.GetEnumVals<T>().Cast<object>()]);

    /// <summary>Shows an effect that has been initialised for the scope.</summary>
    /// <param name="deleteWhenFinished">Whether the effect is deleted when its last particle is gone.</param>
    public static Effect Spawn(Scope scope, object key, Vector3 position, Quaternion? rotation = null, bool deleteWhenFinished = false)
    {
        Assert.True(scope.Assets.ContainsKey(key), "Effect {0} isn't loaded, did you include it in your activities Effect.Initialize()?", key);
        var effect = Spawn(scope, scope.Assets.Get<ObjectTemplate>(key)!, position, rotation, deleteWhenFinished);
        effect.SceneObjectName = key.ToString()!;
        return effect;
    }

    /// <summary>Shows an effect whose template has been loaded by the caller.</summary>
    public static Effect Spawn(Scope scope, ObjectTemplate template, Vector3 position, Quaternion? rotation = null, bool deleteWhenFinished = false)
    {
        var effect = new Effect(scope, []) { Template = template, State = PhysicalState.Loaded };
        effect.Instantiate(position, rotation);
        if (deleteWhenFinished)
            effect.DeleteWhenFinished();
        return effect;
    }

    public static Effect Spawn(Scope scope, object key, SceneObject place, bool deleteWhenFinished = false) =>
        Spawn(scope, key, place.Transform.Position, place.Transform.Rotation, deleteWhenFinished);

    public static Effect Spawn(Scope scope, object key, Physical place, bool deleteWhenFinished = false) =>
        Spawn(scope, key, place.SceneObject, deleteWhenFinished);

    /// <summary>Pauses an effect that deletes itself. The particles of others keep moving.</summary>
    public override void Suspend()
    {
        base.Suspend();
        foreach (var system in ExistingParticleSystems)
            system.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        foreach (var system in ExistingParticleSystems)
            system.Play();
    }

    public void Die() => this.DeleteAfterFading();

    /// <summary>Sets the sorting order of an effect that deletes itself. It has no effect on others.</summary>
    public void SetSortingOrder(int order)
    {
        foreach (var system in ExistingParticleSystems)
            system.SortingOrder = order;
    }

    protected override IEnumerator LoadInternal()
    {
        foreach (var key in _prefabKeys)
            yield return LoadAsync<ObjectTemplate>(key);
    }

    private void DeleteWhenFinished()
    {
        _allParticleSystems.AddRange(SceneObject.GetBelow<ParticleSystem>(inactiveToo: true));
        NewService().Tick += () =>
        {
            _allParticleSystems.RemoveAll(static system => !system.Exists() || !system.IsAlive);
            if (_allParticleSystems.Count == 0)
                Delete();
        };
    }
}
