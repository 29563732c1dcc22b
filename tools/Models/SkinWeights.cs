using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>Calculates the bone weights of a model's vertices from the joints of the shapes around them.</summary>
internal sealed class SkinWeights(Model model)
{
    private const int MaxBones = 4;

    /// <summary>The distance in metres that is added to all others, so that the weights of shapes that meet at a vertex blend.</summary>
    private const float BlendDistance = 0.025f;

    /// <summary>The weights of a vertex that belongs to some shapes.</summary>
    public BoneWeight At(Vector3 position, IReadOnlyList<Shape> shapes)
    {
        Span<float> shares = stackalloc float[model.Joints.Count];
        foreach (var shape in shapes)
        {
            if (shape.Cuts || shape.Joint == null)
                continue;
            var distance = MathF.Max(shape.Distance(position), 0) + BlendDistance;
            // The fourth power leaves little to all but the nearest shapes.
            var share = 1 / (distance * distance * distance * distance);
            // The second half of a limb passes gradually to the next joint.
            var shareOfNext = Math.Clamp((shape.Along(position) - 0.5f) * 2, 0, 1) / 2;
            shares[BoneOf(shape.Joint)] += share * (1 - shareOfNext);
            shares[BoneOf(shape.LastJoint ?? shape.Joint)] += share * shareOfNext;
        }

        Span<(int Bone, float Share)> largest = stackalloc (int, float)[MaxBones];
        var sum = 0f;
        for (var rank = 0; rank < largest.Length; rank++)
        {
            for (var bone = 0; bone < shares.Length; bone++)
            {
                if (shares[bone] > largest[rank].Share)
                    largest[rank] = (bone, shares[bone]);
            }

            if (largest[rank].Share > 0)
                shares[largest[rank].Bone] = 0;
            sum += largest[rank].Share;
        }

        return new BoneWeight(
            (ushort)largest[0].Bone, largest[0].Share / sum, (ushort)largest[1].Bone, largest[1].Share / sum,
            (ushort)largest[2].Bone, largest[2].Share / sum, (ushort)largest[3].Bone, largest[3].Share / sum);
    }

    /// <summary>The rest position of one of the model's joints.</summary>
    public Vector3 RestOf(string joint) => model.Rig!.Joints[model.Joints[BoneOf(joint)]].Rest;

    private int BoneOf(string joint)
    {
        for (var i = 0; i < model.Joints.Count; i++)
        {
            if (model.Rig!.Joints[model.Joints[i]].Name == joint)
                return i;
        }

        throw new KeyNotFoundException($"there is no joint \"{joint}\"");
    }
}
