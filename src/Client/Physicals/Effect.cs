using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals;

/// <summary>Particles that are shown by key. Their templates have to be loaded with the scope, by an effect that is never seen itself.</summary>
public sealed class Effect : Physical
{
    private readonly object[] _prefabKeys;
    private readonly List<ParticleSystem> _allParticleSystems = [];

    private Effect(Scope scope, object[] prefabKeys) : base(scope) => _prefabKeys = prefabKeys;

    public override object? PrefabKey => null;

    /// <summary>Loads templates with the scope; for one that has loaded already, the result has to be loaded too.</summary>
    public static Effect Initialize(Scope scope, params object[] keys) => new(scope, keys);

    /// <summary>Loads the effect templates for all members of an enumeration.</summary>
    public static Effect Initialize<T>(Scope scope) where T : struct, Enum => new(scope, [.. EnumUtil.GetEnumVals<T>().Cast<object>()]);

    public static Effect Spawn(Scope scope, object key, Vector3 position, Quaternion? rotation = null, bool deleteWhenFinished = false)
    {
        Assert.True(scope.Assets.ContainsKey(key), "Effect {0} isn't loaded, did you include it in your activities Effect.Initialize()?", key);
        var effect = Spawn(scope, scope.Assets.Get<ObjectTemplate>(key)!, position, rotation, deleteWhenFinished);
        effect.SceneObjectName = key.ToString()!;
        return effect;
    }

    /// <summary>Shows a template that has loaded already.</summary>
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

    public override void Suspend()
    {
        base.Suspend();
        foreach (var system in _allParticleSystems.Where(static system => system.Exists()))
            system.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        foreach (var system in _allParticleSystems.Where(static system => system.Exists()))
            system.Play();
    }

    /// <summary>Emits nothing more, and ends when the last particles have had their time.</summary>
    public void Die()
    {
        var seconds = 1f;
        foreach (var system in _allParticleSystems.Where(static system => system.Exists()))
        {
            system.Emission = false;
            seconds = Math.Max(seconds, system.Duration);
        }

        _allParticleSystems.Clear();
        NewScheduleOncef(seconds, Delete);
    }

    public void SetSortingOrder(int order)
    {
        foreach (var system in _allParticleSystems.Where(static system => system.Exists()))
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
            _allParticleSystems.RemoveAll(static system => !system.Exists() || !system.IsAlive(withChildren: false));
            if (_allParticleSystems.Count == 0)
                Delete();
        };
    }
}
