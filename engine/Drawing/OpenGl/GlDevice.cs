using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Draws through OpenGL 3.3.</summary>
internal sealed unsafe class GlDevice : IGraphicsDevice
{
    /// <summary>The highest bit marks sprite masks; the others count the masks of the interface.</summary>
    private const uint SpriteMaskBit = 0x80;

    private const uint LevelBits = 0x7F;

    /// <summary>The alpha from which a mask of the interface lets things through; below 0, so that the mask itself keeps its soft edge.</summary>
    private const float MaskCutout = -0.3f;

    private readonly GL _gl;
    private readonly GlRetired _retired = new();
    private readonly GlTextures _textures;
    private readonly GlPrograms _programs;
    private readonly GlState _state;
    private readonly ConditionalWeakTable<Mesh, GlMesh> _meshes = [];
    private readonly uint _viewBuffer;
    private readonly uint _chosenBuffer;
    private readonly uint _boneBuffer;
    private readonly uint _boneTexture;
    private readonly uint _triangleArray;
    private readonly uint _triangleBuffer;
    private readonly ShaderKind _sky = new("sky") { Faces = Faces.Both };
    // The far sides of things shade others, and no lit side shadows itself.
    private readonly ShaderKind _shade = new("shade") { Faces = Faces.Back };
    private GlShadowMap? _shadowMap;
    private GlProgram? _program;
    private RenderTexture? _target;
    private PixelArea _area;
    private int _highestLevel;

