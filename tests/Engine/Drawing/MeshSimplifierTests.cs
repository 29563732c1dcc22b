using System.Linq;
using GameEngine;
using Xunit;

namespace Tests.Drawing;

public sealed class MeshSimplifierTests
{
    [Fact]
    public void SimplifiedMeshKeepsItsHeightAndStaysClosed()
    {
        var ball = Shapes.Ball(rings: 48);
        var triangles = MeshSimplifier.Simplify(ball, detail: 0.1f)[0];
        Assert.InRange(triangles.Length, 1, ball.Triangles[0].Length / 4);

        var height = triangles.Max(index => ball.Positions[index].Y) - triangles.Min(index => ball.Positions[index].Y);
        Assert.InRange(height, 0.95f, 1);

        // In a closed surface, another triangle runs along each edge the other way.
        var edges = triangles.Select((start, i) => (Start: start, End: triangles[i % 3 == 2 ? i - 2 : i + 1])).ToLookup(static edge => edge);
        Assert.All(edges, edge => Assert.Equal(edge.Count(), edges[(edge.Key.End, edge.Key.Start)].Count()));
    }
}
