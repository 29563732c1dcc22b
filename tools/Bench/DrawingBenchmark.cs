/*
 * Builds four scenes in turn and takes the median time of an engine step for each. Each scene has
 * a host of its own from NewHost, which its method disposes on return, so the next scene starts in
 * a new one. A scene is complete before its measurement begins, and the same objects are then
 * stepped again and again.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace WrenfoldTools.Bench;

/// <summary>Measures the CPU time that a frame needs to build its draw lists.</summary>
public sealed class DrawingBenchmark : Benchmark
{
    /// <summary>
    /// The title of the figure states 80,000 triangles as fixed text, which is 400 for each ball,
    /// so change it together with this number.
    /// </summary>
    private const int Balls = 200;
    private const int Figures = 16;
    private const int Bones = 300;
    private const int MostParticles = 2_000;

    public override string Area => "core";

    public override IEnumerable<Figure> Measure()
    {
        yield return new Figure("Empty frame with the program's cameras", EmptyFrame(), 0.5, "ms");
        yield return new Figure($"{Balls} draws, 80,000 triangles", Draws(), 1, "ms");
        yield return new Figure($"{Figures} characters of {Bones} bones", Characters(), 1, "ms");
        yield return new Figure($"{MostParticles:N0} particles", Particles(), 0.5, "ms");
    }

    private static double EmptyFrame()
    {
        using var host = NewHost();
        new SceneObject("CanvasCamera").Add<Camera>();
        GameCanvas.Initialize(isFullScreen: false);
        return Stopwatches.MedianMilliseconds(() => host.Step());
    }

    private static double Draws()
    {
        using var host = NewHost();
        var ball = Shapes.Ball(10);
        var materials = Enumerable.Range(0, 20).Select(static _ => new Material(Shader.Find("VaskelShader")!)).ToArray();
        for (var i = 0; i < Balls; i++)
        {
            var renderer = new SceneObject("Ball").Add<MeshRenderer>();
            renderer.SharedMesh = ball;
            renderer.SharedMaterial = materials[i % materials.Length];
            // Fills a grid of 20 columns and 10 rows: ball 0 is at (-10, -5), ball 199 at (9, 4).
            // The 20 materials repeat at the same pace, so each column shares one.
            renderer.Transform.Position = new Vector3(i % 20 - 10, i / 20 - 5, 20);
        }

        return Stopwatches.MedianMilliseconds(() => host.Step());
    }

    private static double Characters()
    {
        using var host = NewHost();
        var body = Body();
        var moving = new List<Transform>();
        for (var i = 0; i < Figures; i++)
        {
            var root = new SceneObject("Character").Transform;
            root.Position = new Vector3(i - 8, 0, 20);
            var skin = root.SceneObject.Add<SkinnedMeshRenderer>();
            skin.SharedMesh = body;
            skin.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
            skin.Bones = AddBones(root);
            skin.LocalBounds = new Bounds(-Vector3.One, Vector3.One);
            moving.AddRange(skin.Bones!);
        }

        var step = 0;
        return Stopwatches.MedianMilliseconds(() =>
        {
            step++;
            // Moves the bones between 0 and 0.01 in turn, so that each frame has another pose than
            // the one before. This loop is part of the measured time.
            foreach (var bone in moving)
                bone.LocalPosition = new Vector3(0, step % 2 * 0.01f, 0);
            host.Step();
        });
    }

    private static double Particles()
    {
        using var host = NewHost();
        var cloud = new SceneObject("Cloud").Add<ParticleSystem>();
        cloud.Transform.Position = new Vector3(0, 0, 20);
        cloud.SharedMaterial = new Material(Shader.Find("ParticleAlphaNoDepth")!);
        cloud.MaxParticles = MostParticles;
        cloud.StartLifetime = 1_000;
        cloud.StartSpeed = 0.01f;
        cloud.Emit(MostParticles);
        return Stopwatches.MedianMilliseconds(() => host.Step());
    }

    private static EngineHost NewHost()
    {
        var host = new EngineHost(new EngineOptions { BuildsDrawLists = true });
        new SceneObject("MainCamera") { Tag = "MainCamera" }.Add<Camera>();
        return host;
    }

    /// <summary>Adds bones in chains of ten, similar to fingers and hair.</summary>
    private static Transform[] AddBones(Transform root)
    {
        var bones = new Transform[Bones];
        for (var i = 0; i < Bones; i++)
        {
            bones[i] = new SceneObject("Bone").Transform;
            // Bones 0, 10, 20 and so on hang from the root, the others from the bone before, which
            // makes 30 chains of the 300 bones.
            bones[i].SetParent(i % 10 == 0 ? root : bones[i - 1], keepWorld: false);
        }

        return bones;
    }

    private static Mesh Body()
    {
        var body = new Mesh(Shapes.Ball());
        // Each vertex follows one bone with full weight, and the bones are dealt out in turn:
        // vertex 299 gets bone 299, and vertex 300 bone 0 again. The remainder stays below 300, so
        // it has a bind pose below.
        body.BoneWeights = body.Positions.Select(static (_, place) => new BoneWeight((ushort)(place % Bones), 1)).ToArray();
        body.BindPoses = Enumerable.Repeat(Matrix4x4.Identity, Bones).ToArray();
        body.Apply();
        return body;
    }
}
