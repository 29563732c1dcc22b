using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The bones that move a vertex, up to four, with their weights. The weights add up to 1.</summary>
/// <remarks>Mesh files store the raw bytes, so the struct must have no padding: its content would differ from build to build.</remarks>
[StructLayout(LayoutKind.Sequential, Pack = sizeof(ushort))]
public readonly record struct BoneWeight(
    ushort Bone0, float Weight0, ushort Bone1 = 0, float Weight1 = 0, ushort Bone2 = 0, float Weight2 = 0, ushort Bone3 = 0, float Weight3 = 0);
