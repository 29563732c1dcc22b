using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Reads a tween's argument table, which has lower-case keys and float numbers.</summary>
/// <remarks>
/// All tweens accept "time", "delay", "easetype", "looptype", "name" and "ignoretimescale", and the callbacks "onstart", "onupdate" and
/// "oncomplete". A callback is an action, or the name of a method of the object's components. "onstartparams" is the parameter of "onstart", and
/// "onstarttarget" is another object whose components have the method; likewise for the other two callbacks. Tweens over a distance or an angle
/// accept "speed", in units or degrees per second, instead of "time". Those to a given position or rotation accept "islocal", and relative ones
/// "space". Each kind of tween documents its other arguments.
/// </remarks>
internal sealed class TweenArguments(IDictionary<string, object?> table)
{
    private readonly IDictionary<string, object?> _table = table;

    private int CountWithoutId => Has("id") ? _table.Count - 1 : _table.Count;

    public bool Has(string key) => _table.ContainsKey(key);

    public object? Value(string key) => _table.TryGetValue(key, out var value) ? value : null;

    public string? Text(string key) => (string?)Value(key);

    public float? Number(string key) => (float?)Value(key);

    public bool Flag(string key, bool defaultValue) => (bool?)Value(key) ?? defaultValue;

    /// <summary>Reads an enumeration argument, which may be a member or its name.</summary>
    /// <param name="nameInWarnings">The argument's name in warnings.</param>
    public T Member<T>(string key, T defaultValue, string nameInWarnings) where T : struct, Enum
    {
        switch (Value(key))
        {
            case null:
                return defaultValue;
            case T member:
                return member;
            case string name when Enum.TryParse<T>(name, ignoreCase: true, out var named) && Enum.IsDefined(named):
                return named;
            default:
                EngineLog.Warning($"Glidex: Unsupported {nameInWarnings} supplied! Default will be used.");
                return defaultValue;
        }
    }

    public Vector3? Vector(string key) => (Vector3?)Value(key);

    /// <summary>Reads a point, or the position of a transform.</summary>
    public Vector3? Point(string key) => Value(key) is Transform transform ? transform.Position : Vector(key);

    /// <summary>Reads Euler angles, or those of a transform.</summary>
    public Vector3? Angles(string key) => Value(key) is Transform transform ? transform.Euler : Vector(key);

    /// <summary>Reads a scale, or that of a transform.</summary>
    public Vector3? Scale(string key) => Value(key) is Transform transform ? transform.LocalScale : Vector(key);

    /// <summary>Returns a vector with its components overridden by the arguments "x", "y" and "z".</summary>
    public Vector3 Axes(Vector3 start) => new(Number("x") ?? start.X, Number("y") ?? start.Y, Number("z") ?? start.Z);

    /// <summary>Reads "amount" or, without it, the arguments "x", "y" and "z", with a default value for missing ones.</summary>
    public Vector3 Amount(float missingAxes = 0) => Vector("amount") ?? Axes(new Vector3(missingAxes));

    /// <summary>Whether both describe the same tween, whatever their "id". Callbacks that capture local variables usually differ.</summary>
    public bool IsSameTween(TweenArguments other) =>
        other.CountWithoutId == CountWithoutId
        && _table.All(pair => pair.Key == "id" || (other.Has(pair.Key) && Equals(pair.Value, other.Value(pair.Key))));
}
