/*
 * Converts a mesh to a version byte and a plain sequence of arrays, and back. Read takes the
 * arrays in exactly the order in which Write puts them, as no array is labelled. Triangle indices
 * are the exception to storing values as they are: DifferencesOf turns them into steps before
 * writing, and ReadTriangles adds the steps up again.
 */
using System.IO;
using System.Numerics;

namespace GameEngine;

/// <summary>Reads and writes meshes in pack format: their arrays in sequence. The pack compresses them.</summary>
public static class MeshFile
{
    private const byte Version = 2;

    public static byte[] Write(Mesh mesh)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Version);
        writer.WriteNumbers<Vector3>(mesh.Positions);
        writer.WriteNumbers<Vector3>(mesh.Normals);
        writer.WriteNumbers<Vector2>(mesh.Uvs);
        writer.WriteNumbers<Vector2>(mesh.SecondUvs);
        writer.WriteNumbers<Color>(mesh.Colors);
        writer.WriteNumbers<BoneWeight>(mesh.BoneWeights);
        writer.WriteNumbers<Matrix4x4>(mesh.BindPoses);
        writer.Write(mesh.Triangles.Length);
        foreach (var triangles in mesh.Triangles)
            writer.WriteNumbers<int>(DifferencesOf(triangles));
        return stream.ToArray();
    }

    public static Mesh Read(string path, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        // The version is checked first, since the bytes after it only make sense in the matching
        // layout.
        if (reader.ReadByte() != Version)
            throw new InvalidDataException("it was made by another version");
        var mesh = new Mesh(PackPath.NameOf(path))
        {
            Positions = reader.ReadNumbers<Vector3>(),
            Normals = reader.ReadNumbers<Vector3>(),
            Uvs = reader.ReadNumbers<Vector2>(),
            SecondUvs = reader.ReadNumbers<Vector2>(),
            Colors = reader.ReadNumbers<Color>(),
            BoneWeights = reader.ReadNumbers<BoneWeight>(),
            BindPoses = reader.ReadNumbers<Matrix4x4>(),
            Triangles = reader.ReadList(ReadTriangles),
        };
        // Sets the bounds, which are not in the data, from the positions just read.
        mesh.Apply();
        return mesh;
    }

    /// <summary>Returns the difference of each index from the one before it. Most are small, and so compress well.</summary>
    private static int[] DifferencesOf(int[] indices)
    {
        // A new array keeps the mesh's own indices intact. For example, 0, 1, 2, 0, 2, 3 becomes
        // 0, 1, 1, -2, 2, 1.
        var differences = new int[indices.Length];
        var previous = 0;
        for (var i = 0; i < indices.Length; i++)
        {
            differences[i] = indices[i] - previous;
            previous = indices[i];
        }

        return differences;
    }

    private static int[] ReadTriangles(BinaryReader reader)
    {
        var indices = reader.ReadNumbers<int>();
        // The first index was stored as its difference from 0, so it is already right. The loop
        // must run forwards, because each sum needs the restored index before it.
        for (var i = 1; i < indices.Length; i++)
            indices[i] += indices[i - 1];
        return indices;
    }
}
