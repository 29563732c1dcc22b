using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Drawing;

public sealed class MeshFileTests
{
    [Fact]
    public void MeshIsReadAsItWasWritten()
    {
        var ball = Shapes.Ball();
        var mesh = new Mesh(ball)
        {
            BoneWeights = [new BoneWeight(2, 0.75f, 1, 0.25f)],
            BindPoses = [Matrix4x4.CreateTranslation(1, 2, 3)],
            Triangles = [ball.Triangles[0], [], [7, 0, 3]],
        };

        var read = MeshFile.Read("Toys/Ball", MeshFile.Write(mesh));

        Assert.Equal("Ball", read.Name);
        Assert.Equal(mesh.Positions, read.Positions);
        Assert.Equal(mesh.Normals, read.Normals);
        Assert.Equal(mesh.Uvs, read.Uvs);
        Assert.Equal(mesh.BoneWeights, read.BoneWeights);
        Assert.Equal(mesh.BindPoses, read.BindPoses);
        Assert.Equal(mesh.Triangles, read.Triangles);
        Assert.Equal(mesh.Bounds, read.Bounds);
    }
}