    public GlDevice(GL gl, bool isForPictures)
    {
        _gl = gl;
        var renderer = gl.GetStringS(StringName.Renderer) ?? "";
        var isSoftware = renderer.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("softpipe", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("software", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("GDI Generic", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("Basic Render", StringComparison.OrdinalIgnoreCase);
        _textures = new GlTextures(gl, _retired) { Samples = isSoftware && !isForPictures ? 1 : 4 };
        _programs = new GlPrograms(gl);
        _state = new GlState(gl);
        _viewBuffer = gl.GenBuffer();
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, _viewBuffer);
        _chosenBuffer = gl.GenBuffer();
        _boneBuffer = gl.GenBuffer();
        _boneTexture = gl.GenTexture();
        gl.BindBuffer(BufferTargetARB.TextureBuffer, _boneBuffer);
        gl.BufferData(BufferTargetARB.TextureBuffer, 48, null, BufferUsageARB.StreamDraw);
        _textures.BindName(GlProgram.BoneUnit, _boneTexture, TextureTarget.TextureBuffer);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, _boneBuffer);
        _triangleBuffer = gl.GenBuffer();
        _triangleArray = MakeTriangleArray();
        SetMissingAttributes();
    }

    public bool HasSmoothTextures => _textures.Samples > 1;

    public void SetTarget(RenderTexture? target, PixelArea area)
    {
        _target = target;
        _area = area;
        _highestLevel = 0;
        if (target is { IsStandIn: true })
            Fill(target);
        BindTarget();
    }

    public void Clear(Color? color, bool depth)
    {
        _state.ScissorTo(_area);
        _state.AllowAllWrites();
        ClearBufferMask what = 0;
        if (color is { } chosen)
        {
            _gl.ClearColor(chosen.R * chosen.A, chosen.G * chosen.A, chosen.B * chosen.A, chosen.A);
            what |= ClearBufferMask.ColorBufferBit;
        }

        if (depth)
            what |= ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit;
        if (what != 0)
            _gl.Clear((uint)what);
    }

    public void SetView(in ViewValues view)
    {
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _viewBuffer);
        fixed (ViewValues* start = &view)
            _gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(ViewValues), start, BufferUsageARB.StreamDraw);
    }

    public void BeginShadowMap()
    {
        _shadowMap ??= new GlShadowMap(_gl, _textures);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _shadowMap.Drawing);
        _gl.Viewport(0, 0, ShadowView.Size, ShadowView.Size);
        _state.ScissorTo(new PixelArea(0, 0, ShadowView.Size, ShadowView.Size));
        _state.AllowAllWrites();
        _state.NoStencil();
        _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
    }

    public void DrawShadowCaster(in DrawItem item)
    {
        var program = _programs.Of(_shade);
        Use(program);
        _state.Apply(_shade, isSolid: true, item.IsMirrored, testsDepth: true, Faces.Back);
        Submit(item, program, cutout: -1);
    }

    public void DrawSky(in Matrix4x4 toDirection)
    {
        var program = _programs.Of(_sky);
        Use(program);
        _state.Apply(_sky, isSolid: false, isMirrored: false, testsDepth: true, Faces.Both);
        _state.ScissorTo(_area);
        _state.NoStencil();
        fixed (Matrix4x4* matrix = &toDirection)
            _gl.UniformMatrix4(program.Place("toDirection"), 1, false, (float*)matrix);
        _gl.BindVertexArray(_triangleArray);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    public void SetVertices(ReadOnlySpan<DrawVertex> vertices)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _triangleBuffer);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, vertices, BufferUsageARB.StreamDraw);
    }

    public void SetBones(ReadOnlySpan<Vector4> rows)
    {
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, _boneBuffer);
        _gl.BufferData(BufferTargetARB.TextureBuffer, rows, BufferUsageARB.StreamDraw);
    }

    public void SetChosen(ReadOnlySpan<int> corners)
    {
        // Not as the buffer of elements, which would change whichever vertex array is bound.
        _gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, _chosenBuffer);
        _gl.BufferData(BufferTargetARB.CopyWriteBuffer, corners, BufferUsageARB.StreamDraw);
    }

    public void Draw(in DrawItem item, Shader shader, ReadOnlySpan<Texture> pages)
    {
        var kind = shader.Kind;
        // A solid mesh stays solid where a canvas has put it among its elements.
        var isSolid = !item.IsFlat && DrawList.IsSolid(item.Mesh == null ? item.Order.Queue : item.Material.Queue);
        var cutout = kind.Cutout;
        // What is see-through by nature but drawn among solid things becomes a cut-out, or it would hide what lies behind it.
        if (isSolid && kind.Blend == BlendKind.Over)
            cutout = Math.Max(cutout, 0.5f);
        else if (item.Clip.WritesStencil)
            cutout = MaskCutout;
        var program = _programs.Of(kind);
        // First: a picture that only stands for another is copied now, with other switches than this draw needs.
        BindTextures(item, program, pages);
        Clip(item);
        Use(program);
        // A mask leaves its shape, and no colour.
        if (item.Clip.WritesStencil)
            kind = ShaderTable.Kinds["StencilNoColor"];
        // Of a see-through thing that shows its back, the far side comes first.
        if (item.Mesh != null && kind.Faces == Faces.Both && !isSolid)
        {
            _state.Apply(kind, isSolid, item.IsMirrored, kind.TestsDepth, Faces.Back);
            Submit(item, program, cutout);
            _state.Apply(kind, isSolid, item.IsMirrored, kind.TestsDepth, Faces.Front);
        }
        else
        {
            _state.Apply(kind, isSolid, item.IsMirrored, kind.TestsDepth && !item.IsFlat, kind.Faces);
        }

        Submit(item, program, cutout);
    }

    public void ClearMasks()
    {
        _state.ScissorTo(_area);
        _state.ClearStencil(SpriteMaskBit);
    }

    public void DrawMask(in DrawItem item, ReadOnlySpan<Texture> pages, float cutout)
    {
        var kind = ShaderTable.Kinds["StencilNoColor"];
        var program = _programs.Of(kind);
        BindTextures(item, program, pages);
        Use(program);
        _state.ScissorTo(_area);
        _state.Apply(kind, isSolid: false, isMirrored: false, testsDepth: false, Faces.Both);
        _state.Stencil(StencilFunction.Always, (int)SpriteMaskBit, 0xFF, StencilOp.Replace, SpriteMaskBit);
        Submit(item, program, cutout);
    }

    public void Copy(RenderTexture? source, RenderTexture? target)
    {
        var (width, height) = SizeOf(source);
        var (toWidth, toHeight) = SizeOf(target);
        if (source is { IsStandIn: true })
            Fill(source);
        // Both first: making a new one binds it.
        var to = target == null ? 0 : Changing(target);
        var from = source == null ? 0 : _textures.TargetOf(source).Reading();
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        _state.NoScissor();
        _state.AllowAllWrites();
        var filter = width == toWidth && height == toHeight ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        _gl.BlitFramebuffer(0, 0, width, height, 0, 0, toWidth, toHeight, ClearBufferMask.ColorBufferBit, filter);
        BindTarget();
    }

    public void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into)
    {
        if (source is { IsStandIn: true })
            Fill(source);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, source == null ? 0 : _textures.TargetOf(source).Reading());
        _gl.PixelStore(PixelStoreParameter.PackAlignment, 4);
        fixed (uint* start = into)
            _gl.ReadPixels(area.X, area.Y, (uint)area.Width, (uint)area.Height, PixelFormat.Rgba, PixelType.UnsignedByte, start);
        BindTarget();
    }

    public bool Prepare(Texture texture, long until) => _textures.Prepare(texture, until);

    public void Free(Texture texture) => _textures.Free(texture);

    public void EndFrame()
    {
        if (_retired.Free(_gl))
            _textures.ForgetBound();
    }

    public void Dispose() => EndFrame();

    private void Submit(in DrawItem item, GlProgram program, float cutout)
    {
        program.SetMaterial(item.Material, cutout);
        program.SetItem(item);
        if (item.Mesh is not { } mesh)
        {
            _gl.BindVertexArray(_triangleArray);
            _gl.DrawArrays(PrimitiveType.Triangles, item.FirstVertex, (uint)item.VertexCount);
            return;
        }

        if (!_meshes.TryGetValue(mesh, out var copy))
            _meshes.Add(mesh, copy = new GlMesh(_gl, _retired));
        if (item.FirstChosen >= 0)
            copy.Draw(mesh, _chosenBuffer, item.FirstChosen, item.ChosenCount);
        else
            copy.Draw(mesh, item.Submesh);
    }

    private void BindTextures(in DrawItem item, GlProgram program, ReadOnlySpan<Texture> pages)
    {
        var isStraight = program.WantsStraight;
        foreach (var (unit, property) in program.Textures)
        {
            var texture = property == "_MainTex" && pages.Length > 0 ? pages[0] : item.Material.EffectiveTexture(property);
            BindTexture(unit, texture, isStraight);
        }

        if (program.HasPages)
        {
            if (pages.Length == 0)
                BindTexture(0, item.Material.MainTexture, isStraight);
            for (var page = 0; page < pages.Length; page++)
                BindTexture(page, pages[page], isStraight);
        }

        if (item.LightMapIndex >= 0)
            BindTexture(GlProgram.LightMapUnit, LightMap.All[item.LightMapIndex].Color, isStraight: true);
        if (Gpu.CloudTexture is { } clouds)
            BindTexture(GlProgram.CloudUnit, clouds, isStraight: true);
    }

    private void BindTexture(int unit, Texture? texture, bool isStraight)
    {
        if (texture is RenderTexture { IsStandIn: true } picture)
            Fill(picture);
        _textures.Bind(unit, texture, isStraight);
        if (texture is RenderTexture)
            BindTarget();
    }

    /// <summary>Makes the copy of another picture that a texture has stood for until now.</summary>
    private void Fill(RenderTexture texture)
    {
        texture.IsStandIn = false;
        Copy(texture.Original, texture);
    }

    private void Clip(in DrawItem item)
    {
        var clip = item.Clip;
        _state.ScissorTo(clip.Area == default ? _area : PixelArea.Of(clip.Area).Within(_area));
        if (clip.WritesStencil)
        {
            LowerLevels(clip.StencilLevel);
            _highestLevel = clip.StencilLevel + 1;
            _state.Stencil(StencilFunction.Equal, clip.StencilLevel, LevelBits, StencilOp.Incr, LevelBits);
        }
        else if (item.MaskUse != MaskUse.None)
        {
            var inside = item.MaskUse == MaskUse.VisibleInside;
            _state.Stencil(StencilFunction.Equal, inside ? (int)SpriteMaskBit : 0, SpriteMaskBit, StencilOp.Keep, 0xFF);
        }
        else if (clip.StencilLevel > 0)
        {
            _state.Stencil(StencilFunction.Equal, clip.StencilLevel, LevelBits, StencilOp.Keep, 0xFF);
        }
        else
        {
            _state.NoStencil();
        }
    }

    /// <summary>Takes back what earlier masks of this depth have left, or things behind the new mask would show through the old one.</summary>
    private void LowerLevels(int level)
    {
        if (_highestLevel <= level)
            return;
        var scissor = _state.Scissor;
        _state.ScissorTo(_area);
        if (level == 0)
        {
            _state.ClearStencil(LevelBits);
            _state.ScissorTo(scissor);
            return;
        }

        _state.Apply(ShaderTable.Kinds["StencilNoColor"], isSolid: false, isMirrored: false, testsDepth: false, Faces.Both);
        _state.Stencil(StencilFunction.Less, level, LevelBits, StencilOp.Replace, LevelBits);
        Use(_programs.Of(_sky));
        _gl.BindVertexArray(_triangleArray);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        _state.ScissorTo(scissor);
    }

    private void Use(GlProgram program)
    {
        if (program != _program)
            _gl.UseProgram(program.Name);
        _program = program;
    }

    private void BindTarget()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target == null ? 0 : Changing(_target));
        _gl.Viewport(_area.X, _area.Y, (uint)_area.Width, (uint)_area.Height);
    }

    private uint Changing(RenderTexture target)
    {
        var known = _textures.TargetOf(target);
        known.WillChange();
        return known.Drawing;
    }

    private static (int Width, int Height) SizeOf(RenderTexture? picture) =>
        picture == null ? (Window.Width, Window.Height) : (picture.Width, picture.Height);

    private uint MakeTriangleArray()
    {
        var array = _gl.GenVertexArray();
        _gl.BindVertexArray(array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _triangleBuffer);
        var size = (uint)sizeof(DrawVertex);
        Attribute(0, 3, VertexAttribPointerType.Float, 0);
        Attribute(2, 2, VertexAttribPointerType.Float, 12);
        Attribute(3, 4, VertexAttribPointerType.UnsignedByte, 20);
        Attribute(4, 4, VertexAttribPointerType.Float, 24);
        return array;

        void Attribute(uint index, int channels, VertexAttribPointerType type, int offset)
        {
            _gl.EnableVertexAttribArray(index);
            _gl.VertexAttribPointer(index, channels, type, type == VertexAttribPointerType.UnsignedByte, size, (void*)offset);
        }
    }

    // What a mesh or a triangle does not have: it is white, and its normal looks at nobody.
    private void SetMissingAttributes()
    {
        _gl.VertexAttrib3(1, 0f, 1f, 0f);
        _gl.VertexAttrib4(3, 1f, 1f, 1f, 1f);
        _gl.VertexAttrib4(4, 0f, 0f, 0f, 0f);
        _gl.VertexAttribI4(6, 0u, 0u, 0u, 0u);
        _gl.VertexAttrib4(7, 1f, 0f, 0f, 0f);
        _gl.VertexAttrib4(8, 1f, 1f, 1f, 1f);
    }
}
