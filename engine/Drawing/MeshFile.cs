/*
 * Packs a mesh into one version byte followed by a Brotli stream, and unpacks it again. Nothing in
 * the stream names the lists, so Write and Read must handle them in the same order and with the
 * same element types. WriteList and ReadList copy the elements' raw memory, so a change to the
 * layout of an element type changes the format too.
 */
using System;
using System.IO;
using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>How meshes lie in a pack: their lists one after the other, packed tight.</summary>
public static class MeshFile
{
    private const byte Version = 1;

    public static byte[] Write(Mesh mesh)
    {
        using var stream = new MemoryStream();
        stream.WriteByte(Version);
        // The block ends before the array is taken, because disposing the Brotli stream writes out
        // its last compressed data.
        using (var packed = new BrotliStream(stream, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(packed))
        {
            WriteList<Vector3>(writer, mesh.Positions);
            WriteList<Vector3>(writer, mesh.Normals);
            WriteList<Vector2>(writer, mesh.Uvs);
            WriteList<Vector2>(writer, mesh.SecondUvs);
            WriteList<Color>(writer, mesh.Colors);
            WriteList<BoneWeight>(writer, mesh.BoneWeights);
            WriteList<Matrix4x4>(writer, mesh.BindPoses);
            writer.Write(mesh.Triangles.Length);
            foreach (var triangles in mesh.Triangles)
                WriteList<int>(writer, triangles);
        }

        return stream.ToArray();
    }

    internal static Mesh Read(string path, byte[] bytes)
    {
        if (bytes[0] != Version)
            throw new InvalidDataException("it was made by another version");
        using var packed = new BrotliStream(new MemoryStream(bytes, 1, bytes.Length - 1), CompressionMode.Decompress);
        using var reader = new BinaryReader(packed);
        // Initializers run in the order they are written, so this order is the order of reading.
        var mesh = new Mesh(PackPath.NameOf(path))
        {
            Positions = ReadList<Vector3>(reader),
            Normals = ReadList<Vector3>(reader),
            Uvs = ReadList<Vector2>(reader),
            SecondUvs = ReadList<Vector2>(reader),
            Colors = ReadList<Color>(reader),
            BoneWeights = ReadList<BoneWeight>(reader),
            BindPoses = ReadList<Matrix4x4>(reader),
            Triangles = new int[reader.ReadInt32()][],
        };
        for (var i = 0; i < mesh.Triangles.Length; i++)
            mesh.Triangles[i] = ReadList<int>(reader);
        // The bounds are not stored; this recomputes them from the positions.
        mesh.Apply();
        return mesh;
    }

    private static void WriteList<T>(BinaryWriter writer, ReadOnlySpan<T> list) where T : unmanaged
    {
        // The count is in elements, not bytes: four Vector3 give the number 4, then 48 bytes.
        writer.Write(list.Length);
        writer.Write(MemoryMarshal.AsBytes(list));
    }

    private static T[] ReadList<T>(BinaryReader reader) where T : unmanaged
    {
        var list = new T[reader.ReadInt32()];
        // A decompressing stream may return less than was asked for, so this reads on until the
        // list is full, and throws if the data ends early.
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(list.AsSpan()));
        return list;
    }
}
