/*
 * Times the combining of 14 skinned clothing parts into one outfit. Measure hangs the parts below
 * a body, lets them share one set of bones, and then switches a single SkinnedMeshCombiner off and
 * on for each measured call. The parts must be in place before the combiner is created for the
 * body.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Batching;
using GameEngine;
using Tech.Engine;

namespace WrenfoldTools.Bench;

/// <summary>Measures how long it takes to combine the meshes of a character's clothes.</summary>
public sealed class OutfitBenchmark : Benchmark
{
    private const int Parts = 14;
    private const int Vertices = 500;
    private const int Bones = 20;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions());
        var body = new SceneObject();
        var bones = Enumerable.Range(0, Bones).Select(static _ => new SceneObject().Transform).ToArray<Transform?>();
        for (var i = 0; i < Parts; i++)
            AddPart(body, bones);
        var combiner = new SkinnedMeshCombiner(new Wearer(new EmptyScope(), body), body);
        yield return new Figure($"One outfit of {Parts} parts combined", Stopwatches.MedianMilliseconds(CombineAgain), 1.5, "ms");

        void CombineAgain()
        {
            // Disabling first makes the following Enable combine the parts anew, so the figure
            // covers both steps.
            combiner.Disable();
            combiner.Enable();
        }
    }

    private static void AddPart(SceneObject body, Transform?[] bones)
    {
        var sceneObject = new SceneObject();
        sceneObject.Transform.SetParent(body.Transform);
        var part = sceneObject.Add<SkinnedMeshRenderer>();
        part.Bones = bones;
        part.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
        // The arrays keep their zeros, so only their sizes matter here. 500 × 6 indices are 1,000
        // triangles a part, and all 14 parts together have 7,000 vertices. There is one bind pose
        // for each of the 20 bones.
        part.SharedMesh = new Mesh
        {
            Positions = new Vector3[Vertices],
            Normals = new Vector3[Vertices],
            Uvs = new Vector2[Vertices],
            BoneWeights = new BoneWeight[Vertices],
            BindPoses = new Matrix4x4[Bones],
            Triangles = [new int[Vertices * 6]],
        };
    }

    private sealed class Wearer(Scope scope, SceneObject sceneObject) : Physical(sceneObject, scope, preserveSceneObject: true)
    {
        public override object? PrefabKey => null;
    }
}
