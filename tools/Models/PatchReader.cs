using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;

namespace WrenfoldTools.Models;

/// <summary>Reads the patches and the mouth of a model.</summary>
internal static class PatchReader
{
    /// <summary>The distance in metres between a patch and the parts below.</summary>
    private const float DefaultLift = 0.004f;

    /// <param name="below">The parts that patches may cover.</param>
    public static List<Patch> ReadPatches(string file, JObject source, IReadOnlyList<Part> below)
    {
        var patches = new List<Patch>();
        foreach (var entry in source["patches"] as JArray ?? [])
        {
            var angles = entry["turn"] is { } turn ? ShapeReader.Vector(turn) : Vector3.Zero;
            Part[] covered = [.. below.Where(part => entry["on"] == null ? !part.IsLoose : part.Name == (string)entry["on"]!)];
            if (covered.Length == 0)
                throw ModelReader.Fault(file, entry, "a patch needs a part to lie on");
            var patch = new Patch
            {
                Source = entry,
                Colour = (string?)entry["colour"],
                Lift = (float?)entry["lift"] ?? DefaultLift,
                Centre = ShapeReader.Vector(entry["at"] ?? throw ModelReader.Fault(file, entry, "a patch needs a place")),
                HalfSize = HalfSizeOf(file, entry),
                Rotation = Rotations.FromEuler(angles),
                Form = FormOf(entry),
                Joint = (string?)entry["joint"],
                Below = covered,
            };
            patches.Add(patch);
            if ((bool?)entry["both"] != true)
                continue;
            patches.Add(patch with
            {
                Centre = patch.Centre * new Vector3(-1, 1, 1),
                Rotation = Rotations.FromEuler(angles * new Vector3(1, -1, -1)),
                Joint = patch.Joint == null ? null : Rig.OtherSide(patch.Joint),
            });
        }

        return patches;
    }

    /// <summary>Reads a mouth that opens with its joint: the smile on the head, and below it the opening and the tongue.</summary>
    public static IEnumerable<Patch> ReadMouth(string file, JObject mouth, Rig rig, List<Part> parts)
    {
        const float DistanceInFront = 1;

        // The height of the lowest layer above the head, and of each further one above the layer below it, as shares of half the mouth's width.
        const float LowestLift = 0.07f;
        const float LiftStep = 0.03f;

        // The greatest distance between the surface and the joint, as a share of half the mouth's width.
        const float MaxJointDistance = 0.25f;
        Part[] covered = [.. parts.Where(part => part.Name == (string?)mouth["on"])];
        if (covered.Length == 0)
            throw ModelReader.Fault(file, mouth, "a mouth needs a part to lie on");
        var joint = rig.Joints.FirstOrDefault(static joint => joint.Name == MeshBuilder.MouthJoint)
            ?? throw ModelReader.Fault(file, mouth, $"the rig {rig.Name} has no joint \"{MeshBuilder.MouthJoint}\"");
        var halfSize = HalfSizeOf(file, mouth);
        if (MathF.Abs(covered.Min(part => part.Distance(joint.Rest))) > MaxJointDistance * halfSize.X)
            throw ModelReader.Fault(file, mouth, $"the joint \"{joint.Name}\" of the rig {rig.Name} must lie on the surface below the mouth");
        (PatchForm Form, string Joint, string Colour)[] layers =
        [
            (PatchForm.OpenMouth, MeshBuilder.MouthJoint, ColourOf("colour")),
            (PatchForm.Tongue, MeshBuilder.MouthJoint, ColourOf("tongue")),
            (PatchForm.Smile, MeshBuilder.HeadJoint, ColourOf("colour")),
        ];
        return layers.Select((layer, index) => new Patch
        {
            Source = mouth,
            Colour = layer.Colour,
            Lift = halfSize.X * (LowestLift + index * LiftStep),
            Centre = new Vector3(0, joint.Rest.Y - MouthOutline.SmileMiddle * halfSize.Y, joint.Rest.Z + DistanceInFront),
            HalfSize = halfSize,
            Rotation = Rotations.FromEuler(0, 180, 0),
            Form = layer.Form,
            Joint = layer.Joint,
            Below = covered,
        });

        string ColourOf(string member) => (string?)mouth[member] ?? throw ModelReader.Fault(file, mouth, $"a mouth needs a \"{member}\"");
    }

    private static PatchForm FormOf(JToken source)
    {
        if ((bool?)source["smile"] == true)
            return PatchForm.BoldSmile;
        return (bool?)source["round"] == true ? PatchForm.Oval : PatchForm.Rectangle;
    }

    private static Vector2 HalfSizeOf(string file, JToken source) => source["size"] is JArray { Count: 2 } size
        ? new Vector2((float)size[0], (float)size[1]) / 2
        : throw ModelReader.Fault(file, source, "\"size\" must be a width and a height");
}
