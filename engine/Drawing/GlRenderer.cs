/*
 * Draws a camera's view in a fixed order: clear, sky, then the meshes with depth testing. The
 * constructor builds both shader programs and sets the culling state, so an OpenGL context must be
 * current by then. Draw uploads each mesh when it first meets it and afterwards reuses the stored
 * vertex array.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Draws lit meshes through OpenGL 3.3.</summary>
internal sealed unsafe class GlRenderer
{
    private readonly GL _gl;
    /// <summary>
    /// Vertex arrays and index counts of uploaded meshes. Later changes to a mesh's arrays do not
    /// reach the graphics card, since a known mesh is not uploaded again.
    /// </summary>
    private readonly Dictionary<Mesh, (uint Array, int Count)> _meshes = [];
    private readonly uint _lit;
    private readonly uint _sky;
    private readonly uint _noVertices;

    public GlRenderer()
    {
        _gl = GL.GetApi(static name => (nint)SDL.SDL3.SDL_GL_GetProcAddress(name));
        _lit = Link("lit");
        _sky = Link("sky");
        _noVertices = _gl.GenVertexArray();
        _gl.Enable(EnableCap.CullFace);
        // Triangles that run clockwise on screen are front faces; the others are culled.
        _gl.FrontFace(FrontFaceDirection.CW);
    }

    public void Draw(Camera camera, List<Drawer> drawers)
    {
        var area = camera.PixelArea;
        _gl.Viewport((int)area.X, (int)area.Y, (uint)area.Width, (uint)area.Height);
        _gl.Clear((uint)(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit));
        // The sky neither tests nor writes depth, so it must come before the meshes, which then
        // cover it. It also switches the program, so the lit one is selected afterwards, before
        // its uniforms are set.
        DrawSky();
        _gl.Enable(EnableCap.DepthTest);
        _gl.UseProgram(_lit);
        // Vectors are rows in System.Numerics, so the view applies first. OpenGL reads the rows as
        // columns, which gives the form for column vectors without transposing.
        var toClip = camera.View * camera.Projection;
        _gl.UniformMatrix4(_gl.GetUniformLocation(_lit, "toClip"), 1, false, (float*)&toClip);
        var eye = camera.Transform.Position;
        _gl.Uniform3(_gl.GetUniformLocation(_lit, "eye"), eye.X, eye.Y, eye.Z);
        var toWorldPlace = _gl.GetUniformLocation(_lit, "toWorld");
        var colourPlace = _gl.GetUniformLocation(_lit, "colour");
        foreach (var drawer in drawers)
        {
            // Skips other kinds of drawers and those that lack a mesh or a material.
            if (drawer is not MeshDrawer { SharedMesh: { } mesh, SharedMaterial: { } material })
                continue;
            var toWorld = drawer.Transform.ToWorld;
            var colour = material.Color;
            _gl.UniformMatrix4(toWorldPlace, 1, false, (float*)&toWorld);
            _gl.Uniform4(colourPlace, colour.R, colour.G, colour.B, colour.A);
            var (array, count) = Upload(mesh);
            _gl.BindVertexArray(array);
            _gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, null);
        }
    }

    private void DrawSky()
    {
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.UseProgram(_sky);
        // Four vertices are drawn without any buffer, but a core profile still wants a vertex
        // array bound.
        _gl.BindVertexArray(_noVertices);
        _gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        _gl.Enable(EnableCap.CullFace);
    }

    private (uint Array, int Count) Upload(Mesh mesh)
    {
        if (_meshes.TryGetValue(mesh, out var known))
            return known;
        var array = _gl.GenVertexArray();
        // The array must be bound first, because it records the attribute pointers and the index
        // buffer that follow.
        _gl.BindVertexArray(array);
        Attribute(0, mesh.Positions);
        Attribute(1, mesh.Normals);
        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _gl.GenBuffer());
        _gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Triangles[0], BufferUsageARB.StaticDraw);
        return _meshes[mesh] = (array, mesh.Triangles[0].Length);
    }

    private void Attribute(uint index, Vector3[] values)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _gl.GenBuffer());
        _gl.BufferData<Vector3>(BufferTargetARB.ArrayBuffer, values, BufferUsageARB.StaticDraw);
        _gl.EnableVertexAttribArray(index);
        // Takes its data from the buffer bound above; 12 bytes are the three floats of one vector.
        _gl.VertexAttribPointer(index, 3, VertexAttribPointerType.Float, false, 12, null);
    }

    private uint Link(string name)
    {
        var program = _gl.CreateProgram();
        _gl.AttachShader(program, Compile(ShaderType.VertexShader, name + ".vert.glsl"));
        _gl.AttachShader(program, Compile(ShaderType.FragmentShader, name + ".frag.glsl"));
        _gl.LinkProgram(program);
        return program;
    }

    private uint Compile(ShaderType type, string file)
    {
        using var stream = typeof(GlRenderer).Assembly.GetManifestResourceStream("Shaders/" + file)!;
        using var reader = new StreamReader(stream);
        var shader = _gl.CreateShader(type);
        _gl.ShaderSource(shader, reader.ReadToEnd());
        _gl.CompileShader(shader);
        var problems = _gl.GetShaderInfoLog(shader);
        // Any text in the log stops the start with an exception, even if the shader compiled.
        if (problems.Length > 0)
            throw new InvalidOperationException($"{file}: {problems}");
        return shader;
    }
}
