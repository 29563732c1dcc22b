using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Compiles the tracks of a clip, which animate properties of single objects: transforms, pictures or any member of a component.</summary>
public static class TrackCompiler
{
    private const int FramesPerSecond = 60;

    /// <summary>The short names of component members.</summary>
    private static readonly Dictionary<string, string> Members = new()
    {
        ["alpha"] = "Alpha",
        ["size"] = "Size",
        ["fill"] = "FillAmount",
        ["fieldOfView"] = "FieldOfView",
    };

    /// <param name="tracks">For each object's path its properties, and for each property its keys.</param>
    /// <param name="tolerance">The greatest difference between an interpolated value and the exact one, in the value's unit.</param>
    public static IEnumerable<KeyedValues> Compile(JObject tracks, float seconds, bool loops, float tolerance)
    {
        foreach (var (path, properties) in tracks)
        {
            foreach (var (property, keys) in (JObject)properties!)
            {
                var target = new AnimatedValue(path, Members.GetValueOrDefault(property, property));
                foreach (var values in Compile(target, (JArray)keys!, seconds, loops, tolerance))
                    yield return values;
            }
        }
    }

    private static IEnumerable<KeyedValues> Compile(AnimatedValue target, JArray source, float seconds, bool loops, float tolerance)
    {
        var keys = source.Select(key => ReadKey(target, key)).ToArray();
        var isSwitch = target.Property == AnimatedValue.Active || source.All(static key => key[1]!.Type == JTokenType.Boolean);
        if (isSwitch || target.IsSprite)
            return [new KeyedValues([target], [.. keys.Select(static key => key.Time)], [.. keys.Select(static key => key.Value)], [])];
        // A loop whose last key is at its end is already closed.
        var closes = loops && keys[^1].Time < seconds;
        var curve = new KeyframeCurve(keys, closes ? seconds : 0);
        var count = Math.Max((int)MathF.Round(seconds * FramesPerSecond), 2);
        var frames = new Vector4[count + 1];
        for (var i = 0; i <= count; i++)
            frames[i] = Stored(target, curve.At(closes && i == count ? 0 : seconds * i / count));
        return KeyReducer.Reduce([(target, frames)], seconds, closes, tolerance);
    }

    private static Keyframe ReadKey(AnimatedValue target, JToken source) =>
        new((float)source[0]!, ReadValue(target, source[1]!), ClipCompiler.ReadEasing(source.ElementAtOrDefault(2)));

    private static Vector4 ReadValue(AnimatedValue target, JToken value) => value switch
    {
        JArray numbers => new Vector4(Number(numbers, 0), Number(numbers, 1), Number(numbers, 2), Number(numbers, 3)),
        { Type: JTokenType.String } when target.IsSprite => new Vector4(SpriteIds.IdOf((string)value!), 0, 0, 0),
        { Type: JTokenType.Boolean } => new Vector4((bool)value ? 1 : 0, 0, 0, 0),
        _ when target.Property is AnimatedValue.Scale or AnimatedValue.Stretch => new Vector4((float)value, (float)value, (float)value, 0),
        _ when target.IsRotation => new Vector4(0, 0, (float)value, 0),
        _ => new Vector4((float)value, 0, 0, 0),
    };

    private static float Number(JArray numbers, int index) => index < numbers.Count ? (float)numbers[index] : 0;

    /// <summary>Converts Euler angles to the quaternion that clips store; returns all other values as they are.</summary>
    private static Vector4 Stored(AnimatedValue target, Vector4 value) =>
        target.IsRotation ? Rotations.FromEuler(value.AsVector3()).AsVector4() : value;
}
