using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Reads the table that describes a tween: small letters as keys, all numbers as float.</summary>
/// <remarks>
/// All tweens know "time", "delay", "easetype", "looptype", "name", "ignoretimescale", and "onstart", "onupdate" and "oncomplete", each
/// with its "params". The others are named by the kinds of tweens that read them.
/// </remarks>
internal sealed class TweenArguments(IDictionary<string, object?> table)
{
    public bool Has(string key) => table.ContainsKey(key);

    public object? Value(string key) => table.TryGetValue(key, out var value) ? value : null;

    public string? Text(string key) => (string?)Value(key);

    public float? Number(string key) => (float?)Value(key);

    public bool Flag(string key, bool otherwise) => (bool?)Value(key) ?? otherwise;

    /// <summary>A member of an enumeration, or the one that bears the given name.</summary>
    /// <param name="key">Where it stands.</param>
    /// <param name="otherwise">What holds when there is none.</param>
    /// <param name="called">What the warning calls it.</param>
    public T Member<T>(string key, T otherwise, string called) where T : struct, Enum
    {
        switch (Value(key))
        {
            case null:
                return otherwise;
            case T member:
                return member;
            case string name when Enum.TryParse<T>(name, ignoreCase: true, out var named) && Enum.IsDefined(named):
                return named;
            default:
                EngineLog.Warning($"Glidex: Unsupported {called} supplied! Default will be used.");
                return otherwise;
        }
    }

    public Vector3? Vector(string key) => (Vector3?)Value(key);

    /// <summary>A point, or the place of a transform.</summary>
    public Vector3? Point(string key) => Value(key) is Transform place ? place.Position : Vector(key);

    /// <summary>Degrees, or those of a transform.</summary>
    public Vector3? Angles(string key) => Value(key) is Transform place ? place.Euler : Vector(key);

    /// <summary>A scale, or that of a transform.</summary>
    public Vector3? Scale(string key) => Value(key) is Transform place ? place.LocalScale : Vector(key);

    /// <summary>A vector with what "x", "y" and "z" put in place of its parts.</summary>
    public Vector3 Axes(Vector3 start) => new(Number("x") ?? start.X, Number("y") ?? start.Y, Number("z") ?? start.Z);

    /// <summary>Whether both describe the same tween. Two lambdas are never the same.</summary>
    public bool SaysTheSameAs(TweenArguments other) => other.Count == Count && table.All(pair =>
        pair.Key == "id" || other.Has(pair.Key) && Equals(pair.Value, other.Value(pair.Key)));

    private int Count => table.Count;
}
