using System.IO;
using System.IO.Compression;
using System.Numerics;

namespace GameEngine;

/// <summary>Reads and writes meshes in pack format: their arrays in sequence, compressed.</summary>
public static class MeshFile
{
    private const byte Version = 1;

    public static byte[] Write(Mesh mesh)
    {
        using var stream = new MemoryStream();
        stream.WriteByte(Version);
        using (var packed = new BrotliStream(stream, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(packed))
        {
            writer.WriteNumbers<Vector3>(mesh.Positions);
            writer.WriteNumbers<Vector3>(mesh.Normals);
            writer.WriteNumbers<Vector2>(mesh.Uvs);
            writer.WriteNumbers<Vector2>(mesh.SecondUvs);
            writer.WriteNumbers<Color>(mesh.Colors);
            writer.WriteNumbers<BoneWeight>(mesh.BoneWeights);
            writer.WriteNumbers<Matrix4x4>(mesh.BindPoses);
            writer.Write(mesh.Triangles.Length);
            foreach (var triangles in mesh.Triangles)
                writer.WriteNumbers<int>(triangles);
        }

        return stream.ToArray();
    }

    public static Mesh Read(string path, byte[] bytes)
    {
        if (bytes[0] != Version)
            throw new InvalidDataException("it was made by another version");
        using var packed = new BrotliStream(new MemoryStream(bytes, 1, bytes.Length - 1), CompressionMode.Decompress);
        using var reader = new BinaryReader(packed);
        var mesh = new Mesh(PackPath.NameOf(path))
        {
            Positions = reader.ReadNumbers<Vector3>(),
            Normals = reader.ReadNumbers<Vector3>(),
            Uvs = reader.ReadNumbers<Vector2>(),
            SecondUvs = reader.ReadNumbers<Vector2>(),
            Colors = reader.ReadNumbers<Color>(),
            BoneWeights = reader.ReadNumbers<BoneWeight>(),
            BindPoses = reader.ReadNumbers<Matrix4x4>(),
            Triangles = new int[reader.ReadInt32()][],
        };
        for (var i = 0; i < mesh.Triangles.Length; i++)
            mesh.Triangles[i] = reader.ReadNumbers<int>();
        mesh.Apply();
        return mesh;
    }
}
