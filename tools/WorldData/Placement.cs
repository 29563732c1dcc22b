/*
 * Turns command-line options into optional transform values and writes them to an object's
 * transform. Parse pairs each option with its comma-separated numbers and Read stores them by
 * option name and count; ApplyTo then sets only what was stored. ApplyTo does not act on
 * LeavesChildren, so that is left to the caller.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace WrenfoldTools.WorldData;

/// <summary>The transform options of <c>./tool areas put</c> and <c>add</c>. Values without an option do not change.</summary>
public sealed class Placement
{
    /// <summary>
    /// Null means that the option was not given, so a given zero such as "--at 0,0,0" is still
    /// applied.
    /// </summary>
    private Vector3? _position;
    private Quaternion? _rotation;
    private Vector3? _lookTarget;
    private Vector3? _scale;

    /// <summary>Whether the object's children keep their place in the world.</summary>
    public bool LeavesChildren { get; private set; }

    public static Placement Parse(string[] options)
    {
        var placement = new Placement();
        var remaining = new Queue<string>(options);
        while (remaining.TryDequeue(out var option))
        {
            // This flag alone takes no value; any other option consumes the next argument, even
            // one that starts with a dash, as in "--at -1,0,2".
            if (option == "--alone")
                placement.LeavesChildren = true;
            else if (remaining.TryDequeue(out var value))
                placement.Read(option, Array.ConvertAll(value.Split(','), WorldDataText.ParseFloat));
            else
                throw new ArgumentException($"{option} needs a value.");
        }

        return placement;
    }

    public void ApplyTo(Transform transform)
    {
        if (_position is { } position)
            transform.Position = position;
        if (_rotation is { } rotation)
            transform.Rotation = rotation;
        // Comes after the position because the direction to the target depends on it, and replaces
        // any rotation set above.
        if (_lookTarget is { } target)
            transform.LookAt(target);
        if (_scale is { } scale)
            transform.LocalScale = scale;
    }

    private void Read(string option, float[] numbers)
    {
        // The count of numbers must match too: "--at 1,2" ends in the default case.
        switch (option, numbers)
        {
            case ("--at", [_, _, _]):
                _position = new Vector3(numbers);
                break;
            // Shares its field with --euler and --rotation, so the last one given wins.
            case ("--yaw", [var yaw]):
                _rotation = Rotations.FromEuler(0, yaw, 0);
                break;
            case ("--euler", [_, _, _]):
                _rotation = Rotations.FromEuler(new Vector3(numbers));
                break;
            case ("--rotation", [var x, var y, var z, var w]):
                _rotation = new Quaternion(x, y, z, w);
                break;
            case ("--look", [_, _, _]):
                _lookTarget = new Vector3(numbers);
                break;
            // One number scales all axes: "--scale 2" gives (2, 2, 2).
            case ("--scale", [var size]):
                _scale = new Vector3(size);
                break;
            case ("--scale", [_, _, _]):
                _scale = new Vector3(numbers);
                break;
            default:
                throw new ArgumentException($"There is no option {option} with {numbers.Length} numbers.");
        }
    }
}
