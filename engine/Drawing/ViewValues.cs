using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The camera and environment values that all shaders receive.</summary>
/// <remarks>The layout must match the uniform block "View" in frame.glsl, which describes the fields.</remarks>
[StructLayout(LayoutKind.Sequential)]
internal struct ViewValues
{
    public Matrix4x4 ToClip;
    public Vector3 Eye;
    public float Time;
    public Vector4 ToEye;
    public Vector4 ToSun;
    public Vector4 SunLight;
    public Vector4 SkyLight;
    public Vector4 GroundLight;
    public Vector4 SkyTop;
    public Vector4 SkyHorizon;
    public Vector4 Fog;
    public Vector4 FogRange;
    public Matrix4x4 ToClouds;
    public Vector4 Clouds;
    public Matrix4x4 ToShadowMap;
    public Vector4 Shadows;
    public Vector4 Focus;
}
