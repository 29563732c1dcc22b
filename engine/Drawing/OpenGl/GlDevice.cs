/*
 * Turns draw items into OpenGL calls. After SetTarget, SetView and the uploads of vertices, bones
 * and culled indices, Draw picks a program variant for each item, binds its textures, sets
 * clipping and state, and leaves the draw calls to Submit. The current target, area, program and
 * view flags live in fields, so the order of calls matters. Copies between pictures end with
 * BindTarget, which returns to the current target, whereas the shadow passes leave their own
 * framebuffer bound until something calls BindTarget, as SetTarget does.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Draws through OpenGL 3.3.</summary>
internal sealed unsafe class GlDevice : IGraphicsDevice
{
    /// <summary>The stencil bit that marks sprite masks.</summary>
    private const uint SpriteMaskBit = 0x80;

    /// <summary>The stencil bit that marks where a hidden shape is already drawn, so that its overlapping parts do not add up.</summary>
    private const uint HiddenShapeBit = 0x40;

    /// <summary>The stencil bits that count the nested UI masks.</summary>
    private const uint LevelBits = 0x3F;

    /// <summary>The alpha threshold of UI masks.</summary>
    private const float MaskCutout = 0.3f;

    /// <summary>
    /// For this property an item's own texture takes precedence over the material's. A mesh whose
    /// material has no such texture gets the palette variant.
    /// </summary>
    private const string MainTexture = "_MainTex";

    private const int MultisampleCount = 4;

    /// <summary>The number of triangles after which a software renderer is flushed, so that its threads fill pixels while the main thread goes on.</summary>
    private const int TrianglesPerFlush = 2000;

    /// <summary>
    /// A renderer whose name contains one of these, in upper or lower case, counts as software: it
    /// gets one sample per pixel outside screenshots, no blending between mipmaps, and detailed
    /// meshes in several draw calls.
    /// </summary>
    private static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "software", "GDI Generic", "Basic Render"];
    /// <summary>
    /// ClearLevelsAbove borrows this program too, because it needs a full-screen triangle.
    /// </summary>
    private static readonly ShaderKind Sky = new("sky") { Faces = Faces.Both };

    // Only back faces cast shadows, so that a sunlit face never shadows itself.
    private static readonly ShaderKind ShadowCaster = new("shadow") { Faces = Faces.Back };
    private static readonly ShaderKind ShadowBlocks = new("shadowblocks") { Faces = Faces.Both };
    private static readonly ShaderKind StencilOnly = ShaderTable.Kinds["StencilNoColor"];

    private readonly GL _gl;
    /// <summary>
    /// The textures and the mesh copies share this collection, and DeleteUnused frees what they
    /// have put into it.
    /// </summary>
    private readonly GlRetired _retired = new();
    private readonly GlFences _fences;
    private readonly GlTextures _textures;
    private readonly GlPrograms _programs;
    private readonly GlState _state;
    /// <summary>
    /// The table holds its keys weakly, so an entry here does not keep a mesh alive that the game
    /// has dropped.
    /// </summary>
    private readonly ConditionalWeakTable<Mesh, GlMesh> _meshes = [];
    private readonly uint _viewBuffer;
    private readonly uint _culledIndexBuffer;
    private readonly GlBones _bones;
    private readonly uint _triangleArray;
    private readonly uint _triangleBuffer;
    private readonly bool _isSoftware;

    // This is bound while there are no clouds. It has the settings of a cloud texture, so that a software renderer can reuse its machine code.
    private readonly Texture _clearSky = new(2, 2, "Clear sky") { Wrap = TextureWrap.Repeat, HasMipmaps = true };
    /// <summary>
    /// The two shadow maps and the blocks are created at their first use, so a game without shadows
    /// does not pay for them.
    /// </summary>
    private GlShadowMap? _movingShadowMap;
    private GlShadowMap? _staticShadowMap;
    private GlShadowBlocks? _shadowBlocks;
    /// <summary>
    /// The program that Use activated last. Programs must be activated through Use, or this field
    /// would no longer match the OpenGL state and a needed switch would be skipped.
    /// </summary>
    private GlProgram? _program;
    private RenderTexture? _target;
    private PixelArea _area;
    /// <summary>
    /// SetView derives these three flags from the view values, and FeaturesOf reads them for each
    /// item. An item drawn before the next SetView gets the variants of the previous view.
    /// </summary>
    private bool _hasShadows;
    private bool _hasClouds;
    private bool _hasFog;
    /// <summary>
    /// The stencil count that the last UI mask since SetTarget leaves inside it, which is its level
    /// plus one; 0 if there was none.
    /// </summary>
    private int _highestLevel;
    private int _unflushedTriangles;

    /// <summary>
    /// Needs a current OpenGL context, because it creates objects at once. The order matters: the
    /// textures take the fences, the bones take the textures, and the triangle buffer must exist
    /// before the vertex array that refers to it.
    /// </summary>
    public GlDevice(GL gl, bool isForScreenshots)
    {
        _gl = gl;
        var renderer = gl.GetStringS(StringName.Renderer) ?? "";
        _isSoftware = IsSoftware(renderer);
        _fences = new GlFences(gl, _isSoftware);
        _textures = new GlTextures(gl, _retired, _fences, blendsMipmaps: !_isSoftware) { Samples = SamplesFor(renderer, isForScreenshots) };
        _programs = new GlPrograms(gl);
        _state = new GlState(gl);
        _viewBuffer = gl.GenBuffer();
        // SetView replaces the contents of this same buffer object, so the binding to point 0
        // remains valid and need not be repeated for each view.
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, _viewBuffer);
        _culledIndexBuffer = gl.GenBuffer();
        _bones = new GlBones(gl, _textures);
        _triangleBuffer = gl.GenBuffer();
        _triangleArray = MakeTriangleArray();
        SetMissingAttributes();
    }

    public bool IsDrawing => true;

    /// <summary>
    /// StorageOf depends on this too: a texture can alias the window only without multisampling.
    /// </summary>
    public bool HasMultisampling => _textures.Samples > 1;

    /// <summary>The number of samples per pixel. A software renderer has multisampling only for screenshots, because it halves the frame rate.</summary>
    public static int SamplesFor(string renderer, bool isForScreenshots) => IsSoftware(renderer) && !isForScreenshots ? 1 : MultisampleCount;

    public void SetTarget(RenderTexture? target, PixelArea area)
    {
        using var timer = new DeviceTimer();
        _target = StorageOf(target);
        _area = area;
        _highestLevel = 0;
        // A postponed copy into this texture has to be made now. If it came later, it would
        // overwrite what is about to be drawn.
        if (target is { IsPendingCopy: true })
            MakePendingCopy(target);
        BindTarget();
    }

    /// <summary>
    /// Without a colour, depth and stencil are cleared and the colours stay. OpenGL applies the
    /// scissor rectangle and the write masks to clearing too, so both must be set first.
    /// </summary>
    public void Clear(Color? color)
    {
        using var timer = new DeviceTimer();
        _state.SetScissor(_area);
        _state.AllowAllWrites();
        var buffers = ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit;
        if (color is { } chosen)
        {
            // The target holds colours multiplied by alpha: red (1, 0, 0) with alpha 0.5 is stored
            // as (0.5, 0, 0, 0.5).
            _gl.ClearColor(chosen.R * chosen.A, chosen.G * chosen.A, chosen.B * chosen.A, chosen.A);
            buffers |= ClearBufferMask.ColorBufferBit;
        }

        _gl.Clear((uint)buffers);
    }

    /// <summary>
    /// Writes the nearest possible depth, 0, into the area, so that items drawn there later with a
    /// depth test are rejected before their pixels reach the target.
    /// </summary>
    public void HideArea(PixelArea area)
    {
        using var timer = new DeviceTimer();
        _state.SetScissor(area);
        _state.AllowAllWrites();
        _gl.ClearDepth(0d);
        _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
        // Clear and the shadow passes set no clear depth themselves, so they rely on getting the
        // farthest value, 1, back here.
        _gl.ClearDepth(1d);
    }

    public void SetView(in ViewValues view)
    {
        using var timer = new DeviceTimer();
        _hasShadows = view.Shadows.X > 0;
        _hasClouds = view.Clouds.W != 0;
        _hasFog = view.Fog.W > 0;
        _textures.Bind(GlProgram.CloudUnit, Gpu.CloudTexture ?? _clearSky, isStraight: true);
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _viewBuffer);
        fixed (ViewValues* start = &view)
            _gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(ViewValues), start, BufferUsageARB.StreamDraw);
    }

    /// <summary>
    /// Without clearing, the depths from earlier passes stay, and new casters are added to them.
    /// Clearing affects just the area, because BindShadowMap has made it the scissor rectangle.
    /// </summary>
    public void BeginStaticShadows(PixelArea area, bool clears)
    {
        using var timer = new DeviceTimer();
        _staticShadowMap ??= new GlShadowMap(_gl, _textures, StaticShadowMap.Size);
        BindShadowMap(_staticShadowMap, area);
        if (clears)
            _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
    }

    public void BeginMovingShadows()
    {
        using var timer = new DeviceTimer();
        const int Size = ShadowRenderer.MapSize;
        _movingShadowMap ??= new GlShadowMap(_gl, _textures, Size);
        BindShadowMap(_movingShadowMap, new PixelArea(0, 0, Size, Size));
        _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
    }

    /// <summary>
    /// One of the two methods that begin a shadow pass must have bound a map. No textures are bound
    /// and the cutout is 0, so a shadow takes its shape from the triangles and not from the alpha
    /// of a texture.
    /// </summary>
    public void DrawShadowCaster(in DrawItem item)
    {
        using var timer = new DeviceTimer();
        var program = _programs.Of(ShadowCaster, item.FirstBone >= 0 ? ShaderFeatures.Skinned : ShaderFeatures.None);
        Use(program);
        _state.Apply(ShadowCaster, isSolid: true, item.IsMirrored, testsDepth: true, Faces.Back);
        Submit(item, program, cutout: 0);
    }

    /// <summary>
    /// With no areas, the blocks keep their contents and are merely bound for the items to come.
    /// Otherwise the moving shadow map must already exist, and the static one as well if a static
    /// area is given. Filling leaves the framebuffer of the blocks bound, so SetTarget must follow
    /// before items are drawn.
    /// </summary>
    public void MergeShadows(PixelArea? staticArea, List<PixelArea> areas)
    {
        using var timer = new DeviceTimer();
        _shadowBlocks ??= new GlShadowBlocks(_gl, _textures);
        if (areas.Count > 0)
            FillShadowBlocks(_shadowBlocks, staticArea, areas);
        _textures.BindName(GlProgram.ShadowUnit, _shadowBlocks.Texture);
    }

    public void DrawSky(in Matrix4x4 toDirection)
    {
        using var timer = new DeviceTimer();
        var program = _programs.Of(Sky);
        Use(program);
        _state.Apply(Sky, isSolid: false, isMirrored: false, testsDepth: true, Faces.Both);
        _state.SetScissor(_area);
        _state.DisableStencil();
        program.SetSkyDirections(toDirection);
        DrawFullScreen();
    }

    /// <summary>
    /// Replaces the earlier vertices entirely. The FirstVertex of items drawn from now on counts
    /// from the start of this span. The vertex array refers to the buffer object, so it needs no
    /// new setup.
    /// </summary>
    public void SetVertices(ReadOnlySpan<DrawVertex> vertices)
    {
        using var timer = new DeviceTimer();
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _triangleBuffer);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, vertices, BufferUsageARB.StreamDraw);
    }

    public void SetBones(ReadOnlySpan<Vector4> rows)
    {
        using var timer = new DeviceTimer();
        _bones.Upload(rows);
    }

    /// <summary>
    /// Replaces the list into which the FirstCulledIndex of later mesh items points, so items that
    /// refer to the previous list must be drawn before.
    /// </summary>
    public void SetCulledIndices(ReadOnlySpan<int> indices)
    {
        using var timer = new DeviceTimer();
        // Binding it as the element buffer here would change whichever vertex array is bound.
        _gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, _culledIndexBuffer);
        _gl.BufferData(BufferTargetARB.CopyWriteBuffer, indices, BufferUsageARB.StreamDraw);
    }

    public void Draw(in DrawItem item, Shader shader)
    {
        using var timer = new DeviceTimer();
        var kind = shader.Kind;
        // An opaque mesh stays opaque when a canvas has sorted it among its elements.
        var isSolid = !item.IgnoresDepth && DrawList.IsOpaqueQueue(item.Mesh == null ? item.Order.Queue : item.Material.Queue);
        // This must precede the choice of the program, because a cutout other than 0 selects the
        // variant with an alpha test.
        var cutout = CutoutOf(item, kind, isSolid);
        var program = _programs.Of(kind, FeaturesOf(item, cutout));
        // Binding comes first, because it may have to copy a render texture, which changes the state.
        BindTextures(item, program);
        // This may clear old masks by drawing with another program and state, so Use and Apply
        // have to come after it.
        ApplyClip(item, kind);
        Use(program);
        // From here on, kind determines just the fixed state. The program still belongs to the
        // item's own shader, so its texture and cutout shape the mask.
        if (item.Clip.WritesStencil)
            kind = StencilOnly;
        if (item.Mesh != null && kind.Faces == Faces.Both && !isSolid)
        {
            // A transparent two-sided mesh is drawn twice: here its back faces, and then its front faces.
            _state.Apply(kind, isSolid, item.IsMirrored, kind.TestsDepth, Faces.Back);
            Submit(item, program, cutout);
            _state.Apply(kind, isSolid, item.IsMirrored, kind.TestsDepth, Faces.Front);
        }
        else
        {
            // An item that covers its pixels completely needs no blending even in a transparent
            // queue. Writing depth remains tied to isSolid, so such an item does not hide others
            // through the depth buffer.
            var needsNoBlending = isSolid || item.IsSolid || !item.OpaqueArea.IsEmpty;
            _state.Apply(kind, needsNoBlending, item.IsMirrored, kind.TestsDepth && !item.IgnoresDepth, kind.Faces, mayWriteDepth: isSolid);
        }

        // For a transparent two-sided mesh this is the second pass, which puts the front faces
        // over the back faces.
        Submit(item, program, cutout);
    }

    /// <summary>
    /// Just the sprite mask bit is cleared, so the levels of UI masks and the marks of hidden
    /// shapes survive.
    /// </summary>
    public void ClearMasks()
    {
        using var timer = new DeviceTimer();
        _state.SetScissor(_area);
        _state.ClearStencil(SpriteMaskBit);
    }

    public void DrawMask(in DrawItem item, float cutout)
    {
        using var timer = new DeviceTimer();
        var program = _programs.Of(StencilOnly, ShaderFeatures.AlphaTest);
        BindTextures(item, program);
        Use(program);
        _state.SetScissor(_area);
        _state.Apply(StencilOnly, isSolid: false, isMirrored: false, testsDepth: false, Faces.Both);
        // The test always passes, so each pixel that survives the cutout gets the bit. The write
        // mask protects the other seven bits. ApplyClip later compares items with this bit.
        _state.SetStencil(StencilFunction.Always, (int)SpriteMaskBit, 0xFF, StencilOp.Replace, SpriteMaskBit);
        Submit(item, program, cutout);
    }

    /// <summary>
    /// Null stands for the window, and without an area the whole target is filled. A postponed copy
    /// into the source is made first, or outdated pixels would be copied. Nothing happens if both
    /// have the same storage, as when one of them aliases the window.
    /// </summary>
    public void Copy(RenderTexture? source, RenderTexture? target, PixelArea? area)
    {
        using var timer = new DeviceTimer();
        if (source is { IsPendingCopy: true })
            MakePendingCopy(source);
        Blit(StorageOf(source), StorageOf(target), area);
    }

    public void CopyDepth(RenderTexture source, PixelArea part)
    {
        using var timer = new DeviceTimer();
        _fences.Submit();
        // Just the framebuffer for reading changes: the depth goes into the current target, which
        // SetTarget must have bound.
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _textures.TargetOf(source).ResolveForReading());
        _state.SetScissor(part);
        // The whole source maps to the whole current area, so that positions agree, while the
        // scissor rectangle limits the writing to the part.
        _state.BlitDepth(new PixelArea(0, 0, source.Width, source.Height), _area);
        BindTarget();
    }

    /// <summary>
    /// The span needs an element for each pixel, such as 5000 for an area of 100 by 50, because
    /// OpenGL gets a bare pointer and does not know the length.
    /// </summary>
    public void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into)
    {
        using var timer = new DeviceTimer();
        if (source is { IsPendingCopy: true })
            MakePendingCopy(source);
        _fences.Submit();
        // Framebuffer 0 is the window's, and is also read for a texture that aliases the window.
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, StorageOf(source) is { } texture ? _textures.TargetOf(texture).ResolveForReading() : 0);
        _gl.PixelStore(PixelStoreParameter.PackAlignment, 4);
        fixed (uint* start = into)
            _gl.ReadPixels(area.X, area.Y, (uint)area.Width, (uint)area.Height, PixelFormat.Rgba, PixelType.UnsignedByte, start);
        BindTarget();
    }

    public bool Prepare(Texture texture, long until) => _textures.Prepare(texture, until);

    public void Free(Texture texture) => _textures.Free(texture);

    public void FreeUndrawn() => _textures.FreeUndrawn();

    public void DeleteUnused()
    {
        // OpenGL may give the name of a deleted texture to a new one. Remembered bindings would
        // then take the new texture for one that is already bound, so they are forgotten.
        if (_retired.Free(_gl))
            _textures.ResetBindings();
    }

    /// <summary>
    /// Also closes the frame for the fences and restarts the count of unflushed triangles. The
    /// result is true for a software renderer.
    /// </summary>
    public bool FillInBackground()
    {
        using var timer = new DeviceTimer();
        _unflushedTriangles = 0;
        _fences.EndFrame();
        return _isSoftware;
    }

    public void Dispose() => DeleteUnused();

    private static bool IsSoftware(string renderer) => Array.Exists(SoftwareRenderers, name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// The first rule has priority over the threshold of masks. With it, a kind's cutout of 0.1
    /// becomes 0.5, while 0.7 stays. A result of 0 means that no alpha test is needed.
    /// </summary>
    private static float CutoutOf(in DrawItem item, ShaderKind kind, bool isSolid)
    {
        // A transparent shader in an opaque queue writes depth, so its transparent pixels must be discarded.
        if (isSolid && kind.Blend == BlendKind.Over)
            return Math.Max(kind.Cutout, 0.5f);
        return item.Clip.WritesStencil ? MaskCutout : kind.Cutout;
    }

    private ShaderFeatures FeaturesOf(in DrawItem item, float cutout)
    {
        var features = _hasShadows ? ShaderFeatures.Shadows : ShaderFeatures.None;
        if (item.FirstBone >= 0)
            features |= ShaderFeatures.Skinned;
        if (cutout != 0)
            features |= ShaderFeatures.AlphaTest;
        if (item.HasLargeTriangles)
            features |= ForLargeTriangles();
        if (item.HidesFocus)
            features |= ShaderFeatures.FocusHole;
        if (item.IsGlyphs)
            features |= ShaderFeatures.Glyphs;
        if (item.IsUntextured)
            features |= ShaderFeatures.Untextured;
        // A light-mapped item does not get the palette variant, and therefore also keeps its
        // shadows at any distance. A mesh without a main texture is treated like one with a
        // palette.
        if (item.LightMapIndex >= 0)
            features |= ShaderFeatures.LightMapped;
        else if (item.Mesh != null && item.Material.EffectiveTexture(MainTexture) is null or { IsPalette: true })
            features |= ShaderFeatures.PaletteTexture;
        // Most distant models have a palette. Further variants would only delay the frames in which they first appear.
        if (item.IsBeyondShadows && features.HasFlag(ShaderFeatures.PaletteTexture))
            features &= ~ShaderFeatures.Shadows;
        return features;
    }

    // On large triangles, clouds and fog that are calculated only at the vertices would be too coarse.
    private ShaderFeatures ForLargeTriangles()
    {
        var features = ShaderFeatures.LargeTriangles;
        if (_hasClouds)
            features |= ShaderFeatures.PixelClouds;
        if (_hasFog)
            features |= ShaderFeatures.PixelFog;
        return features;
    }

    /// <summary>The texture that stores a target's pixels; null for the window, and for a texture that currently aliases it.</summary>
    private RenderTexture? StorageOf(RenderTexture? target) =>
        target is { MayAliasWindow: true } && !HasMultisampling && SizeOf(target) == SizeOf(null) ? null : target;

    /// <summary>
    /// Copies the whole source into the area of the target, or into all of it, and scales if the
    /// sizes differ. Null is the window here. Callers resolve aliases beforehand where they want
    /// them, because this method takes both pictures literally.
    /// </summary>
    private void Blit(RenderTexture? source, RenderTexture? target, PixelArea? area = null)
    {
        if (source == target)
            return;
        if (target == null)
            WindowModule.Current.PresentFrame();
        var (width, height) = SizeOf(source);
        var (toWidth, toHeight) = SizeOf(target);
        // Get both framebuffers before binding either, because creating one binds it.
        var to = target == null ? 0 : FramebufferForDrawing(target);
        var from = source == null ? 0 : _textures.TargetOf(source).ResolveForReading();
        _fences.Submit();
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        _state.Blit(new PixelArea(0, 0, width, height), area ?? new PixelArea(0, 0, toWidth, toHeight));
        BindTarget();
    }

    private void BindShadowMap(GlShadowMap map, PixelArea area)
    {
        _fences.Submit();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, map.Framebuffer);
        // The viewport spans the whole map even if just a part is redrawn, so that casters keep
        // their positions. The scissor rectangle confines drawing and clearing to the part.
        _gl.Viewport(0, 0, (uint)map.Size, (uint)map.Size);
        _state.SetScissor(area);
        _state.AllowAllWrites();
        _state.DisableStencil();
    }

    private void FillShadowBlocks(GlShadowBlocks blocks, PixelArea? staticArea, List<PixelArea> areas)
    {
        _fences.Submit();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, blocks.Framebuffer);
        _gl.Viewport(0, 0, GlShadowBlocks.Size, GlShadowBlocks.Size);
        _state.DisableStencil();
        _state.Apply(ShadowBlocks, isSolid: true, isMirrored: false, testsDepth: false, Faces.Both);
        var program = _programs.Of(ShadowBlocks);
        Use(program);
        program.SetStaticOrigin(staticArea?.X ?? 0, staticArea?.Y ?? 0);
        var moving = _movingShadowMap!.Texture;
        _textures.BindName(GlProgram.MovingShadowUnit, moving);
        // Without a static area, the moving map serves both units, so the shader has a texture to
        // read on each and the static map need not exist.
        _textures.BindName(GlProgram.StaticShadowUnit, staticArea == null ? moving : _staticShadowMap!.Texture);
        // For example, 50 texels from X = 101 reach to 150, which are block texels 50 to 75. The
        // scissor rectangle starts at 49 and is 28 wide, so it reaches to 76.
        foreach (var area in areas)
        {
            // The texture is half as large as the shadow map. Add one texel on each side for rounding.
            _state.SetScissor(new PixelArea(area.X / 2 - 1, area.Y / 2 - 1, area.Width / 2 + 3, area.Height / 2 + 3));
            DrawFullScreen();
        }
    }

    /// <summary>
    /// The program must already be in use and the state applied, because uniforms go to the active
    /// program. Items without a mesh take their vertices from the last SetVertices.
    /// </summary>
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

        var copy = CopyOf(mesh);
        // A detailed mesh is drawn in several calls, so that its first triangles are filled while the others are transformed.
        var parts = _isSoftware ? Math.Max(item.Triangles / TrianglesPerFlush, 1) : 1;
        // Multiplying before dividing leaves no gaps between the parts: 5001 triangles make two
        // parts, 0 to 2500 and 2500 to 5001.
        for (var part = 0; part < parts; part++)
        {
            var first = item.Triangles * part / parts;
            var end = item.Triangles * (part + 1) / parts;
            // A negative start means that the item has no culled range, and the submesh's own
            // indices are used. Both kinds of list have three indices per triangle, hence the
            // factor.
            if (item.FirstCulledIndex >= 0)
                copy.Draw(mesh, _culledIndexBuffer, item.FirstCulledIndex + first * 3, (end - first) * 3);
            else
                copy.Draw(mesh, item.Submesh, first * 3, (end - first) * 3);
            FlushRegularly(end - first);
        }
    }

    /// <summary>
    /// The copy gets no vertices here; its Draw receives the mesh with each call.
    /// </summary>
    private GlMesh CopyOf(Mesh mesh)
    {
        if (_meshes.TryGetValue(mesh, out var known))
            return known;
        var copy = new GlMesh(_gl, _retired);
        _meshes.Add(mesh, copy);
        return copy;
    }

    /// <summary>Flushes a software renderer after a number of triangles.</summary>
    private void FlushRegularly(int newTriangles)
    {
        // Small meshes add up across calls: after three with 700 triangles each, the count is 2100
        // and the renderer is flushed.
        _unflushedTriangles += newTriangles;
        if (!_isSoftware || _unflushedTriangles < TrianglesPerFlush)
            return;
        _unflushedTriangles = 0;
        _fences.Submit();
    }

    private void BindTextures(in DrawItem item, GlProgram program)
    {
        foreach (var (unit, property) in program.Textures)
        {
            // An untextured item also passes its own texture, even if that is null, so that the
            // material's texture is not used for it.
            var isReplaced = property == MainTexture && (item.Texture != null || item.IsUntextured);
            BindTexture(unit, isReplaced ? item.Texture : item.Material.EffectiveTexture(property), program.UsesStraightAlpha);
        }

        if (item.LightMapIndex >= 0)
            BindTexture(GlProgram.LightMapUnit, LightMap.All[item.LightMapIndex].Color, isStraight: true);
    }

    private void BindTexture(int unit, Texture? texture, bool isStraight)
    {
        if (texture is not RenderTexture picture)
        {
            _textures.Bind(unit, texture, isStraight);
            return;
        }

        // The texture's own storage must be current before a shader reads it. A texture that
        // aliases the window has its pixels there, and the window cannot be sampled, so they are
        // copied into the texture first.
        if (picture.IsPendingCopy)
            MakePendingCopy(picture);
        else if (StorageOf(picture) == null)
            Blit(null, picture);
        _textures.Bind(unit, picture, isStraight);
        BindTarget();
    }

    /// <summary>Makes the copy that has been postponed until the texture is used.</summary>
    private void MakePendingCopy(RenderTexture copy)
    {
        copy.IsPendingCopy = false;
        // The source may alias the window, so its storage is looked up. The destination is passed
        // as it is, because the pixels must arrive in the texture itself.
        Blit(StorageOf(copy.CopySource), copy);
    }

    /// <summary>Sets the scissor rectangle and the stencil test for an item.</summary>
    private void ApplyClip(in DrawItem item, ShaderKind kind)
    {
        var clip = item.Clip;
        // The default area means that the item is not clipped. A clip area that extends beyond the
        // target's area is cut to it.
        _state.SetScissor(clip.Area == default ? _area : PixelArea.Of(clip.Area).Intersection(_area));
        // The first case that applies wins, since there is one stencil test per item: writing a UI
        // mask, then sprite masks, then the level of UI masks, then hidden shapes.
        if (clip.WritesStencil)
        {
            // An item that continues a mask must keep what the earlier items of that mask have
            // written, which clearing would remove.
            if (!item.ContinuesMask)
                ClearLevelsAbove(clip.StencilLevel);
            _highestLevel = clip.StencilLevel + 1;
            // A mask of level 2 is drawn where the count is 2, and raises it to 3. Items with
            // level 3 then pass their test just there, so a nested mask cannot reach beyond its
            // parent.
            _state.SetStencil(StencilFunction.Equal, clip.StencilLevel, LevelBits, StencilOp.Incr, LevelBits);
        }
        else if (item.MaskUse != MaskUse.None)
        {
            var inside = item.MaskUse == MaskUse.VisibleInside;
            // Items for the inside need the bit set, and the others need it clear. Keep leaves the
            // mask as it is for the next item.
            _state.SetStencil(StencilFunction.Equal, inside ? (int)SpriteMaskBit : 0, SpriteMaskBit, StencilOp.Keep, 0xFF);
        }
        else if (clip.StencilLevel > 0)
        {
            _state.SetStencil(StencilFunction.Equal, clip.StencilLevel, LevelBits, StencilOp.Keep, 0xFF);
        }
        else if (kind.ShowsWhereHidden)
        {
            _state.SetStencil(StencilFunction.Notequal, (int)HiddenShapeBit, HiddenShapeBit, StencilOp.Replace, HiddenShapeBit);
        }
        else
        {
            _state.DisableStencil();
        }
    }

    /// <summary>Removes earlier masks of this nesting level from the stencil buffer, or the new mask's contents would show through them.</summary>
    private void ClearLevelsAbove(int level)
    {
        // No mask has raised the count above this level, so the cost of a full-screen pass can be
        // saved.
        if (_highestLevel <= level)
            return;
        // ApplyClip has already set the item's rectangle. Old masks may lie outside it, so the
        // whole area is cleared and the rectangle is put back afterwards.
        var scissor = _state.Scissor;
        _state.SetScissor(_area);
        // At the outermost level the counts all return to 0, which a plain clear can do. Deeper
        // levels must keep the counts of their parents.
        if (level == 0)
        {
            _state.ClearStencil(LevelBits);
            _state.SetScissor(scissor);
            return;
        }

        _state.Apply(StencilOnly, isSolid: false, isMirrored: false, testsDepth: false, Faces.Both);
        // Less passes where the level is below the stored count. For level 1, counts of 2 and 3
        // are lowered to 1, while 0 and 1 stay, so the enclosing mask remains intact.
        _state.SetStencil(StencilFunction.Less, level, LevelBits, StencilOp.Replace, LevelBits);
        Use(_programs.Of(Sky));
        DrawFullScreen();
        _state.SetScissor(scissor);
    }

    /// <summary>Draws one triangle that covers the target, whose corners the shader computes.</summary>
    private void DrawFullScreen()
    {
        // The vertices in the array do not matter here, but the core profile of OpenGL requires
        // some vertex array to be bound for drawing.
        _gl.BindVertexArray(_triangleArray);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    /// <summary>Activates a shader program, unless it is the current one.</summary>
    private void Use(GlProgram program)
    {
        if (program != _program)
            _gl.UseProgram(program.Name);
        _program = program;
    }

    /// <summary>Binds the framebuffer of the current target, and sets the viewport.</summary>
    private void BindTarget()
    {
        if (_target == null)
            WindowModule.Current.PresentFrame();
        _fences.Submit();
        // Binding a render texture also marks it as changed, since drawing into it is expected to
        // follow.
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target == null ? 0 : FramebufferForDrawing(_target));
        _gl.Viewport(_area.X, _area.Y, (uint)_area.Width, (uint)_area.Height);
    }

    /// <summary>The framebuffer to draw into. The caller must be about to change its pixels.</summary>
    private uint FramebufferForDrawing(RenderTexture target)
    {
        var framebuffers = _textures.TargetOf(target);
        framebuffers.MarkChanged();
        return framebuffers.DrawFramebuffer;
    }

    private static (int Width, int Height) SizeOf(RenderTexture? picture) =>
        picture == null ? (Window.Width, Window.Height) : (picture.Width, picture.Height);

    /// <summary>Creates the vertex array of generated triangles, whose vertices are <see cref="DrawVertex"/>.</summary>
    private uint MakeTriangleArray()
    {
        var array = _gl.GenVertexArray();
        _gl.BindVertexArray(array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _triangleBuffer);
        // The offsets must match the layout of DrawVertex: the position at 0, the texture
        // coordinates at 12, the tint at 20 and the glyph parameters at 24. A change of that
        // struct's fields has to be repeated here.
        var offset = 0;
        AddFloats(GlAttributes.Position, 3);
        AddFloats(GlAttributes.Uv, 2);
        // Normalising maps the bytes 0 to 255 to the range 0 to 1. Add does not advance the
        // offset, so the four bytes are added separately.
        Add(GlAttributes.Tint, 4, VertexAttribPointerType.UnsignedByte, isNormalised: true);
        offset += sizeof(uint);
        AddFloats(GlAttributes.GlyphParameters, 2);
        return array;

        void AddFloats(uint location, int count)
        {
            Add(location, count, VertexAttribPointerType.Float, isNormalised: false);
            offset += count * sizeof(float);
        }

        void Add(uint location, int channels, VertexAttribPointerType type, bool isNormalised)
        {
            _gl.EnableVertexAttribArray(location);
            // OpenGL records the buffer that is bound at this moment as the attribute's source,
            // which is why the triangle buffer is bound before.
            _gl.VertexAttribPointer(location, channels, type, isNormalised, (uint)sizeof(DrawVertex), (void*)offset);
        }
    }

    // Vertices that lack an attribute get these values: white, with an upward normal.
    private void SetMissingAttributes()
    {
        // These values belong to the context and not to a vertex array, so setting them once
        // serves all meshes.
        _gl.VertexAttrib3(GlAttributes.Normal, 0f, 1f, 0f);
        _gl.VertexAttrib4(GlAttributes.Tint, 1f, 1f, 1f, 1f);
        _gl.VertexAttrib2(GlAttributes.GlyphParameters, 0f, 0f);
        // Bone indices are integers in the shader and need the integer variant of the call.
        // Together with the weights below, a vertex without skinning data follows bone 0
        // completely.
        _gl.VertexAttribI4(GlAttributes.BoneIndices, 0u, 0u, 0u, 0u);
        _gl.VertexAttrib4(GlAttributes.BoneWeights, 1f, 0f, 0f, 0f);
        _gl.VertexAttrib4(GlAttributes.MeshColor, 1f, 1f, 1f, 1f);
    }
}
